using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;

namespace Vantrel.Playtest;

/// <summary>What a player would find on the screen right now.</summary>
public static class Sight
{
    public static OGUIRouter? Router => Scenes.First<Connector>()?.Router as OGUIRouter;

    /// <summary>The path on top of the scene's router, always with a leading "/"; null while nothing is open.</summary>
    public static string? Route => Router?.History is [.., var top] ? "/" + top.Path.TrimStart('/') : null;

    public static IEnumerable<Text> Texts => Scenes.All<Text>().Where(text => text.Value.Length > 0 && IsShown(text));

    /// <summary>Every control that would be reached by a tap on its middle, and would answer it.</summary>
    public static IEnumerable<Control> Tappable => Scenes.All<Control>().Where(Answers);

    /// <summary>By a node's name, the end of its path such as "Pause/Close", or a text on it. A name wins over a label.</summary>
    public static Control? Find(string nameOrLabel) => Find(nameOrLabel, [.. Tappable]);

    /// <summary>The first of these that can be tapped.</summary>
    public static Control? FindFirst(IEnumerable<string> namesOrLabels)
    {
        var tappable = Tappable.ToArray();
        return namesOrLabels.Select(name => Find(name, tappable)).FirstOrDefault(found => found is not null);
    }

    private static Control? Find(string nameOrLabel, Control[] tappable) =>
        tappable.LastOrDefault(control => $"/{control.Node.Path}".EndsWith($"/{nameOrLabel}", StringComparison.Ordinal))
            ?? tappable.LastOrDefault(control => Labels(control).Contains(nameOrLabel));

    public static string Describe(Element element) =>
        Labels(element).FirstOrDefault() is { } label ? $"{element.Node.Name} \"{label}\"" : element.Node.Name;

    public static Vector2 Middle(Element element) => element.Rect.OnScreen().Center;

    /// <summary>The texts on a control. Those on a button inside it belong to that button and are left out.</summary>
    private static IEnumerable<string> Labels(Element element) =>
        element.Node.AllBelow<Text>()
            .Where(text => text.IsActiveAndEnabled && text.Node.GetAbove<IPressHandler>() == (object)element)
            .Select(text => text.Value);

    private static bool Answers(Control control) =>
        control.IsUsable
        && Canvases.Hit(Middle(control))?.Node.GetAbove<IPressHandler>() == control
        && !Pointer.IsStrayClick(control.Node, Middle(control));

    /// <summary>Whether it is switched on and not faded out, be it under a dialog or not.</summary>
    public static bool IsShown(Graphic graphic)
    {
        var alpha = graphic.IsActiveAndEnabled ? graphic.Alpha : 0;
        for (var node = graphic.Node; node is not null; node = node.Parent)
            alpha *= node.Get<Group>()?.Alpha ?? 1;
        return alpha > 0;
    }
}
