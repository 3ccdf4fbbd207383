using Vantrel.Game.Ads;
using Vantrel.Game.Core.Utilities;

namespace Vantrel.Game.Debugging.Ball;

/// <summary>The ball of internal builds. It can be dragged anywhere, and a tap fans out its ring of buttons.</summary>
public sealed class DebugFloatingBall : Component, IDragHandler
{
    public const string Address = "Debug/DebugFloatingBall";

    private const float FirstIdleSeconds = 100;
    private const float IdleSeconds = 5;

    private Vector2 _offsetPos;
    private bool _isShow;
    private float _timer;

    public required Group CanvasGroup { get; set; }

    /// <summary>The ring's buttons, anticlockwise from straight above the ball.</summary>
    public IReadOnlyList<Node> Buttons { get; set; } = [];

    public float Radius { get; set; } = 420;

    public required Node AutomationHook { get; set; }

    public required LightToolDebug LightToolDebug { get; set; }

    protected override void OnCreate() => AutomationHook.SetActive(OrrinRuntime.IsDebugPackage());

    protected override void OnStart()
    {
        _timer = FirstIdleSeconds;
        SetButtonsPosition();
        Hide();
        LightToolDebug.LightToolContainer.SetActive(false);
    }

    protected override void OnUpdate()
    {
        if (!_isShow && _timer > 0)
            _timer -= Clock.RealDelta;
    }

    public void SetButtonsPosition()
    {
        foreach (var (index, button) in Buttons.Index())
        {
            var (sin, cos) = float.SinCosPi(2f * index / Buttons.Count + 0.5f);
            button.Get<Rect>()?.AnchoredPosition = Radius * new Vector2(cos, sin);
        }
    }

    public void OnClick()
    {
        OnPointerDown();
        SetRing(!_isShow);
    }

    public void Show() => SetRing(true);

    public void Hide() => SetRing(false);

    private void SetRing(bool isShown)
    {
        _isShow = isShown;
        foreach (var button in Buttons)
            button.SetActive(isShown);
    }

    public void OnPointerDown()
    {
        CanvasGroup.Alpha = 1;
        _timer = IdleSeconds;
    }

    /// <summary>
    /// Grips the ball where the press began. The pointer has moved a little by the time that a press counts as a drag,
    /// and the ball would otherwise lag by that distance.
    /// </summary>
    public void OnBeginDrag(PointerEvent pointer) =>
        _offsetPos = (pointer with { Position = pointer.PressPosition }).PositionFor(Node) - Node.LocalPosition.AsVector2();

    public void OnDrag(PointerEvent pointer)
    {
        OnPointerDown();
        MoveTo(pointer.PositionFor(Node) - _offsetPos);
    }

    /// <summary>Keeps the whole ball in view, since once its ring is closed, it could not be fetched back from outside.</summary>
    private void MoveTo(Vector2 position)
    {
        var margin = Node.Rect().Size / 2;
        var first = Canvases.ToLocal(Node.Parent!, Vector2.Zero) + margin;
        var last = Canvases.ToLocal(Node.Parent!, Screen.Size) - margin;
        Node.LocalPosition = new(Vector2.Clamp(position, first, last), 0);
    }

    public void OnEndDrag(PointerEvent pointer) { }

    /// <summary>Shows or hides the light tool. The banner is hidden meanwhile, because both lie on the bottom edge.</summary>
    public void ShowLightToolUI()
    {
        var tool = LightToolDebug.LightToolContainer;
        tool.SetActive(!tool.ActiveSelf);
        if (tool.ActiveSelf)
            Advertiser.Instance.HideBanner();
        else
            Advertiser.Instance.RestoreBanner();
    }

    public void SkipAdCd() => Advertiser.Instance.ChangSkipCdForDebug();
}
