namespace GameData;

/// <summary>What a role has outside of battles.</summary>
public interface ICityBaseAttr : IDevelopBaseAttr, IClientBaseAttr
{
    long Exp { get; set; }
    long ExpLmt { get; set; }
    int Energy { get; set; }
    int EnergyLmt { get; set; }
    int Diamond { get; set; }
    long Gold { get; set; }
    int RechargeDiamond { get; set; }
    int Honor { get; set; }
    int CompetitiveCurrency { get; set; }
    int KuaFuCompetitiveCurrency { get; set; }
    int FriendshipPoint { get; set; }
    long SkillPoint { get; set; }
    long Reputation { get; set; }
}
