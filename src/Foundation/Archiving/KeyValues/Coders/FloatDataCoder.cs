using System.Buffers.Binary;

namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

/// <summary>A single-precision real. Tiny changes do not count.</summary>
internal sealed class FloatDataCoder : IDataCoder<float>
{
    public const float Tolerance = 0.0001f;

    public byte GetTypeId() => 3;

    public byte[] Encode(float value) => DataClient.LittleEndian(BitConverter.SingleToInt32Bits(value));

    public float Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadSingleLittleEndian(data);

    public bool ValueEquals(float first, float second) => Math.Abs(first - second) < Tolerance;
}
