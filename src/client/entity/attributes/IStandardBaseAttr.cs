namespace GameData;

/// <summary>What an entity answers, in town and in battle.</summary>
public interface IStandardBaseAttr : IDevelopBaseAttr, IClientBaseAttr, IClientBattleBaseAttr
{
    long Exp { get; set; }
    long ExpLmt { get; set; }
    int Energy { get; set; }
    int EnergyLmt { get; set; }
    int Diamond { get; set; }
    long Gold { get; set; }
    int RechargeDiamond { get; set; }
    int Honor { get; set; }
    int ActPointLmt { get; set; }
    int BuffMoveSpeedMulPosAmend { get; set; }
    int SkillTreatScaleBOAtk { get; set; }
    int SkillTreatScaleBOHpLmt { get; set; }
    int SkillIgnoreDefenceHurt { get; set; }
    int SkillNmlDmgScale { get; set; }
    int SkillNmlDmgAddAmend { get; set; }
    int SkillHolyDmgScaleBOMaxHp { get; set; }
    int SkillHolyDmgScaleBOCurHp { get; set; }
    int Affinity { get; set; }
    int OnlineTime { get; set; }
    int ActPoint { get; set; }
    long Hp { get; set; }
    int Vp { get; set; }
}
