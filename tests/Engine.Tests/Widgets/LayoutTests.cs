/*
 * Checks the sizes and places that anchors, stacks and texts work out, in design units on the
 * fixture's canvas. Places are counted from the middle of the parent, so a box of 200 spans -100
 * to 100. Anchored boxes are read at once, while the stack is read after a step of the host.
 */
namespace Vantrel.Engine.Tests.Widgets;

public sealed class LayoutTests : CanvasFixture
{
    [Fact]
    public void Anchored_children_follow_their_parents_size_in_the_same_call()
    {
        var parent = Box(Root).Rect();
        var stretched = Box(parent.Node).Rect();
        var corner = Box(parent.Node, 5, 5).Rect();
        stretched.Stretch(new Edges(10, 0, 30, 0));
        corner.AnchorAt(Vector2.One);

        // The parent now spans -300 to 300: insets of 10 and 30 leave -290 to 270, and the corner
        // lies 5 beyond (300, 100).
        parent.SetWidth(600);
        Assert.Equal(
            new Area(At(-290, -100), At(270, 100)),
            stretched.OnScreen(),
            (a, b) => Vector2.Distance(a.Min, b.Min) + Vector2.Distance(a.Max, b.Max) < 0.01f);
        Assert.Equal(new Vector3(305, 105, 0), corner.Node.LocalPosition);
    }

    [Theory]
    [InlineData(true, 110)]
    [InlineData(false, -190)]
    public void A_new_parent_keeps_either_the_place_in_the_world_or_the_anchored_position(bool keepWorld, float expectedX)
    {
        var child = Box(Box(Root), x: 10);
        child.Rect().AnchorAt(new Vector2(1, 0.5f));
        // The child starts at 100 + 10 = 110. The new parent's right edge is at -200, so the same
        // anchored position gives -190.
        child.SetParent(Box(Root, x: -400, width: 400), keepWorld);
        Assert.Equal(expectedX * CanvasMetrics.WorldUnitsPerUnit, child.Position.X, 0.001);
    }

    [Fact]
    public void A_list_closes_gaps_and_leaves_an_animated_offset_alone()
    {
        var list = Box(Root).Add(new StackLayout { Spacing = 10, FitsContent = true }).Node;
        Node[] cards = [Box(list), Box(list), Box(list), Box(list)];
        cards[0].SetActive(false);
        cards[1].Rect().SetHeight(0);
        cards[3].Rect().Offset = new Vector2(0, 230);
        Host.Step(0.1);

        // The inactive card takes no room, but the one of height 0 keeps its gap: 0 + 10 + 200 +
        // 10 + 200 = 420. Counted from the top at 210, the last two centres are 100 and -110.
        Assert.Equal(420, list.Rect().Size.Y);
        Assert.Equal([100, -110 + 230], [cards[2].LocalPosition.Y, cards[3].LocalPosition.Y]);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_long_text_wraps_or_shrinks_into_its_box(bool wraps)
    {
        var text = Box(Root, width: 300, height: 120)
            .Add(new Text { Value = "Win in a row and the hat throws magic balls", Wraps = wraps, ShrinksToFit = true });
        Assert.InRange(text.ShownSize.X, 200, 300.5f);
        Assert.InRange(text.ShownSize.Y, wraps ? 70 : 5, wraps ? 120 : 20);
    }

    [Fact]
    public void Each_line_of_a_wrapped_text_takes_all_the_words_that_it_has_room_for()
    {
        Vector2 SizeOf(string text) => Box(Root, width: 340).Add(new Text { Value = text, Wraps = true }).ShownSize;

        // Equal sizes mean equally many lines and an equally wide widest line.
        Assert.Equal(
            SizeOf("Win in a row\nand the hat\nthrows magic\nballs"),
            SizeOf("Win in a row and the hat throws magic balls"));
    }
}
