using Vantrel.Framework.Kernel.Reporting;

namespace Vantrel.Framework.Kernel;

/// <summary>The settings of a part of the framework, found under "Settings/" and the name of their class.</summary>
public abstract class SerializeSetting : SettingsAsset
{
    public bool Enable { get; set; } = true;
    public LogLevel LogLevel { get; set; } = ~LogLevel.Debug;
    public virtual bool IsValid => true;

    public static string AddressOf(Type type) => "Settings/" + type.Name;

    public static SerializeSetting? LoadSetting(Type type) => Assets.Load<SerializeSetting>(AddressOf(type));

    public static T? LoadSetting<T>() where T : SerializeSetting => LoadSetting(typeof(T)) as T;
}
