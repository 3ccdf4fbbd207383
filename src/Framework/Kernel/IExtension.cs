namespace Vantrel.Framework.Kernel;

/// <summary>A part of the framework that only uses modules. It starts after them, and only when its settings enable it.</summary>
public interface IExtension
{
    ExtensionSetting? ExtensionSetting { get; }

    void Init();
}
