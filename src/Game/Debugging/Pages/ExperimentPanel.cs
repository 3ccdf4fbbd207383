/*
 * Lists the opened experiments with their groups, and lets a tester force a group, lift a forced
 * one or delete a record. ReloadExperiments copies the client's list into _models, and OnDraw
 * draws one box per model. The models hold the experiment objects, whose group is read anew in
 * each pass, while added or removed experiments show only after a reload. Actions go to the
 * experiment or its client, and messages to the tester through DebugBox.
 */
using Vantrel.Framework.Experiments;
using Vantrel.Framework.Experiments.Remote;
using Vantrel.Game.Debugging.Windows;

namespace Vantrel.Game.Debugging.Pages;

/// <summary>The page on which a tester sees the player's experiment groups, forces another one, or deletes a record.</summary>
[DebugInjector]
public sealed class ExperimentPanel : IDebugPanel
{
    private const string CloseWarning =
        "请注意:执行此操作将会清除该游戏实验分组存档数据.并且不会真正移除实验，实验将在下次游戏启动时重新创建分组信息(如需移除实验，请前往Vorda/实验/设置)。是否继续";

    private static readonly GuiStyle _mode = new() { Width = 60, Align = TextAlign.Center };
    private static readonly GuiStyle _wideButton = new() { Width = 92 };
    private static readonly GuiStyle _groupLabel = new() { MinWidth = 280 };

    private ExperimentModel[] _models = [];
    private Vector2 _scrollPosition;

    public string Title => "分组实验";

    public int Priority => 70;

    public int Height => 600;

    public bool InterceptTouchEvent => true;

    public void OnInitialized() => ReloadExperiments();

    public void OnEnable() => ReloadExperiments();

    public void ReloadExperiments() =>
        _models = Array.ConvertAll(ExperimentClient.GetAllOpenedExperiments(), experiment => new ExperimentModel(experiment));

    public void OnDraw(Gui gui)
    {
        if (!ExperimentClient.IsInitialized || _models.Length == 0)
        {
            gui.Label(ExperimentClient.IsInitialized ? "分组实验为空..." : "分组实验还未初始化成功...");
            return;
        }
        using var view = gui.ScrollView("Experiments", ref _scrollPosition);
        foreach (var model in _models)
        {
            using (gui.Box(padding: 5))
            {
                DrawName(gui, model.Experiment);
                DrawGroup(gui, model.Experiment);
                DrawSwitches(gui, model.Experiment);
            }
            gui.Space(10 - Gui.Spacing);
        }
    }

    private static void DrawName(Gui gui, IExperiment experiment)
    {
        using (gui.Row())
        {
            gui.Label($"实验名:{experiment.Name}");
            // Leaves room for the mode box of 60 at the right edge. The ! relies on the width
            // being set in _mode; without it Value would throw.
            gui.FlexibleSpace(leaving: _mode.Width!.Value);
            using (gui.Box(_mode))
                gui.Label(experiment.ExperimentMode == ExperimentMode.Remote ? "远程" : "本地", _mode with { Width = null });
        }
        gui.Label($"实验Id:{experiment.Id}");
    }

    private void DrawGroup(Gui gui, BasicExperiment experiment)
    {
        var group = experiment.Group == ExperimentGroup.Invalidate ? "-" : $"{experiment.Group}";
        using var row = gui.Row();
        gui.Label($"当前分组:{group}【分组数：{experiment.GroupCount}】【来源:{experiment.GroupSource}】", _groupLabel);
        gui.FlexibleSpace(leaving: _wideButton.Width!.Value);
        // The entries belong to RemoteExperiment, so other kinds get no button.
        if (experiment is RemoteExperiment remote && gui.Button("配置详情", _wideButton, $"{experiment.Name}/Details"))
            DebugBox.Alert($"配置详情为:{remote.GetEntriesDesc()}");
        if (experiment.GroupSource == GroupSource.ForceGroup && gui.Button("取消强制分组", _wideButton, $"{experiment.Name}/Lift"))
        {
            experiment.ClearForceGroup();
            DebugBox.Alert("操作成功！");
            ReloadExperiments();
        }
    }

    private void DrawSwitches(Gui gui, IExperiment experiment)
    {
        using var row = gui.Row(spacing: 8);
        gui.Label("强制切换分组为:");
        // Draws toggles from A up to the group whose number equals GroupCount; a count below the
        // number of A draws none.
        for (var group = ExperimentGroup.A; (int)group <= experiment.GroupCount; group++)
        {
            var isCurrent = group == experiment.Group;
            // The current group's toggle returns true in every pass, so without the second test
            // Force would run again each time. Clicking the current group changes nothing.
            if (gui.Toggle(isCurrent, $"{group}", id: $"{experiment.Name}/{group}") && !isCurrent)
                Force(experiment, group);
        }
        gui.FlexibleSpace(leaving: _wideButton.Width!.Value);
        if (gui.Button("清除实验存档", _wideButton, $"{experiment.Name}/Close"))
            AskToClose(experiment.Name);
    }

    private static void Force(IExperiment experiment, ExperimentGroup group)
    {
        ExperimentClient.SwitchExperimentIntoGroupForce(experiment.Name, group, serialized: true);
        // The source is read after the switch: if it is DistributeGroup, the remote group outranks
        // the forced one and the tester is warned. Otherwise nothing is reported.
        if (experiment.GroupSource == GroupSource.DistributeGroup)
            DebugBox.Alert("切换分组已成功，但当前分组来源为更高优先级的远程下发，目前将无法生效。", MessageType.Warning);
    }

    private void AskToClose(string name)
    {
        // The record is deleted only in this callback, after the tester agrees; 取消 carries no
        // action. The reload follows the deletion so that the page does not keep drawing the
        // closed experiment.
        var question = new MessageSlice(MessageType.Warning, CloseWarning, "继续", () =>
        {
            ExperimentClient.CloseExperiment(name);
            ReloadExperiments();
            DebugBox.Alert("清除实验存档成功!");
        });
        question.AddMenu("取消", null);
        DebugBox.Message(question);
    }

    private sealed record ExperimentModel(BasicExperiment Experiment);
}

/// <summary>Lets the experiment client open its debug page. It is an extension because the framework does not know the debug box.</summary>
public static class ExperimentClientExtensions
{
    extension(ExperimentClient)
    {
        // Called as ExperimentClient.OpenExperimentsPanel(), because the block extends the type
        // and not an instance.
        public static void OpenExperimentsPanel() => DebugBox.OpenPanel<ExperimentPanel>();
    }
}
