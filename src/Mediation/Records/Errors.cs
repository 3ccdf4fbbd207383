using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Records;

/// <summary>A failure. The mediation hands failures on as values and never throws them to the game.</summary>
public interface IAdErrorClient
{
    /// <summary>The code of errors that are made locally and have no <see cref="MediationError"/>.</summary>
    const int LocalCode = -1;

    int GetCode();
    string GetMessage();
}

/// <summary>An error of the mediation itself.</summary>
public sealed class SimpleErrorClient(int errorCode, string message) : IAdErrorClient
{
    public static readonly SimpleErrorClient DestroyedErrorClient = Local("destroyed");
    public static readonly SimpleErrorClient AdClientCreateFailureErrorClient = Local("ad client create failure");

    public SimpleErrorClient(MediationError error) : this((int)error, error.ToString()) { }

    public static SimpleErrorClient Local(string text) => new(IAdErrorClient.LocalCode, text);

    public int GetCode() => errorCode;

    public string GetMessage() => message;

    public override string ToString() => $"{errorCode}:<{message}>";
}

/// <summary>The mediation's own error codes. An error's message is the member's name.</summary>
public enum MediationError
{
    NotInitMediation = 10000,
    NoMatchedController = 20000,
    ByAllPlatformFailed = 30000,
    ByStopLoadInvalidated = 30001,
    ByEmptyGroup = 30002,
    ByEmptyAdConfig = 30003,
    ByNoCacheWhenTrigger = 30004,
    ByCancelRequested = 40000,
    ByTimeout = 40001,
    ByPlatformLoadFailed = 40002,
    ByCancelWithUser = 40003,
    MayBeTriggeredFromBackground = 40004,
    BySdkNotInitializedBecauseOfUmp = 40005,
    BySdkNotInitializeComplete = 40006,
    DelayOrMissingCloseCallback = 50000,
}

/// <summary>Says by its type that a rewarded ad was shown but ended without its reward.</summary>
public sealed class ShowNotRewardedErrorClient(int errorCode, string message) : IAdErrorClient
{
    public ShowNotRewardedErrorClient(MediationError error) : this((int)error, error.ToString()) { }

    public int GetCode() => errorCode;

    public string GetMessage() => message;

    public override string ToString() => $"{errorCode}:<{message}>";
}

/// <summary>An error that a network reported.</summary>
public sealed class AdErrorClient : IAdErrorClient
{
    private readonly int _code;
    private readonly string _message;

    /// <param name="errorClient">Another error, or the plug-in's JSON text.</param>
    public AdErrorClient(object? errorClient)
    {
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
        return members.IsObject ? (members.Number<int>("code"), members.Text("message") ?? "") : (IAdErrorClient.LocalCode, text);
    }

    public override string ToString() => $"code: {_code}, message: {_message}";
}
