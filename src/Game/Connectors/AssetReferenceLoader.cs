/*
 * Reads the VariantsEnable switch once at start, so a later change swaps nothing, and loads the
 * chosen template without making OnStart wait for it.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Debugging.Ball;

namespace Vantrel.Game.Connectors;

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
        // The last light of that name is taken; without an instance, a match or the tool, nothing
        // happens.
        if (Machine.Current.AppId.EndsWith(".inner")
            && instance?.AllBelow<Light>().FindLast(light => light.Node.Name == SunName) is { } sun)
            LightToolDebug.Instance?.SetLightObject(sun);
    }
}
