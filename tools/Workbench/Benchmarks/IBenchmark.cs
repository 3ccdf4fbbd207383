using Vantrel.Desktop;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>Measures something in the real window. Writing the class is all it takes to add one.</summary>
internal interface IBenchmark
{
    string Name { get; }

    bool NeedsEmptyCache => false;

    /// <summary>Unless the command line names another.</summary>
    PixelSize WindowSize => new(540, 960);

    /// <summary>The session is new, with an empty data folder, and has not been started.</summary>
    void Run(Bench bench);
}
