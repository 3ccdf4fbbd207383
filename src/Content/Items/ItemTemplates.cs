/*
 * Turns recipes into templates. Register ties each recipe to a folder, a build step and a
 * preparing step, and queues the warming up of the castings. The build steps later fetch the
 * casting and put the mesh, collider, body and behaviour on the root node.
 */
using Vantrel.Content.Effects;
using Vantrel.Content.Items.Sculpting;
using Vantrel.Content.Items.Storing;

namespace Vantrel.Content.Items;

/// <summary>
/// "Items/Name" and "MagicItems/name" are what lies in the pile. "CloseUps/Name" is the same item with a finer mesh
/// and without a body, for places that show it large.
/// </summary>
internal static class ItemTemplates
{
    /// <summary>
    /// The other recipes come as a function, because they are asked for only when the registration
    /// phase runs. The tutorial's items stand first in the list and occur again among the ordinary
    /// ones.
    /// </summary>
    public static void Register(Func<IEnumerable<Recipe>> otherRecipesToWarmUp)
    {
        foreach (var kind in ItemKinds.Ordinary)
            Register("Items/", kind, root => BuildItem(root, kind));
        foreach (var kind in MagicBall.Kinds)
            Register("MagicItems/", kind, root => BuildMagicItem(root, kind));
        Startup.Add(Phase.Registration, () =>
            Castings.WarmUp([.. ItemKinds.Tutorial, .. ItemKinds.Ordinary, .. MagicBall.Kinds, .. otherRecipesToWarmUp()]));
    }

    /// <summary>
    /// The triangle count given to Prepare must match the one the build step passes to Get, or the
    /// prepared casting is not the one used. Both folders share "CloseUps/", so a magic item and an
    /// ordinary one must not have the same name.
    /// </summary>
    private static void Register(string folder, Recipe kind, Action<Node> build)
    {
        Assets.RegisterTemplate(folder + kind.Name, build, () => Castings.Prepare(kind, kind.Triangles));
        Assets.RegisterTemplate(
            "CloseUps/" + kind.Name,
            root => root.Add(new MeshRenderer { Mesh = Castings.Get(kind, Recipe.CloseUpTriangles).Mesh }),
            () => Castings.Prepare(kind, Recipe.CloseUpTriangles));
    }

    private static void BuildItem(Node root, Recipe kind)
    {
        var casting = Castings.Get(kind, kind.Triangles);
        root.Add(new MeshRenderer { Mesh = casting.Mesh });
        root.Add(new HullCollider { Hulls = casting.Hulls });
        root.Add(new GoodSideUp(root.Add<Body>()));
    }

    /// <summary>
    /// Uses a plain sphere as collider instead of the casting's hulls. The order below matters: the
    /// halo's particles are copied into an array before the glints are added under the same node,
    /// so the two lists stay apart, and the inactive edge effect comes last and is in neither.
    /// </summary>
    private static void BuildMagicItem(Node root, MagicBall kind)
    {
        root.Add(new MeshRenderer { Mesh = Castings.Get(kind, kind.Triangles).Mesh });
        root.Add(new SphereCollider { Radius = MagicBall.Radius });
        root.Add(new GoodSideUp(root.Add<Body>()));
        var tint = Color.Lerp(kind.Colour, Color.White, 0.35f);
        var glitter = root.AddEffect("Effects/MainParticle", color: tint).Node;
        Particles[] halo = [.. glitter.AllBelow<Particles>()];
        Particles[] glints = [.. glitter.AddEffect("Effects/BuriedGlint").Node.AllBelow<Particles>()];
        glitter.Add(new BuriedGlitter(root, halo, glints));
        glitter.AddEffect("Effects/edge", active: false);
    }
}
