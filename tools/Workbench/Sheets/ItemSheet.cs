using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Sheets;

/// <summary>
/// Each item large from its best side, then as small as in the slot bar: from the front, from behind, from above and from below.
/// </summary>
internal sealed class ItemSheet : Sheet
{
    private const int SmallSide = 63;

    public override string Name => "items";
    public override int Columns => 20;

    public override bool Shows(string address) => address.Split('/')[0] is "Items" or "MagicItems";

    public override IEnumerable<Picture> Shoot(Darkroom darkroom, string address, Arguments arguments)
    {
        Picture From(float pitch, float yaw)
        {
            var pictures = darkroom.Shoot(
                address, arguments, new(SmallSide, Size.Height), Middle, _ => Turn(Cameras.Main!, new(pitch, yaw, 0)));
            return pictures[0] with { Label = null };
        }

        return [.. base.Shoot(darkroom, address, arguments), From(15, 0), From(15, 180), From(70, 0), From(-110, 0)];
    }

    private static void Turn(Camera camera, Vector3 angles) => Studio.Aim(camera, angles, Studio.TargetOf(camera));
}
