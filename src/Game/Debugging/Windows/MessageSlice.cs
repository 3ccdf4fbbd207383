/*
 * Describes an alert as a type, a text and a list of buttons, the first of which comes from the
 * constructor.
 */
namespace Vantrel.Game.Debugging.Windows;

public enum MessageType { Info, Warning, Error, None }

public sealed record MenuAction(string Title, Action? Action);

/// <summary>An alert with its buttons. There is always at least one.</summary>
public sealed class MessageSlice(MessageType type, string message, string? menu = null, Action? action = null)
{
    private readonly List<MenuAction> _actions = [new(menu ?? "确定", action)];

    public MessageType Type => type;

    public string Message => message;

    /// <summary>
    /// A view of the list itself, so buttons added later by AddMenu appear in it too.
    /// </summary>
    public IReadOnlyList<MenuAction> Menus => _actions;

    public void AddMenu(string menuText, Action? action) => _actions.Add(new(menuText, action));
}
