namespace Game;

/// <summary>A fight of many players, in which bosses come and go: their bar goes with them.</summary>
public abstract class CrowdInstance<TResult> : BattleInstanceParent<TResult> where TResult : class
{
    public override void BossInitEnd(EntityMonster boss)
    {
        BattleBlackboard.Instance.BossDead = false;
        base.BossInitEnd(boss);
    }

    public override void BossHpChange(EntityMonster boss)
    {
        base.BossHpChange(boss);
        if (boss.Hp < 1)
        {
            BattleBlackboard.Instance.BossDead = true;
        }
    }
}
