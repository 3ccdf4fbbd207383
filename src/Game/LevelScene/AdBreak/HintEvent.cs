namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>Knows whether the pointer is over its node or anything below it.</summary>
public sealed class HintEvent : Component, IHoverHandler
{
    public bool IsEnterHint { get; private set; }

    public void OnEnter() => IsEnterHint = true;

    public void OnExit() => IsEnterHint = false;
}
