namespace Vantrel.Game.Debugging.Dumps;

/// <summary>Tells which build this is, and has a button that quits the game.</summary>
public sealed class EnvironmentDump : ISubPanel
{
    private const string EngineVersion = "1.0.0";
    private const string Company = "Vantrel";
#if DEBUG
    private const bool IsDevelopmentBuild = true;
#else
    private const bool IsDevelopmentBuild = false;
#endif

    public string Title => "项目信息";

    public void DrawGUI(Gui gui)
    {
        gui.Label("Project Information");
        gui.Label($"项目名称：{Machine.Current.ProductName}");
        gui.Label($"项目ID：{Machine.Current.AppId}");
        gui.Label($"项目版本：{Machine.Current.Version}");
        gui.Label("测试数据：False");
        gui.Label($"开发构建：{IsDevelopmentBuild}");
        gui.Label($"Orrin版本：{EngineVersion}");
        gui.Label($"公司名称：{Company}");
        if (gui.Button("退出程序"))
            App.Quit();
    }
}
