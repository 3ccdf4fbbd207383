/*
 * Rebuilds one reused DrawList each frame by appending steps, so the order of calls here decides
 * what covers what. Compose clears the list, takes mesh layers from MeshSorter for each camera,
 * and lets painters add triangles between them through one shared brush. The next Compose
 * overwrites both the list and the layers.
 */
namespace Vantrel.Engine.Drawing.Output;

/// <summary>Puts what is in the scenery into the order in which it is drawn.</summary>
internal sealed class FrameComposer
{
    private readonly Scenery _scenery;
    private readonly DrawList _list = new();
    private readonly Brush _brush;
    private readonly MeshSorter _meshes;
    private readonly List<IPainter> _painters = [];

    public FrameComposer(Scenery scenery)
    {
        _scenery = scenery;
        _brush = new Brush(_list);
        _meshes = new MeshSorter(scenery);
    }

    public DrawList Compose()
    {
        _list.Reset(Screen.Size);
        // Lights add themselves when enabled, so of several the one enabled last shines.
        _list.Lighting = _scenery.Lights.Count > 0 ? _scenery.Lights[^1].Lighting : Light.Default;
        // Frees the layers of the frame before, so it has to precede the first Whole or Split.
        _meshes.BeginFrame();
        SortPainters();
        AddRenderTextures();
        Paint(DrawPass.Background);
        AddMainCamera(Cameras.Main);
        for (var pass = DrawPass.Overlays; pass <= DrawPass.Debug; pass++)
            Paint(pass);
        return _list;
    }

    /// <summary>An insertion sort: it keeps equal orders as they came and allocates nothing.</summary>
    private void SortPainters()
    {
        _painters.Clear();
        foreach (var painter in _scenery.Painters)
        {
            var place = _painters.Count;
            // Only a strictly greater order is passed: 5, 1, 5 becomes 1, 5, 5 with the first 5
            // still ahead of the second.
            while (place > 0 && _painters[place - 1].Order > painter.Order)
                place--;
            _painters.Insert(place, painter);
        }
    }

    private void AddRenderTextures()
    {
        foreach (var camera in _scenery.Cameras)
        {
            if (camera.Target is not null)
                _list.Add(_meshes.Whole(camera));
        }
    }

    private void AddMainCamera(Camera? camera)
    {
        // Also true for null: no meshes are added then, yet the painters of Scene, Collected and
        // HighLight still run.
        if (camera is not { Target: null })
        {
            for (var pass = DrawPass.Scene; pass < DrawPass.Overlays; pass++)
                Paint(pass);
            return;
        }
        var layers = _meshes.Split(camera);
        _list.Add(layers.Pile);
        _list.Add(layers.Outlined);
        Paint(DrawPass.Scene);
        _list.Add(layers.OnTop);
        PaintWorld(camera);
        _list.Add(layers.Collected);
        Paint(DrawPass.Collected);
        _list.Add(layers.HighLight);
        Paint(DrawPass.HighLight);
        AddOverlays(camera);
    }

    private void AddOverlays(Camera main)
    {
        for (var i = 0; i < main.Overlays.Count; i++)
        {
            var overlay = main.Overlays[i];
            // An overlay with a target is left to AddRenderTextures.
            if (overlay.Target is not null || !_scenery.Cameras.Contains(overlay))
                continue;
            _list.Add(_meshes.Whole(overlay));
            PaintWorld(overlay);
        }
    }

    private void Paint(DrawPass pass)
    {
        foreach (var painter in _painters)
        {
            if (painter.Pass == pass)
                painter.Paint(FreshBrush());
        }
    }

    private void PaintWorld(Camera camera)
    {
        var lens = camera.Lens;
        foreach (var painter in _scenery.WorldPainters)
        {
            if (camera.Layers.Contains(painter.Layer))
                painter.Paint(FreshBrush(), lens);
        }
    }

    private Brush FreshBrush()
    {
        // A painter may narrow the clip of the shared brush, so the next one must get the whole
        // view back.
        _brush.Clip = new(Vector2.Zero, _list.Size);
        return _brush;
    }
}
