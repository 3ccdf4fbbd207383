using Vantrel.Game.Core.Injection;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>What a step loads, and where to. The scene's provider fills it and the step's loader reads it.</summary>
public abstract class ProvisionBase
{
    public AssetRef<Template>? PrefabReference { get; set; }

    public Node? LoadAnchor { get; set; }

    /// <summary>The scope from which the views inside the template resolve.</summary>
    public IDependencyProvider? Provider { get; set; }
}

/// <summary>Keeps a provision of its scope filled with the scene's nodes while it is enabled.</summary>
public abstract class OrrinProvider<T> : ScopedComponent
{
    protected IDependencyProvider DependencyProvider => DependencyScope.GetDependencyProvider();

    protected override void OnEnable() => OnProvide(Resolve<T>());

    protected abstract void OnProvide(T provision);

    protected override void OnDisable()
    {
        // Asking a scope that has already ended would open a new one.
        if (DependencyScope.IsActiveAndEnabled)
            OnUnset(Resolve<T>());
    }

    protected abstract void OnUnset(T provision);
}

/// <summary>Says which template a step shows, and where.</summary>
public abstract class TemplateProvider<T> : OrrinProvider<T> where T : ProvisionBase
{
    public required AssetRef<Template> Reference { get; init; }

    public required Node LoadAnchor { get; init; }

    protected override void OnProvide(T provision)
    {
        provision.PrefabReference = Reference;
        provision.LoadAnchor = LoadAnchor;
        provision.Provider = DependencyProvider;
    }

    protected override void OnUnset(T provision)
    {
        provision.PrefabReference = null;
        provision.LoadAnchor = null;
        provision.Provider = null;
    }
}

public abstract class CongratulationProvisionBase : ProvisionBase
{
    public TimelineBindingProvider? TimelineBindingProvider { get; set; }
}

/// <summary>A provider that also names the nodes of the scene that the template's timeline drives.</summary>
public abstract class CongratulationProvider<T> : TemplateProvider<T> where T : CongratulationProvisionBase
{
    public required TimelineBindingProvider TimelineBindingProvider { get; init; }

    protected override void OnProvide(T provision)
    {
        base.OnProvide(provision);
        provision.TimelineBindingProvider = TimelineBindingProvider;
    }

    protected override void OnUnset(T provision)
    {
        base.OnUnset(provision);
        provision.TimelineBindingProvider = null;
    }
}

/// <summary>The provision of a step that moves a bar of the home screen.</summary>
public abstract class BarProvision : CongratulationProvisionBase
{
    public ProgressBar? ProgressBar { get; set; }
}

/// <summary>A provider that also hands over the bar of the home screen that its step moves.</summary>
public abstract class BarProvider<T> : CongratulationProvider<T> where T : BarProvision
{
    public required ProgressBar ProgressBar { get; init; }

    protected override void OnProvide(T provision)
    {
        base.OnProvide(provision);
        provision.ProgressBar = ProgressBar;
    }
}
