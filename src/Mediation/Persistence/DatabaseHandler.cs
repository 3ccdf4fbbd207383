using System.Collections.Concurrent;
using SQLite;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Persistence;

/// <summary>
/// The table of loaded ads. Statements run on workers, in the order in which they were asked for. One that fails gives -1 or an
/// empty list instead of throwing, so that ads go on loading.
/// </summary>
public sealed class DatabaseHandler(string path) : IDisposable
{
    public const string FileName = "lib_ad_mediation_v2.db";

    private const int Failed = -1;

    private static readonly HostLocal<DatabaseHandler> _instance = new(() => new DatabaseHandler(Files.PathOf(FileName)));

    private readonly ConcurrentQueue<Action> _statements = [];
    private readonly Lock _gate = new();
    private SQLiteConnection? _db;
    private bool _isInit;
    private bool _isException;

    public static DatabaseHandler SInstance => _instance.Value;

    public void Init()
    {
        if (_isInit)
            return;
        _isInit = true;
        CreateTable().Detach();
    }

    private async Task CreateTable()
    {
        var failure = await InTurn(() =>
        {
            try
            {
                (_db = new SQLiteConnection(path)).CreateTable<AdFillRecord>();
                return null;
            }
            catch (Exception error)
            {
                _isException = true;
                SetAsideIfDamaged(error);
                return error.GetBaseException();
            }
        });
        if (failure is not null)
            AnalysisModule.SendEvent("vorda_err", new() { { "err", failure.ToString().Cut(AnalysisModule.LongestText) } });
    }

    /// <summary>Left in its place, a damaged file would fail every later start too.</summary>
    private void SetAsideIfDamaged(Exception error)
    {
        if (error is not SQLiteException { Result: SQLite3.Result.Corrupt or SQLite3.Result.NonDBFile })
            return;
        _db?.Dispose();
        _db = null;
        Files.SetAside(path);
    }

    public Task<int> InsertAsync(AdFillRecord record) => Run(db => db.Insert(record), Failed);

    /// <summary>0 when the format has no rows, -1 when the store has failed.</summary>
    public Task<double> FindHighestValueAdFillRecordFromRecentNAsync(ADStyle adStyle, int n) =>
        Run(db => Latest(db, "style = ?", (int)adStyle, n).FirstOrDefault()?.Value ?? 0, Failed);

    /// <summary>The latest rows of a format and network, the most valuable first.</summary>
    public Task<List<AdFillRecord>> QueryLatestNFillRecordWithPlatformDescAsync(ADStyle adStyle, int n, Platform platform) =>
        Run(db => Latest(db, "style = ? AND platform = ?", (int)adStyle, (int)platform, n), []);

    private static List<AdFillRecord> Latest(SQLiteConnection db, string condition, params object[] valuesAndLimit)
    {
        var latest = $"SELECT * FROM {AdFillRecord.TableName} WHERE {condition} ORDER BY Id DESC LIMIT ?";
        return db.Query<AdFillRecord>($"SELECT * FROM ({latest}) ORDER BY value DESC", valuesAndLimit);
    }

    private Task<T> Run<T>(Func<SQLiteConnection, T> statement, T neutral)
    {
        Init();
        return InTurn(() =>
        {
            try
            {
                return _isException || _db is null ? neutral : statement(_db);
            }
            catch (Exception error)
            {
                // A load that waits for this answer would otherwise never end.
                Log.Warning($"The table of loaded ads did not answer: {error.Message}");
                return neutral;
            }
        });
    }

    // Workers may start in any order, so each one runs whatever is queued, oldest first.
    private async Task<T> InTurn<T>(Func<T> work)
    {
        T result = default!;
        _statements.Enqueue(() => result = work());
        await Workers.Run(RunQueued).InLaterFrame();
        return result;
    }

    private void RunQueued()
    {
        lock (_gate)
        {
            while (_statements.TryDequeue(out var statement))
                statement();
        }
    }

    public void Dispose()
    {
        lock (_gate)
        {
            _db?.Dispose();
            _db = null;
        }
    }
}
