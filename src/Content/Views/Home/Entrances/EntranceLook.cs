namespace Vantrel.Content.Views.Home.Entrances;

/// <summary>A round entrance of the home page: an icon in a ring, with a title on a plate. Its node is as large as the ring.</summary>
public sealed record EntranceLook(Node Node, Image Icon, Image Ring, Tag Title)
{
    public const float Radius = 78;

    /// <summary>How far the middle of the title's plate lies below the upper edge of the node.</summary>
    public const float PlateY = Radius + 81;

    /// <summary>The width of a plate for long titles.</summary>
    public const float WidePlate = 204;

    /// <summary>A red count at the upper right, which starts hidden.</summary>
    public Tag CornerMark => field ??= AddCornerMark();

    /// <summary>A green button in the title's place, which starts hidden.</summary>
    public KitButton ClaimButton => field ??= Node.Button("Open", Radius, Radius + 84, Tone.Green, 156, 64).Hidden();

    private Tag AddCornerMark()
    {
        var mark = Node.Badge("0", Radius + 62, Radius - 62, 32);
        mark.Node.Hidden();
        return mark;
    }
}
