namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>Shows and hides one ad.</summary>
public interface IAdController : IDisposable
{
    void Show(string scene);

    void Hide();

    /// <summary>The scene of the latest show.</summary>
    string? GetImpressionScene();
}
