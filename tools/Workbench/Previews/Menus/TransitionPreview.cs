/*
 * Plays the cover's "Exit" clip with only the host started, not the whole game.
 */
using Vantrel.Content.Effects;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>The cover between two scenes as it opens.</summary>
internal sealed class TransitionPreview : Preview
{
    protected override IEnumerable<string> Addresses => ["Samples/Transition"];

    public override void Open(Studio studio)
    {
        studio.Host.Start();
        studio.AddGround();
        var cover = TransitionCover.Build(new Node("Transition"));
        cover.Play("Exit");
        // Half of the clip's length, so that the time ends with the cover partly open.
        studio.Seconds = cover.ClipLength / 2;
    }
}
