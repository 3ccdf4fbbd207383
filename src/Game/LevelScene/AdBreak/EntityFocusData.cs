using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>The scale to which enlarged items go back.</summary>
public static class EntityFocusData
{
    public static float Default => ModelOptimizationData.GetModelScale();
}
