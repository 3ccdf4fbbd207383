/*
 * Passes the experiments' messages to the shared log through one gate: each level ends in Write,
 * which tests the switch. It starts off, and what arrives before Switch(true) is dropped, not kept
 * for later.
 */
namespace Vantrel.Framework.Experiments;

/// <summary>The experiments' log, which is silent unless their settings switch it on.</summary>
internal static class ExperimentLog
{
    private static readonly HostLocal<bool> _isOn = new(() => false);

    public static void Switch(bool isOn) => _isOn.Value = isOn;

    public static void Info(string text) => Write(LogKind.Log, text);

    public static void Warn(string text) => Write(LogKind.Warning, text);

    public static void Error(string text) => Write(LogKind.Error, text);

    private static void Write(LogKind kind, string text)
    {
        if (_isOn.Value)
            Log.Write(kind, text, "ExperimentClient");
    }
}
