using System.Buffers.Binary;

namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>Eight bytes, the lowest first.</summary>
internal sealed class LongDataCoder : IDataCoder<long>
{
    public byte GetTypeId() => 4;

    public byte[] Encode(long value) => DataClient.LittleEndian(value);

    public long Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadInt64LittleEndian(data);
}
