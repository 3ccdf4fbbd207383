using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Debugging.Ball;

/// <summary>The panel that sets the profile's main level.</summary>
public sealed class Redefinition : InputPanel
{
    [Audio("Boo")]
    public void OnGotoClick() => Aspect.Run(this, () =>
    {
        // A level below 1 is refused: it cannot be built, and it would be saved in the profile.
        if (NumberIn(LevelInputField) is >= 1 and var level)
            new Debug.Redefinition().SetLevel(level).Publish();
        Hide();
    });
}
