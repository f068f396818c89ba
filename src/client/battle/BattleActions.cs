using Package;
using Records;
using static Package.BattleActionType;

namespace Game;

/// <summary>Unpacks the server's battle actions and tells each to those who listen.</summary>
internal static class BattleActions
{
    /// <summary>What stands before the record; nobody reads it.</summary>
    private const int PrefixLength = 4;

    private static readonly Dictionary<ENUM, Action<byte[]>> Tellers = new()
    {
        [ENUM.UseSkill] = Tell<BattleAction_UseSkill>(BattleActionEvent.UseSkill),
        [ENUM.AttrChanged] = Tell<BattleAction_AttrChanged>(BattleActionEvent.AttrChanged),
        [ENUM.Bleed] = Tell<BattleAction_Bleed>(BattleActionEvent.Bleed),
        [ENUM.Treat] = Tell<BattleAction_Treat>(BattleActionEvent.Treat),
        [ENUM.UpdateEffect] = Tell<BattleAction_UpdateEffect>(BattleActionEvent.UpdateEffect),
        [ENUM.RemoveEffect] = Tell<BattleAction_RemoveEffect>(BattleActionEvent.RemoveEffect),
        [ENUM.Relive] = Tell<BattleAction_Relive>(BattleActionEvent.Relive),
        [ENUM.PetEnterBattleField] = Tell<BattleAction_PetEnterField>(BattleActionEvent.PetEnterBattleField),
        [ENUM.PetLeaveBattleField] = Tell<BattleAction_PetLeaveField>(BattleActionEvent.PetLeaveBattleField),
        [ENUM.Fit] = Tell<BattleAction_Fit>(BattleActionEvent.Fit),
        [ENUM.ExitFit] = Tell<BattleAction_ExitFit>(BattleActionEvent.ExitFit),
        [ENUM.AddBuff] = Tell<BattleAction_AddBuff>(BattleActionEvent.AddBuff),
        [ENUM.UpdateBuff] = Tell<BattleAction_UpdateBuff>(BattleActionEvent.UpdateBuff),
        [ENUM.RemoveBuff] = Tell<BattleAction_RemoveBuff>(BattleActionEvent.RemoveBuff),
        [ENUM.SuckBlood] = Tell<BattleAction_SuckBlood>(BattleActionEvent.SuckBlood),
        [ENUM.LegalizeHp] = Tell<BattleAction_LegalizeHp>(BattleActionEvent.LegalizeHp),
        [ENUM.AddSkill] = Tell<BattleAction_AddSkill>(BattleActionEvent.AddSkill),
        [ENUM.RemoveSkill] = Tell<BattleAction_RemoveSkill>(BattleActionEvent.RemoveSkill),
        [ENUM.AddFilter] = Tell<BattleAction_AddFilter>(BattleActionEvent.AddFilter),
        [ENUM.RemoveFilter] = Tell<BattleAction_RemoveFilter>(BattleActionEvent.RemoveFilter),
        [ENUM.Teleport] = Tell<BattleAction_Teleport>(BattleActionEvent.Teleport),
        [ENUM.Fix] = Tell<BattleAction_Fix>(BattleActionEvent.Fix),
        [ENUM.EndFix] = Tell<BattleAction_EndFix>(BattleActionEvent.EndFix),
        [ENUM.Static] = Tell<BattleAction_Static>(BattleActionEvent.Static),
        [ENUM.EndStatic] = Tell<BattleAction_EndStatic>(BattleActionEvent.EndStatic),
        [ENUM.Taunt] = Tell<BattleAction_Taunt>(BattleActionEvent.Taunt),
        [ENUM.EndTaunt] = Tell<BattleAction_EndTaunt>(BattleActionEvent.EndTaunt),
        [ENUM.SuperArmor] = Tell<BattleAction_SuperArmor>(BattleActionEvent.SuperArmor),
        [ENUM.EndSuperArmor] = Tell<BattleAction_EndSuperArmor>(BattleActionEvent.EndSuperArmor),
        [ENUM.IgnoreDmgFormula] = Tell<BattleAction_IgnoreDmgFormula>(BattleActionEvent.IgnoreFormula),
        [ENUM.EndIgnoreDmgFormula] = Tell<BattleAction_EndIgnoreDmgFormula>(BattleActionEvent.EndIgnoreFormula),
        [ENUM.CloseRenderer] = Tell<BattleAction_CloseRenderer>(BattleActionEvent.CloseRenderer),
        [ENUM.EndCloseRenderer] = Tell<BattleAction_EndCloseRenderer>(BattleActionEvent.EndCloseRenderer),
        [ENUM.Stun] = Tell<BattleAction_Stun>(BattleActionEvent.Dizzy),
        [ENUM.EndStun] = Tell<BattleAction_EndStun>(BattleActionEvent.EndDizzy),
        [ENUM.MoveCast] = Tell<BattleAction_MoveCast>(BattleActionEvent.MoveCast),
        [ENUM.EndMoveCast] = Tell<BattleAction_EndMoveCast>(BattleActionEvent.EndMoveCast),
        [ENUM.EndFitAction] = Tell<BattleAction_EndFitAction>(BattleActionEvent.EndFitAction),
        [ENUM.Assault] = Tell<BattleAction_Assault>(BattleActionEvent.Assault),
        [ENUM.EndAssault] = Tell<BattleAction_EndAssault>(BattleActionEvent.EndAssault),
        [ENUM.EndKnock] = Tell<BattleAction_EndKnock>(BattleActionEvent.EndKnock),
        [ENUM.EndSkillManage] = Tell<BattleAction_EndSkillManage>(BattleActionEvent.EndSkillManage),
        [ENUM.EndLoading] = Tell<BattleAction_EndLoading>(BattleActionEvent.EndLoading),
        [ENUM.EndSkillPress] = Tell<BattleAction_EndSkillPress>(BattleActionEvent.EndSkillPress),
        [ENUM.MakeDead] = Tell<BattleAction_MakeDead>(BattleActionEvent.MakeDead),
        [ENUM.AtkProof] = Tell<BattleAction_AtkProof>(BattleActionEvent.AtkProof),
        [ENUM.EndAtkProof] = Tell<BattleAction_EndAtkProof>(BattleActionEvent.EndAtkProof),
        [ENUM.NewBatchNty] = Tell<BattleAction_NewBatchNty>(BattleActionEvent.NewBatchNty),
        [ENUM.AllLoadDoneNty] = Tell<BattleAction_AllLoadDoneNty>(BattleActionEvent.AllLoadDoneNty),
        [ENUM.Weak] = Tell<BattleAction_Weak>(BattleActionEvent.Weak),
        [ENUM.EndWeak] = Tell<BattleAction_EndWeak>(BattleActionEvent.EndWeak),
        [ENUM.ChangeCamp] = Tell<BattleAction_ChangeCamp>(BattleActionEvent.ChangeCamp),
        [ENUM.Incurable] = Tell<BattleAction_Incurable>(BattleActionEvent.Incurable),
        [ENUM.EndIncurable] = Tell<BattleAction_EndIncurable>(BattleActionEvent.EndIncurable),
    };

    /// <summary>One action that fails doesn't take the others with it.</summary>
    public static void Tell(BattleNty notification)
    {
        foreach (var action in notification.actions)
        {
            if (!Tellers.TryGetValue((ENUM)action.actType, out var tell))
            {
                continue;
            }
            try
            {
                tell(action.argBuf ?? []);
            }
            catch (Exception e)
            {
                Log.Error($"battle action {(ENUM)action.actType}: {e}");
            }
        }
    }

    private static Action<byte[]> Tell<T>(string eventName) => bytes =>
    {
        if (bytes.Length < PrefixLength)
        {
            throw new InvalidDataException($"{bytes.Length} bytes");
        }
        EventDispatcher.Broadcast(eventName, RecordCodec.Decode<T>(bytes.AsMemory(PrefixLength)), true);
    };
}
