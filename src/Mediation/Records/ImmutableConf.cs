using Vantrel.Mediation.Configuration;

namespace Vantrel.Mediation.Records;

/// <summary>The format and network that an ad client keeps for life.</summary>
public readonly record struct ImmutableConf(ADStyle AdStyle, Platform Platform);
