using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;

namespace Vantrel.Game.Logic.Tapping;

/// <summary>
/// The first half of a tap: finds what lies under the pointer, at every fixed step while it is held and when it is let go,
/// and reports it on the interaction streams. <see cref="MainGameLogic"/> is the second half.
/// </summary>
public sealed class InputLogic(InputChannel inputChannel, CameraAnchor cameraAnchor) : IRegister
{
    private const float Reach = 100;

    /// <summary>How far the white line reaches beyond an outlined item.</summary>
    private const float LineWidth = 0.06f;

    private static readonly Vector3[] _acrossLine =
        [.. Enumerable.Range(0, 8).Select(turn => LineWidth * new Vector3(MathF.Cos(turn * MathF.Tau / 8), 0, MathF.Sin(turn * MathF.Tau / 8)))];

    private Camera? _camera;
    private Node? _lastSelectedUIObject;
    private Node? _held;

    public bool Enable { get; set; } = true;

    public GameInteractionObserver? GameInteractionObserver { get; set; }

    public IDisposable OnRegister() => Disposable.Combine(
        inputChannel.ClickAction.Performed.AddListener(ClickActionOnPerformed),
        Observable.EveryUpdate(Frames.Fixed).Where(_ => InputUtility.IsPointerPressed()).Subscribe(_ => OnPointerPressedNext()),
        cameraAnchor.Subscribe(camera => _camera = camera));

    private void ClickActionOnPerformed()
    {
        if (InputUtility.IsSelectedUIObject())
            GameInteractionObserver?.ClickUIObject.OnNext(Selection.Current);
        else
            GameInteractionObserver?.ClickGameObject.OnNext(Raycast()?.Node);
        _held = null;
    }

    private void OnPointerPressedNext()
    {
        if (Selection.Current != _lastSelectedUIObject)
        {
            _lastSelectedUIObject = Selection.Current;
            GameInteractionObserver?.PressUIObject.OnNext(_lastSelectedUIObject);
        }

        _held = InputUtility.IsPointerOverUI() ? null : Raycast()?.Node;
        GameInteractionObserver?.PressGameObject.OnNext(_held);
    }

    private Hit? Raycast() =>
        _camera.Alive() ? FirstSeen(_camera.Ray(InputUtility.ReadsPointerCurrentPositionValue().AsVector2()), _held) : null;

    /// <summary>An outlined item is drawn over the pile even where it lies buried, and a tap must take what is seen.</summary>
    public static Hit? FirstSeen(Ray ray, Node? held = null) => FirstOutlined(ray, held) ?? Physics.Ray(ray, Reach);

    /// <summary>
    /// The white line belongs to its item. The held item is taken a little farther out as well, since it grows away from under the finger.
    /// </summary>
    private static Hit? FirstOutlined(Ray ray, Node? held)
    {
        if (Physics.Ray(ray, Reach, Layer.Outline) is { } hit && (hit.IsSeen || hit.Node == held))
            return hit;

        foreach (var offset in _acrossLine)
        {
            if (Physics.Ray(ray with { Origin = ray.Origin + offset }, Reach, Layer.Outline) is { IsSeen: true } beside)
                return beside;
        }

        return null;
    }
}

public sealed class ScriptableInputLogic : ScriptableLogic
{
    public required InputChannel InputChannel { get; set; }

    public required CameraAnchor MainCameraAnchor { get; set; }

    public GameInteractionObserver? GameInteractionObserver { get; set; }

    public override ILogic CreateLogic() => CreateInputLogic();

    public InputLogic CreateInputLogic() => new(InputChannel, MainCameraAnchor) { GameInteractionObserver = GameInteractionObserver };
}

/// <summary>The four questions that the board asks about the pointer.</summary>
public static class InputUtility
{
    /// <summary>True from a press on a control until the next press elsewhere.</summary>
    public static bool IsSelectedUIObject() => Selection.Current is not null;

    public static bool IsPointerOverUI() => Pointer.IsOverInterface;

    public static bool IsPointerPressed() => Pointer.IsDown;

    public static Vector3 ReadsPointerCurrentPositionValue() => new(Pointer.Position, 0);
}
