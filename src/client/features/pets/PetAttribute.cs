namespace Game;

/// <summary>What a talent gives to its pet and to the role; each kind of talent sets only some of it.</summary>
public class PetAttribute
{
    public int petSkillId;
    public int petSkillLv;

    /// <summary>The place of the skill among the pet's.</summary>
    public int petSkillSlot;

    /// <summary>The skill of the role by which the player calls the pet's own.</summary>
    public int roleSkillId;
    public int roleSkillLv;

    /// <summary>Rows of attributes, or the numbers of a talent that has others.</summary>
    public List<int>? templateIds;
    public List<int>? templateIds2;
}
