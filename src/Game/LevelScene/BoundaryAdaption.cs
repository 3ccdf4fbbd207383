/*
 * Holds five border positions on a scene component, which Instance looks up afresh at each access
 * and may not find.
 */
namespace Vantrel.Game.LevelScene;

// INTERIM
public sealed class BoundaryAdaption : Component
{
    public static BoundaryAdaption? Instance => Scenes.First<BoundaryAdaption>();

    public Vector3 LeftBorder { get; set; }
    public Vector3 RightBorder { get; set; }
    public Vector3 BottomBorder { get; set; }
    public Vector3 TopBorder { get; set; }
    public Vector3 PlatformBorder { get; set; }
}
