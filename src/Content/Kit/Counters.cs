using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Screens.Lives;

namespace Vantrel.Content.Kit;

/// <summary>The counters of the player's gold and lives, which keep themselves up to date.</summary>
public static class Counters
{
    public const string LivesFullText = "You have enough lives.";

    private const float Height = 72;

    extension(Node parent)
    {
        /// <summary>The gold counter. A clickable one has a plus, and leads to the home screen's shop page.</summary>
        public Counter GoldCounter(float x, float y, bool clickable, float width = 300, bool solid = false)
        {
            var counter = parent.Counter("GoldCoins", "0", x, y, width, plus: clickable, solid: solid);
            var column = counter.Node
                .Add(new GoldColumn { AmountText = counter.Text, Clickable = clickable, AddButton = counter.Plus?.Node })
                .Named("Gold");
            if (counter.Plus is { } plus)
            {
                foreach (var button in (Button[])[plus, counter.Node.Add<Button>()])
                    button.OnClick(() => Sounder.Play("Boo")).OnClick(column.GoMarket);
            }
            return counter;
        }

        /// <summary>The lives counter. It begins at <paramref name="left"/>, and grows to the right when it shows its plus.</summary>
        public PowerBarController LivesBar(float left, float y)
        {
            const float Width = PowerBarController.WidthWithButton;
            var bar = parent.Part("Lives", left + Width / 2, y, Width, Height);
            var pill = bar.Pill(0, Height / 2, Width).Rect;
            pill.Pivot = new Vector2(0, 0.5f);
            var (icon, amount) = bar.Heart(16, Height / 2 - 2, 104);
            var plus = bar.RoundButton("Plus", Width - 26, Height / 2, Tone.Green, 66);
            var controller = bar.Add(new PowerBarController
            {
                PowerIcon = icon,
                PowerAmountText = amount,
                TimingText = bar.Label("FULL", 152, Height / 2, 42).AsClock().Within(156),
                AddButton = plus.Node,
                FullTip = bar.Bubble(LivesFullText, 216, 170, 500, 104, tailOffset: -190, pointsUp: true).Node.Hidden(),
                BgRectTransform = pill,
            });
            plus.OnClick(controller.GoMarket);
            bar.Add<Button>().OnClick(controller.GoMarket);
            return controller;
        }

        /// <summary>The heart with a number on it. While its image is checked, it shows the heart of unlimited lives.</summary>
        public (SwitchImage Icon, Text Amount) Heart(float x, float y, float size, string amount = "5")
        {
            var icon = parent.Icon<SwitchImage>("Power", x, y, size).Named("Heart");
            icon.CheckedSprite = Surfaces.SpriteAt("PowerInfinite");
            return (icon, icon.Node.Label(amount, size / 2, size * 0.48f, size * 0.44f, Tone.Red));
        }
    }
}
