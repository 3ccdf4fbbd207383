using Vantrel.Game.Core.State;
using Vantrel.Game.Screens.Hats;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>The picture of the wizard hat that the player is about to lose.</summary>
public sealed class GameOverHatInfo : Component
{
    private const float ModelScale = 0.7f;
    private const float SparkleDelay = 0.5f;

    /// <summary>The addresses of the hat's models, for a template that shows one in the picture's place.</summary>
    public IReadOnlyList<string> HatAssets { get; set; } = [];

    public required IReadOnlyList<Sprite> HatSprites { get; set; }

    public required Node HatParent { get; set; }

    public required Image HatImage { get; set; }

    protected override void OnStart()
    {
        HatImage.Sprite = HatSprites[WizardHatInfo.LevelToAssetIndex(ReactStore.Store.Instance.Player.WizardLevel)];
        HatImage.Node.SetActive(true);
    }

    public async Task LoadHat(int level)
    {
        if (HatAssets.ElementAtOrDefault(WizardHatInfo.LevelToAssetIndex(level)) is not { } address)
            return;
        if (await Assets.InstantiateAsync(address, HatParent, token: Token) is not { } hat)
            return;
        hat.LocalScale = new Vector3(ModelScale);
        await Wait.Seconds(SparkleDelay, Token);
        if (hat.Alive())
            hat.GetBelow<Particles>()?.Play();
    }
}
