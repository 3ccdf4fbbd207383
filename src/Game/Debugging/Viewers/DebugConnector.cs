/*
 * Shows a stretch of the catalogue that starts at _index, with one turning model for each marker.
 * StartAsync turns the markers into world positions once and calls CreateModel; the paging buttons
 * move _index, clear what hangs below CollectionSlot and build it anew. The tilt buttons change
 * _entityAngle, which the holders share, and restart their spin. Push is a separate path: it loads
 * copies into ObjectContainer, hands them to the stage and records them in _entities until
 * OnClearClick disposes of them.
 */
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.LevelScene.Slots;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Session;

namespace Vantrel.Game.Debugging.Viewers;

/// <summary>The model scene: it pages through all kinds of items, tilts them, and drops them into the box.</summary>
public sealed class DebugConnector : BaseConnector
{
    private const int PageSize = 5;
    private const int Copies = 3;
    private const float BuildAreaMaxLength = 5;
    private const float BuildAreaMaxWidth = 2.5f;
    private const int AreaWidth = 10;
    private const int AreaLength = 15;
    private const float ModelDepth = 20;
    private const float SecondsPerTurn = 4;
    private const float TiltStep = 5;
    private const float MostTilt = 85;

    private readonly Dictionary<Node, Entity> _entities = [];
    private readonly EntityData _data = Database.Resolve<EntityData>();
    /// <summary>
    /// Empty until StartAsync has waited its frame, so a CreateModel before that changes the title
    /// but shows no model.
    /// </summary>
    private Vector3[] _collectionSlotPositions = [];
    private Stage _stage = null!;
    private int _index;
    private Vector3 _entityAngle;

    /// <summary>The markers on the canvas at which the models stand.</summary>
    public IReadOnlyList<Node> SelectsParent { get; set; } = [];

    public Node ObjectContainer { get; set; } = null!;

    public Node CollectionSlot { get; set; } = null!;

    /// <summary>Its holders must hang below <see cref="CollectionSlot"/>.</summary>
    public TransformObjectPool TransformObjectPool { get; set; } = null!;

    public Text Title { get; set; } = null!;

    public Text SlotAngles { get; set; } = null!;

    public Camera UICamera { get; set; } = null!;

    protected override void Init()
    {
        Router = new OGUIRouter(Canvas, ["/MainGame"]);
        _stage = new Stage(ObjectContainer, BuildAreaMaxLength, BuildAreaMaxWidth);
    }

    protected override void LoadRootView() { }

    protected override void OnSceneStart() => StartAsync().Detach();

    private async Task StartAsync()
    {
        await Wait.NextFrame(Token);
        _collectionSlotPositions =
            [.. SelectsParent.Select(marker => Cameras.Convert(marker.Position, UICamera, Cameras.Main!, ModelDepth))];
        // Starts from _index rather than from 0, so paging done during the awaited frame still
        // counts.
        CreateModel(_index);
        this.Watch(() => _entityAngle).Subscribe(angle => SlotAngles.Value = $"angles:{Numbers.Round(angle.X)}");
    }

    /// <summary>Shows the kinds from this position of the catalogue on. A marker past its end stays empty.</summary>
    public void CreateModel(int index)
    {
        Title.Value = $"{index + 1}-{index + PageSize + 1}/total:{_data.Count}";
        foreach (var (slot, position) in _collectionSlotPositions.Index())
        {
            // The position in the catalogue serves as the id: with index 5, the marker in slot 2
            // shows id 7.
            if (_data.QueryById(index + slot).Reference is { } kind)
                Show(kind, position);
        }
    }

    /// <summary>
    /// The holder takes its position before the model is hung on it and centred, because
    /// ApplyTransformOffset measures the shift from the parent's position. The holder turns, not
    /// the model, so the item spins about the middle of its mesh.
    /// </summary>
    private void Show(EntityReference kind, Vector3 position)
    {
        var model = Assets.Instantiate(kind.EntityAsset, CollectionSlot);
        Exhibit.RemoveModelRigidbody(model);
        var pivot = TransformObjectPool.Rent();
        pivot.Position = position;
        model.SetParent(pivot);
        Exhibit.ApplyTransformOffset(model);
        Spin(pivot);
    }

    /// <summary>
    /// Expects a holder whose first child is the model. Only X of _entityAngle ever changes, so
    /// setting the angles also puts the turn back to 0, and after a tilt the models start again in
    /// step.
    /// </summary>
    private void Spin(Node pivot)
    {
        // Without this the former endless rotation would go on beside the new one.
        Tweens.Kill(pivot);
        pivot.LocalAngles = _entityAngle;
        Exhibit.SetAutoRotate(pivot, pivot.Child(0), SecondsPerTurn, LoopKind.Incremental);
    }

    public void ClearModel() => Array.ForEach(CollectionSlot.Children, child => child.Destroy());

    public void ReRotate() => Array.ForEach(CollectionSlot.Children, Spin);

    /// <summary>Drops three of each shown kind into the box.</summary>
    public void Push()
    {
        _stage.Reset();
        _stage.SetAreaSize(AreaWidth, AreaLength);
        // Five ids with three copies each give up to 15 loads, which run side by side.
        foreach (var id in Enumerable.Range(_index, PageSize).SelectMany(id => Enumerable.Repeat(id, Copies)))
            Drop(id).Detach();
    }

    /// <summary>
    /// An id without a kind, or a load that gives no node, is skipped without affecting the other
    /// copies.
    /// </summary>
    private async Task Drop(int id)
    {
        if (_data.QueryById(id).Reference is not { } kind)
            return;
        if (await Assets.InstantiateAsync(kind.EntityAsset, ObjectContainer, active: false, Token) is not { } node)
            return;
        var entity = new NormalEntity(id, node) { CollectScale = kind.CollectScale, CollectRotation = kind.CollectRotation };
        _entities[node] = entity;
        _stage.Debut(entity);
    }

    public void OnLeftClick() => Page(-PageSize);

    public void OnRightClick() => Page(PageSize);

    private void Page(int step)
    {
        // The last page is kept full, so it may overlap the one before: with 12 kinds, a step
        // right from 5 gives 10, which is cut to 7 and shows ids 7 to 11.
        _index = Math.Clamp(_index + step, 0, _data.Count - PageSize);
        // CreateModel only adds, so the old holders have to go first.
        ClearModel();
        CreateModel(_index);
    }

    public void OnIncreaseAngleClick() => Tilt(TiltStep);

    public void OnDecreaseAngleClick() => Tilt(-TiltStep);

    private void Tilt(float degrees)
    {
        // From 0, 17 presses reach 85 degrees, and an 18th changes nothing.
        _entityAngle.X = Math.Clamp(_entityAngle.X + degrees, -MostTilt, MostTilt);
        ReRotate();
    }

    public void OnPushClick() => Push();

    public void OnClearClick()
    {
        foreach (var entity in _entities.Values)
            entity.Dispose();
        _entities.Clear();
    }

    public void OnHomeClick() => Director.CutScene(SceneKeys.Home);
}
