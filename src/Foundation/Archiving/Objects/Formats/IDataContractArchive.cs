/*
 * Lets callers ask for the data contract XML format by type alone.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

public interface IDataContractArchive<T> : IObjectArchive<T>;
