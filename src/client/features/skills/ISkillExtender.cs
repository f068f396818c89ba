using GameData;

namespace Game;

/// <summary>A feature that makes the player's skills better. Its manager says how, as long as the fight hasn't begun.</summary>
public interface ISkillExtender
{
    /// <summary>Rows of skillExtend, each with the level that it has reached.</summary>
    IEnumerable<(int ID, int Level)> GetSkillExtendIDs() => [];

    /// <summary>Rows of damageIncrease.</summary>
    IEnumerable<int> GetDamageIncreaseIDs() => [];

    IEnumerable<talent_template> GetTalents() => [];
}
