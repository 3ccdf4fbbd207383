namespace Vantrel.Mediation.Records.Revenue;

/// <summary>The plug-in's record of a loaded ad.</summary>
public interface IPluginAd;
