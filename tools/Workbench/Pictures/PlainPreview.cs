/*
 * Takes whatever address is registered as a scene or an asset; Preview.For asks it after the other
 * previews, which therefore win. Open runs a scene as the game itself, and otherwise lays a ground
 * and goes by the asset's type. Sprites and flat templates go on a canvas, while other templates
 * stand in the world before a camera fitted to their size. An asset of another type is refused
 * with a message.
 */
namespace Vantrel.Workbench.Pictures;

/// <summary>Shows a scene, sprite, model, effect or piece of the interface just as it is registered.</summary>
internal sealed class PlainPreview : Preview
{
    private const float SpriteSide = 900;
    /// <summary>
    /// Stands in for a measured size, because particles without a mesh give no bounds to fit the
    /// camera to.
    /// </summary>
    private const float EffectReach = 4;
    private const float EffectSeconds = 0.25f;

    private static readonly Vector3 _fromTheFront = new(15, 0, 0);
    private static readonly Vector3 _fromAbove = new(90, 0, 0);

    protected override bool Shows(string address) => Scenes.Exists(address) || Assets.Exists(address);

    public override void Open(Studio studio)
    {
        if (Scenes.Exists(studio.Address))
        {
            studio.StartGame(studio.Address);
            return;
        }
        studio.AddGround();
        switch (Assets.Require<object>(studio.Address))
        {
            case Sprite sprite:
                ShowSprite(studio, sprite);
                break;
            case Template template:
                ShowTemplate(studio, template);
                break;
            case var other:
                throw new CannotStartException(
                    $"\"{studio.Address}\" is a {other.GetType().Name}, which cannot be seen: name a scene, template or sprite.");
        }
    }

    private static void ShowSprite(Studio studio, Sprite sprite)
    {
        studio.Host.Start();
        // A sprite does not change with time, so by default the picture needs no run-up.
        studio.Seconds = 0;
        var node = new Node("Sprite", studio.AddCanvas());
        node.Rect().Size = new(SpriteSide * studio.Zoom);
        node.Add(new Image { Sprite = sprite, KeepsAspect = true });
    }

    private static void ShowTemplate(Studio studio, Template template)
    {
        studio.StartGame();
        // Inactive, so that its parts can be looked at, and its bodies removed, before it comes to
        // life.
        var probe = template.Instantiate(active: false);
        // A mesh anywhere below sends even a "UI/" template into the world. Without one, a graphic
        // or a "UI/" address makes it flat.
        var isFlat = probe.GetBelow<MeshRenderer>() is null && (probe.GetBelow<Graphic>() is not null || studio.Address.StartsWith("UI/"));
        // The "or" belongs to the pattern: the folder is one of the two, and there must be
        // particles as well.
        if (studio.Address.Split('/')[0] is "Effects" or "UI" && probe.GetBelow<Particles>() is not null)
            studio.Seconds = EffectSeconds;
        if (!isFlat)
        {
            ShowInWorld(studio, probe);
            return;
        }
        // The probe has served its purpose; a second, active copy is made with the canvas as its
        // parent.
        probe.Destroy();
        template.Instantiate(studio.AddCanvas()).LocalScale *= studio.Zoom;
    }

    private static void ShowInWorld(Studio studio, Node thing)
    {
        // Comes before the activation, so that physics does not move the model out of the picture.
        thing.AllBelow<Body>().ForEach(body => body.Remove());
        thing.SetActive(true);
        // Measured after the activation, as the filter would drop the renderers of an inactive
        // node.
        var boxes = thing.AllBelow<MeshRenderer>()
            .Where(renderer => renderer.IsActiveAndEnabled)
            .Select(renderer => renderer.Bounds)
            .ToArray();
        if (boxes.Length == 0 || studio.Address.StartsWith("Effects/"))
        {
            studio.AddCamera(_fromAbove, Vector3.Zero, EffectReach);
            return;
        }
        var box = boxes.Aggregate((all, next) => all.Including(next));
        // The largest half side fits the model whichever way it is long: extents of 1, 3 and 2
        // give a reach of 3, which AddCamera widens by its margin.
        var reach = MathF.Max(box.Extents.X, MathF.Max(box.Extents.Y, box.Extents.Z));

        // As an overlay the model is drawn without shadows, as in the slot bar.
        var camera = studio.AddCamera(_fromTheFront, box.Center, reach);
        // The main camera draws nothing itself. The overlay sits on a child node, so it shares the
        // position and angles, and it copies the size that AddCamera worked out.
        camera.Layers = LayerMask.None;
        camera.AddOverlay(new Node("Model Camera", camera.Node).Add(new Camera { OrthographicSize = camera.OrthographicSize }));
    }
}
