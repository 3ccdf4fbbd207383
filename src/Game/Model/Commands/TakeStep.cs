/*
 * Takes the items a group still lacks: with 3 required and 2 grouped, one.
 */
namespace Vantrel.Game.Model.Commands;

internal static class TakeStep<T>
{
    public static IEnumerable<T> Execute(IEnumerable<T> sequence, T[] grouping, int mergeRequire) =>
        sequence.Take(mergeRequire - grouping.Length);
}
