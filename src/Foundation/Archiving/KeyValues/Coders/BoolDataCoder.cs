namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>One byte; any but 0 reads as true.</summary>
internal sealed class BoolDataCoder : IDataCoder<bool>
{
    public byte GetTypeId() => 1;

    public byte[] Encode(bool value) => [value ? (byte)1 : (byte)0];

    public bool Decode(ReadOnlySpan<byte> data) => BitConverter.ToBoolean(data);
}
