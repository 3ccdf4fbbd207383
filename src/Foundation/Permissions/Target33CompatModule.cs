using Vantrel.Foundation.Registry;

namespace Vantrel.Foundation.Permissions;

/// <summary>The start-up hook that lets the system ask for the permissions which it no longer grants by itself.</summary>
[RegistryType(Phase.BeforeSceneLoad)]
public class Target33CompatModule
{
    public virtual void OnInitialized() => Target33CompatHandler.StartChecked();
}
