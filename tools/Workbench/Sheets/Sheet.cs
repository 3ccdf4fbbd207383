using Vantrel.Desktop;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Sheets;

/// <summary>A kind of things that can be drawn side by side. Writing the class is all it takes to add one.</summary>
internal abstract class Sheet
{
    /// <summary>The square in the middle of the view, where a thing shown alone stands.</summary>
    protected static readonly Area Middle = Area.Around(Studio.DesignSize / 2, new(Studio.DesignSize.X));

    public abstract string Name { get; }
    public virtual int Columns => 10;
    protected virtual PixelSize Size => new(198, 352);
    protected virtual Area? Crop => Middle;

    /// <summary>Asked while a host with all content runs.</summary>
    public abstract bool Shows(string address);

    protected virtual string LabelOf(string address) => Assets.NameOf(address);

    public virtual IEnumerable<Picture> Shoot(Darkroom darkroom, string address, Arguments arguments) =>
        darkroom.Shoot(address, arguments, arguments.Size(Size), Crop)
            .Select((picture, index) => index == 0 ? picture with { Label = LabelOf(address) } : picture);
}
