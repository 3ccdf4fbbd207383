using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.LevelScene.Utilities;

/// <summary>Makes one of two templates below its node, chosen by a switch.</summary>
public sealed class AssetReferenceLoader : Component
{
    private const string SunName = "Directional Light";

    public required BoolReactiveChannel VariantsEnable { get; set; }
    public required string DefaultAsset { get; set; }
    public required string VariantsAsset { get; set; }

    protected override void OnStart() => LoadAsync().Detach();

    private async Task LoadAsync()
    {
        var instance = await Assets.InstantiateAsync(VariantsEnable.Value ? VariantsAsset : DefaultAsset, Node, token: Token);
        if (Machine.Current.AppId.EndsWith(".inner") && instance?.AllBelow<Light>().FindLast(light => light.Node.Name == SunName) is { } sun)
            Log.Info(sun.Node.Path); // INTERIM: hand the sun to the light debug tool in place of this line.
    }
}
