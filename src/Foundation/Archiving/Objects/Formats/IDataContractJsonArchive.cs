/*
 * Lets callers ask for the data contract JSON format by type alone.
 */
namespace Vantrel.Foundation.Archiving.Objects.Formats;

public interface IDataContractJsonArchive<T> : IObjectArchive<T>;
