using System.Text.RegularExpressions;

namespace Vantrel.Mediation.Configuration;

/// <summary>
/// Reads the app id out of a text such as "i-11~a-22~:-33", which lists an id for each system, and after ":" one for any system.
/// </summary>
public static class AppIdParser
{
    private const string OwnSystem = "a";
    private const string AnySystem = ":";

    private static readonly Regex _pair = new("^([aiwme:])-([0-9]*)$");

    public static string GetAppId(string originId) => originId.All(char.IsAsciiDigit)
        ? originId
        : FindPlatformAppId(originId.Split('~')) ?? throw new FormatException("Not found matched appId!origin id =" + originId);

    private static string? FindPlatformAppId(string[] pieces)
    {
        string? fallback = null;
        foreach (var piece in pieces)
        {
            var pair = _pair.Match(piece);
            if (!pair.Success)
                Log.Warning($"Bad format id found:{piece} ");
            else if (pair.Groups[1].Value == OwnSystem)
                return pair.Groups[2].Value;
            else if (pair.Groups[1].Value == AnySystem)
                fallback = pair.Groups[2].Value;
        }

        return fallback;
    }
}
