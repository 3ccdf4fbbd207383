using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Core.Widgets;

/// <summary>Bindings between streams, commands and controls. Disposing a binding undoes all of it.</summary>
public static class UIExtension
{
    public static void SetAlpha(this Graphic graphic, float alpha) => graphic.Alpha = alpha;

    public static IDisposable SubscribeToActive(this Observable<bool> source, Node node) => source.Subscribe(node.SetActive);

    public static IDisposable SubscribeToText<T>(this Observable<T> source, Text text) =>
        source.Subscribe(value => text.Value = value?.ToString() ?? "");

    public static IDisposable BindToEveryClick(this IReactiveCommand command, Button button) =>
        button.Clicked.AddListener(() => command.Execute());

    /// <summary>
    /// Clicks run the command, and the button is locked while the command cannot run. While <paramref name="canExecute"/> is false,
    /// clicks are ignored but the button is not locked.
    /// </summary>
    public static IDisposable BindPropExecutable(this IReactiveCommand command, Button button, ReadOnlyValue<bool>? canExecute = null) =>
        Disposable.Combine(
            command.CanExecute.Subscribe(enabled => button.Interactable = enabled),
            button.Clicked.AddListener(() =>
            {
                if (canExecute?.Value != false)
                    command.Execute();
            }));

    /// <summary>
    /// Binds like <see cref="BindPropExecutable"/>. Every run of the command, by this button or not, also takes one prop off the
    /// shown count, if there is one left.
    /// </summary>
    public static IDisposable BindToProps(
        this IReactiveCommand command,
        Button button,
        ReactStore.Props props,
        Action? consumeAction = null,
        ReadOnlyValue<bool>? canExecute = null) =>
        Disposable.Combine(
            command.BindPropExecutable(button, canExecute),
            command.Subscribe(() =>
            {
                if (props.Consume(1))
                    consumeAction?.Invoke();
            }));
}
