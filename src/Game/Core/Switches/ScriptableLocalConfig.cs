namespace Vantrel.Game.Core.Switches;

/// <summary>A configuration whose key names a local experiment and whose values are its groups.</summary>
public sealed class ScriptableLocalConfig : ScriptableRemoteConfig;
