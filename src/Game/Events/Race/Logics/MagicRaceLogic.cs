using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Race;

namespace Vantrel.Game.Events.Race.Logics;

/// <summary>
/// Keeps the race channel in step with the saved race while the home scene is open, and starts a race when the player joins.
/// </summary>
public sealed class MagicRaceLogic : IRegister
{
    private readonly MagicRaceChannel _channel;
    private readonly IStorable<MagicRaceConductor> _storable;
    private readonly RaceTimeOut _timeOut;

    public MagicRaceLogic(MagicRaceChannel channel, IStorable<MagicRaceConductor> storableConductor)
    {
        _channel = channel;
        _storable = storableConductor;
        _timeOut = new RaceTimeOut(channel, storableConductor, "MagicRace : TimeOut :Reset");

        // A race that was joined before this scene is not ended here when its time runs out.
        // The progress page does that, so that the player gets to see how it ended.
        channel.AutoUpdateOnTimeOut = false;
        channel.Round = Conductor.Round;
        channel.RaceState.Value = Conductor.IsJoined ? RaceState.Joined : RaceState.NoJoin;
        if (Conductor.IsJoined)
        {
            Conductor.UpdateTime();
            SaveAndShow();
        }
        else
        {
            channel.StopCountdown();
        }
    }

    public bool Enable { get; set; } = true;

    private MagicRaceConductor Conductor => _storable.Data;

    public IDisposable OnRegister() => Disposable.Combine(
        _channel.RaceState.Where(state => state == RaceState.Joined).Subscribe(_ => OnRaceOpen()),
        _timeOut.Reached.Where(_ => _channel.AutoUpdateOnTimeOut).Subscribe(_ => _timeOut.Handle()),
        _channel.IsActivated.Subscribe(isActivated => Conductor.IsActivated = isActivated),
        App.FocusChanged.AddListener(OnFocus));

    private void OnRaceOpen()
    {
        if (Conductor.IsJoined)
            return;
        Conductor.StartNewRace();
        SaveAndShow();
        _channel.AutoUpdateOnTimeOut = true;
    }

    private void SaveAndShow()
    {
        _storable.Commit();
        _channel.RemainingTime.Value = Conductor.RaceRemainingTime;
        _channel.PlayerRank.Value = Conductor.GetPlayerPreviewRank();
        _channel.StartCountdown();
    }

    private void OnFocus(bool focused)
    {
        if (!focused || !Conductor.IsJoined)
            return;
        Conductor.UpdateTime();
        _channel.RemainingTime.Value = Conductor.RaceRemainingTime;
    }
}
