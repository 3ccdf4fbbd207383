/*
 * Adds nothing to its abstract base, but can be created with new.
 */
namespace Vantrel.Game.Core.Switches;

public sealed class RemoteConfigActiveData : IRemoteConfigActiveData;
