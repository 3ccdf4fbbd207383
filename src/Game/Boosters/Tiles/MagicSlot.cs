using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Boosters.Tiles;

/// <summary>Gives access to the slot machine that reveals a level's magic tile.</summary>
public sealed class MagicSlot
{
    public MagicSlot(Node root)
    {
        Root = root;
        SlotMask = Child(root, "BlackMask");
        SlotRoot = Child(SlotMask, "Slot");
    }

    public Node Root { get; }
    public Node SlotMask { get; }
    public Node SlotRoot { get; }

    private ISlotMachine? Reels => SlotRoot.Get<ISlotMachine>();

    private static Node Child(Node parent, string name) =>
        parent.Find(name) ?? throw new ArgumentException($"The slot machine needs a child \"{name}\" below \"{parent}\".");

    public void SetActive(bool active) => Root.SetActive(active);

    /// <summary>Tells the reels on which symbols to stop.</summary>
    public void SetNextTargets(int[] targets) => Reels?.SetNextTargets(targets);

    public IEnumerable<Image> GetSelectedSlotElements() => Reels?.GetSelectedSlotElements() ?? [];

    public void PlaySlotElementsAppearParticle() => Reels?.PlaySlotElementsAppearParticle();

    public void PlaySlotSpinAnimation() => Reels?.Run();

    public Tween DoSlotEnter()
    {
        Root.SetAsLastSibling();
        return Animations.DoPanelEnter(SlotRoot, SlotMask.GetOrAdd<Group>());
    }

    public Tween DoSlotExit() => Animations.DoPanelExit(SlotRoot, SlotMask.GetOrAdd<Group>());
}
