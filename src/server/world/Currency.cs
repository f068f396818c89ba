namespace Practice;

/// <summary>What a role can pay with. The numbers are those of the attributes that the client shows.</summary>
public enum Currency
{
    Energy = 1004,
    Diamond = 1008,
    Gold = 1009,
    Honor = 1012,
    CompetitiveCurrency = 1013,
    SkillPoint = 1015,
    Reputation = 1341,
    CrossCompetitiveCurrency = 1342,
    FriendshipValue = 1343,
}

public static class Currencies
{
    /// <summary>The refusal of those who have too little.</summary>
    public static int Short(this Currency currency) => currency switch
    {
        Currency.Gold => Status.GOLD_NOT_ENOUGH,
        Currency.Diamond => Status.DIAMOND_NOT_ENOUGH,
        Currency.Energy => Status.ENERGY_NOT_ENOUGH,
        Currency.SkillPoint => Status.SKILL_POINT_NOT_ENOUGH,
        Currency.CompetitiveCurrency => Status.COMPETITIVE_CURRENCY_NOT_ENOUGH,
        Currency.CrossCompetitiveCurrency => Status.CS_COMPETITIVE_CURRENCY_NOT_ENOUGH,
        Currency.Reputation => Status.REPUTATION_NOT_ENOUGH,
        _ => Status.DATA_NOT_ENOUGH,
    };
}
