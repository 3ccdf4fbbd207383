/*
 * Pushes the wizard hat screen when the player's main level is the unlock level and the tip
 * preference is not set. The interactor checks both at planning, then checks the preference again
 * when the step runs. After pushing the screen it returns without calling Complete, so the step
 * stays open until it is ended from elsewhere.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.Hats;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Celebrations;

/// <summary>The wizard hat is introduced, once, before its first level.</summary>
public sealed class MagicHatCongratulationController : CompleteEventController<IMagicHatCongratulationInteractor>;

public interface IMagicHatCongratulationInteractor : ICongratulationInteractor;

public sealed class MagicHatCongratulationInteractor(
    ICongratulationPlayQueueGateway queues, IMagicHatCongratulationGateway gateway, IMagicHatCongratulationPresenter presenter)
    : ForceAwaitCongratulationInteractor(queues), IMagicHatCongratulationInteractor
{
    protected override bool NeedCongratulations() => !UIPreferences.WizardHatHasTip && gateway.NeedCongratulation();

    protected override int GetPlanPriority() => StepPriority.MagicHat;

    protected override void OnPlanExecute()
    {
        // The instructions were shown since this step was planned. They will not open again, so nothing else would end the step.
        if (UIPreferences.WizardHatHasTip)
        {
            Complete();
            return;
        }

        presenter.Show();
        // Set as the screen is pushed, not when it closes, so a player who leaves early is not
        // introduced again.
        UIPreferences.WizardHatHasTip = true;
    }
}

public interface IMagicHatCongratulationGateway
{
    int GetLevelId();

    bool NeedCongratulation();
}

public sealed class MagicHatCongratulationGateway : IMagicHatCongratulationGateway
{
    /// <summary>
    /// Read on construction, so the director's store must be ready before this gateway is created.
    /// </summary>
    private readonly Player _player = Director.Instance.Store.Player;

    public int GetLevelId() => _player.MainGameLevel;

    /// <summary>
    /// The level must match exactly. If the unlock level were 10, level 10 would pass, and 9 and 11
    /// would not.
    /// </summary>
    public bool NeedCongratulation() => GetLevelId() == UnlockLevels.WizardHat;
}

public interface IMagicHatCongratulationPresenter
{
    void Show();
}

public sealed class MagicHatCongratulationPresenter : IMagicHatCongratulationPresenter
{
    public void Show() => Router.Current.Push(WizardHatRoute.Location(1, WizardHatRoute.FromCongratulation));
}
