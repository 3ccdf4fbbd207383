using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;

namespace Vantrel.Game.Session;

/// <summary>Sells one run of a function for gold: the revive. It binds the button's command to itself.</summary>
public sealed class GoldInterception : Interception
{
    private readonly IFunction _function;
    private readonly int _paymentAmount;
    private readonly IDisposable _offer;

    public GoldInterception(IFunction function, ScriptableCommand command, Observable<int> countStream, int paymentAmount)
    {
        _function = function;
        _paymentAmount = paymentAmount;
        Allow(false);
        _offer = countStream.CombineLatest(function.CanExecute, (gold, canRun) => canRun && gold >= paymentAmount).Subscribe(Allow);
        command.Bind(this);
    }

    protected override void Run()
    {
        // A second tap must not pay again for a game that is already revived.
        _offer.Dispose();
        Allow(false);

        var store = Director.Instance.Store;
        store.Player.ConsumeItem(ItemNames.GoldCoins, _paymentAmount);
        store.CommitPlayer();
        _function.Execute();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _offer.Dispose();
    }
}
