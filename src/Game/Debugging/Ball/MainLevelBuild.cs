/*
 * Collects the wishes for a made-up level and publishes them as one Debug.MainLevelBuild message,
 * then hides the panel. OnStart fills both drop-downs and attaches the lower limits to the time
 * and number fields, which correct themselves when editing ends.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Debugging.Ball;

/// <summary>The panel that makes up the next level.</summary>
public sealed class MainLevelBuild : InputPanel
{
    private const int LeastSeconds = 5;
    private const int LeastSets = 1;

    /// <summary>
    /// The number in each caption is its index plus one, which is the id that OnBuildClick sends.
    /// </summary>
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

    /// <summary>
    /// NumberIn reads text that is no whole number as 0, so that is replaced too: in the time field
    /// both "abc" and "3" become "5".
    /// </summary>
    private static void KeepAtLeast(TextInput field, int least) => field.EditingEnded.AddListener(_ =>
    {
        if (NumberIn(field) < least)
            field.Value = $"{least}";
    });

    [Audio("Boo")]
    public void OnBuildClick() => Aspect.Run(this, () =>
    {
        // The drop-downs count from 0 and the ids from 1, so "4. Food" at index 3 is sent as 4.
        // The cast drops any fraction of the slider's value, and a level that is no whole number
        // goes out as 0.
        new Debug.MainLevelBuild(
            NumberIn(LevelInputField), NumberIn(TimeInputField), NumberIn(NumberInputField),
            PrimaryDropdown.Value + 1, SecondaryDropdown.Value + 1, (int)PackSlider.Value).Publish();
        Hide();
    });
}
