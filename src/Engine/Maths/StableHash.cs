namespace Vantrel.Engine.Maths;

/// <summary>A hash of a text that is the same in every run, unlike .NET's own.</summary>
public static class StableHash
{
    public static int Of(string text)
    {
        int first = 5381, second = 5381;
        for (var i = 0; i < text.Length; i++)
        {
            ref var accumulator = ref i % 2 == 0 ? ref first : ref second;
            accumulator = unchecked(accumulator * 33) ^ text[i];
        }

        return unchecked(first + second * 1566083941);
    }
}
