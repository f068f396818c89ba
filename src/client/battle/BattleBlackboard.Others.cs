namespace Game;

/// <summary>How the player's pets and the boss fare.</summary>
public partial class BattleBlackboard
{
    private bool isAllPetAlive = true;

    /// <summary>The lowest that one of them had, of 1.</summary>
    private float petLowestHPPercentage = 1;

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

    /// <summary>Tired.</summary>
    public bool BossWeak { get; set; }
}
