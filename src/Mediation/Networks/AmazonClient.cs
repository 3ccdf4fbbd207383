namespace Vantrel.Mediation.Networks;

/// <summary>Serves only through the units of Applovin that are mapped to it.</summary>
public sealed class AmazonClient : PlatformClient;
