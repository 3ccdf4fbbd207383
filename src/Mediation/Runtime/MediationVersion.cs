namespace Vantrel.Mediation.Runtime;

/// <summary>The version that the mediation reports to its server and in its events.</summary>
public static class MediationVersion
{
    public const int Code = 2156;
    public const string Name = "BK_6.4.1";
}
