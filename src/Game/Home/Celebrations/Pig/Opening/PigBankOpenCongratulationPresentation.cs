using Vantrel.Game.Home.Celebrations.Filling;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

/// <summary>It stays empty; an update only says that the notice has opened.</summary>
public sealed class PigBankOpenCongratulationPresentation : FillPresentation<PigBankOpenCongratulationPresentation>;
