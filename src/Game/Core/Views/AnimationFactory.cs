namespace Vantrel.Game.Core.Views;

/// <summary>Lets a view's template choose its enter or exit animation.</summary>
public abstract class AnimationFactory : Component
{
    public abstract Tween Create();
}
