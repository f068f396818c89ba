using Package;

namespace Game;

/// <summary>The links that chat and broadcast lines carry.</summary>
public static class LinkID
{
    public const int MultiInstance = 103;
    public const int PVP = 104;
    public const int GangFight = 105;
    public const int SurvivalChallenge = 106;
    public const int Vip1 = 114;
    public const int Vip2 = 115;
    public const int Mushroom = 116;
    public const int MonthCard = 117;
}

/// <summary>What a broadcast line points at.</summary>
public static class LinkType
{
    public const int Role = 1;
    public const int Item = 2;
    public const int UI = 3;
    public const int Interface = 4;

    public static DetailType.DT GetDetailType(int linkType) => linkType switch
    {
        Role => DetailType.DT.Role,
        Item => DetailType.DT.Equipment,
        UI => DetailType.DT.UI,
        Interface => DetailType.DT.Interface,
        _ => DetailType.DT.Default,
    };
}
