using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>
/// What the celebrations' templates are built from, and the names under which their timelines know the home screen's nodes.
/// </summary>
internal static class CelebrationParts
{
    /// <summary>The middle of the ring or bar that is celebrated.</summary>
    public const string Entrance = "Entrance";

    public const string Icon = "Icon";

    /// <summary>The node of the step's controller.</summary>
    public const string Controller = "Controller";

    extension(Node root)
    {
        /// <summary>Makes a template's root a screen whose views resolve from the home scene's scope.</summary>
        public Node AsCelebration() => root.AsScreen().Add(new ShareDependencyScope()).Node;

        /// <summary>A child that does nothing but play one timeline.</summary>
        public CongratulationAnimation Animation(Timeline timeline)
        {
            var node = new Node(timeline.Name, root);
            return node.Add(new CongratulationAnimation { PlayableDirector = node.Add(new TimelinePlayer { Timeline = timeline }) });
        }
    }

    extension(Timeline timeline)
    {
        /// <summary>Keeps the timeline's current node at the position of the node that is bound under this name.</summary>
        public Timeline At(string binding) => timeline.Between(binding, binding, 0, (0, 0));

        public Timeline PopUp(float time) => timeline.Scale((time, 0), (time + 0.25f, 1, Ease.OutBack));

        /// <summary>Makes the home screen's icon swell and spring back, as if something had hit it.</summary>
        public Timeline BounceIcon(float time) =>
            timeline.On(Icon).Scale((time, 1), (time + 0.1f, 1.28f, Ease.OutQuad), (time + 0.36f, 1, Ease.OutBack));

        /// <summary>The node pops up at an offset from its place, rests, and is drawn into its place along an arc.</summary>
        public Timeline FlyIn(Vector2 from, float start, float leaves, float arrives)
        {
            var top = (leaves + arrives) / 2;
            return timeline.Active(start, arrives)
                .OffsetX((leaves, from.X), (arrives, 0, Ease.InSine))
                .OffsetY((leaves, from.Y), (top, from.Y + 70, Ease.OutQuad), (arrives, 0, Ease.InQuad))
                .Scale((start, 0), (start + 0.15f, 1, Ease.OutBack), (top, 1), (arrives, 0.55f, Ease.InQuad));
        }

        /// <summary>Calls <paramref name="complete"/> on the step's controller at the very end of the timeline.</summary>
        public Timeline Done<T>(Action<T> complete) where T : Component => timeline.On(Controller).Signal(timeline.Duration, complete);
    }
}
