/*
 * Provides the dialog step's provision through the shared template base alone.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Pig.Opening;

public sealed class PigBankOpenCongratulationProvider : TemplateProvider<PigBankOpenCongratulationProvision>;
