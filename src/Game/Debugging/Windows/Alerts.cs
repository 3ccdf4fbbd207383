/*
 * Draws one alert at a time from a stack and runs the action of the pressed button. ShowAlert only
 * pushes a MessageSlice; AlertWindow calls DrawAlertMessage on each layout, which shows the top
 * slice, waits out the pause or closes the window once the stack is empty. The window's place is
 * kept in AlertsManager, not in WindowDelegate's WindowRect.
 */
using Vantrel.Game.Debugging.Logs;

namespace Vantrel.Game.Debugging.Windows;

/// <summary>Shows the waiting alerts, and closes itself after the last one.</summary>
public sealed class AlertWindow : WindowDelegate
{
    public const int Id = 667;

    public AlertsManager AlertsManager { get; } = new();

    public override int WindowId => Id;

    public override string WindowTitle => "注意";

    protected override void LayoutWindow(Gui gui) => AlertsManager.DrawAlertMessage(gui);
}

/// <summary>The waiting alerts. The newest is shown first.</summary>
public sealed class AlertsManager
{
    /// <summary>After a button is pressed nothing is shown for this long, so that the next alert is recognised as a new one.</summary>
    private const double PauseSeconds = 0.2;

    private static readonly Area _firstRect = new(100, 400, 380, 560);

    private Area _alertRect = _firstRect;
    /// <summary>
    /// Negative infinity makes the time since the last closing infinite, so the first alert appears
    /// without a pause.
    /// </summary>
    private double _lastClosedTime = double.NegativeInfinity;

    public Stack<MessageSlice> Messages { get; } = [];

    /// <summary>
    /// A null or blank message is dropped, as the other overload ignores null.
    /// </summary>
    public void ShowAlert(string? message, MessageType type) =>
        ShowAlert(string.IsNullOrWhiteSpace(message) ? null : new MessageSlice(type, message));

    public void ShowAlert(MessageSlice? slice)
    {
        if (slice is not null)
            Messages.Push(slice);
    }

    public void DrawAlertMessage(Gui gui)
    {
        if (Messages.Count == 0)
            DebugBox.CloseWindow<AlertWindow>();
        else if (Clock.RealTime - _lastClosedTime >= PauseSeconds)
            DrawWindow(gui, Messages.Peek());
    }

    private void DrawWindow(Gui gui, MessageSlice slice)
    {
        // Set from inside the window's callback, and still null after the call if no button was
        // pressed.
        MenuAction? chosen = null;
        gui.FocusWindow(AlertWindow.Id);
        _alertRect = gui.Window(AlertWindow.Id, _alertRect, "提示", GuiStyle.Default, _ => chosen = DrawMessage(gui, slice));
        if (chosen is null)
            return;
        // The alert is removed before its action runs, because the action may push another one,
        // which a later Pop would take away instead.
        Messages.Pop();
        // The next alert starts at the first place, even if this one was dragged elsewhere.
        _alertRect = _firstRect;
        _lastClosedTime = Clock.RealTime;
        chosen.Action?.Invoke();
    }

    private static MenuAction? DrawMessage(Gui gui, MessageSlice slice)
    {
        gui.Space(5);
        gui.Label(slice.Message, new() { TextColor = ColorOf(slice.Type), Align = TextAlign.Center });
        gui.FlexibleSpace(leaving: GuiControls.ButtonHeight);
        // The grid starts with -1, for which ElementAtOrDefault gives null; with two buttons, 1
        // gives the second one's action.
        var chosen = gui.SelectionGrid(-1, [.. slice.Menus.Select(menu => menu.Title)], slice.Menus.Count);
        return slice.Menus.ElementAtOrDefault(chosen);
    }

    private static Color ColorOf(MessageType type) => type switch
    {
        MessageType.Warning => LogLevel.Warning.Color(),
        MessageType.Error => LogLevel.Error.Color(),
        _ => Color.White,
    };
}

/// <summary>An alert with its buttons. There is always at least one.</summary>
public sealed class MessageSlice(MessageType type, string message, string? menu = null, Action? action = null)
{
    private readonly List<MenuAction> _actions = [new(menu ?? "确定", action)];

    public MessageType Type => type;

    public string Message => message;

    public IReadOnlyList<MenuAction> Menus => _actions;

    public void AddMenu(string menuText, Action? action) => _actions.Add(new(menuText, action));
}

public sealed record MenuAction(string Title, Action? Action);

public enum MessageType { Info, Warning, Error, None }
