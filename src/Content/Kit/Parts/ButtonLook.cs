/*
 * After each update, the button's plate, press and lock are compared with what was last shown, and
 * the plate is repainted only if one of them differs. A change of press also restarts a timer and
 * stores the current scale, from which the press or release is eased. KitButton fills in the row,
 * the words and whether locking greys.
 */
namespace Vantrel.Content.Kit.Parts;

/// <summary>Shows the state of a kit button: it sinks and shrinks under the finger, springs back, and is grey while locked.</summary>
internal sealed class ButtonLook(KitButton button) : Component
{
    private const float PressedScale = 0.96f;
    private const float PressTime = 0.06f;
    private const float ReleaseTime = 0.18f;
    private const float Overshoot = 0.06f;
    private const float SideMarginShare = 0.2f;

    private (Sprite? Plate, bool Pressed, bool Grey) _shown;
    /// <summary>
    /// The huge start value counts as a finished release, so an untouched button rests at scale 1.
    /// </summary>
    private float _sinceChange = float.MaxValue;
    private float _scaleAtChange = 1;

    public bool Greys { get; set; } = true;

    public Rect? Row { get; set; }

    /// <summary>The texts whose outline follows the plate's tone.</summary>
    public List<Text> Words { get; } = [];

    protected override void OnStart() => OnAfterUpdate();

    protected override void OnAfterUpdate()
    {
        var state = (Plate: button.Plate?.Sprite, Pressed: button.IsPressed, Grey: Greys && !(button.Interactable && button.Enabled));
        if (state.Pressed != _shown.Pressed)
        {
            // Easing starts from the present scale, so a press during the spring back does not
            // jump.
            _sinceChange = 0;
            _scaleAtChange = Node.LocalScale.X;
        }
        if (state != _shown)
            ShowPlate(state.Plate as PlateShape, state.Pressed, state.Grey);
        _shown = state;

        _sinceChange += Clock.RealDelta;
        SetScale(Node, state.Pressed ? float.Lerp(_scaleAtChange, PressedScale, Numbers.Clamp01(_sinceChange / PressTime)) : Released());
        if (Row is { Size.X: > 0 })
        {
            // A 480 by 176 button keeps 0.2 * 352 = 70.4 free, so a row wider than 409.6 shrinks;
            // a narrower one is never enlarged.
            var margins = SideMarginShare * Math.Min(button.Rect.Size.X, 2 * button.Rect.Size.Y);
            SetScale(Row.Node, Math.Min(1, (button.Rect.Size.X - margins) / Row.Size.X));
        }
    }

    private void ShowPlate(PlateShape? plate, bool pressed, bool grey)
    {
        if (plate is null)
        {
            button.Plate?.OverrideSprite = null;
            return;
        }
        var tone = grey ? Tone.Grey : plate.Tone;
        button.Plate!.OverrideSprite = plate with { Tone = tone, Pressed = pressed };
        button.Face.Rect().Offset = new Vector2(0, pressed ? -PlateShape.Sink * plate.EdgeAt(button.Rect.Size.Y) : 0);
        Words.ForEach(text => text.OutlineColor = tone.Line);
    }

    /// <summary>
    /// Reaches full size halfway through, while a sine adds the overshoot: after 0.09 seconds the
    /// scale peaks near 1.06, and at 0.18 it is 1.
    /// </summary>
    private float Released()
    {
        var share = _sinceChange / ReleaseTime;
        return share >= 1 ? 1 : float.Lerp(_scaleAtChange, 1, Math.Min(1, 2 * share)) + Overshoot * MathF.Sin(share * MathF.PI);
    }

    private static void SetScale(Node node, float scale)
    {
        if (node.LocalScale.X != scale)
            node.LocalScale = new Vector3(scale, scale, 1);
    }

    protected override void OnDisable()
    {
        _sinceChange = float.MaxValue;
        SetScale(Node, 1);
    }
}
