namespace Vantrel.Engine.DebugUi;

/// <summary>What draws the debug pages and works their controls.</summary>
public interface IGuiDevice
{
    /// <summary>Null when this machine cannot show the pages.</summary>
    IGuiSurface? Open();
}

/// <summary>What the pointer has done to a control in this pass. A quick tap may do both at once.</summary>
[Flags]
public enum GuiTouch { None = 0, Pressed = 1, Clicked = 2 }
