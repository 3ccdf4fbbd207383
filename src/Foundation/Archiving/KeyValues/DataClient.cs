using System.Buffers.Binary;
using System.Text;

namespace Vantrel.Foundation.Archiving.KeyValues;

/// <summary>
/// The records of a preference file: length word, type id, key length, key, value. Numbers are little-endian, texts UTF-8.
/// The length counts what follows the word, and its bit 30 marks a deleted record.
/// </summary>
public static class DataClient
{
    public const int WordSize = sizeof(int);
    private const int KeyLengthOffset = WordSize + 1;
    private const int KeyOffset = KeyLengthOffset + WordSize;
    private const int DeletedBit = 0x40000000;
    private const float Tolerance = 0.0001f;

    private enum TypeId : byte { Bool = 1, Int, Float, Long, Double, Text, Bytes }

    public static byte[] ToBytes(string key, object value)
    {
        var keyBytes = Encoding.UTF8.GetBytes(key);
        var (type, data) = Encode(value);
        var length = CheckLength(1L + WordSize + keyBytes.Length + data.Length);
        return [.. LittleEndian(length), (byte)type, .. LittleEndian(keyBytes.Length), .. keyBytes, .. data];
    }

    private static (TypeId, byte[]) Encode(object value) => value switch
    {
        bool flag => (TypeId.Bool, [flag ? (byte)1 : (byte)0]),
        int number => (TypeId.Int, LittleEndian(number)),
        float real => (TypeId.Float, LittleEndian(BitConverter.SingleToInt32Bits(real))),
        long number => (TypeId.Long, LittleEndian(number)),
        double real => (TypeId.Double, LittleEndian(BitConverter.DoubleToInt64Bits(real))),
        string text => (TypeId.Text, Encoding.UTF8.GetBytes(text)),
        byte[] bytes => (TypeId.Bytes, bytes),
        _ => throw new NotSupportedException($"Not supported type {value.GetType().Name}."),
    };

    private static byte[] LittleEndian<T>(T number) where T : IBinaryInteger<T>
    {
        var bytes = new byte[number.GetByteCount()];
        number.WriteLittleEndian(bytes);
        return bytes;
    }

    /// <summary>The length word that marks a record as deleted.</summary>
    public static byte[] ToDeleteBytes(int formatLength) => LittleEndian(CheckLength(formatLength) | DeletedBit);

    private static int CheckLength(long length) => length < DeletedBit ? (int)length : throw new ArgumentException("Value is too long.");

    public static (bool IsDeleted, int FormatLength) ToFlag(ReadOnlySpan<byte> record)
    {
        var word = BinaryPrimitives.ReadInt32LittleEndian(record);
        return ((word & DeletedBit) != 0, word & ~DeletedBit);
    }

    /// <param name="record">Exactly one record, its length word included.</param>
    public static (string Key, object Value) ReadBytes(ReadOnlySpan<byte> record)
    {
        var keyLength = BinaryPrimitives.ReadInt32LittleEndian(record[KeyLengthOffset..]);
        var key = Encoding.UTF8.GetString(record.Slice(KeyOffset, keyLength));
        return (key, Decode((TypeId)record[WordSize], record[(KeyOffset + keyLength)..]));
    }

    private static object Decode(TypeId type, ReadOnlySpan<byte> data) => type switch
    {
        TypeId.Bool => BitConverter.ToBoolean(data),
        TypeId.Int => BinaryPrimitives.ReadInt32LittleEndian(data),
        TypeId.Float => BinaryPrimitives.ReadSingleLittleEndian(data),
        TypeId.Long => BinaryPrimitives.ReadInt64LittleEndian(data),
        TypeId.Double => BinaryPrimitives.ReadDoubleLittleEndian(data),
        TypeId.Text => Encoding.UTF8.GetString(data),
        TypeId.Bytes => data.ToArray(),
        _ => throw new NotSupportedException($"Not supported for typeId {(byte)type}"),
    };

    public static bool ValueEquals(object first, object second) => (first, second) switch
    {
        (float a, float b) => Math.Abs(a - b) < Tolerance,
        (double a, double b) => Math.Abs(a - b) < Tolerance,
        (byte[] a, byte[] b) => a.AsSpan().SequenceEqual(b),
        _ => first.Equals(second),
    };
}
