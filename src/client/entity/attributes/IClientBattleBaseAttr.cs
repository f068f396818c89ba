namespace GameData;

/// <summary>The limits with their amends.</summary>
public interface IClientBattleBaseAttr
{
    long RealHpLmt { get; set; }
    int RealVpLmt { get; set; }
}
