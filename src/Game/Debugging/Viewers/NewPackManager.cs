/*
 * Loads the models of a pack one after another and sets each on its stand. ChangePackId is the way
 * in: it stops the load in progress, destroys the present models and starts a new load with its
 * own token source. That source also tells OnStart whether a pack has been chosen already.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Session;

namespace Vantrel.Game.Debugging.Viewers;

/// <summary>Puts the models of one pack on turning stands.</summary>
public sealed class NewPackManager : Component
{
    private const int FallbackPackId = 2;
    private const float SecondsPerTurn = 8;

    private readonly List<Node> _createdModels = [];
    private CancellationTokenSource? _cancellationTokenSource;

    /// <summary>The stands, in order.</summary>
    public IReadOnlyList<Node> ParentTransforms { get; set; } = [];

    public float DefaultScale { get; set; } = 0.8f;

    /// <summary>Unless it has been given a pack, it shows the one that the player unlocked last.</summary>
    protected override void OnStart()
    {
        // A player without packs gives 0, which GetEntityReferences turns into the fallback pack.
        if (_cancellationTokenSource is null)
            ChangePackId(Director.Instance.Store.Player.PackIds.LastOrDefault());
    }

    public void ChangePackId(int id)
    {
        // Cancelling comes before clearing, so that the former load is told to stop before its
        // models go.
        CancelCreate();
        ClearModels();
        _cancellationTokenSource = new();
        CreateModelsAsync(id, _cancellationTokenSource.Token).Detach();
    }

    public async Task CreateModelsAsync(int id, CancellationToken cancellationToken)
    {
        // Zip ends with the shorter side: seven kinds on five stands show the first five.
        foreach (var (kind, stand) in GetEntityReferences(id).Zip(ParentTransforms))
        {
            // A load without a result ends the whole run, not just this stand.
            if (await Assets.InstantiateAsync(kind.EntityAsset, Node, token: cancellationToken) is not { } model)
                return;
            _createdModels.Add(model);
            ChangeModelLayer(model);
            Exhibit.RemoveModelRigidbody(model);
            model.SetParent(stand);
            // Scaling comes before centring, because the offset is measured from the mesh's
            // bounds, which change with the scale.
            SetDefaultScale(model);
            Exhibit.ApplyTransformOffset(model);
            Exhibit.SetAutoRotate(stand, model, SecondsPerTurn, LoopKind.Restart);
        }
    }

    public static IEnumerable<EntityReference> GetEntityReferences(int id) =>
        Database.Resolve<EntityData>().QueryByPack(id > 0 ? id : FallbackPackId);

    private static void ChangeModelLayer(Node model)
    {
        model.Layer = Layer.NewPack;
        Array.ForEach(model.Children, ChangeModelLayer);
    }

    private void SetDefaultScale(Node model) => model.LocalScale = new(DefaultScale);

    public void UpdateDefaultScale() => _createdModels.ForEach(SetDefaultScale);

    public void CancelCreate()
    {
        _cancellationTokenSource?.Cancel();
        _cancellationTokenSource?.Dispose();
        _cancellationTokenSource = null;
    }

    public void ClearModels()
    {
        _createdModels.ForEach(model => model.Destroy());
        _createdModels.Clear();
    }

    protected override void OnDestroy() => CancelCreate();
}
