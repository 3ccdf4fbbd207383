using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>What the two large cards share: a title, a tag, a countdown, and a ground in one of three colours.</summary>
public abstract class UltraCard : BasicBundleController, IStateSwitcher
{
    public GlyphtexOGUIEntrance TitleText { get; set; } = null!;
    public Text? TagText { get; set; }
    public Text? TimerText { get; set; }
    public StateImage RootStateImage { get; set; } = null!;

    /// <summary>The gleam that runs over every ground but the basic one.</summary>
    public Node? ForegroundObject { get; set; }
    public Color BasicBorderColor { get; set; }
    public Color AdvancedBorderColor { get; set; }
    public Color SpecialBorderColor { get; set; }

    protected override void OnCreate() => RootStateImage.AddSynchronizedEvents(ShowState);

    private void ShowState(StateImage.State state)
    {
        var (outline, gleam) = state switch
        {
            StateImage.State.Advance => (AdvancedBorderColor, 0.5f),
            StateImage.State.Special => (SpecialBorderColor, 0.2f),
            _ => (BasicBorderColor, 0),
        };
        TitleText.SetBorderColor(outline);
        ForegroundObject?.SetActive(gleam > 0);
        ForegroundObject?.Get<Group>()?.Alpha = gleam;
    }

    public void SetState(StateImage.State state) => RootStateImage.CurrentState = state;

    protected override void Bind(Bundle bundle)
    {
        StartTimer(TimerText);
        TagText.ShowTag(bundle.Tag);
        TitleText.Value = bundle.LocalizedName;
    }
}
