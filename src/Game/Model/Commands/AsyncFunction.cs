using R3;

namespace Vantrel.Game.Model.Commands;

/// <summary>A function that takes time. It is disabled while it runs, and its subscribers hear of the end of a run.</summary>
public abstract class AsyncFunction : IFunction
{
    private readonly AsyncCommand _work = new();
    private readonly Command _finished = new();
    private readonly CancellationTokenSource _lifetime = new();

    protected AsyncFunction() => _work.Subscribe(async _ =>
    {
        await Run(_lifetime.Token);
        _finished.Execute();
    });

    public ReadOnlyValue<bool> CanExecute => _work.CanExecute;
    public Observable<Unit> Executed => _finished;
    public bool IsDisposed => _finished.IsDisposed;

    public bool Execute() => _work.Execute();

    protected abstract Task Run(CancellationToken token);

    public void Dispose()
    {
        _finished.Dispose();
        _work.Dispose();
        _lifetime.Cancel();
    }
}
