using System.Collections.Concurrent;

namespace Vantrel.Engine.Storage;

/// <summary>
/// The saves of one file. One that the disk has refused is overdue: it is tried again every few seconds and when the game
/// closes, until it succeeds or a newer one takes its place.
/// </summary>
public sealed class SavedFile
{
    private const double RetrySeconds = 5;

    private static readonly HostLocal<State> _state = new(() => new State());

    private readonly Lock _gate = new();
    private readonly string _path;
    private readonly State _all;
    private volatile PendingSave? _overdue;

    private SavedFile(string path, State all)
    {
        _path = path;
        _all = all;
    }

    /// <summary>Everyone who saves to one path shares it, so an old save can never overtake a newer one.</summary>
    public static SavedFile At(string path) => _state.Value.Files.GetOrAdd(path, static (key, all) => new(key, all), _state.Value);

    public bool IsOverdue => _overdue is not null;

    /// <summary>What the file would hold, had its latest save succeeded; null unless that is overdue and was given as a text.</summary>
    public string? OverdueText => _overdue?.Text;

    /// <summary>Calls <paramref name="write"/>. An error of the disk is logged, and makes this save overdue.</summary>
    public void Save(Action write, string? text = null)
    {
        lock (_gate)
        {
            if (TrySave(write))
                return;
            _overdue = new(write, text);
            _all.HasOverdue = true;
        }
    }

    /// <summary>Saves now or not at all: a failed write is not tried again. It is for a caller who then takes the change back.</summary>
    public bool TrySave(Action write)
    {
        lock (_gate)
        {
            var isSaved = Files.Attempt(write);
            if (isSaved)
                _overdue = null;
            return isSaved;
        }
    }

    /// <summary>Drops the overdue save, so that it cannot bring back a file that is about to be deleted.</summary>
    public void ForgetOverdue()
    {
        lock (_gate)
            _overdue = null;
    }

    internal static void RetryWhenDue()
    {
        var all = _state.Value;
        if (!all.HasOverdue)
            all.QuietSince = Clock.RealTime;
        else if (Clock.RealTime - all.QuietSince >= RetrySeconds)
            RetryAll();
    }

    internal static void RetryAll()
    {
        var all = _state.Value;
        all.HasOverdue = false;
        all.QuietSince = Clock.RealTime;
        foreach (var file in all.Files.Values.Where(file => file.IsOverdue))
            file.Retry();
    }

    private void Retry()
    {
        try
        {
            lock (_gate)
            {
                _overdue?.Write();
                _overdue = null;
            }
            Log.Info($"\"{_path}\" is saved after all.");
        }
        catch (Exception error) when (Files.IsDiskError(error))
        {
            // Only the first failure was logged. Logging each retry would fill the log for as long as the disk is full.
            _all.HasOverdue = true;
        }
    }

    private sealed record PendingSave(Action Write, string? Text);

    private sealed class State
    {
        public readonly ConcurrentDictionary<string, SavedFile> Files = [];
        public volatile bool HasOverdue;
        public double QuietSince;
    }
}
