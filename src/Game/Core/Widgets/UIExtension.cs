using R3;
using Vantrel.Game.Core.Channels.Commands;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Core.Widgets;

/// <summary>Bindings between streams, commands and controls. Disposing the result undoes the whole binding.</summary>
public static class UIExtension
{
    public static void SetAlpha(this Graphic graphic, float alpha) => graphic.Alpha = alpha;

    public static IDisposable SubscribeToActive(this Observable<bool> source, Node node) => source.Subscribe(node.SetActive);

    public static IDisposable SubscribeToText<T>(this Observable<T> source, Text text) => source.Subscribe(value => text.Value = value?.ToString() ?? "");

    public static IDisposable BindToEveryClick(this IReactiveCommand command, Button button) => button.Clicked.AddListener(() => command.Execute());

    /// <summary>The button is locked while the command cannot run. The extra gate swallows clicks without locking it.</summary>
    public static IDisposable BindPropExecutable(this IReactiveCommand command, Button button, ReadOnlyValue<bool>? canExecute = null) =>
        Disposable.Combine(
            command.CanExecute.Subscribe(enabled => button.Interactable = enabled),
            button.Clicked.AddListener(() =>
            {
                if (canExecute?.Value != false)
                    command.Execute();
            }));

    /// <summary>Also takes one prop off the shown counts for every execution, whatever started it, as long as there is one.</summary>
    public static IDisposable BindToProps(
        this IReactiveCommand command, Button button, ReactStore.Props props, Action? consumeAction = null, ReadOnlyValue<bool>? canExecute = null) =>
        Disposable.Combine(
            command.BindPropExecutable(button, canExecute),
            command.Subscribe(() =>
            {
                if (props.Consume(1))
                    consumeAction?.Invoke();
            }));
}
