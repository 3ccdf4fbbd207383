using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Visuals;

namespace Vantrel.Game.Boosters.Presenters;

/// <summary>Connects the scene's presenters to the effect messages, and can end all that they are showing.</summary>
public sealed class VisualEffectsArtist : Component
{
    private readonly Bag _subscriptions = new();
    private CancellationTokenSource? _running;

    public required VisualEffectMessageBroker VisualEffectMessageBroker { get; set; }
    public required IReadOnlyList<VisualEffectPresenter> VisualEffectPresenters { get; set; }

    /// <summary>The effects start the shake directly and not through a presenter, so <see cref="ClearAll"/> stops it separately.</summary>
    public required CameraShakeEffect CameraShake { get; set; }

    protected override void OnEnable()
    {
        ClearAll();
        foreach (var presenter in VisualEffectPresenters)
            _subscriptions.Add(presenter.Register(VisualEffectMessageBroker.Broker));
    }

    /// <summary>Ends every running effect before it returns. Later ones play as usual.</summary>
    public void ClearAll()
    {
        using var ended = _running;
        _running = new();
        foreach (var presenter in VisualEffectPresenters)
            presenter.CancellationToken = _running.Token;
        ended?.Cancel();
        CameraShake.Stop();
    }

    protected override void OnDisable()
    {
        _subscriptions.Clear();
        ClearAll();
    }
}
