namespace Vantrel.Foundation.Archiving.Objects;

/// <summary>One record in one file.</summary>
public interface IObjectArchive<T> : IArchive
{
    /// <summary>Reads as a copy of the record last saved or loaded. Setting it changes <see cref="MemoryValue"/> only.</summary>
    T? Value { get; set; }

    /// <summary>The working record itself; null until one was loaded or set.</summary>
    T? MemoryValue { get; }

    /// <summary>Commits the working record and writes it. A failure is logged, and the task still completes.</summary>
    Task Save();

    /// <summary>Blocks until what was saved so far has been tried, and answers whether it is on the disk.</summary>
    bool Flush();

    /// <summary>Forgets the record and removes the file.</summary>
    void Clear();
}
