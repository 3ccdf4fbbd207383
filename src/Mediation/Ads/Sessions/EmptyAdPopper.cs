namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>The handle of a load that was refused.</summary>
public sealed class EmptyAdPopper : IAdPopper
{
    public static readonly EmptyAdPopper Instance = new();
}
