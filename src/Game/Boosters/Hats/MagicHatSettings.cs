/*
 * Adds nothing to its base; MagicHatLogic takes and exposes it.
 */
namespace Vantrel.Game.Boosters.Hats;

public sealed class MagicHatSettings : SettingsAsset;
