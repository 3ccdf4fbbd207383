namespace Vantrel.Game.Core.Utilities;

public static class EnumUtility
{
    public static IEnumerable<T> AsEnumerable<T>() where T : struct, Enum => Enum.GetNames<T>().Select(Enum.Parse<T>);
}
