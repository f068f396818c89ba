namespace Game;

/// <summary>What happens to those who fight. Modes that care say how.</summary>
public partial class InstanceParent
{
    /// <summary>Seconds that it takes to pick something up.</summary>
    public virtual float CurrentCollectDropTime => 10;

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

    /// <summary>The player stays dead.</summary>
    public virtual void GiveUpRelive()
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

    /// <summary>Another player is no longer there.</summary>
    public virtual void PlayerLeave(EntityPlayer player)
    {
    }

    /// <summary>False where a monster is to stand there without its entrance.</summary>
    public virtual bool IsShowMonsterBorn(int monsterID) => true;

    // Whether other players and their pets carry a mark to aim at.

    public virtual bool IsShowPlayerAimMark(bool isSameCamp) => false;

    public virtual bool IsShowPetAimMark(bool isSameCamp) => false;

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

    // What the player wins while the fight goes on, by the types of the items.

    public virtual void GetNewRealTimeDrop(XDict<int, long> newDrop)
    {
    }

    public virtual void UpdateRealTimeDrop(XDict<int, long> allDrop)
    {
    }
}
