using System.Buffers.Binary;

namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>Four bytes, the lowest first.</summary>
internal sealed class IntDataCoder : IDataCoder<int>
{
    public byte GetTypeId() => 2;

    public byte[] Encode(int value) => DataClient.LittleEndian(value);

    public int Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadInt32LittleEndian(data);
}
