using Vantrel.Game.Core;
using Vantrel.Game.Model.Catalogue;

namespace Vantrel.Game.Screens.PackItems;

/// <summary>Puts the models of one pack into a row of holders, where each of them turns.</summary>
public sealed class PackStage : Component
{
    private const float ModelScale = 1.7f;

    private int _shows;

    public required IReadOnlyList<Node> Holders { get; init; }

    /// <summary>The pack that is shown from the start, if it is above 0.</summary>
    public int PackId { get; set; }

    protected override void OnStart()
    {
        if (PackId > 0)
            Show(PackId).Detach();
    }

    /// <summary>
    /// Replaces what the holders show. Each item comes as soon as its fine mesh is there. Those are made on another thread, one after the
    /// other, so that the game and the graphics driver keep the other cores.
    /// </summary>
    public async Task Show(int packId)
    {
        var show = ++_shows;
        foreach (var earlier in Holders.SelectMany(holder => holder.Children))
            earlier.Destroy();
        foreach (var (holder, closeUp) in Holders.Zip(CloseUpsOf(packId)))
        {
            if (await closeUp.InstantiateAsync(holder, active: false, Token) is not { } model)
                return;
            if (show != _shows)
            {
                model.Destroy();
                return;
            }

            SetUp(model, holder);
        }
    }

    /// <summary>
    /// Makes a pack's meshes ahead of its show. Each is begun in a frame of its own: not before what the caller still does in this one, and
    /// not when the game has closed meanwhile.
    /// </summary>
    public static async Task Prepare(int packId)
    {
        foreach (var closeUp in CloseUpsOf(packId))
        {
            await Wait.NextFrame();
            await closeUp.Prepare();
        }
    }

    private static IEnumerable<Template> CloseUpsOf(int packId) => Database.Resolve<EntityData>().QueryByPack(packId)
        .OrderBy(kind => kind.ItemId)
        .Select(kind => Assets.Require<Template>("CloseUps/" + Assets.NameOf(kind.EntityAsset)));

    private static void SetUp(Node model, Node holder)
    {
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
            _seconds = (_seconds + Clock.UnscaledDelta) % TurnSeconds;
            Pose();
        }

        private void Pose() => Node.LocalAngles = new Vector3(0, FirstAngle + 360 * _seconds / TurnSeconds, 0);
    }
}
