namespace Vantrel.Game.Core.Utilities;

/// <summary>Lists the values of an enumeration. Nothing in the game uses it.</summary>
public static class EnumUtility
{
    public static IEnumerable<T> AsEnumerable<T>() where T : struct, Enum => Enum.GetNames<T>().Select(Enum.Parse<T>);
}
