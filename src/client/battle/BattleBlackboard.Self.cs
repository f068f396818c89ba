namespace Game;

/// <summary>What the player's own role has to show in a fight.</summary>
public partial class BattleBlackboard
{
    private int selfDeadCount;

    /// <summary>An icon.</summary>
    public int SelfHead { get; set; }

    public string SelfName { get; set; } = "";

    public int SelfPetNum { get; set; }

    /// <summary>Changed into a pet.</summary>
    public bool SelfFuse { get; set; }

    /// <summary>Counts the deaths since it was last alive.</summary>
    public bool SelfDead
    {
        get => selfDeadCount > 0;
        set => selfDeadCount = value ? selfDeadCount + 1 : 0;
    }

    /// <summary>By button: the icon, the action points that it costs, and the cool-down with its beginning.</summary>
    public XDict<int, int> SelfSkillIcon { get; } = new();

    public XDict<int, float> SelfSkillBound { get; } = new();

    public XDict<int, KeyValuePair<float, DateTime>> SelfSkillCD { get; } = new();

    public void AddSelfSkill(int skillIndex, int iconID, float bound, KeyValuePair<float, DateTime> cd)
    {
        SelfSkillIcon.AddOrReplace(skillIndex, iconID);
        SelfSkillBound.AddOrReplace(skillIndex, bound);
        SelfSkillCD.AddOrReplace(skillIndex, cd);
    }

    public void RemoveSelfSkill(int skillIndex)
    {
        SelfSkillIcon.Remove(skillIndex);
        SelfSkillBound.Remove(skillIndex);
        SelfSkillCD.Remove(skillIndex);
    }

    public void ClearSelfSkill()
    {
        SelfSkillIcon.Clear();
        SelfSkillBound.Clear();
        SelfSkillCD.Clear();
    }

    /// <param name="resetCD">by button; a length of 0 ends one</param>
    public void SetSelfSkillCD(XDict<int, KeyValuePair<float, DateTime>> resetCD)
    {
        foreach (var index in resetCD.Keys)
        {
            if (resetCD[index].Key == 0)
            {
                SelfSkillCD.Remove(index);
            }
            else if (SelfSkillIcon.ContainsKey(index))
            {
                SelfSkillCD.AddOrReplace(index, resetCD[index]);
            }
        }
    }

    public void ClearSelfSkillCD() => SelfSkillCD.Clear();
}
