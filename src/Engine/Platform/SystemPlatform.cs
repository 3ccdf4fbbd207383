using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Vantrel.Engine.Platform;

/// <summary>The computer that the program really runs on. It gives analytics no identifier of the machine or its user.</summary>
public sealed class SystemPlatform : HeadlessPlatform
{
    public SystemPlatform()
    {
        Model = $"{RuntimeInformation.OSArchitecture} PC";
        OsText = RuntimeInformation.OSDescription;
        MemoryMegabytes = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);
        if (Environment.GetEnvironmentVariable("LANG")?.Split('_', '.', '@') is [_, { Length: 2 } region, ..])
            Region = region.ToUpperInvariant();
    }

    public override string Processor =>
        field ??= Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? ReadProcessorName() ?? Machine.Unknown;

    public override string DeviceName => Environment.MachineName;

    private static string? ReadProcessorName()
    {
        const string Facts = "/proc/cpuinfo";
        var line = File.Exists(Facts)
            ? File.ReadLines(Facts).FirstOrDefault(line => line.StartsWith("model name", StringComparison.Ordinal))
            : null;
        return line?[(line.IndexOf(':') + 1)..].Trim();
    }

    public override void OpenLink(string address)
    {
        // Only web and mail addresses are passed on, because the shell would also start a program or open a file.
        if (!Uri.TryCreate(address, UriKind.Absolute, out var link) || link.Scheme is not ("http" or "https" or "mailto"))
        {
            Log.Warning($"\"{address}\" is not opened: it is neither a web nor a mail address.");
            return;
        }
        try
        {
            Process.Start(new ProcessStartInfo(link.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception error)
        {
            Log.Warning($"No program of this computer opens {link.Scheme} addresses: {error.Message}");
        }
    }
}
