namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>Bytes as they are.</summary>
internal sealed class BytesDataCoder : IDataCoder<byte[]>
{
    public byte GetTypeId() => 7;

    public byte[] Encode(byte[] value) => value;

    public byte[] Decode(ReadOnlySpan<byte> data) => data.ToArray();

    public bool ValueEquals(byte[] first, byte[] second) => first.AsSpan().SequenceEqual(second);
}
