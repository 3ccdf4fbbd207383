namespace Vantrel.Framework.Kernel;

/// <summary>The settings of a part of the framework, found under "Settings/" and the name of their class.</summary>
public abstract class SerializeSetting : SettingsAsset
{
    public bool Enable { get; set; } = true;
    public LogLevel LogLevel { get; set; } = ~LogLevel.Debug;

    /// <summary>Whether what the part needs is filled in. Nothing in the game asks.</summary>
    public virtual bool IsValid => true;

    public static string AddressOf(Type type) => "Settings/" + type.Name;

    public static SerializeSetting? LoadSetting(Type type) => Assets.Load<SerializeSetting>(AddressOf(type));

    public static T? LoadSetting<T>() where T : SerializeSetting => LoadSetting(typeof(T)) as T;
}

public abstract class ModuleSetting : SerializeSetting
{
    /// <summary>Kept for whoever authors settings; the kernel starts every module regardless.</summary>
    public bool AutoInit { get; set; } = true;

    public bool Debug { get; set; }
}

/// <summary>The settings of one service, kept inside those of its module.</summary>
public class ServiceSetting
{
    public bool Enable { get; set; } = true;
    public LogLevel LogLevel { get; set; } = LogLevel.All;
    public virtual bool IsValid => true;
}

public abstract class ExtensionSetting : SerializeSetting;

/// <summary>Sets the level of the kernel's own log lines.</summary>
public sealed class CoreSetting : ModuleSetting;
