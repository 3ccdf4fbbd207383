namespace Vantrel.Game.Core.Messages;

/// <summary>The interface's messages about what the player owns.</summary>
public static class PlayerUI
{
    /// <summary>Props were gained in a dialog; their icon flies from where it stood there.</summary>
    public sealed record AddProps(string PropsName, int Count, Vector3 SourcePosition, Vector2 SizeDelta, int DisplayCount)
        : UIMessage<AddProps>
    {
        /// <summary>How many the player sees arrive. Props from the store are granted before they fly, so their count is 0.</summary>
        public int SeenCount => DisplayCount == 0 ? Count : DisplayCount;

        public override string ToString() => $"{nameof(PropsName)}: {PropsName}, {nameof(Count)}: {Count}";
    }

    /// <summary>Stars to be added to the profile.</summary>
    public sealed record AddStars(int Stars) : UIMessage<AddStars>;

    /// <summary>A prop's guide has given free uses.</summary>
    public sealed record FreePropsSet(string PropsName, int Count) : UIMessage<FreePropsSet>;

    /// <summary>An ad has multiplied a level's stars; the message carries the extra ones.</summary>
    public sealed record StarsMultiple(int Multiplier, int Level, int AddStars) : UIMessage<StarsMultiple>;
}
