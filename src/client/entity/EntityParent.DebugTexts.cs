/*
 * Builds readable dumps of an entity's state as plain text. Each parameterless method hands its
 * StringBuilder namesake to Collect, which runs it on a fresh builder and closes the text with a
 * rule; GetString joins the three dumps. The writers read the current property values and put them
 * down through Show and ShowList as label and value pairs. Parts that hang on a subsystem or on
 * the actor are left out when there is none.
 */
using System.Runtime.CompilerServices;
using System.Text;

namespace Game;

/// <summary>All that is known of it, for those who look for faults.</summary>
public abstract partial class EntityParent
{
    /// <summary>
    /// Begins with a line break because Show ends its pairs with spaces only; without it the rule
    /// would run on from the last value.
    /// </summary>
    private const string End = "\n==========================================";

    /// <summary>
    /// The three parts already end in a rule of their own, so the whole text holds four, the last
    /// one after an empty line.
    /// </summary>
    public string GetString() => $"{GetInfoString()}\n{GetAttrString()}\n{GetActorString()}\n{End}";

    /// <summary>
    /// The delegate type that Collect expects picks the overload with the StringBuilder, so this
    /// doesn't call itself. As that overload is virtual, what a subclass writes shows up here too.
    /// </summary>
    public string GetInfoString() => Collect(GetInfoString);

    public string GetAttrString() => Collect(GetAttrString);

    public string GetActorString() => Collect(GetActorString);

    public virtual void GetInfoString(StringBuilder result)
    {
        Show(result, ID);
        Show(result, Name);
        Show(result, ObjType);
        Show(result, Camp);
        Show(result, TypeID);
        Show(result, ModelID);
        Show(result, FixModelID);
        // Needs its label spelled out, since the default would be the whole call expression
        // instead of the property's name.
        Show(result, PosDirUtility.ToDetailString(Pos), "Pos");
        // Bypasses Show to end in a line break, which splits the dump into two lines here.
        result.Append("Dir:").Append(PosDirUtility.ToDetailString(Dir)).Append('\n');
        Show(result, OwnerID);
        Show(result, WrapType);
        Show(result, Hp);
        Show(result, RealHpLmt);
        Show(result, ActPoint);
        Show(result, ActPointLmt);
        Show(result, OwnerListIdx);
        ShowList(result, "OwnedIDs", OwnedIDs.Select(id => $"{id},"));
        // Slots come first as pairs, then the skills without a slot as bare ids. Skill 100 in slot
        // 1 and a loose skill 200 give "Skill:{{1,100} 200,}".
        ShowList(result, "Skill", GetSkillPairPart().Select(slot => $"{{{slot.Key},{slot.Value}}} ").Concat(GetSkillSinglePart().Select(id => $"{id},")));
        ShowFlags(result);
        // The managers are looked up among the subsystems, which differ by kind and are gone after
        // DestroyManager, so each block has to cope with null.
        if (GetBuffManager() is { } buffs)
        {
            ShowList(result, "Buff", buffs.GetBuffList().Select(id => $"{id},"));
        }
        if (GetAIManager() is { } ai)
        {
            Show(result, ai.IsAIActive(), "IsAIActive");
            Show(result, ai.AIType, "AIType");
        }
        if (GetSkillManager() is { } skills)
        {
            Show(result, skills.DebutTime, "DebutTime");
        }
    }

