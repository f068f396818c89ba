namespace Game;

/// <summary>What happens to those who fight. Modes that care say how.</summary>
public partial class InstanceParent
{
    public virtual void SelfCampChanged(int oldCamp, int newCamp)
    {
    }

    public virtual void SelfHpChange(EntitySelf self)
    {
    }

    public virtual void SelfHpLmtChange(EntitySelf self)
    {
    }

    public virtual void SelfActPointChange(EntitySelf self)
    {
    }

    public virtual void SelfActPointLmtChange(EntitySelf self)
    {
    }

    public virtual void SelfDie()
    {
    }

    public virtual void SelfRelive()
    {
    }

    /// <summary>Another player stands there.</summary>
    public virtual void PlayerInitEnd(EntityPlayer player)
    {
    }

    public virtual void PlayerHpChange(EntityPlayer player)
    {
    }

    public virtual void PlayerHpLmtChange(EntityPlayer player)
    {
    }

    public virtual void PlayerDie(EntityPlayer player)
    {
    }

    /// <summary>False where a monster is to stand there without its entrance.</summary>
    public virtual bool IsShowMonsterBorn(int monsterID) => true;

    public virtual void BossInitEnd(EntityMonster boss)
    {
    }

    public virtual void BossHpChange(EntityMonster boss)
    {
    }

    public virtual void BossHpLmtChange(EntityMonster boss)
    {
    }

    public virtual void BossVpChange(EntityMonster boss)
    {
    }

    public virtual void BossVpLmtChange(EntityMonster boss)
    {
    }

    /// <summary>An elite or a boss has died, or come back to life.</summary>
    public virtual void BossDie(EntityMonster monster)
    {
    }
}
