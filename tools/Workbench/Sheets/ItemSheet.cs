using Vantrel.Desktop;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Sheets;

/// <summary>Each item large from its best side, from above and from below, and as small as in the slot bar.</summary>
internal sealed class ItemSheet : Sheet
{
    private const int SmallSide = 63;

    public override string Name => "items";
    public override int Columns => 16;

    public override bool Shows(string address) => address.Split('/')[0] is "Items" or "MagicItems";

    public override IEnumerable<Picture> Shoot(Darkroom darkroom, string address, Arguments arguments)
    {
        Picture From(float pitch, PixelSize size) =>
            darkroom.Shoot(address, arguments, size, Middle, _ => Tilt(Cameras.Main!, pitch))[0] with { Label = null };
        var half = new PixelSize(Size.Width / 2, Size.Height / 2);
        return [.. base.Shoot(darkroom, address, arguments), From(80, half), From(-110, half), From(15, new(SmallSide, Size.Height))];
    }

    private static void Tilt(Camera camera, float pitch) => Studio.Aim(camera, new(pitch, 0, 0), Studio.TargetOf(camera));
}
