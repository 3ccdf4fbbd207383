/*
 * Turns each analytics call into one line of JSON and appends it to a file in the data directory.
 * Append stamps the time, WriteObject writes the members, and AppendLine hands the finished bytes
 * to the disk. A disk error is logged and swallowed, so recording an event does not fail its
 * caller for that reason.
 */
using System.Buffers;
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vantrel.Framework.Sdks;

/// <summary>Where all analytics end: one JSON object a line in the data directory. Nothing leaves the player's machine.</summary>
public static class AnalyticsFile
{
    public const string Name = "analytics.jsonl";
    public const string OldName = "analytics.old.jsonl";
    /// <summary>
    /// 2 &lt;&lt; 20 is 2,097,152 bytes.
    /// </summary>
    public const int MaxBytes = 2 << 20;

    /// <summary>
    /// Set at the first disk error and not set back, so a lasting error is logged once and not for
    /// every event.
    /// </summary>
    private static readonly HostLocal<bool> _hasFailed = new(() => false);

    /// <summary>The lines written so far, for tools and tests.</summary>
    public static JsonTree[] Read() =>
        File.Exists(Files.PathOf(Name)) ? [.. File.ReadLines(Files.PathOf(Name)).Select(JsonTree.ParseOrMissing)] : [];

    /// <summary>Members without a value are left out.</summary>
    internal static void Append(string sink, string call, params (string Name, object? Value)[] members)
    {
        var time = Clock.UtcNow.ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'", CultureInfo.InvariantCulture);
        var line = new ArrayBufferWriter<byte>();
        // The writer has to be disposed before the line break is added, because disposal flushes
        // its JSON into the buffer.
        using (var writer = new Utf8JsonWriter(line, new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            WriteObject(writer, [("time", time), ("sink", sink), ("call", call), .. members]);
        line.Write("\n"u8);
        AppendLine(line.WrittenSpan);
    }

    private static void WriteObject(Utf8JsonWriter writer, IEnumerable<(string Name, object? Value)> members)
    {
        writer.WriteStartObject();
        foreach (var (name, value) in members.Where(member => member.Value is not null))
        {
            writer.WritePropertyName(name);
            var text = Convert.ToString(value, CultureInfo.InvariantCulture)!;
            // Nested parameters become an object of their own. Reals keep a decimal point, so that
            // they differ from whole numbers: 3.0 has the text "3" and is written as 3.0, while
            // 1E+20 stays as it is. NaN and the infinities, which JSON cannot hold as numbers,
            // become text.
            if (value is IReadOnlyList<EventParameter> parameters)
                WriteObject(writer, parameters.Select(parameter => (parameter.Key, (object?)parameter.Value)));
            else if (value is long whole)
                writer.WriteNumberValue(whole);
            else if (value is float or double && double.IsFinite(Convert.ToDouble(value, CultureInfo.InvariantCulture)))
                writer.WriteRawValue(text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0");
            else
                writer.WriteStringValue(text);
        }
        writer.WriteEndObject();
    }

    private static void AppendLine(ReadOnlySpan<byte> line)
    {
        try
        {
            Files.Append(Files.PathOf(Name), line, MaxBytes, Files.PathOf(OldName));
        }
        catch (Exception error) when (Files.IsDiskError(error))
        {
            if (!_hasFailed.Value)
                Log.Error($"\"{Name}\" cannot be written, so events are not recorded: {error.Message}");
            _hasFailed.Value = true;
        }
    }
}
