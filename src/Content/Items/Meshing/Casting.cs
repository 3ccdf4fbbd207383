namespace Vantrel.Content.Items.Meshing;

/// <summary>A finished model in world units and the engine's axes (face towards -z), with convex point clouds for its collider.</summary>
internal sealed record Casting(Mesh Mesh, Vector3[][] Hulls);
