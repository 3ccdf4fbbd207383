using R3;

namespace Vantrel.Game.Model.Commands;

/// <summary>A function put together from a condition that enables it and an executor that does its work.</summary>
public sealed class ConditionalFunction(Observable<bool> observableCondition) : Function(observableCondition)
{
    public IExecutor? Executor { get; set; }

    protected override void Run() => Executor?.Execute();
}
