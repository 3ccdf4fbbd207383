namespace Vantrel.Game.Core.Widgets;

/// <summary>A text with an outline of its own, whose colour can change at run time.</summary>
public sealed class GlyphtexOGUIEntrance : Text
{
    public Color BorderColor { get; set; } = TextStyle.Outlined.OutlineColor;

    public float BorderWidth { get; set; } = TextStyle.Outlined.OutlineWidth;

    public float Dilate { get; set; } = TextStyle.Outlined.Dilation;

    protected override void OnCreate()
    {
        base.OnCreate();
        OutlineWidth = BorderWidth;
        Dilation = Dilate;
        OutlineColor = BorderColor;
    }

    public void SetBorderColor(Color color)
    {
        BorderColor = color;
        if (IsCreated)
            OutlineColor = color;
    }
}
