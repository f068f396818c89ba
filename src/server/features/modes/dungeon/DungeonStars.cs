namespace Practice;

/// <summary>Which of a stage's stars a fight has earned.</summary>
public static class DungeonStars
{
    public static IEnumerable<uint> Passed(GameContent content, ZhuXianPeiZhi stage, SettleDungeonReq facts) =>
        stage.star.Where(id => content.Row<DungeonStarLv>(id) is { } star && Holds(star, facts)).Select(id => (uint)id);

    /// <summary>Every condition that the row has; 0 is none.</summary>
    private static bool Holds(DungeonStarLv star, SettleDungeonReq facts) =>
        facts.isWin
        && (star.suvival == 0 || !facts.selfDead)
        && facts.minimumHpPcnt >= star.hp1
        && facts.remainingHpPcnt >= star.hp2
        && (star.time == 0 || facts.elapseSec <= star.time)
        && (star.time2 == 0 || (facts.targetDead && facts.killTargetUsedTime <= star.time2))
        && facts.summonedPetTypeIds.Count >= star.num1
        && facts.fittedPetTypeIds.Count >= star.num2;
}
