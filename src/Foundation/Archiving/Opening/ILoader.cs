namespace Vantrel.Foundation.Archiving.Opening;

/// <summary>Carries an archive through its load. However many ask for it, what was read is taken in once.</summary>
internal interface ILoader
{
    /// <summary>The archive, loaded or not.</summary>
    Archive Archive { get; }

    /// <summary>The loaded archive. Reading it blocks until the load has ended.</summary>
    IArchive Value { get; }
}
