using Vantrel.Content.Effects;
using Vantrel.Content.Models;

namespace Vantrel.Content.Boosters;

/// <summary>The moving models of the skills that strike the box: bolt, fireball and whirlwind.</summary>
internal static class SkillModels
{
    public const string BoltAddress = "Skills/Bolt";
    public const string BoltStartAddress = "Skills/BoltStart";
    public const string FireballAddress = "Skills/Fireball";
    public const string FireCameraAddress = "Skills/FireCamera";
    public const string WhirlwindAddress = "Skills/Whirlwind";

    private const float BoltSeconds = 0.55f, ShapeSeconds = 0.05f;
    private const float WindSeconds = 2;

    public static void Register()
    {
        Assets.RegisterTemplate(BoltAddress, BuildBolt);
        Assets.RegisterTemplate(BoltStartAddress, BuildBoltStart);
        Assets.RegisterTemplate(FireballAddress, BuildFireball);
        Assets.RegisterTemplate(FireCameraAddress, root => root.Add(new Camera()).Node.LocalPosition = new(300, 0, 0));
        Assets.RegisterTemplate(WhirlwindAddress, BuildWhirlwind);
    }

    /// <summary>The bolt starts in the slot bar, so it is put on the highlight layer, which is drawn over the bar.</summary>
    private static void BuildBolt(Node root)
    {
        var ribbon = new Node("Ribbon", root) { LocalPosition = new(0, -1.5f, 0) };
        Bolt.Build(ribbon);
        root.PutOn(Layer.HighLight);
        ribbon.Add(StatePlayer.Once(new Timeline("Strike", BoltSeconds)
            .ScaleX((0, 2.4f), (0.15f, 1.6f, Ease.OutQuad), (BoltSeconds, 1.1f))
            .Opacity((0.38f, 1), (BoltSeconds, 0))
            .Track((node, _) => time => Flicker(node, time))));
    }

    private static void Flicker(Node ribbon, float time)
    {
        for (var shape = 0; shape < ribbon.ChildCount; shape++)
            ribbon.Child(shape).SetActive(time < BoltSeconds && shape == (int)(time / ShapeSeconds) % ribbon.ChildCount);
    }

    /// <summary>Each bolt darkens the box a little, as a storm does, so that the chain shines.</summary>
    private static void BuildBoltStart(Node root)
    {
        root.AddEffect("Effects/BoltStart").Scale = 75;
        var gloom = root.Sheet("Gloom", DrawPass.Scene).Dimming().Node;
        gloom.Add(StatePlayer.Once(new Timeline("Gloom", 0.75f).Alpha((0, 0), (0.05f, 0.22f), (0.4f, 0.22f), (0.75f, 0))));
    }

    private static void BuildFireball(Node root)
    {
        var ball = new Node("Ball", root) { LocalScale = new(1.25f) };
        Fireball.Build(ball);
        ball.Add(StatePlayer.Looping(new Timeline("Tumble", 0.3f).Angle((0, 0), (0.3f, 360))));

        // Particles are drawn over models, so the flames begin at the ball's upper edge, where they do not hide it.
        root.AddEffect("Effects/Flames").Node.LocalPosition = new(0, 0.7f, 0);
    }

    private static void BuildWhirlwind(Node root)
    {
        var funnel = new Node("Funnel", root);
        Whirlwind.Build(funnel);
        funnel.PutOn(Layer.HighLight);
        root.AddEffect("Effects/Gust");
        funnel.Add(StatePlayer.Once(new Timeline("Blow", WindSeconds)
            .Scale((0, 0.1f), (0.4f, 1.15f, Ease.OutBack), (1.4f, 1.15f), (WindSeconds, 1.5f, Ease.InQuad))
            .Opacity((0, 0), (0.15f, 1), (1.4f, 1), (1.95f, 0))
            .Each(funnel.ChildCount, (timeline, ring) => timeline.On(funnel.Child(ring))
                .AngleY((0, 0), (WindSeconds, 1500 - 220 * ring, Ease.OutSine)))));
    }
}
