namespace Vantrel.Framework.Panels;

/// <summary>Shows or hides a group without switching its node.</summary>
internal static class LayoutExtension
{
    public static void SetActive(this Group group, bool active)
    {
        group.Alpha = active ? 1 : 0;
        group.Interactable = active;
        group.BlocksTaps = active;
    }
}
