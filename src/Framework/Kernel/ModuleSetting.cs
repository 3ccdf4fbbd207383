namespace Vantrel.Framework.Kernel;

public abstract class ModuleSetting : SerializeSetting
{
    /// <summary>Kept for whoever authors settings; the kernel starts every module regardless.</summary>
    public bool AutoInit { get; set; } = true;

    public bool Debug { get; set; }
}
