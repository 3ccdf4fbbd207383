namespace Vantrel.Mediation.Networks;

/// <summary>A network without ad clients of its own. Its ads come through the Applovin units that are mapped to it.</summary>
public sealed class AmazonClient : PlatformClient;
