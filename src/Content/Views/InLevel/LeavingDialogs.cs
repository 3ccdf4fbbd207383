/*
 * Builds the pause dialog and the questions asked before leaving or restarting a level. The pause
 * dialog stacks three choices on its sheet. Both questions share their frame, the window with the
 * loss tips, the entrance and the pair of answers, and differ in title, view and handlers. In
 * every builder the view is added before the buttons, which need its methods.
 */
using Vantrel.Game.Screens.Leaving;

namespace Vantrel.Content.Views.InLevel;

/// <summary>The pause dialog, and the two questions that may follow it.</summary>
internal static class LeavingDialogs
{
    public static void Register()
    {
        Assets.RegisterTemplate("Views/Pause", BuildPause);
        Assets.RegisterTemplate("Views/QuitConfirm", BuildQuit);
        Assets.RegisterTemplate("Views/RestartConfirm", BuildRestart);
    }

    private static void BuildPause(Node root)
    {
        var dialog = root.Dialog("Paused", height: 850);
        var panel = dialog.Panel;
        var top = dialog.SheetTop;
        var view = root.Add(new PauseView { Panel = panel });
        // Heights differ, so the steps do too: the choices cover 47 to 233, 276 to 436 and 472 to
        // 632 below the sheet's top. A change to one height calls for new places below it.
        Choice(panel, "Continue", "Play", top + 140, Tone.Green, 186).OnClick(view.OnPlayClick);
        Choice(panel, "Restart", "Restart", top + 356, Tone.Blue, 160).OnClick(view.OnRestartClick);
        Choice(panel, "Home", "Home", top + 552, Tone.Blue, 160).OnClick(view.OnHomeClick);
        dialog.CloseButton(view.OnCloseClick);
    }

    /// <summary>
    /// The caption is set through WithCaption, next to the icon, and not as the button's own text.
    /// It also names the node.
    /// </summary>
    private static KitButton Choice(Node panel, string caption, string icon, float y, Tone tone, float height) =>
        panel.Button(null, 540, y, tone, height: height).WithIcon(icon).WithCaption(caption).Named(caption);

    private static void BuildQuit(Node root)
    {
        var dialog = Question(root, "Leave the level?");
        // The initializer runs from top to bottom: the tips are put on the panel first, then the
        // storm, then the exit. Keep this order, because later additions may lie over earlier
        // ones.
        var view = root.Add(new QuitConfirmView
        {
            Panel = dialog.Panel,
            Tips = dialog.TipArea().AddLossTips(),
            EnterAnimation = Entrance(dialog),
            ExitAnimation = dialog.AddExit(),
        });
        AddAnswers(dialog, "Leave", view.OnQuitStayClick, view.OnQuitBtnClick, view.OnQuitCloseClick);
    }

    private static void BuildRestart(Node root)
    {
        var dialog = Question(root, "Start again?");
        var view = root.Add(new RestartConfirmView
        {
            Panel = dialog.Panel,
            Tips = dialog.TipArea().AddLossTips(),
            EnterAnimation = Entrance(dialog),
            ExitAnimation = dialog.AddExit(),
        });
        AddAnswers(dialog, "Restart", view.OnRestartStayClick, view.OnRestartBtnClick, view.OnRestartCloseClick);
    }

    private static Dialog Question(Node root, string title) => root.Dialog(title, height: 944, top: 480);

    /// <summary>
    /// Needs a Group on the panel's parent already, since it looks one up and doesn't add it. The
    /// dialog must therefore be built before this is called.
    /// </summary>
    private static QuitConfirmEnterAnimation Entrance(Dialog dialog) => dialog.Panel.Add(new QuitConfirmEnterAnimation
    {
        Panel = dialog.Panel,
        PanelCanvasGroup = dialog.Panel.Parent!.Require<Group>(),
        DarkClouds = dialog.AddStorm(),
    });

    private static void AddAnswers(Dialog dialog, string confirmation, Action stay, Action confirm, Action close)
    {
        // The tip window ends 346 below the sheet's top and this button begins at 452 - 88 = 364,
        // so there are 18 to spare. A taller tip window has to push both answers down.
        dialog.Panel.Button("Stay", 540, dialog.SheetTop + 452, Tone.Green, height: 176).OnClick(stay);
        dialog.Panel.Button(confirmation, 540, dialog.SheetTop + 650, Tone.Blue, height: 160).OnClick(confirm);
        dialog.CloseButton(close);
    }
}
