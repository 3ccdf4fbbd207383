namespace Vantrel.Framework.Panels;

/// <summary>Shows or hides a group without switching its node.</summary>
internal static class LayoutExtension
{
    public static void SetActive(this Group group, bool active) => (group.Alpha, group.Interactable, group.BlocksTaps) = (active ? 1 : 0, active, active);
}
