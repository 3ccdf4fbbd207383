namespace Vantrel.Engine.DebugUi;

/// <summary>A set of windows under one matrix. All areas are design units with y down; <see cref="Gui"/> has laid them out.</summary>
public interface IGuiSurface : IDisposable
{
    void Feed(InputEvent input);

    void BeginPass(GuiMatrix matrix);

    void EndPass();

    /// <summary>Gives the window's place, which the pointer may have changed.</summary>
    Area BeginWindow(string id, Area area, string title, GuiStyle style);

    void EndWindow();

    void FocusWindow(string id);

    /// <summary>Clips what follows to the area. Gives the offset, which wheel and scroll bar may have changed.</summary>
    Vector2 BeginScroll(string id, Area area, Vector2 contentSize, Vector2 offset);

    void EndScroll();

    Vector2 Measure(string text, float fontSize, float wrapWidth);

    void Text(string text, Area area, float fontSize, Color color, bool wraps);

    void Box(Area area, Color fill);

    GuiTouch Button(string id, Area area, GuiStyle style);

    string TextField(string id, Area area, string text);
}
