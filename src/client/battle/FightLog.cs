/*
 * Turns one reckoned blow into readable text for the game's log and for BattleLog.txt in the
 * persistent data folder. Write has Describe build the text, first the attributes of caster and
 * target picked by the two lists, then the rolls and the damage out of the result. No state is
 * kept between calls, and each blow is appended to what the file already holds.
 */
using System.Text;

namespace Game;

/// <summary>A file that tells how each blow came to its damage.</summary>
internal static class FightLog
{
    /// <summary>
    /// The order here is the order in the text, and an attribute that isn't listed doesn't show.
    /// </summary>
    private static readonly AttrType[] OfCaster =
    [
        AttrType.Atk, AttrType.Defence, AttrType.PveAtk, AttrType.PvpAtk, AttrType.HitRatio, AttrType.CritRatio,
        AttrType.CritHurtAddRatio, AttrType.DeparryRatio, AttrType.SuckBloodScale, AttrType.HurtAddRatio,
        AttrType.PveHurtAddRatio, AttrType.PvpHurtAddRatio, AttrType.AtkMulAmend, AttrType.PveAtkMulAmend, AttrType.PvpAtkMulAmend,
    ];

    private static readonly AttrType[] OfTarget =
    [
        AttrType.Defence, AttrType.HpLmt, AttrType.DodgeRatio, AttrType.DecritRatio, AttrType.ParryRatio, AttrType.ParryHurtDeRatio,
        AttrType.HurtDeRatio, AttrType.PveHurtDeRatio, AttrType.PvpHurtDeRatio, AttrType.DefMulAmend, AttrType.HpLmtMulAmend,
    ];

    public static void Write(BattleBaseAttrs caster, BattleBaseAttrs target, in SkillPower power, in DamageResult result)
    {
        var text = Describe(caster, target, power, result);
        // The log comes first, so the blow is told there even when the file can't be written.
        Log.Error(text);
        try
        {
            File.AppendAllText(PathUtil.Combine(PathSystem.PersistentDataPath, "BattleLog.txt"), text);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // A locked file or a denied path costs only the entry in the file; other kinds of
            // exception go on to the caller.
            Log.Error("Can't Write Log File!\n" + e.Message);
        }
    }

    private static string Describe(BattleBaseAttrs caster, BattleBaseAttrs target, in SkillPower power, in DamageResult result)
    {
        var text = new StringBuilder();
        List("Caster: ", caster, OfCaster);
        List("Target: ", target, OfTarget);
        text.Append($"Calculate: \nA: {result.HitRoll}\nIsHit: {!result.IsMiss}\n");
        // A miss ends the story at the hit roll, so no parry, crit or damage lines follow it.
        if (!result.IsMiss)
        {
            text.Append($"C: {result.ParryRoll}\nIsParry: {result.IsParry}\nB: {result.CritRoll}\nIsCrit: {result.IsCrit}\n")
                .Append($"TempDamage: {result.PlainDamage}\nHolyDamage: {result.HolyDamage}\n")
                .Append($"SkillNmlDmgScale: {power.Scale}\nSkillNmlDmgAddAmend: {power.Added}\n")
                .Append($"FixFinalDamage: {result.ExactDamage}\nLifesteal: {result.ExactLifesteal}\n");
        }
        return text.Append('=', 64).Append("\n\n").ToString();

        void List(string title, BattleBaseAttrs attrs, AttrType[] types)
        {
            text.Append(title).Append('\n');
            foreach (var type in types)
            {
                text.Append(AttrUtility.GetStandardDesc(type, attrs.GetValue(type))).Append('\n');
            }
        }
    }
}
