using System.Buffers;
using System.Collections;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Vantrel.Engine.Storage;

/// <summary>The writing half of <see cref="Json"/> and <see cref="JsonMap"/>.</summary>
internal sealed class JsonEncoder(Utf8JsonWriter writer, JsonForm form)
{
    public static string Encode(object? value, JsonForm form, bool indented)
    {
        if (value is null)
            return "";
        var buffer = new ArrayBufferWriter<byte>();
        // The relaxed encoder leaves the angle brackets of backing-field names as they are.
        var options = new JsonWriterOptions
        {
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            Indented = indented,
            IndentSize = 4,
            NewLine = "\n",
        };
        using (var writer = new Utf8JsonWriter(buffer, options))
            new JsonEncoder(writer, form).Write(value);
        return Encoding.UTF8.GetString(buffer.WrittenSpan);
    }

    private void Write(object value)
    {
        switch (value)
        {
            case string text: writer.WriteStringValue(text); break;
            case bool flag: writer.WriteBooleanValue(flag); break;
            case float real when float.IsFinite(real): writer.WriteNumberValue(real); break;
            case double real when double.IsFinite(real): writer.WriteNumberValue(real); break;
            case float or double or char: writer.WriteStringValue(FormattableString.Invariant($"{value}")); break;
            case DateTime time: writer.WriteStringValue(StoredTime.Write(time)); break;
            case TimeSpan span: writer.WriteStringValue(StoredTime.Write(span)); break;
            case IConvertible number: writer.WriteNumberValue(number.ToDecimal(null)); break;
            case IDictionary map: WriteObject(map.Keys.Cast<object>().Select(key => ($"{key}", map[key]))); break;
            case IEnumerable list when IsList(value.GetType()): WriteList(list); break;
            default: WriteRecord(value); break;
        }
    }

    /// <summary>A type that has stored fields is written as a record, even if it can also be enumerated.</summary>
    private bool IsList(Type type) => type.IsArray || (type.IsAssignableTo(typeof(IEnumerable)) && RecordShape.Of(type, form).Length == 0);

    private void WriteList(IEnumerable list)
    {
        writer.WriteStartArray();
        foreach (var item in list)
            Write(item ?? (list is IEnumerable<string> ? "" : new object()));
        writer.WriteEndArray();
    }

    private void WriteRecord(object record)
    {
        (record as IStoredRecord)?.BeforeWrite();
        var members = RecordShape.Of(record.GetType(), form);
        WriteObject(members.Select(member => (member.Name, member.Field.GetValue(record) ?? Absent(member.Field.FieldType))));
    }

    private object? Absent(Type type) =>
        type == typeof(string) ? "" : IsList(type) && !type.IsAssignableTo(typeof(IDictionary)) ? Array.Empty<object>() : null;

    private void WriteObject(IEnumerable<(string Name, object? Value)> members)
    {
        writer.WriteStartObject();
        foreach (var (name, value) in members)
        {
            if (value is null)
                continue;
            writer.WritePropertyName(name);
            Write(value);
        }
        writer.WriteEndObject();
    }
}
