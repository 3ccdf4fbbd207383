using Vantrel.Framework.Kernel;

namespace Vantrel.Game.Debugging;

/// <summary>Tells which kind of build this is.</summary>
public static class Utility
{
    public const bool IsDebug = false;

    public static bool IsInnerDebug => D.IsInnerDebug;
}
