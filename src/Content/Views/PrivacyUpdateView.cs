/*
 * Builds the consent dialog under a canvas that it creates itself, then adds the view, whose
 * methods answer the two links and the two buttons.
 */
using Vantrel.Game.Screens;

namespace Vantrel.Content.Views;

/// <summary>The consent panel. No router opens it, so it brings a canvas of its own.</summary>
public static class PrivacyUpdateView
{
    public const string Address = "Views/PrivacyUpdate";

    public static void Register() => Assets.RegisterTemplate(Address, Build);

    private static void Build(Node root)
    {
        // The canvas is created first, as the parent of the screen node. The dialog and the view
        // go on that node and not on the root, which lies outside the canvas.
        var screen = new Node("PrivacyUpdate", root.RootCanvas("Privacy").Node);
        var panel = screen.Dialog("Welcome!", height: 1010, top: 520).Panel;
        var view = screen.Add(new PrivacyUpdate { Panel = panel });
        panel.Picture("Logo", 540, 330, 700);
        const string Notice = "Vantrel keeps your progress, your settings and a log of game events on this computer.\n"
            + "You can play without accepting.";
        panel.Paragraph(Notice, 540, 810, 780, 220, 50);
        panel.Link("Terms of Service", 335, 990, 390).OnClick(view.OnTermsOfServiceClick);
        panel.Link("Privacy Policy", 755, 990, 370).OnClick(view.OnPrivacyPolicyClick);
        panel.Button("Accept", 540, 1160, Tone.Green).OnClick(view.OnAcceptClick);
        panel.Button("Reject", 540, 1350, Tone.Blue, 460, 130).OnClick(view.OnRejectClick);
    }
}
