namespace Vantrel.Game.Core.Widgets.Boosters;

/// <summary>What the booster slot and the prop button have in common.</summary>
public static class PropLook
{
    public const string LockOpens = "Lock-Unlock";
    public const string PropAppears = "Props_Unlock";
    public const string PropSettles = "Props_Back";

    /// <summary>The seconds that the lock takes to open and drop.</summary>
    public const float LockSeconds = 1;

    private const int LargestAmount = 99;

    /// <summary>Writes the amount in the font size for its length: one, two, or more characters.</summary>
    internal static void ShowAmount(Text text, int amount, ReadOnlySpan<float> fontSizes)
    {
        text.Value = amount > LargestAmount ? $"{LargestAmount}+" : amount.ToString();
        text.FontSize = fontSizes[Math.Min(text.Value.Length, fontSizes.Length) - 1];
    }

    internal static void Play(Node node, string state) => node.Get<StatePlayer>()?.Play(state);
}
