using GameData;

namespace Game;

/// <summary>What a role's numbers come to with their amends.</summary>
public static class RoleAttrTool
{
    public static int GetAtk(IDevelopBaseAttr self) => (int)Amend(self.Atk, self.AtkMulAmend);

    public static int GetDefence(IDevelopBaseAttr self) => (int)Amend(self.Defence, self.DefMulAmend);

    public static long GetHpLmt(IDevelopBaseAttr self) => (long)Amend(self.HpLmt, self.HpLmtMulAmend);

    public static int GetPveAtk(IDevelopBaseAttr self) => (int)Amend(self.PveAtk, self.PveAtkMulAmend);

    public static int GetPvpAtk(IDevelopBaseAttr self) => (int)Amend(self.PvpAtk, self.PvpAtkMulAmend);

    private static double Amend(double value, int perMille) => (perMille * BaseAttrConst.Permillage + 1) * value;
}
