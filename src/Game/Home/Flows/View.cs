namespace Vantrel.Game.Home.Flows;

/// <summary>A view that may complete its own fields before it is first enabled.</summary>
public abstract class View<T> : UIView<T>
{
    protected override void OnCreate() => Validate();

    protected virtual void Validate() { }
}
