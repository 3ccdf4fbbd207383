namespace Vantrel.Mediation.Results;

/// <summary>A failure. The mediation hands failures on as values and never throws them to the game.</summary>
public interface IAdErrorClient
{
    /// <summary>The code of errors that are made locally and have no <see cref="MediationError"/>.</summary>
    const int LocalCode = -1;

    int GetCode();
    string GetMessage();
}
