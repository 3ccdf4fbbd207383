namespace Vantrel.Game.Logic;

public interface IApplicationSettings
{
    LogKind LogType { get; }
}

/// <summary>The settings asset for the application's log level, and where such an asset is kept. Nothing in the game uses it.</summary>
public sealed class ApplicationSettings : SettingsAsset, IApplicationSettings
{
    public static readonly string ResourceParentPath = Path.Combine("Resource", "Vantrel");
    public static readonly string ResourcePath = Path.Combine(ResourceParentPath, "RuntimeSettings");
    public static readonly string AssetPath = Path.ChangeExtension(ResourcePath, "asset");

    public LogKind LogType { get; set; }
}
