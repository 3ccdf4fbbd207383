using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Core.Launch;

/// <summary>Adds the registrations that the flows of the home screen need from the game's older screens.</summary>
public interface ILegacySupport
{
    void Support(IDependencyCollection collection);
}

/// <summary>The composition root: every registration of the dependency container, in order.</summary>
public static class Program
{
    private static readonly HostLocal<ILegacySupport?> _legacySupport = new(() => null);

    public static void SetLegacySupport(ILegacySupport provider) => _legacySupport.Value = provider;

    /// <summary>What the first scenes need, before the first scene.</summary>
    public static void Pre()
    {
        // INTERIM: on DependencyManager.Instance add IAssetsResolver (singleton), then AddBackground and AddBackgroundFlowIcons.
    }

    /// <summary>Everything else, while the loading screen shows.</summary>
    public static void Main()
    {
        var manager = DependencyManager.Instance;

        // INTERIM: add the groups from AddHomeEnter to AddGameGameFail here; then make a missing legacy support an error and end with InitRequireSingleton.
        _legacySupport.Value?.Support(manager);
    }
}
