using Vantrel.Game.Model.Catalogue;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Model.Factories;

/// <summary>The two ways to choose the kinds of a main level: from its preferred list, and without one around its pack.</summary>
internal sealed record LevelKinds(LevelConfigRefactor Config, EntityData Catalogue)
{
    private const float PackShare = 0.3f;
    private const int NoPack = -1;

    /// <summary>The preferred kinds in an order of chance. A level begins with the foremost, and repeats the first.</summary>
    public EntityReference[] Preferred => field ??= Catalogue.QueryIncludeTargetItemIds(Config.PrioritizedModelIDList ?? []).Shuffled();

    public EntityReference[] Choose() =>
        LocalGroupUtils.IsExp18GroupB() ? CreateEntityForExp13GroupB() : CreateEntityForExp13GroupA();

    /// <summary>A share of the kinds from the level's pack, the rest from all others.</summary>
    private EntityReference[] CreateEntityForExp13GroupA()
    {
        var share = Config.PackId == NoPack ? 0 : (int)MathF.Ceiling(Config.ModelCount * PackShare);
        var pack = Catalogue.QueryByPack(Config.PackId);
        if (Config.PackId != NoPack)
            Log.Info($"pack.Length[{Config.PackId}]: {pack.Count()}");
        return [.. Draw(pack, share), .. Draw(Catalogue.QueryExcludeTargetPack(Config.PackId), Config.ModelCount - share)];
    }

    /// <summary>The level's preferred kinds first.</summary>
    private EntityReference[] CreateEntityForExp13GroupB()
    {
        if (Config.PrioritizedModelIDList is { Count: > 0 } preferred)
            return preferred.Count < Config.ModelCount ? AllPreferredAndOthers(preferred) : SomePreferred(preferred);

        Note("未配置优先使用的模型，直接使用 A 组的方案创建游戏");
        return CreateEntityForExp13GroupA();
    }

    private EntityReference[] AllPreferredAndOthers(List<int> preferred)
    {
        var missing = Config.ModelCount - preferred.Count;
        var others = Draw(Catalogue.QueryExcludeTargetItemIds(preferred), missing);
        Note($"配置优先模型个数为{preferred.Count}，关卡配置的模型数量为{Config.ModelCount}，使用全部优先使用模型：{LevelConfigRefactor.IdList(preferred)}");
        Note($" 从剩余非优先模型中随机选择{missing}个模型：{LevelConfigRefactor.IdList(others.Select(kind => kind.ItemId))}");
        return [.. Preferred, .. others];
    }

    private EntityReference[] SomePreferred(List<int> preferred)
    {
        var count = Config.ModelCount;
        EntityReference[] chosen = [.. Preferred.Take(count)];
        var ids = LevelConfigRefactor.IdList(chosen.Select(kind => kind.ItemId));
        Note($"配置优先模型个数为{preferred.Count}，关卡配置的模型数量为{count}，从优先使用模型中随机{count}个模型：{ids}");
        return chosen;
    }

    private static T[] Draw<T>(IEnumerable<T> choices, int count) => [.. choices.Shuffled().Take(count)];

    private void Note(string line)
    {
        if (Machine.Current.AppId.EndsWith(".inner", StringComparison.Ordinal))
            Log.Info($"Exp13Tool >>> 当前关卡{Config.LevelId}{line}");
    }
}
