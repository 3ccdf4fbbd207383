/*
 * Holds the pack bar's observable state, which PackProgressPresenter writes and the views follow
 * by subscription.
 */
using R3;

namespace Vantrel.Game.Home.PackProgress;

public sealed class PackProgressPresentation : IDisposable
{
    public Value<bool> Visible { get; } = new();

    public Value<float> Progress { get; } = new();

    public Value<string> NextLevel { get; } = new("");

    public void Dispose() => Disposable.Dispose(Visible, Progress, NextLevel);
}
