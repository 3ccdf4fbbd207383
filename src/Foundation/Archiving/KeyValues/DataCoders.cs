using System.Buffers.Binary;
using System.Text;

namespace Vantrel.Foundation.Archiving.KeyValues;

/// <summary>How the values of one type stand in a preference file.</summary>
public interface IDataCoder
{
    /// <summary>The byte that marks this coder's records. It is part of the file format.</summary>
    byte GetTypeId();

    byte[] EncodeAny(object value);

    object DecodeAny(ReadOnlySpan<byte> data);
}

/// <inheritdoc/>
public interface IDataCoder<T> : IDataCoder where T : notnull
{
    byte[] Encode(T value);

    T Decode(ReadOnlySpan<byte> data);

    /// <summary>Setting a value that equals the stored one writes nothing.</summary>
    bool ValueEquals(T first, T second) => first.Equals(second);

    byte[] IDataCoder.EncodeAny(object value) => Encode((T)value);

    object IDataCoder.DecodeAny(ReadOnlySpan<byte> data) => Decode(data);
}

/// <summary>One byte; any but 0 reads as true.</summary>
internal sealed class BoolDataCoder : IDataCoder<bool>
{
    public byte GetTypeId() => 1;

    public byte[] Encode(bool value) => [value ? (byte)1 : (byte)0];

    public bool Decode(ReadOnlySpan<byte> data) => BitConverter.ToBoolean(data);
}

/// <summary>Four bytes, the lowest first.</summary>
internal sealed class IntDataCoder : IDataCoder<int>
{
    public byte GetTypeId() => 2;

    public byte[] Encode(int value) => DataClient.LittleEndian(value);

    public int Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadInt32LittleEndian(data);
}

/// <summary>Eight bytes, the lowest first.</summary>
internal sealed class LongDataCoder : IDataCoder<long>
{
    public byte GetTypeId() => 4;

    public byte[] Encode(long value) => DataClient.LittleEndian(value);

    public long Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadInt64LittleEndian(data);
}

/// <summary>A single-precision real. Tiny changes do not count.</summary>
internal sealed class FloatDataCoder : IDataCoder<float>
{
    public const float Tolerance = 0.0001f;

    public byte GetTypeId() => 3;

    public byte[] Encode(float value) => DataClient.LittleEndian(BitConverter.SingleToInt32Bits(value));

    public float Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadSingleLittleEndian(data);

    public bool ValueEquals(float first, float second) => Math.Abs(first - second) < Tolerance;
}

/// <summary>A double-precision real, compared no more finely than a single one.</summary>
internal sealed class DoubleDataCoder : IDataCoder<double>
{
    public byte GetTypeId() => 5;

    public byte[] Encode(double value) => DataClient.LittleEndian(BitConverter.DoubleToInt64Bits(value));

    public double Decode(ReadOnlySpan<byte> data) => BinaryPrimitives.ReadDoubleLittleEndian(data);

    public bool ValueEquals(double first, double second) => Math.Abs(first - second) < FloatDataCoder.Tolerance;
}

/// <summary>UTF-8 without a byte order mark or a terminator.</summary>
internal sealed class TextDataCoder : IDataCoder<string>
{
    public byte GetTypeId() => 6;

    public byte[] Encode(string value) => Encoding.UTF8.GetBytes(value);

    public string Decode(ReadOnlySpan<byte> data) => Encoding.UTF8.GetString(data);
}

/// <summary>Bytes as they are.</summary>
internal sealed class BytesDataCoder : IDataCoder<byte[]>
{
    public byte GetTypeId() => 7;

    public byte[] Encode(byte[] value) => value;

    public byte[] Decode(ReadOnlySpan<byte> data) => data.ToArray();

    public bool ValueEquals(byte[] first, byte[] second) => first.AsSpan().SequenceEqual(second);
}
