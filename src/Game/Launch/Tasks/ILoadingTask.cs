namespace Vantrel.Game.Launch.Tasks;

/// <summary>Work done behind the loading screen. It reports from 0 to 1, and 1 when it is done.</summary>
public interface ILoadingTask
{
    Task Execute(IProgress<float> progress);
}
