using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Messages;

/// <summary>The scale to which enlarged items go back.</summary>
public static class EntityFocusData
{
    public static float Default => ModelOptimizationData.GetModelScale();
}
