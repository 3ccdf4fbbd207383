/*
 * Shows a hand over one item when play starts and hides it on a Click. OnStart places it at the
 * item the settings index picks, and the handler registered in Join switches it off.
 */
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Connectors.Tutorial;

/// <summary>Points a hand at one item, from the start of a play until the first tap.</summary>
public sealed class GuideLogic(GuideSettings settings, Node canvas, Func<Vector3, Vector3> worldToUI) : GameLogic, IGameStart
{
    private Node? _hand;

    protected override void Join(IGame game) => game.On<Click>(_ => OnEntityClick());

    public void OnStart() => ShowHandGuide(settings.GuideStartIndex);

    private void ShowHandGuide(int index)
    {
        if (Game?.Entities.Keys.ToArray() is not { Length: > 0 } items)
            return;
        // A later start reuses the hand made by the first.
        _hand ??= Assets.Instantiate(settings.HandReference, canvas);
        // With 3 items, an index of 7 is clamped to 2, the last.
        _hand.Position = worldToUI(items[Math.Clamp(index, 0, items.Length - 1)].Position);
        _hand.SetActive(true);
    }

    private void OnEntityClick() => _hand?.SetActive(false);
}
