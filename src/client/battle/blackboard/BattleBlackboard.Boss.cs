namespace Game;

/// <summary>The boss. The interface looks at its points in every frame, and redraws them only when they have changed.</summary>
public partial class BattleBlackboard
{
    private DateTime bossBornTime;
    private DateTime bossDeadTime;

    /// <summary>One has come.</summary>
    public bool HasSetBoss { get; private set; }

    /// <summary>An icon.</summary>
    public int BossHead { get; private set; }

    public string BossName { get; private set; } = "";

    public int BossLv { get; private set; }

    public long BossHp { get; private set; }

    public long BossHpLmt { get; private set; }

    public int BossVp { get; private set; }

    public int BossVpLmt { get; private set; }

    /// <summary>Whoever has shown them clears it.</summary>
    public bool HasBossHPChanged { get; set; }

    /// <summary>Tired.</summary>
    public bool BossWeak { get; set; }

    /// <summary>The last one has died.</summary>
    public bool BossDead
    {
        get;
        set
        {
            field = value;
            bossDeadTime = DateTime.Now;
            if (value)
            {
                View?.SetBossDead();
            }
        }
    }

    /// <summary>Seconds from its coming to its death; 0 at most while it lives.</summary>
    public double BossLifeTime => (bossDeadTime - bossBornTime).TotalSeconds;

    public void SetBossProperty(int head, string name, int lv, long hp, long hpLmt, int vp, int vpLmt)
    {
        if (!HasSetBoss)
        {
            HasSetBoss = true;
            bossBornTime = DateTime.Now;
        }
        (BossHead, BossName, BossLv) = (head, name, lv);
        (BossHp, BossHpLmt, BossVp, BossVpLmt) = (hp, hpLmt, vp, vpLmt);
        HasBossHPChanged = true;
    }

    private void ResetBoss()
    {
        HasSetBoss = BossDead = false;
        BossHp = BossHpLmt = 0;
        bossBornTime = bossDeadTime = DateTime.Now;
    }
}
