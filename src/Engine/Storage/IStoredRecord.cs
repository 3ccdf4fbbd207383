namespace Vantrel.Engine.Storage;

/// <summary>A record that converts between what it stores and what it works with.</summary>
public interface IStoredRecord
{
    /// <summary>Runs on an outer record before those nested in it.</summary>
    void BeforeWrite() { }

    /// <summary>Runs on nested records before the outer one, and never on a record that was only constructed.</summary>
    void AfterRead() { }
}
