using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.LevelScene.Slots;

/// <summary>
/// Connects the slot bar's presentation to the game's messages, and finds the points of the board that lie over its wells.
/// </summary>
public sealed class CollectionSlotBehaviour : Controller
{
    private const float DefaultWorldPositionZ = 16;

    private float _worldPositionZ;

    public required CollectionSlot CollectionSlot { get; init; }
    public CameraPair CameraPair { get; set; } = CameraPair.OfScene;

    /// <summary>The wells from left to right, as many as the bar can ever have.</summary>
    public IReadOnlyList<Rect> InitSlotTransforms { get; set; } = [];

    /// <summary>The layout switch, which decides how deep the items hang.</summary>
    public required BoolReactiveChannel GameUiVariable { get; set; }

    private float BasePositionZ => GameUiVariable.Value ? 16.2f : 15.3f;

    protected override IDisposable AddHandler() => Disposable.Combine(
        CollectionSlot.MergeEndEvent.AddListener(CollectionSlotOnMergeEndEvent),
        Broker.Default.Subscribe<GameUI.Play>(OnPlay),
        Broker.Default.Subscribe<Insert>(CollectionSlot.UpdateSlot),
        Broker.Default.Subscribe<Resurrection>(OnResurrection));

    protected override void OnStart() => InitAfterLayout().Detach();

    private async Task InitAfterLayout()
    {
        await Wait.NextFrame(Token);
        InitSlot();
    }

    public void InitSlot()
    {
        _worldPositionZ = GetWorldPositionZ(InitSlotTransforms[0]);
        CollectionSlot.ResetSlotPositions(InitSlotTransforms.Select(ToWorldPosition));
    }

    public void ResetBehaviour() => InitSlot();

    public float GetWorldPositionZ(Rect well)
    {
        if (Cameras.Main is not { } camera)
            return DefaultWorldPositionZ;

        var point = camera.ToWorld(well.Node.Position with { Z = camera.Node.Position.Z });
        Logger.Log($"Collect Slot WorldPosition x={point.X} y={point.Y} z={point.Z}");
        var offset = Math.Max(15 - Math.Abs(point.Z), -0.9f);
        Logger.Log($"Collect Slot offset ={offset}");
        return offset + BasePositionZ;
    }

    public Vector3 ToWorldPosition(Rect well)
    {
        var center = well.Node.ToWorld(new Vector3(well.Local.Center, 0));
        return UIPositionToWord(center, _worldPositionZ == 0 ? DefaultWorldPositionZ : _worldPositionZ);
    }

    public Vector3 UIPositionToWord(Vector3 position, float depth) => CameraPair.UIPositionToWord(position, depth);

    public Vector3 WorldPositionToUI(Vector3 position) => CameraPair.WorldPositionToUI(position);

    private void OnPlay(GameUI.Play play)
    {
        CollectionSlot.Reset();
        // The wells are measured a frame later, because the camera may be shaking until the last play's effects are cleared.
        InitAfterLayout().Detach();
    }

    private void OnResurrection(Resurrection resurrection)
    {
        if (resurrection.GameOverForm == GameOverForm.OutOfBox)
            CollectionSlot.Reset();
    }

    private void CollectionSlotOnMergeEndEvent(Entity entity, Vector3 position) =>
        new MergeEndMessage(position, WorldPositionToUI(position), entity).Publish();

    protected override void OnDestroy() => CollectionSlot.Dispose();
}
