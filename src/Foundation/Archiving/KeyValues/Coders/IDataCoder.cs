namespace Vantrel.Foundation.Archiving.KeyValues.Coders;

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
