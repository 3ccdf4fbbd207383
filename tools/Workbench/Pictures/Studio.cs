using Vantrel.Content;
using Vantrel.Desktop;
using Vantrel.Game;

namespace Vantrel.Workbench.Pictures;

/// <summary>The host on which one address is shown, and the furniture that a preview may put round it.</summary>
internal sealed class Studio : IDisposable
{
    public static readonly Vector2 DesignSize = new(1080, 1920);

    private const uint UsualGround = 0x6F80D6;
    private const float CameraDistance = 30;

    /// <summary>Leaves a margin round a model that fills the view's width.</summary>
    private const float Framing = 1.12f;

    public Studio(string address, Arguments options, PixelSize size)
    {
        Address = address;
        Options = options;
        Host = Host.Headless(new() { Seed = options.Whole("seed", 1), DataDirectory = options.Folder("data") });
        if (options.Has("internal"))
            Devices.Install<IPlatform>(new HeadlessPlatform { AppId = Machine.InternalAppId });
        Screen.Resize(size.Width, size.Height);
        ContentCatalog.Register();
    }

    /// <summary>All that the running host can show.</summary>
    public static IEnumerable<string> Addresses => Assets.Addresses.Concat(Scenes.Addresses).Concat(Preview.MadeUpAddresses).Distinct();

    public string Address { get; }
    public Arguments Options { get; }
    public Host Host { get; }

    /// <summary>How long the thing runs before its picture, unless the command line says otherwise.</summary>
    public float Seconds { get; set; } = 1.5f;

    public float Zoom => Options.Number("zoom", 1);

    /// <summary>Starts the game's services, and a scene if one is named.</summary>
    public void StartGame(string? scene = null)
    {
        StartupHooks.Register();
        Host.Start(scene);
    }

    public Node AddCanvas(DrawPass pass = DrawPass.Interface) => new Node("Studio Canvas").Add(new Canvas { Pass = pass }).Node;

    public void AddGround()
    {
        var ground = new Node("Ground", AddCanvas(DrawPass.Background));
        ground.Rect().Stretch();
        var isChosen = uint.TryParse(Options.Text("back"), System.Globalization.NumberStyles.HexNumber, null, out var chosen);
        ground.Add(new Image { Color = Color.Hex(isChosen ? chosen : UsualGround), CatchesTaps = false });
    }

    /// <summary>A main camera that looks at a point, and shows that far to its left and right.</summary>
    public Camera AddCamera(Vector3 angles, Vector3 target, float reach)
    {
        var halfHeight = reach * Framing * DesignSize.Y / DesignSize.X / Zoom;
        var camera = new Node("Studio Camera").Add(new Camera { IsMain = true, OrthographicSize = halfHeight });
        Aim(camera, Options.Numbers("angles", "X,Y,Z") is [var x, var y, var z] ? new(x, y, z) : angles, target);
        return camera;
    }

    public static void Aim(Camera camera, Vector3 angles, Vector3 target)
    {
        camera.Node.LocalAngles = angles;
        camera.Node.Position = target - camera.Node.Forward * CameraDistance;
    }

    public static Vector3 TargetOf(Camera camera) => camera.Node.Position + camera.Node.Forward * CameraDistance;

    public void Dispose() => Host.Dispose();
}
