using System.Diagnostics.CodeAnalysis;

namespace Vantrel.Foundation.Archiving.KeyValues;

/// <summary>
/// Typed values by key, read from memory and written in the background. A value of another type than the one asked for counts as
/// absent, and the next set replaces it.
/// </summary>
public interface IPreferenceArchive : IArchive
{
    void SetInt(string key, int value);
    void SetLong(string key, long value);
    void SetBool(string key, bool value);
    void SetText(string key, string value);

    /// <summary>A change of less than 0.0001 is ignored.</summary>
    void SetFloat(string key, float value);

    /// <summary>The texts are joined with ";", which is not escaped.</summary>
    void SetTextArray(string key, string[] value);

    int GetInt(string key, int defaultValue = 0);
    long GetLong(string key, long defaultValue = 0);
    bool GetBool(string key, bool defaultValue = false);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    string? GetText(string key, string? defaultValue = null);

    float GetFloat(string key, float defaultValue = 0);

    [return: NotNullIfNotNull(nameof(defaultValue))]
    string[]? GetTextArray(string key, string[]? defaultValue = null);

    /// <summary>Ends when every value set so far has been written, or its write has failed.</summary>
    Task WaitForCompletion();
}
