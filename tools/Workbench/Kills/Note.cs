namespace Vantrel.Workbench.Kills;

/// <summary>Public, because the platform's serialisers take nothing else.</summary>
public sealed class Note
{
    public string Text = "";
}
