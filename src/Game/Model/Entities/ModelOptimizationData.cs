using Vantrel.Game.Tracking;

namespace Vantrel.Game.Model.Entities;

public static class ModelOptimizationData
{
    /// <summary>The scale of items in the box, which an experiment varies.</summary>
    public static float GetModelScale() => LocalGroupUtils.IsExp15GroupB() ? 1.2f : LocalGroupUtils.IsExp15GroupC() ? 1.3f : 1.1f;
}

/// <summary>The scale to which enlarged items go back.</summary>
public static class EntityFocusData
{
    public static float Default => ModelOptimizationData.GetModelScale();
}
