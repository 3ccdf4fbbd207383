using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Events.Race.Entrance;

/// <summary>Hides the race button until the race is unlocked. It sits on a node above the button, so it stays active itself.</summary>
public sealed class MagicRaceUnlock : Controller
{
    private bool _isUnlocked;

    public required Node Entrance { get; set; }

    /// <summary>Whether the event is switched on; see <see cref="OnActiveNext"/>.</summary>
    public Observable<bool> Activation { get; set; } = Observable.Empty<bool>();

    public static bool IsMagicRaceUnlocked(int level) => level >= UnlockLevels.MagicRace;

    protected override IDisposable AddHandler() => Disposable.Combine(
        ReactStore.Store.Instance.Player.MainLevel.Subscribe(level => SetEntranceActive(_isUnlocked = IsMagicRaceUnlocked(level))),
        Activation.Subscribe(OnActiveNext));

    public void OnActiveNext(bool active)
    {
        if (_isUnlocked)
            SetEntranceActive(active);
    }

    public void SetEntranceActive(bool active) => Entrance.SetActive(active);
}
