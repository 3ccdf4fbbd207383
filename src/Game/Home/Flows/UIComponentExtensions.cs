using R3;

namespace Vantrel.Game.Home.Flows;

public static class UIComponentExtensions
{
    public static IDisposable SubscribeToInteractable(this Observable<bool> source, Group canvasGroup) =>
        source.Subscribe(canvasGroup, static (interactable, group) => group.Interactable = interactable);

    /// <summary>Runs the action whenever the flag is found set, at once if it is set already.</summary>
    public static IDisposable WhenSet(this Observable<bool> flag, Action action) =>
        flag.Where(static isSet => isSet).Subscribe(_ => action());
}
