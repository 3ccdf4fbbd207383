using Vantrel.Framework.Experiments;

namespace Vantrel.Game.Debugging.Pages;

/// <summary>Lets the experiment client open its debug page. It is an extension because the framework does not know the debug box.</summary>
public static class ExperimentClientExtensions
{
    extension(ExperimentClient)
    {
        public static void OpenExperimentsPanel() => DebugBox.OpenPanel<ExperimentPanel>();
    }
}
