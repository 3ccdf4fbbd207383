using Vantrel.Foundation.Archiving;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Lives;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Playtest.Damaging;

/// <summary>
/// Plays the same short evening again and again, each time from a copy of the same data folder: the start, the home screen, a level,
/// its win and a purchase. One file is in trouble during one of these moments. After that the evening must go on, and at the next
/// start nothing may be missing.
/// </summary>
public sealed class MomentTrial
{
    private const string GoldPack = "5";
    private const int GoldInPack = 550;

    /// <summary>What the disk has refused is tried again every five seconds.</summary>
    private const double SecondsToMakeUpSaves = 6;

    private static readonly string[] _storage = [$"at {typeof(Files).Namespace}.", $"at {typeof(Archives).Namespace}."];

    private readonly Dictionary<string, byte[]> _sound;
    private readonly Dictionary<string, int> _owned;

    public MomentTrial(string folder)
    {
        _sound = TrialGame.ReadAll(folder);
        using var game = TrialGame.Boot(_sound);
        TrialGame.Load(game);
        _owned = OwnedNow(game);
        PlayEvening(game, static (_, part) => part());
        FileNames = [.. TrialGame.ReadAll(game.DataDirectory).Keys.Order(StringComparer.Ordinal)];
    }

    /// <summary>All files that such an evening leaves, by their paths within the data folder.</summary>
    public IReadOnlyList<string> FileNames { get; }

    /// <summary>What has gone wrong or stayed wrong; nothing, if all is well.</summary>
    public IReadOnlyList<string> Run(string name, Trouble trouble, Moment troubledMoment)
    {
        var faults = new List<string>();
        TroubledFile? Begin(Moment moment) => moment == troubledMoment ? new(Files.PathOf(name), trouble) : null;
        TroubledFile? atStart = null;
        try
        {
            using var game = TrialGame.Boot(_sound, isWritten: () =>
            {
                Log.Written += entry => NoteEscape(entry, faults);
                atStart = Begin(Moment.Start);
            });
            game.Excuse(name);
            using (atStart)
                TrialGame.Load(game);
            PlayEvening(game, (moment, part) =>
            {
                using (Begin(moment))
                    part();
            });
            if (troubledMoment == Moment.Purchase)
                Buy(game);

            game.Restart();
            TrialGame.Load(game);
            if (trouble != Trouble.Ruined)
                faults.AddRange(Missing(OwnedNow(game), troubledMoment));
            Tour.SeePages(game);
        }
        catch (PlaytestException failure)
        {
            faults.Add(failure.Message);
        }
        return faults;
    }

    /// <summary>An error of the disk that ends more than the reading or writing of the file has left something half done.</summary>
    private static void NoteEscape(LogEntry entry, List<string> faults)
    {
        var isOfDisk = entry.Text.StartsWith(nameof(IOException)) || entry.Text.StartsWith(nameof(UnauthorizedAccessException));
        var passed = entry.StackTrace.Split('\n').Where(frame => frame.Contains("at Vantrel."));
        if (entry.Kind == LogKind.Exception && isOfDisk && !passed.All(frame => _storage.Any(frame.Contains)))
            faults.Add($"An error of the disk got through: {entry}");
    }

    private static void PlayEvening(Playthrough game, Action<Moment, Action> during)
    {
        during(Moment.AtHome, () => Tour.SeePages(game));
        during(Moment.LevelOpens, game.EnterLevel);
        during(Moment.Win, () => Tour.Win(game));
        during(Moment.Purchase, () => Buy(game));
        game.Run(SecondsToMakeUpSaves);
    }

    private static void Buy(Playthrough game)
    {
        PurchaseClient.StartPurchase(game.Player.MainGameLevel, "trial", BundleManager.Default.GetBundle(GoldPack), _ => { });
        game.Tap("StandInSheet/Buy");
        game.Run(1);
        Tour.ReachHome(game);
    }

    /// <summary>
    /// A file that could not be read at the start is not saved over, so only the evening may then be lost. Otherwise the level must
    /// be won, and the pack must have arrived.
    /// </summary>
    private IEnumerable<string> Missing(Dictionary<string, int> found, Moment troubledMoment)
    {
        var isWon = troubledMoment != Moment.Start;
        foreach (var (name, owned) in _owned)
        {
            var due = owned + (isWon && name == "level" ? 1 : name == ItemNames.GoldCoins ? GoldInPack : 0);
            if (found[name] < due)
                yield return $"There is {found[name]} of {name} in place of {due}.";
        }
    }

    private static Dictionary<string, int> OwnedNow(Playthrough game) => new(
        ReactStore.Props.Names.Append(ItemNames.GoldCoins).Select(name => KeyValuePair.Create(name, game.Player.QueryItemCount(name))))
    {
        ["level"] = game.Player.MainGameLevel,
        ["lives"] = PowerManager.Instance.Power,
        ["gold in the piggy bank"] = PigBankManager.Default.Progress,
        ["removed ads"] = AdvertiserRemover.IsRemovedAds ? 1 : 0,
    };
}
