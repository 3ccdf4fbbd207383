/*
 * Keeps a position in the list of pack ids and has NewPackManager show the pack found there. Init
 * must load the ids before it sets PackIdIndex, whose setter reads them for the title.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Session;

namespace Vantrel.Game.Debugging.Viewers;

/// <summary>The pack scene: it steps through the packs.</summary>
public sealed class DebugNewPackConnector : BaseConnector
{
    private int[] _packIds = [];

    public NewPackManager NewPackManager { get; set; } = null!;

    public Text Title { get; set; } = null!;

    public int PackIdIndex
    {
        get;
        set
        {
            field = Clamped(value);
            Title.Value = $"pack:{GetPackId(field)} total:{_packIds.Length}";
        }
    }

    public int GetPackId(int index) => _packIds[Clamped(index)];

    /// <summary>
    /// Needs at least one pack, since Math.Clamp throws if the upper bound is below 0. Stepping
    /// past an end stays on the last pack there.
    /// </summary>
    private int Clamped(int index) => Math.Clamp(index, 0, _packIds.Length - 1);

    protected override void Init()
    {
        Router = new OGUIRouter(Canvas, []);
        _packIds = [.. Database.Resolve<EntityData>().AllPackIds];
        PackIdIndex = 0;
    }

    protected override void LoadRootView() { }

    /// <summary>
    /// A step of 0 shows the first pack without moving.
    /// </summary>
    protected override void OnSceneStart() => Step(0);

    public void OnLeftClick() => Step(-1);

    public void OnRightClick() => Step(1);

    private void Step(int packs)
    {
        PackIdIndex += packs;
        NewPackManager.ChangePackId(GetPackId(PackIdIndex));
    }

    public void OnHomeClick() => Director.CutScene(SceneKeys.Home);
}
