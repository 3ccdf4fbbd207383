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

    private static IDataCoder[] DataCoders { get; } =
    [
        new BoolDataCoder(),
        new IntDataCoder(),
        new FloatDataCoder(),
        new LongDataCoder(),
        new DoubleDataCoder(),
        new TextDataCoder(),
        new BytesDataCoder(),
    ];

    public static IDataCoder<T> GetDataCoder<T>() where T : notnull =>
        DataCoders.OfType<IDataCoder<T>>().FirstOrDefault() ?? throw new NotSupportedException($"Not supported type {typeof(T).Name}.");

    private static IDataCoder CoderOf(byte typeId) =>
        Array.Find(DataCoders, coder => coder.GetTypeId() == typeId)
        ?? throw new NotSupportedException($"Not supported for typeId {typeId}");

    public static byte[] ToBytes<T>(string key, T value) where T : notnull => ToBytes(key, value, GetDataCoder<T>().GetTypeId());

    public static byte[] ToBytes(string key, object value, byte typeId)
    {
        var keyBytes = Encoding.UTF8.GetBytes(key);
        var data = GetEncodeData(typeId, value);
        var length = CheckLength(1L + WordSize + keyBytes.Length + data.Length);
        return [.. LittleEndian(length), typeId, .. LittleEndian(keyBytes.Length), .. keyBytes, .. data];
    }

    public static byte[] GetEncodeData(byte typeId, object value) => CoderOf(typeId).EncodeAny(value);

    internal static byte[] LittleEndian<T>(T number) where T : IBinaryInteger<T>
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
        return (key, CoderOf(record[WordSize]).DecodeAny(record[(KeyOffset + keyLength)..]));
    }

    /// <inheritdoc cref="ReadBytes"/>
    public static (string Key, T Value) FromBytes<T>(ReadOnlySpan<byte> record) where T : notnull =>
        ReadBytes(record) is (var key, T value) ? (key, value) : throw new ArgumentException("type not matched.");
}
