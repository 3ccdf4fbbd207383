/*
 * Gives fixed answers to questions about experiments, chest contents and the first installed
 * version, and drops the calls that pass on a match, a count or a log text. No method here reads
 * or changes state, so calls need no order and repeated calls give equal results.
 */
namespace Vantrel.Game.Tracking;

// INTERIM: delete this file when the real tracking types arrive.
public static class LocalGroupUtils
{
    public static bool IsExp11GroupB() => false;
    public static bool IsExp15GroupB() => false;
    public static bool IsExp15GroupC() => false;
    public static bool IsExp18GroupB() => false;
}

public static class Tracker
{
    public static void SendMatchSuccessEvent(int levelId, int removePairNum) { }
}

public sealed class PropsTrackTool
{
    public static PropsTrackTool Instance { get; } = new();

    public void UpdateFieldModelCount(int count) { }
}

public sealed class Exp16DataTool
{
    public static Exp16DataTool Instance { get; } = new();

    public static void LogInfo(string text) { }
    public int ComputeChestGold() => 5;
    public int ComputeChestProp() => 0;
}

public static class UserProfile
{
    public static int GetFirstInstallVersionCode() => -1;
}
