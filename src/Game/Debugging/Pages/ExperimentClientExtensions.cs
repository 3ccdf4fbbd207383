using Vantrel.Framework.Experiments;

namespace Vantrel.Game.Debugging.Pages;

/// <summary>The client's way to its page. It stands here because the framework does not know the debug box.</summary>
public static class ExperimentClientExtensions
{
    extension(ExperimentClient)
    {
        public static void OpenExperimentsPanel() => DebugBox.OpenPanel<ExperimentPanel>();
    }
}
