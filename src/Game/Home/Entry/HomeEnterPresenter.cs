namespace Vantrel.Game.Home.Entry;

public interface IHomeEnterPresenter
{
    void OnEnter();
}

public sealed class HomeEnterPresenter(HomeEnterPresentation presentation) : IHomeEnterPresenter
{
    public void OnEnter() => presentation.IsPlaying.Value = true;
}

public sealed class HomeEnterPresentation : IDisposable
{
    public Value<bool> IsPlaying { get; } = new();

    public void Dispose() => IsPlaying.Dispose();
}
