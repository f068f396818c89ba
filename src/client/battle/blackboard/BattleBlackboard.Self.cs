/*
 * Holds the role's values and passes each change to the interface if one is open; without one the
 * value is just stored, to be read when the interface opens. Two figures are derived on the way:
 * the lowest share of hit points, kept by the setter of SelfHp, and the number of deaths. Setting
 * the action points also decides again which skill buttons can be used, from the bounds kept with
 * the skills.
 */
namespace Game;

/// <summary>What the player's own role has to show in a fight.</summary>
public partial class BattleBlackboard
{
    /// <summary>
    /// A share of 1, not a percentage; it only falls until ResetSelf. With a limit of 1000, 300
    /// points make it 0.3, and healing to 800 leaves it there.
    /// </summary>
    private float selfLowestHPPercentage = 1;
    private int selfDeadCount;

    /// <summary>An icon.</summary>
    public int SelfHead
    {
        get;
        set
        {
            field = value;
            View?.SetSelfHead(value);
        }
    }

    public int SelfLv
    {
        get;
        set
        {
            field = value;
            View?.SetSelfLevel(value);
        }
    }

    public string SelfName
    {
        get;
        set
        {
            field = value;
            View?.SetSelfName(value);
        }
    } = "";

    public int SelfVipLv
    {
        get;
        set
        {
            field = value;
            View?.SetSelfVipLv(value);
        }
    }

    public long SelfFighting
    {
        get;
        set
        {
            field = value;
            View?.SetSelfFighting(value);
        }
    }

    public long SelfHpLmt
    {
        get;
        set
        {
            field = value;
            ShowSelfHp();
        }
    }

    public long SelfHp
    {
        get;
        set
        {
            field = value;
            // Without a limit there is no share to take, and the division would have no meaning.
            if (SelfHpLmt >= 1)
            {
                selfLowestHPPercentage = MathF.Min(selfLowestHPPercentage, (float)((double)value / SelfHpLmt));
            }
            ShowSelfHp();
        }
    }

    /// <summary>Now, in percent, as the next.</summary>
    public float SelfCurrentHPPercentage => SelfHpLmt < 1 ? 0 : (float)SelfHp / SelfHpLmt * 100;

    /// <summary>The lowest since the fight began.</summary>
    public float SelfLowestHPPercentage => selfLowestHPPercentage * 100;

    public int SelfActPoint
    {
        get;
        set
        {
            field = value;
            ShowActPoint(value);
        }
    }

    public int SelfActPointLmt { get; set; }

    public int SelfPetNum { get; set; }

    /// <summary>Changed into a pet.</summary>
    public bool SelfFuse
    {
        get;
        set
        {
            field = value;
            View?.SetSelfFuse(value);
        }
    }

    /// <summary>Counts the deaths since it was last alive.</summary>
    public bool SelfDead
    {
        get => selfDeadCount > 0;
        // Two deaths in a row give 2, and a single false brings it back to 0.
        set => selfDeadCount = value ? selfDeadCount + 1 : 0;
    }

    public void SetSelfProperty(int head, int level, int vipLevel, long fighting, long hp, long hpLmt, int actPoint)
    {
        SelfHead = head;
        SelfLv = level;
        SelfVipLv = vipLevel;
        SelfFighting = fighting;
        // The limit must come before the points, whose setter divides by it. Going from 1000 of
        // 1000 to 500 of 500 the other way round would record a low of 0.5.
        SelfHpLmt = hpLmt;
        SelfHp = hp;
        SelfActPoint = actPoint;
    }

    /// <summary>
    /// Points below 0 are shown as 0, while SelfHp keeps the value it was given.
    /// </summary>
    private void ShowSelfHp() => View?.SetSelfHP(Math.Max(SelfHp, 0), SelfHpLmt);

    private void ShowActPoint(int actPoint)
    {
        if (View is not { } view)
        {
            return;
        }
        view.SetSelfActPoint(actPoint);
        // Keys and values are read by the same position; a skill that needs exactly the points
        // there are is enabled.
        for (var i = 0; i < SelfSkillBound.Count; i++)
        {
            view.SetSkillEnable(SelfSkillBound.Keys[i], actPoint >= SelfSkillBound.Values[i]);
        }
    }

    private void ResetSelf()
    {
        selfLowestHPPercentage = 1;
        selfDeadCount = SelfPetNum = 0;
        SelfSkillIcon.Clear();
        SelfSkillBound.Clear();
        SelfSkillCD.Clear();
        // Goes through the setter, so an open interface hears of it too.
        SelfFuse = false;
    }
}