    public void GetAttrString(StringBuilder result)
    {
        Show(result, ID);
        Show(result, MoveSpeed);
        // The printed label differs from the property's name, so a search for ActSpeed in the
        // output finds nothing. IsSkillInTrustee is likewise printed as IsSkillManaging.
        Show(result, ActSpeed, "AtkSpeed");
        Show(result, Lv);
        Show(result, Fighting);
        Show(result, VipLv);
        Show(result, Atk);
        Show(result, Defence);
        Show(result, HpLmt);
        Show(result, PveAtk);
        Show(result, PvpAtk);
        Show(result, HitRatio);
        Show(result, DodgeRatio);
        Show(result, CritRatio);
        Show(result, DecritRatio);
        Show(result, CritHurtAddRatio);
        Show(result, ParryRatio);
        Show(result, DeparryRatio);
        Show(result, ParryHurtDeRatio);
        Show(result, SuckBloodScale);
        Show(result, HurtAddRatio);
        Show(result, HurtDeRatio);
        Show(result, PveHurtAddRatio);
        Show(result, PveHurtDeRatio);
        Show(result, PvpHurtAddRatio);
        Show(result, PvpHurtDeRatio);
        Show(result, AtkMulAmend);
        Show(result, DefMulAmend);
        Show(result, HpLmtMulAmend);
        Show(result, PveAtkMulAmend);
        Show(result, PvpAtkMulAmend);
        Show(result, ActPointLmt);
        Show(result, ActPointRecoverSpeedAmend);
        Show(result, VpLmt);
        Show(result, VpLmtMulAmend);
        Show(result, VpAtk);
        Show(result, VpAtkMulAmend);
        Show(result, VpResume);
        Show(result, IdleVpResume);
        Show(result, Affinity);
        Show(result, OnlineTime);
        Show(result, HealIncreasePercent);
        Show(result, CritAddValue);
        Show(result, HpRestore);
        Show(result, ActPoint);
        Show(result, Hp);
        Show(result, Vp);
        Show(result, RealHpLmt);
        Show(result, RealVpLmt);
        Show(result, RealMoveSpeed);
        Show(result, RealActionSpeed);
    }

    public void GetActorString(StringBuilder result)
    {
        Show(result, ID);
        // Without an actor the dump ends after the ID.
        if (Actor is not { } shown)
        {
            return;
        }
        Show(result, shown.CurActionStatus, "CurActionStatus");
        Show(result, shown.CurOutPutAction, "CurOutPutAction");
        var priorities = shown.ActionPriorityTable;
        // Zip pairs the keys with the values by position, so an action "Run" with priority 2 is
        // printed as "{Run,2}".
        ShowList(result, "ActionPriorityTable", priorities.Keys.Zip(priorities.Values, (action, priority) => $"{{{action},{priority}}} "));
        Show(result, shown.StageSuffix, "StageSuffix");
    }

    /// <summary>
    /// The two boss flags are worked out from MonsterRank: an Elite prints True for IsLogicBoss and
    /// False for IsDisplayBoss.
    /// </summary>
    private void ShowFlags(StringBuilder result)
    {
        Show(result, IsFuse);
        Show(result, IsFusing);
        Show(result, IsFighting, "isFighting");
        Show(result, IsFixed);
        Show(result, IsStatic);
        Show(result, IsDizzy);
        Show(result, IsWeak);
        Show(result, IsTaunt);
        Show(result, IsEndure);
        Show(result, IsIgnoreFormula);
        Show(result, IsCloseRenderer);
        Show(result, IsMoveCast);
        Show(result, IsAssault);
        Show(result, IsHitMoving);
        Show(result, IsSuspended);
        Show(result, IsSkillInTrustee, "IsSkillManaging");
        Show(result, IsSkillPressing);
        Show(result, PressingSkillID);
        Show(result, IsLoading);
        Show(result, IsClientDominate);
        Show(result, IsMixEntity);
        Show(result, IsClientCreate);
        Show(result, IsClientDrive);
        Show(result, IsDead);
        Show(result, IsLogicBoss);
        Show(result, IsDisplayBoss);
        Show(result, IsNPC);
    }

    private static string Collect(Action<StringBuilder> write)
    {
        var result = new StringBuilder();
        write(result);
        return result.Append(End).ToString();
    }

    /// <summary>
    /// The compiler fills in the label from the argument's source text: Show(result, Hp) with 50
    /// writes "Hp:50" and two spaces. Renaming a property therefore changes the output. A null
    /// value prints as nothing after the colon.
    /// </summary>
    private static void Show<T>(StringBuilder result, T value, [CallerArgumentExpression(nameof(value))] string label = "") =>
        result.Append(label).Append(':').Append(value).Append("  ");

    /// <summary>
    /// Puts nothing between the parts, so each part brings its own comma or space. An empty
    /// sequence gives "label:{}".
    /// </summary>
    private static void ShowList(StringBuilder result, string label, IEnumerable<string> parts) =>
        result.Append(label).Append(":{").AppendJoin("", parts).Append("}  ");
}
