namespace Vantrel.Engine.Loading;

/// <summary>A shared object with authored data and run-time state. There is one for each address, and it outlives scenes.</summary>
public abstract class SettingsAsset : IDestructible
{
    /// <summary>The last part of its address, unless it was given one.</summary>
    public string Name { get; set; } = "";

    public bool IsEnabled { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Once, when first loaded, after the assets that it refers to.</summary>
    protected virtual void OnEnable() { }

    /// <summary>At quit, or when it is unloaded.</summary>
    protected virtual void OnDisable() { }

    internal void Enable()
    {
        IsEnabled = true;
        IsDestroyed = false;
        Log.Guard(OnEnable);
    }

    internal void Disable()
    {
        IsEnabled = false;
        IsDestroyed = true;
        Log.Guard(OnDisable);
    }
}
