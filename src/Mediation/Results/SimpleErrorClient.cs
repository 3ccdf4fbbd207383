namespace Vantrel.Mediation.Results;

/// <summary>An error of the mediation itself.</summary>
public sealed record SimpleErrorClient(int Code, string Message) : IAdErrorClient
{
    public static readonly SimpleErrorClient DestroyedErrorClient = Local("destroyed");
    public static readonly SimpleErrorClient AdClientCreateFailureErrorClient = Local("ad client create failure");

    public SimpleErrorClient(MediationError error) : this((int)error, error.ToString()) { }

    public static SimpleErrorClient Local(string message) => new(IAdErrorClient.LocalCode, message);

    public override string ToString() => $"{Code}:<{Message}>";
}
