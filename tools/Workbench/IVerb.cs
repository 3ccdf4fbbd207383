namespace Vantrel.Workbench;

/// <summary>Something that the workbench can do. Writing the class is all it takes to add one.</summary>
internal interface IVerb
{
    string Name { get; }

    /// <summary>The arguments after the name, and below them what the verb does.</summary>
    string Usage { get; }

    /// <returns>The exit code.</returns>
    int Run(Arguments arguments);
}
