using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Results;

/// <summary>An error that a network reported.</summary>
public sealed class AdErrorClient : IAdErrorClient
{
    /// <param name="errorClient">Another error, or the plug-in's JSON text.</param>
    public AdErrorClient(object? errorClient) =>
        (Code, Message) = errorClient is IAdErrorClient error ? (error.Code, error.Message) : Parse((string?)errorClient ?? "");

    public int Code { get; }
    public string Message { get; }

    private static (int, string) Parse(string text)
    {
        var members = new JsonMembers(text);
        return members.IsObject ? (members.Number<int>("code"), members.Text("message") ?? "") : (IAdErrorClient.LocalCode, text);
    }

    public override string ToString() => $"code: {Code}, message: {Message}";
}
