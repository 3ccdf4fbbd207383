namespace Vantrel.Game.Core.Utilities;

public static class ScreenAdapterUtils
{
    public static readonly Vector2 DesignSize = new(1080, 1920);

    /// <summary>Converts a height in screen pixels to design units.</summary>
    public static float GetScaledHeight(float height) => (float)Screen.Width / Screen.Height < DesignSize.X / DesignSize.Y
        ? height * DesignSize.X / Screen.Width
        : height * DesignSize.Y / Screen.Height;
}
