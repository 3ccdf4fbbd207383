using R3;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Model.Functions;

/// <summary>What a booster or prop does to a running level.</summary>
public interface IFunction : IReactiveCommand, IDisposable;

/// <summary>A function whose work is done inside <see cref="Execute"/>, before any subscriber hears of it.</summary>
public abstract class Function : IFunction
{
    private readonly Command _command;

    /// <summary>Without a condition the function is always enabled. With one, it starts enabled and then follows the condition.</summary>
    protected Function(Observable<bool>? canExecute = null)
    {
        _command = new Command(canExecute);
        _command.Subscribe(_ => Run());
    }

    public ReadOnlyValue<bool> CanExecute => _command.CanExecute;
    public Observable<Unit> Executed => _command;
    public bool IsDisposed => _command.IsDisposed;

    public bool Execute() => _command.Execute();

    protected abstract void Run();

    public void Dispose()
    {
        if (IsDisposed)
            return;

        _command.Dispose();
        OnDispose();
    }

    protected virtual void OnDispose() { }
}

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

public interface IExecutor
{
    bool Execute();
}

/// <summary>A function put together from a condition that enables it and an executor that does its work.</summary>
public sealed class ConditionalFunction(Observable<bool> observableCondition) : Function(observableCondition)
{
    public IExecutor? Executor { get; set; }

    protected override void Run() => Executor?.Execute();
}
