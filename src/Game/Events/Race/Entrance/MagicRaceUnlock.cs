using R3;
using Vantrel.Game.Core.Controllers;
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Events.Race.Entrance;

/// <summary>Keeps the race button hidden until the player is far enough. It stands above the button, on a node that stays active.</summary>
public sealed class MagicRaceUnlock : Controller
{
    private const int UnlockLevel = 20;

    private bool _isUnlocked;

    public required Node Entrance { get; set; }

    /// <summary>Whether the event is switched on; see <see cref="OnActiveNext"/>.</summary>
    public Observable<bool> Activation { get; set; } = Observable.Empty<bool>();

    public static bool IsMagicRaceUnlocked(int level) => level >= UnlockLevel;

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
