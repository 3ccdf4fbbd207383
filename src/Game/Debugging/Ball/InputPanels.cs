using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Debugging.Ball;

/// <summary>
/// A panel of the debug ball, in which a developer fills in a wish for the game. Its button publishes that as a message of
/// <see cref="Debug"/>. No router opens it.
/// </summary>
public abstract class InputPanel : PanelView
{
    public required TextInput LevelInputField { get; set; }

    public void Show() => OnRouteEnterAsync().Detach();

    public void Hide() => OnRouteLeaveAsync().Detach();

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, Hide);

    /// <summary>0 for a text that is no whole number.</summary>
    protected static int NumberIn(TextInput field) => int.TryParse(field.Value, out var number) ? number : 0;
}

/// <summary>The panel that sets the profile's main level.</summary>
public sealed class Redefinition : InputPanel
{
    [Audio("Boo")]
    public void OnGotoClick() => Aspect.Run(this, () =>
    {
        // A level below 1 is refused: it cannot be built, and it would be saved in the profile.
        if (NumberIn(LevelInputField) is >= 1 and var level)
            new Debug.Redefinition().SetLevel(level).Publish();
        Hide();
    });
}

/// <summary>The panel that makes up the next level.</summary>
public sealed class MainLevelBuild : InputPanel
{
    private const int LeastSeconds = 5;
    private const int LeastSets = 1;

    public static IReadOnlyList<string> CategoryList { get; } =
    [
        "1. Animals and Plants", "2. Character related", "3. Household goods", "4. Food", "5. Transportation",
        "6. Toys", "7. Text", "8. Games", "9. Tools",
    ];

    public required TextInput TimeInputField { get; set; }

    public required TextInput NumberInputField { get; set; }

    public required DropDown PrimaryDropdown { get; set; }

    public required DropDown SecondaryDropdown { get; set; }

    public required Slider PackSlider { get; set; }

    public required Text SliderText { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        KeepAtLeast(TimeInputField, LeastSeconds);
        KeepAtLeast(NumberInputField, LeastSets);
        PackSlider.Changed.AddListener(pack => SliderText.Value = $"{pack}");
        PrimaryDropdown.Options = SecondaryDropdown.Options = CategoryList;
    }

    private static void KeepAtLeast(TextInput field, int least) => field.EditingEnded.AddListener(_ =>
    {
        if (NumberIn(field) < least)
            field.Value = $"{least}";
    });

    [Audio("Boo")]
    public void OnBuildClick() => Aspect.Run(this, () =>
    {
        new Debug.MainLevelBuild(
            NumberIn(LevelInputField), NumberIn(TimeInputField), NumberIn(NumberInputField),
            PrimaryDropdown.Value + 1, SecondaryDropdown.Value + 1, (int)PackSlider.Value).Publish();
        Hide();
    });
}

/// <summary>The panels' messages.</summary>
public static class Debug
{
    /// <summary>Asks for a made-up next level of <paramref name="Number"/> sets and <paramref name="Time"/> seconds.</summary>
    public sealed record MainLevelBuild(int Level, int Time, int Number, int PrimaryId, int SecondaryId, int PackId)
        : UIMessage<MainLevelBuild>;

    /// <summary>Asks to make this the profile's main level.</summary>
    public sealed record Redefinition(int Level = 0) : UIMessage<Redefinition>
    {
        public Redefinition SetLevel(int level) => this with { Level = level };
    }
}
