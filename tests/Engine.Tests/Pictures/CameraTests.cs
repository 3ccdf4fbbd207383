/*
 * Checks how a camera maps points between the world, the viewport, the screen and another camera,
 * and how it orders its overlays. The board camera looks straight down from a height of 28, so
 * depth for it is 28 minus the height of a point.
 */
namespace Vantrel.Engine.Tests.Pictures;

public sealed class CameraTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly Camera _board =
        new Node("Main") { Position = new(0, 28, 2.8f), LocalAngles = new(90, 0, 0) }.Add(new Camera { IsMain = true });

    [Theory]
    [InlineData(540, 960)]
    [InlineData(1080, 1920)]
    [InlineData(1300, 701)]
    public void A_point_of_the_board_goes_to_the_interface_and_back(int width, int height)
    {
        Screen.Resize(width, height);
        var firstWell = new Vector3(-3.7044f, 2.1f, -2.114f);

        // The fractions stem from pixel (99, 1545), counted from the top of a 1080 by 1920
        // picture, and hold for the other sizes too. The depth is 28 - 2.1 = 25.9.
        AssertNear(new(99f / 1080, 1 - 1545f / 1920, 25.9f), _board.ToViewport(firstWell));
        var onCanvas = Cameras.Convert(firstWell, _board, Cameras.Interface, 5);
        // The board's z becomes y, measured from the camera: -2.114 - 2.8 = -4.914. The 5 is the
        // depth asked for.
        AssertNear(new(-3.7044f, -4.914f, 5), onCanvas);
        AssertNear(firstWell, Cameras.Convert(onCanvas, Cameras.Interface, _board, 25.9f));
        // The ray begins at the near plane, so that distance is taken off the depth.
        AssertNear(firstWell, _board.Ray(_board.ToScreen(firstWell).AsVector2()).At(25.9f - _board.Near));
    }

    [Fact]
    public void Overlays_keep_their_order_and_are_listed_once()
    {
        Camera[] overlays = [.. "abcd".Select(name => new Node($"{name}").Add(new Camera()))];
        _board.AddOverlay(overlays[0]);
        _board.AddOverlay(overlays[1]);
        _board.InsertOverlay(overlays[2], after: overlays[0]);
        _board.InsertOverlay(overlays[3]);
        // Before this call the order is d, a, c, b, since an insertion without "after" goes to the
        // front. Adding a again moves it to the end.
        _board.AddOverlay(overlays[0]);

        Assert.Equal("dcba", string.Concat(_board.Overlays.Select(overlay => overlay.Node.Name)));
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.001f, $"{actual} is not {expected}");

    public void Dispose() => _host.Dispose();
}
