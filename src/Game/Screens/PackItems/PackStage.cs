using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;

namespace Vantrel.Game.Screens.PackItems;

/// <summary>Puts the models of one pack into a row of holders, where each of them turns.</summary>
public sealed class PackStage : Component
{
    private const float ModelScale = 1.7f;

    public required IReadOnlyList<Node> Holders { get; init; }

    /// <summary>The pack that is shown from the start, if it is above 0.</summary>
    public int PackId { get; set; }

    protected override void OnStart()
    {
        if (PackId > 0)
            Show(PackId).Detach();
    }

    /// <summary>
    /// Replaces what the holders show. The fine meshes come a moment later: they are made on another thread, one after the other, so that
    /// the game and the graphics driver keep the other cores.
    /// </summary>
    public async Task Show(int packId)
    {
        var kinds = Database.Resolve<EntityData>().QueryByPack(packId).OrderBy(kind => kind.ItemId);
        List<Node?> models = [];
        foreach (var (_, kind) in Holders.Zip(kinds))
            models.Add(await Assets.InstantiateAsync(CloseUpOf(kind), Node, active: false, Token));

        foreach (var earlier in Holders.SelectMany(holder => holder.Children))
            earlier.Destroy();
        foreach (var (holder, model) in Holders.Zip(models))
        {
            if (model.Alive())
                SetUp(model, holder);
        }
    }

    private static string CloseUpOf(EntityReference kind) => "CloseUps/" + Assets.NameOf(kind.EntityAsset);

    private static void SetUp(Node model, Node holder)
    {
        model.SetParent(holder, keepWorld: false);
        model.Layer = holder.Layer;
        model.LocalScale = new Vector3(ModelScale);
        model.Add<Turntable>();
        model.SetActive(true);
    }

    /// <summary>Turns a model from the moment that it is seen, so that its good side comes round first.</summary>
    private sealed class Turntable : Component
    {
        private const float TurnSeconds = 6;
        private const float FirstAngle = -60;

        private float _seconds;

        protected override void OnEnable() => Pose();

        protected override void OnUpdate()
        {
            _seconds += Clock.UnscaledDelta;
            Pose();
        }

        private void Pose() => Node.LocalAngles = new Vector3(0, FirstAngle + 360 * _seconds / TurnSeconds, 0);
    }
}
