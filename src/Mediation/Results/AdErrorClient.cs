/*
 * Holds a code and a message, either copied from another error or parsed from text by way of
 * JsonMembers.
 */
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Results;

/// <summary>An error that a network reported.</summary>
public sealed class AdErrorClient : IAdErrorClient
{
    private readonly int _code;
    private readonly string _message;

    /// <param name="errorClient">Another error, or the plug-in's JSON text.</param>
    public AdErrorClient(object? errorClient)
    {
        // Anything other than an error, a string or null fails at the cast below.
        if (errorClient is IAdErrorClient error)
        {
            _code = error.GetCode();
            _message = error.GetMessage();
        }
        else
        {
            (_code, _message) = Parse((string?)errorClient ?? "");
        }
    }

    public int GetCode() => _code;
    public string GetMessage() => _message;

    private static (int, string) Parse(string text)
    {
        var members = new JsonMembers(text);
        // {"code":"3"} gives 3 and an empty message, while "no fill", not being a JSON object,
        // gives -1 with the whole text as its message.
        return members.IsObject ? (members.Number<int>("code"), members.Text("message") ?? "") : (IAdErrorClient.LocalCode, text);
    }

    public override string ToString() => $"code: {_code}, message: {_message}";
}
