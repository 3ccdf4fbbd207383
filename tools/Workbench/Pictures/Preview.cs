namespace Vantrel.Workbench.Pictures;

/// <summary>
/// Opens an address for its picture. Something that needs made-up data, a scene round it or a trigger gets a class of its
/// own below Previews, which is all it takes; everything else is shown by <see cref="PlainPreview"/>.
/// </summary>
internal abstract class Preview
{
    private static readonly Preview[] _all = [.. Implementations.Of<Preview>().OrderBy(preview => preview is PlainPreview)];

    public static IEnumerable<string> MadeUpAddresses => _all.SelectMany(preview => preview.Addresses);

    /// <summary>What this preview shows. The addresses need not be registered anywhere else.</summary>
    protected virtual IEnumerable<string> Addresses => [];

    public static Preview For(string address) => _all.FirstOrDefault(preview => preview.Shows(address)) ?? throw Unknown(address);

    private static CannotStartException Unknown(string address)
    {
        var name = Assets.NameOf(address.TrimEnd('/'));
        string[] similar = [.. Studio.Addresses.Where(known => known.Contains(name, StringComparison.OrdinalIgnoreCase))];
        var choices = similar.Length > 0 ? similar : Studio.Addresses.Select(known => known.Split('/')[0] + "/").Distinct();
        return new($"Nothing has the address \"{address}\": try {string.Join(", ", choices)}");
    }

    protected virtual bool Shows(string address) => Addresses.Contains(address);

    /// <summary>Starts the studio's host and sets the thing up. It may step the host; the picture's time counts from its return.</summary>
    public abstract void Open(Studio studio);
}
