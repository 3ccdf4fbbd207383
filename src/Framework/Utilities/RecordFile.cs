using Vantrel.Framework.Kernel;

namespace Vantrel.Framework.Utilities;

/// <summary>A record of the framework in its JSON file, traced in the kernel's log.</summary>
public sealed class RecordFile<T>(string key, Func<T>? create = null) : JsonFile<T>(key, create)
{
    protected override T? Parse(string text)
    {
        D.Log("Load: " + text, LogLevel.Debug);
        return base.Parse(text);
    }

    protected override T CreateFresh()
    {
        D.Log("Load : New", LogLevel.Debug);
        return base.CreateFresh();
    }

    protected override string Format(T record)
    {
        var text = base.Format(record);
        D.Log("Save: " + text, LogLevel.Debug);
        return text;
    }
}
