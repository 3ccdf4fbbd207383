using R3;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.PackProgress;

namespace Vantrel.Game.Home.Celebrations.Packs;

public interface IPackOpenCongratulationPresenter
{
    void OnCongratulation();

    void OnTapToOpen();

    void OnTapToContinue();

    void Close();
}

public sealed class PackOpenCongratulationPresenter(IPackOpenCongratulationLoader loader, PackOpenCongratulationPresentation presentation)
    : IPackOpenCongratulationPresenter
{
    public void OnCongratulation()
    {
        loader.LoadIfNotLoaded();
        presentation.Show.Value = true;
    }

    public void OnTapToOpen() => presentation.Open.Value = true;

    public void OnTapToContinue() => presentation.Collect.Value = true;

    public void Close()
    {
        loader.UnloadAfterStop();
        PackCloseMessage.Instance.Publish();
    }
}

public sealed class PackOpenCongratulationPresentation : IDisposable
{
    public Value<bool> Show { get; } = new();

    public Value<bool> Open { get; } = new();

    public Value<bool> Collect { get; } = new();

    public void Dispose() => Disposable.Dispose(Show, Open, Collect);
}
