/*
 * Makes an AssetsLoadLogic from addresses listed in the settings themselves; an empty list loads
 * nothing.
 */
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Registers;

namespace Vantrel.Game.Logic.Preparing;

public sealed class ScriptableAssetsLoadLogic : ScriptableLogic
{
    public IReadOnlyList<string> AssetReferences { get; set; } = [];

    public override ILogic CreateLogic() => new AssetsLoadLogic(AssetReferences);
}
