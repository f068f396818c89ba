namespace Game;

/// <summary>How the player's pets and the boss fare.</summary>
public partial class BattleBlackboard
{
    private readonly List<long> allFusePet = [];
    private bool isAllPetAlive = true;

    /// <summary>The lowest that one of them had, of 1.</summary>
    private float petLowestHPPercentage = 1;

    /// <summary>The time that they stay, with its beginning, by their places among the player's pets.</summary>
    public XDict<int, KeyValuePair<float, DateTime>> PetCD { get; } = new();

    /// <summary>The player has changed into this pet.</summary>
    public long PetFuseElement
    {
        set
        {
            if (!allFusePet.Contains(value))
            {
                allFusePet.Add(value);
            }
        }
    }

    /// <summary>Hit points and their limit; the dead are told by <see cref="IsAllPetAlive"/>.</summary>
    public (long Hp, long HpLmt) PetHpMessage
    {
        set
        {
            if (value is { Hp: >= 1, HpLmt: >= 1 })
            {
                petLowestHPPercentage = MathF.Min(petLowestHPPercentage, (float)((double)value.Hp / value.HpLmt));
            }
        }
    }

    /// <summary>In percent.</summary>
    public float PetLowestHPPercentage => petLowestHPPercentage * 100;

    public bool IsAllPetAlive
    {
        get => isAllPetAlive;
        set
        {
            isAllPetAlive = value;
            if (!value)
            {
                petLowestHPPercentage = 0;
            }
        }
    }

    /// <param name="cd">milliseconds; 0 when the pet leaves</param>
    public void SetPetCountDown(int index, KeyValuePair<float, DateTime> cd)
    {
        if (cd.Key == 0)
        {
            PetCD.Remove(index);
        }
        else
        {
            PetCD.AddOrReplace(index, cd);
        }
    }

    /// <summary>Tired.</summary>
    public bool BossWeak { get; set; }
}
