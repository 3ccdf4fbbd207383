/*
 * Fills ruined files with noise that repeats for equal lengths.
 */
namespace Vantrel.Playtest.Damaging;

internal static class Noise
{
    /// <summary>
    /// The length is also the seed; zero gives an empty array.
    /// </summary>
    public static byte[] Of(int length) =>
        new Random(length).GetItems<byte>([.. Enumerable.Range(0, 256).Select(value => (byte)value)], length);
}
