namespace Vantrel.Framework.Sdks;

public enum ValueSource { None, Local, Remote }

/// <summary>A configured value and where it came from.</summary>
public interface IConfigValue
{
    ValueSource Source { get; }

    /// <summary>An empty value reads as 0; any other text that is no number throws.</summary>
    double DoubleValue { get; }

    string StringValue { get; }
}
