using R3;
using Vantrel.Game.Model.Messages;

namespace Vantrel.Game.Boosters.Skills;

/// <summary>Gathers the messages of one skill, and plays them together at the next end of a merge.</summary>
public abstract class EffectLogic<TMessage> : IEffectLogic
{
    private readonly List<TMessage> _waiting = [];

    public CancellationToken CancellationToken { protected get; set; }

    public IDisposable Register(Broker messageReceiver) =>
        Disposable.Combine(messageReceiver.Subscribe<MergeEndMessage>(OnMergeEnd), messageReceiver.Subscribe<TMessage>(_waiting.Add));

    private void OnMergeEnd(MergeEndMessage merge)
    {
        if (_waiting.Count == 0)
            return;
        TMessage[] messages = [.. _waiting];
        Disarm();
        Play(messages, merge, CancellationToken).Detach();
    }

    public void Disarm() => _waiting.Clear();

    protected abstract Task Play(TMessage[] messages, MergeEndMessage merge, CancellationToken token);
}
