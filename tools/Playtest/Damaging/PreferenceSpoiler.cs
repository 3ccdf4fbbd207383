using Vantrel.Foundation.Archiving.KeyValues;

namespace Vantrel.Playtest.Damaging;

/// <summary>Puts nonsense into the values of a binary preference file, one at a time.</summary>
internal static class PreferenceSpoiler
{
    public static IEnumerable<SpoiledFile> Spoil(byte[] sound)
    {
        for (var start = 0; start < sound.Length;)
        {
            var (isDeleted, length) = DataClient.ToFlag(sound.AsSpan(start));
            var end = start + DataClient.WordSize + length;
            if (!isDeleted)
            {
                var (key, value) = DataClient.ReadBytes(sound.AsSpan(start..end));
                foreach (var nonsense in Enum.GetValues<Nonsense>())
                {
                    if (Record(key, value, nonsense, sound[start..end]) is { } record)
                        yield return new(key, nonsense, [.. sound[..start], .. record, .. sound[end..]]);
                }
            }
            start = end;
        }
    }

    /// <summary>Null for a value that has no such form.</summary>
    private static byte[]? Record(string key, object value, Nonsense nonsense, byte[] sound) => value switch
    {
        _ when nonsense == Nonsense.Absent => [],
        _ when nonsense == Nonsense.OtherType => WithOtherType(sound),
        int => DataClient.ToBytes(key, nonsense == Nonsense.Huge ? int.MaxValue : int.MinValue),
        long => DataClient.ToBytes(key, nonsense == Nonsense.Huge ? long.MaxValue : long.MinValue),
        float => DataClient.ToBytes(key, nonsense == Nonsense.Huge ? float.MaxValue : float.MinValue),
        _ => null,
    };

    /// <summary>The lowest bit of the type leads to another type of the same size. A flag has none, and turns into bytes.</summary>
    private static byte[] WithOtherType(byte[] sound)
    {
        var type = sound[DataClient.WordSize];
        var other = type == DataClient.GetDataCoder<bool>().GetTypeId() ? DataClient.GetDataCoder<byte[]>().GetTypeId() : (byte)(type ^ 1);
        return [.. sound[..DataClient.WordSize], other, .. sound[(DataClient.WordSize + 1)..]];
    }
}
