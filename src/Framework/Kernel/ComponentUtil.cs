namespace Vantrel.Framework.Kernel;

/// <summary>The framework's own node, which outlives every scene. Its creation starts the framework.</summary>
public sealed class ComponentUtil : Component
{
    private static readonly HostLocal<ComponentUtil?> _instance = new(() => null);

    /// <summary>Null before the start-up hook has run, and also while the modules are being registered.</summary>
    public static ComponentUtil? Instance => _instance.Value;

    public static void Install()
    {
        D.Log("Drevant Install", LogLevel.Info);
        _instance.Value = new Node("Drevant Runtime").Add<ComponentUtil>();
    }

    protected override void OnCreate()
    {
        Node.KeepAcrossScenes();
        D.DContainer.AutoRegister();
    }
}
