namespace Vantrel.Framework.Utilities;

/// <summary>A place that keeps one value.</summary>
public interface IProvider<T>
{
    T Data { get; set; }
}

/// <summary>One of the player's preferences, read as whichever kind of provider it is held as.</summary>
public sealed class PrefsProvider(string key) : IProvider<int>, IProvider<float>, IProvider<bool>, IProvider<string?>
{
    public int DefaultInt { get; init; }

    public float DefaultFloat { get; set; }

    public bool DefaultBool { get; set; }

    public string? DefaultString { get; init; }

    int IProvider<int>.Data { get => Prefs.Default.GetInt(key, DefaultInt); set => Prefs.Default.SetInt(key, value); }

    float IProvider<float>.Data { get => Prefs.Default.GetFloat(key, DefaultFloat); set => Prefs.Default.SetFloat(key, value); }

    bool IProvider<bool>.Data { get => Prefs.Default.GetBool(key, DefaultBool); set => Prefs.Default.SetBool(key, value); }

    string? IProvider<string?>.Data
    {
        get => Prefs.Default.Has(key) ? Prefs.Default.GetText(key) : DefaultString;
        set => Prefs.Default.SetText(key, value);
    }
}
