/*
 * Builds the debug ball as a template: a canvas holding the ball, its ring of buttons, two input
 * dialogs and the light tool. A ring button calls either the DebugProcessor, a dialog or the ball
 * itself. Build follows the dependencies: the light tool comes before the ball that receives it,
 * and the buttons come last, since their handlers need the processor, the dialogs and the ball.
 */
using Vantrel.Game.Debugging;
using Vantrel.Game.Debugging.Ball;

namespace Vantrel.Content.DebugTools;

/// <summary>The debug ball with its ring, its two input panels and the light tool.</summary>
internal static class FloatingBall
{
    private const float BallSize = 96;
    private const float ButtonSize = 160;

    /// <summary>Puts the ball over the cover between scenes, and under the ad pages.</summary>
    private const int CanvasOrder = 100;

    public static void Register() => Assets.RegisterTemplate(DebugFloatingBall.Address, Build);

    private static void Build(Node root)
    {
        root.Add(new Canvas { Pass = DrawPass.Transition, Order = CanvasOrder });
        var processor = new Node(nameof(DebugProcessor), root).Add(new DebugProcessor());
        var ball = AddBall(root, BallPanels.AddLightTool(root));
        var jump = BallPanels.AddLevelJump(root);
        var build = BallPanels.AddLevelBuild(root);
        // The numbers in these labels are plain text. The amounts are decided by the methods, so a
        // change to one calls for a change to the other.
        ball.Buttons =
        [
            Stays("Gold +100", processor.AddGold),
            Stays("Props +3", processor.AddProps),
            Stays("Level +1", processor.AddLevel),
            Stays("Stars +200", processor.AddStarChest),
            Stays("Piggy +20", processor.AddPigBank),
            Stays("Time -60", processor.ReduceTime),
            Closes("Go to level", jump.Show),
            Closes("Build level", build.Show),
            Closes("Models", processor.ToModelDebugScene),
            Closes("Packs", processor.ToNewPackDebugScene),
            Closes("Groups", processor.ChangeLocalGroup),
            Stays("Reward odds", processor.ReduceBiggyTime),
            Closes("Lights", ball.ShowLightToolUI),
            Stays("Ad cool-down", ball.SkipAdCd),
        ];

        // Leaves the ring open, so the action can be repeated with further clicks.
        Node Stays(string label, Action action) => RingButton(ball.Node, label, Tone.Blue).OnClick(action).Node;
        // Adds ball.Hide as a second click handler, for actions that open something or leave the
        // scene.
        Node Closes(string label, Action action) => RingButton(ball.Node, label, Tone.Violet).OnClick(action).OnClick(ball.Hide).Node;
    }

    private static DebugFloatingBall AddBall(Node root, LightToolDebug lightTool)
    {
        // The light tool is already built at this point, and the ball's group is put on the same
        // node that later becomes the parent of the ring buttons.
        var button = Round(root.Part("Ball", 540, 560, BallSize, BallSize), Tone.Pink).WithIcon("Settings", BallSize * 0.6f, shadow: false);
        var ball = button.Node.Add(new DebugFloatingBall
        {
            CanvasGroup = button.Node.Add(new Group()),
            AutomationHook = new Node("AutomationHook", root),
            LightToolDebug = lightTool,
        });
        button.OnClick(ball.OnClick).PressedChanged.Bind(_ => ball.OnPointerDown());
        return ball;
    }

    /// <summary>
    /// The label serves as both node name and caption. The caption gets a box of 128 by 96 inside
    /// the 160 button, where it wraps and shrinks to fit longer words.
    /// </summary>
    private static KitButton RingButton(Node ball, string label, Tone tone)
    {
        var button = Round(ball.Part(label, 0, 0, ButtonSize, ButtonSize), tone);
        button.Rect.AnchorAt(new(0.5f));
        var text = button.Face.Label(label, ButtonSize / 2, button.Face.Rect().Size.Y / 2 + 2, 32, tone);
        text.Rect.Size = new(ButtonSize * 0.8f, ButtonSize * 0.6f);
        text.Wraps = true;
        text.ShrinksToFit = true;
        return button;
    }

    /// <summary>
    /// A corner radius of half the width turns a square node into a disc: 48 for the ball, 80 for a
    /// ring button. The node must have its size before this call.
    /// </summary>
    private static KitButton Round(Node node, Tone tone) =>
        node.Add(new KitButton(new PlateShape(tone, node.Rect().Size.X / 2, Edge: 8, Gleams: false)));
}
