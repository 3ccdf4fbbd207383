/*
 * Finds the font face that can draw a character and remembers the answer. For asks the cache by
 * character; on a miss, Find tries Inter, unpacked from an embedded package at first use, and then
 * the fonts of the system. Characters found in one system family share one face, so callers can
 * compare faces by reference to group letters into runs.
 */
using System.Collections.Concurrent;
using System.Runtime.Loader;
using System.Text;
using SkiaSharp;

namespace Vantrel.Engine.Interface.Typography;

/// <summary>Inter Bold, and fonts of the system for whatever Inter lacks.</summary>
internal static class Fonts
{
    private const string Package = "Avalonia.Fonts.Inter";
    private const string FontFile = "Inter-Bold.ttf";

    private static readonly Lazy<FontFace> _inter = new(() => new FontFace(SKTypeface.FromData(SKData.CreateCopy(Unpack()))));
    private static readonly ConcurrentDictionary<int, FontFace> _byCharacter = [];
    private static readonly ConcurrentDictionary<string, FontFace> _systemFaces = [];

    public static FontFace For(Rune character) => _byCharacter.GetOrAdd(character.Value, Find);

    private static FontFace Find(int character)
    {
        // When no font has the character, Inter is returned as well, so the caller gets a face
        // even though it lacks the glyph.
        if (Has(_inter.Value.Typeface, character) || SearchSystem(character) is not { } found)
            return _inter.Value;
        // Keyed by family, so a second character from it reuses the face instead of copying the
        // font into memory again.
        return _systemFaces.GetOrAdd(found.FamilyName, _ => new FontFace(found));
    }

    // On Linux the font manager never matches a character, so the families are tried one by one.
    private static SKTypeface? SearchSystem(int character)
    {
        var system = SKFontManager.Default;
        return system.MatchCharacter(null, SKFontStyle.Bold, null, character) ?? system.FontFamilies
            .Select(family => system.MatchFamily(family, SKFontStyle.Bold))
            .FirstOrDefault(typeface => typeface is not null && Has(typeface, character));
    }

    private static bool Has(SKTypeface typeface, int character)
    {
        using var font = new SKFont(typeface);
        return font.ContainsGlyph(character);
    }

    // The package holds a bundle: index length, version, count, then path, offset and size of each file, then the data.
    private static byte[] Unpack()
    {
        using var package = typeof(Fonts).Assembly.GetManifestResourceStream(Package)!;
        var resources = AssemblyLoadContext.Default.LoadFromStream(package).GetManifestResourceStream("!AvaloniaResources")!;
        using var bundle = new BinaryReader(resources, Encoding.UTF8);
        // Offsets count from the end of the index, whose length leaves out its own four bytes: an
        // index of 100 bytes puts the data at 104.
        var dataStart = sizeof(int) + bundle.ReadInt32();
        bundle.ReadInt32();
        for (var remaining = bundle.ReadInt32(); remaining > 0; remaining--)
        {
            var path = bundle.ReadString();
            var offset = bundle.ReadInt32();
            var size = bundle.ReadInt32();
            // All three fields are read before an entry is passed over, or the next read would
            // start inside it.
            if (!path.EndsWith(FontFile, StringComparison.Ordinal))
                continue;
            bundle.BaseStream.Position = dataStart + offset;
            return bundle.ReadBytes(size);
        }
        throw new FileNotFoundException($"The package {Package} no longer holds {FontFile}.");
    }
}
