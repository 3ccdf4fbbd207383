namespace Vantrel.Game.Core.State;

/// <summary>
/// The player's counts as the screens show them. The director copies them from the profile, flights change them as they
/// land, and they are never saved. The types are nested because the profile's own have the same names.
/// </summary>
public static class ReactStore
{
    public sealed class Store
    {
        private static readonly HostLocal<Store> _instance = new(() => new Store());

        private Store() => ItemPatch = new ItemPatch(Player);

        public static Store Instance => _instance.Value;

        public Player Player { get; } = new();

        public ItemPatch ItemPatch { get; }
    }

    public sealed class Player
    {
        private readonly Value<int> _mainLevel = new();

        public ReadOnlyValue<int> MainLevel => _mainLevel;

        public int CurrentMainLevelAttempts { get; set; }

        public ChestPresentation LevelChest { get; } = new();

        public ChestPresentation StarChest { get; } = new();

        public Props Magnifier { get; } = new();

        public Props Magnet { get; } = new();

        public Props Agitator { get; } = new();

        public Props Stopwatch { get; } = new();

        public Props BoxAdder { get; } = new();

        public Points Stars { get; } = new();

        public Points Gold { get; } = new();

        public bool IsUnlimitedPowerWhenOver { get; set; }

        public int WizardLevel { get; set; }

        public int ReviveCount { get; set; }

        public void SetMainLevel(int level) => _mainLevel.Value = Math.Max(1, level);

        public void AddProps(string name, int count) => MatchProps(name).Add(count);

        public void AddFreeProps(string name, int count) => MatchProps(name).AddFree(count);

        public void SetFreePropsCount(string name, int count) => MatchProps(name).SetFreeCount(count);

        public Props MatchProps(string? itemName) => itemName switch
        {
            nameof(Magnifier) => Magnifier,
            nameof(Magnet) => Magnet,
            nameof(Stopwatch) => Stopwatch,
            nameof(Agitator) => Agitator,
            nameof(BoxAdder) => BoxAdder,
            _ => throw new ArgumentOutOfRangeException(nameof(itemName), itemName, "It is none of the five props."),
        };
    }

    /// <summary>The owned and the free uses of one prop.</summary>
    public sealed class Props : Points
    {
        private readonly Value<int> _freeCount = new();

        public static IReadOnlyList<string> Names { get; } = ["Magnifier", "BoxAdder", "Agitator", "Stopwatch", "Magnet"];

        public ReadOnlyValue<int> FreeCount => _freeCount;

        public void AddFree(int count) => _freeCount.Value += count;

        public void SetFreeCount(int count) => _freeCount.Value = Math.Max(0, count);

        /// <summary>Free uses go first, and are never mixed with owned ones in one call.</summary>
        public override bool Consume(int count) => Take(_freeCount, count) || base.Consume(count);
    }
}
