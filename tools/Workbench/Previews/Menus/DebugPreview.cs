/*
 * Shows one debug tool on a started game. The GUI device is installed before the start, and the
 * floating ball is created and given one step before the address's action opens a tool.
 */
using Vantrel.Desktop.DebugPages;
using Vantrel.Game.Debugging;
using Vantrel.Game.Debugging.Ball;
using Vantrel.Game.Debugging.Logs;
using Vantrel.Game.Debugging.Pages;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>The debug ball with its ring open, its panels, and two pages of the debug box. The console's cache is full.</summary>
internal sealed class DebugPreview : Preview
{
    private static readonly Dictionary<string, Action> _tools = new()
    {
        [DebugFloatingBall.Address] = () => Scenes.First<DebugFloatingBall>()!.Show(),
        ["Debug/LevelJump"] = () => Scenes.First<Redefinition>()!.Show(),
        ["Debug/LevelBuild"] = () => Scenes.First<MainLevelBuild>()!.Show(),
        ["Debug/Environment"] = () => DebugBox.OpenPanel<EnvironmentPanel>(),
        ["Debug/Console"] = OpenFullConsole,
    };

    protected override IEnumerable<string> Addresses => _tools.Keys;

    public override void Open(Studio studio)
    {
        Devices.Install<IGuiDevice>(new ImGuiDevice());
        studio.StartGame();
        studio.AddGround();
        Assets.Instantiate(DebugFloatingBall.Address);
        studio.Host.Step();
        _tools[studio.Address]();
    }

    private static void OpenFullConsole()
    {
        DebugBox.OpenPanel<ConsolePanel>();
        // As many lines as the cache holds, so that the console is shown with a full one.
        for (var line = 0; line < LogCache.Capacity; line++)
        {
            // The levels take turns, the first following the last again.
            var level = LogCache.AllLogLevels[line % LogCache.AllLogLevels.Count];
            // The percent signs are ordinary text in C#, and they show whether the console prints
            // a message as it stands.
            LogCache.PushLog(new(level, "Sample", $"Line {line} is 100%s %n plain text", "", DebugLog: false));
        }
    }
}
