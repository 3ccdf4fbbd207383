namespace Vantrel.Game.Model.Entities;

/// <summary>An item of a magic tile. It glitters, and no skill or booster can take it away.</summary>
public sealed class MagicEntity(int identifier, Node node) : NormalEntity(identifier, node), IMagicEntity
{
    private const string DecorationPath = "MainParticle";
    private const string EdgePath = "MainParticle/edge";

    public string MagicName { get; set; } = "";
    public override bool IsRemovable => false;

    /// <summary>Shows or hides the glitter, not the item.</summary>
    public void SetVisible(bool visible) => Node.Find(DecorationPath)?.SetActive(visible);

    public void SetKinematic(bool value) => Body?.Kinematic = value;

    public override void OnFocus(bool hasFocus)
    {
        base.OnFocus(hasFocus);
        Node.Find(EdgePath)?.SetActive(hasFocus);
    }

    public override string ToString() => $"{base.ToString()}, MagicName: {MagicName}";
}
