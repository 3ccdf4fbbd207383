using System.Buffers.Binary;

namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>A double-precision real, compared no more finely than a single one.</summary>
internal sealed class DoubleDataCoder : IDataCoder<double>
{
    public byte GetTypeId() => 5;

    public byte[] Encode(double value) => DataClient.LittleEndian(BitConverter.DoubleToInt64Bits(value));

    public double Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadDoubleLittleEndian(data);

    public bool ValueEquals(double first, double second) => Math.Abs(first - second) < FloatDataCoder.Tolerance;
}
