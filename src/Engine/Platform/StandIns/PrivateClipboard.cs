namespace Vantrel.Engine.Platform.StandIns;

/// <summary>A clipboard that no other program sees.</summary>
public sealed class PrivateClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
