/*
 * Returns a recipe's casting from a file, or makes it and stores it for later runs. Get takes the
 * stamp from SourceStamps and asks CacheFiles for matching bytes, which Unpack turns into a
 * casting. On a miss Foundry casts the recipe, and Pack makes the bytes to write. Pack and Unpack
 * share a layout without field marks, so they must change together.
 */
using System.Runtime.InteropServices;
using Vantrel.Content.Items.Meshing;
using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Items.Storing;

/// <summary>
/// Keeps castings as files.
/// Several processes may share the folder; a file that is damaged or cannot be written only costs time.
/// Only a graphics card's castings have fine meshes, which would cost time and memory for nothing where there is none.
/// </summary>
internal sealed class CastingCache(string folder, bool forCard)
{
    public Casting Get(Recipe recipe, int triangles)
    {
        // The suffix keeps files with fine meshes apart from those without, so runs with and
        // without a card can share the folder.
        var path = Path.Combine(folder, $"{recipe.Name}-{triangles}{(forCard ? "-fine" : "")}.mesh");
        var stamp = SourceStamps.Of(recipe);
        // An empty segment counts as a miss, just like null.
        if (CacheFiles.Read(path, stamp) is { Count: > 0 } kept)
            return Unpack(kept, recipe.Name);
        var casting = Foundry.Cast(recipe, triangles, forCard);
        CacheFiles.Write(path, stamp, Pack(casting));
        return casting;
    }

    private static Casting Unpack(ArraySegment<byte> bytes, string name)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes.Array!, bytes.Offset, bytes.Count));
        // The reads run in written order, constructor arguments before initializers, and must
        // match Pack.
        var mesh = new Mesh(name, ReadArray<Vertex>(reader), ReadArray<ushort>(reader))
        {
            RoughTriangles = ReadArray<ushort>(reader),
            Fine = reader.ReadBoolean() ? new(name, ReadArray<Vertex>(reader), ReadArray<ushort>(reader)) : null,
        };
        return new(mesh, [.. Enumerable.Range(0, reader.ReadInt32()).Select(_ => ReadArray<Vector3>(reader))]);
    }

    private static T[] ReadArray<T>(BinaryReader reader) where T : unmanaged =>
        MemoryMarshal.Cast<byte, T>(reader.ReadBytes(reader.ReadInt32())).ToArray();

    private static byte[] Pack(Casting casting)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        WriteArray(writer, casting.Mesh.Vertices);
        WriteArray(writer, casting.Mesh.Triangles);
        WriteArray(writer, casting.Mesh.RoughTriangles);
        writer.Write(casting.Mesh.Fine is not null);
        if (casting.Mesh.Fine is { } fine)
        {
            WriteArray(writer, fine.Vertices);
            WriteArray(writer, fine.Triangles);
        }
        writer.Write(casting.Hulls.Length);
        foreach (var hull in casting.Hulls)
            WriteArray(writer, hull);
        return stream.ToArray();
    }

    /// <summary>
    /// Writes raw memory behind its length in bytes, not items: three ushorts give 6, then six
    /// bytes.
    /// </summary>
    private static void WriteArray<T>(BinaryWriter writer, T[] items) where T : unmanaged
    {
        var bytes = MemoryMarshal.AsBytes<T>(items.AsSpan());
        writer.Write(bytes.Length);
        writer.Write(bytes);
    }
}
