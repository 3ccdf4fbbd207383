/*
 * Keeps one record in an .xml file through XmlSerializer, logging a warning for content that T has
 * no place for.
 */
using System.Xml;
using System.Xml.Serialization;

namespace Vantrel.Foundation.Archiving.Objects.Formats;

/// <summary>A record as XML. What the record does not know is reported and skipped.</summary>
internal sealed class XmlArchive<T>(string name) : StreamArchive<T>(name + ".xml"), IXmlArchive<T>
{
    /// <summary>
    /// Building it inspects T, so an unsupported type, such as a class without a parameterless
    /// constructor, fails when the archive is made, not at the first save.
    /// </summary>
    private readonly XmlSerializer _serializer = new(typeof(T));

    protected override void WriteTo(Stream stream, T record) => _serializer.Serialize(stream, record);

    /// <summary>
    /// An element Old holding 3 that T lacks logs "Unknown Node:Old", a tab and "3", and reading
    /// goes on.
    /// </summary>
    protected override object? ReadFrom(Stream stream) => _serializer.Deserialize(XmlReader.Create(stream), new XmlDeserializationEvents
    {
        OnUnknownElement = (_, found) => Log.Warning($"Unknown Node:{found.Element.Name}\t{found.Element.InnerText}"),
        OnUnknownAttribute = (_, found) => Log.Warning($"Unknown attribute {found.Attr.Name}='{found.Attr.Value}'"),
    });
}
