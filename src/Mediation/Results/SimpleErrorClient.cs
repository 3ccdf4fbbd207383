/*
 * Carries a fixed code and text, taken from a MediationError or, through Local, from free text.
 */
namespace Vantrel.Mediation.Results;

/// <summary>An error of the mediation itself.</summary>
public sealed class SimpleErrorClient(int errorCode, string message) : IAdErrorClient
{
    public static readonly SimpleErrorClient DestroyedErrorClient = Local("destroyed");
    public static readonly SimpleErrorClient AdClientCreateFailureErrorClient = Local("ad client create failure");

    public SimpleErrorClient(MediationError error) : this((int)error, error.ToString()) { }

    /// <summary>
    /// Every error made here shares the code -1, so only the text, or the instance for the two
    /// static fields, tells them apart.
    /// </summary>
    public static SimpleErrorClient Local(string text) => new(IAdErrorClient.LocalCode, text);

    public int GetCode() => errorCode;

    public string GetMessage() => message;

    public override string ToString() => $"{errorCode}:<{message}>";
}
