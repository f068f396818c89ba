namespace Practice;

/// <summary>Who can come in a stage. Clients fight there alone and count the dead themselves; they are believed as far as the stage goes.</summary>
public static class StageMonsters
{
    private const int DrawnAtRandom = 2;

    /// <summary>Of a kind that others call, as often as they get to it.</summary>
    private const int MostCalled = 40;

    /// <summary>By kind, each once.</summary>
    public static IEnumerable<(int Kind, int Count)> Believe(GameContent content, int instance, IEnumerable<SettleDungeonReq.DeadMonster> dead)
    {
        var most = MostOf(content, instance);
        return
            from report in dead
            where report.monsterCount > 0
            group (long)report.monsterCount by report.monsterId into same
            where most.ContainsKey(same.Key)
            select (same.Key, (int)Math.Min(same.Sum(), most[same.Key]));
    }

    private static Dictionary<int, int> MostOf(GameContent content, int instance)
    {
        var refreshes =
            from wave in content.Row<FuBenJiChuPeiZhi>(instance)?.refreshId ?? []
            from id in content.Row<BoCiBiao>(wave)?.monsterRefreshId ?? []
            select content.Row<MonsterRefresh>(id);
        var called = content.All<Effect>().Where(static effect => effect.type1 == (int)EffectKind.SummonMonster).Select(static effect => effect.monsterId).Distinct();
        return refreshes.OfType<MonsterRefresh>().SelectMany(refresh => Coming(content, refresh))
            .Concat(called.Select(static kind => (Kind: kind, Count: MostCalled)))
            .GroupBy(static one => one.Kind, static one => one.Count)
            .ToDictionary(static kind => kind.Key, static kind => kind.Sum());
    }

    private static IEnumerable<(int Kind, int Count)> Coming(GameContent content, MonsterRefresh refresh) =>
        refresh.refreshType == DrawnAtRandom && content.Row<MonsterRandom>(refresh.monster) is { } random
            ? content.All<MonsterLibrary>().Where(row => random.librariesId.Contains(row.librariesId)).Select(row => (row.monsterID, random.num.Sum()))
                .Append((random.appointedId, random.appointedNum))
            : [(refresh.monster, refresh.num)];
}
