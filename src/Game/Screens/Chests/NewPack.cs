using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;

namespace Vantrel.Game.Screens.Chests;

/// <summary>
/// Announces a pack that was just unlocked. Its items are shown by a scene that the route loads. Nothing in the game uses it.
/// </summary>
public sealed class NewPack : LevelEndView
{
    /// <summary>Shows what the camera of the pack's scene sees.</summary>
    public required RawImage Items { get; set; }

    protected override void OnEnterQuery()
    {
        Send("pack_open_pv");
        CheckNewChest();
        Items.Texture = Scenes.First<NewPackStage>()?.Camera.Target;
        Items.Enabled = Items.Texture is not null;
    }

    [Audio("Boo")]
    public void OnOkClick() => Aspect.Run(this, () => ToNextStep("pack_open_ok_click", "pack_ok", "/NewPack/SelectBoosters"));
}
