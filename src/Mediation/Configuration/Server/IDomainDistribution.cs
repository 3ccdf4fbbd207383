namespace Vantrel.Mediation.Configuration.Server;

/// <summary>Chooses the configuration server's host.</summary>
public interface IDomainDistribution
{
    string DistributeDomain(string packageName);
}
