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
