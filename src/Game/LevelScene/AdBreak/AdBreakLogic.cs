using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>Lets ad breaks happen: after a merge, if one is due. It is registered only while the feature's stored switch is on.</summary>
public sealed class AdBreakLogic : GameLogic, IGameStart
{
    /// <summary>The merge flashes that long.</summary>
    private const float FlashSeconds = 0.5f;

    /// <summary>Longer than the skill of any magic tile is at work.</summary>
    private const float SkillSeconds = 4;

    private Tween? _offer;
    private double _skillEnd;

    protected override void Join(IGame game) => game.On<MergeEndMessage>(OnMergeEnd);

    /// <summary>A retry is a play of its own, in which all items lie in the box again.</summary>
    public void OnStart()
    {
        if (InsertScreenController.Instance is not { } breaks)
            return;
        breaks.Data.Advertise = true;
        breaks.Reset();
        breaks.TransitionInsertData(isActive: true, isMergeEnd: false, Game);
        breaks.StartTime();
    }

    private void OnMergeEnd(MergeEndMessage merge)
    {
        InsertScreenController.Instance?.Groups.AddMergeEntity(merge.Entity);
        if (merge.Entity is IMagicEntity)
            _skillEnd = Clock.Time + SkillSeconds;
        _offer?.Kill();
        _offer = Tweens.After(FlashSeconds, OfferBreak);
    }

    private void OfferBreak()
    {
        if (Game is not { IsStarted: true } game || game.IsHalted() || InsertScreenController.Instance is not { } breaks)
            return;
        breaks.TransitionData(breaks.GetTimeNow(), isMagic: Clock.Time < _skillEnd, isMergeEnd: true, game);
        breaks.CheckShowPanel();
    }
}
