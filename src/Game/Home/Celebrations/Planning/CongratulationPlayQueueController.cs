using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Asks every step to plan, and then plays what was planned.</summary>
public sealed class CongratulationPlayQueueController : SingleScopeController<ICongratulationPlayQueueInteractor>
{
    private List<ICongratulationController> _controllers = [];

    /// <summary>The nodes of the steps' controllers. Their order matters: a step's queue depends on those that planned before it.</summary>
    public List<Node> Congratulations { get; set; } = [];

    protected override void OnCreate() =>
        _controllers = [.. Congratulations.Select(node => node.Get<ICongratulationController>()).OfType<ICongratulationController>()];

    public void Congratulate()
    {
        foreach (var controller in _controllers)
            controller.Congratulate();
        Play().Detach();
    }

    private async Task Play()
    {
        Requester.Play();
        await Wait.NextFrame(Token);
        while (Requester.AutomaticQueueIsPlayable())
            Requester.AdvanceAutomaticQueue();
    }

    public void Test() => Congratulate();
}
