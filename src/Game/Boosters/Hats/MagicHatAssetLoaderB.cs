using Vantrel.Game.Boosters.Opening;

namespace Vantrel.Game.Boosters.Hats;

/// <summary>Loads the environment for one level of the hat.</summary>
public sealed class MagicHatAssetLoaderB(string environmentReference, MagicHatB hat) : AssetLoader(environmentReference)
{
    public MagicHatB MagicHat => hat;
}
