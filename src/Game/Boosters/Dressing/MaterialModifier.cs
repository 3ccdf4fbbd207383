namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Holds the material of an environment's rim light.</summary>
public sealed class MaterialModifier : Component
{
    public required Material Material { get; set; }

    public void SetColor(Color color) => Material.Color = color;
}
