namespace Vantrel.Game.LevelScene.Reels;

/// <summary>The pictures of one symbol, from sharp to most blurred.</summary>
public sealed record BlurSprites(IReadOnlyList<Sprite> ElementSprites)
{
    public Sprite GetSprite(float blur) => ElementSprites[Numbers.Round(Numbers.Lerp(0, ElementSprites.Count - 1, blur))];
}
