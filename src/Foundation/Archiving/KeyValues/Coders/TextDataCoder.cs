using System.Text;

namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>UTF-8 without a byte order mark or a terminator.</summary>
internal sealed class TextDataCoder : IDataCoder<string>
{
    public byte GetTypeId() => 6;

    public byte[] Encode(string value) => Encoding.UTF8.GetBytes(value);

    public string Decode(ReadOnlySpan<byte> data) => Encoding.UTF8.GetString(data);
}
