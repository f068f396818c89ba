namespace Game;

/// <summary>
/// What happens in a fight. Listeners get the record of the action, and whether the server sent it or the client
/// reckoned it itself.
/// </summary>
public static class BattleActionEvent
{
    public const string UseSkill = "BattleActionEvent.UseSkill";
    public const string AttrChanged = "BattleActionEvent.AttrChanged";
    public const string Bleed = "BattleActionEvent.Bleed";
    public const string Treat = "BattleActionEvent.Treat";
    public const string UpdateEffect = "BattleActionEvent.UpdateEffect";
    public const string RemoveEffect = "BattleActionEvent.RemoveEffect";
    public const string Relive = "BattleActionEvent.Relive";
    public const string PetEnterBattleField = "BattleActionEvent.PetEnterBattleField";
    public const string PetLeaveBattleField = "BattleActionEvent.PetLeaveBattleField";
    public const string Fit = "BattleActionEvent.Fit";
    public const string ExitFit = "BattleActionEvent.ExitFit";
    public const string AddBuff = "BattleActionEvent.AddBuff";
    public const string UpdateBuff = "BattleActionEvent.UpdateBuff";
    public const string RemoveBuff = "BattleActionEvent.RemoveBuff";
    public const string SuckBlood = "BattleActionEvent.SuckBlood";
    public const string LegalizeHp = "BattleActionEvent.LegalizeHp";
    public const string AddSkill = "BattleActionEvent.AddSkill";
    public const string RemoveSkill = "BattleActionEvent.RemoveSkill";
    public const string AddFilter = "BattleActionEvent.AddFilter";
    public const string RemoveFilter = "BattleActionEvent.RemoveFilter";
    public const string Teleport = "BattleActionEvent.Teleport";
    public const string Fix = "BattleActionEvent.Fix";
    public const string EndFix = "BattleActionEvent.EndFix";
    public const string Static = "BattleActionEvent.Static";
    public const string EndStatic = "BattleActionEvent.EndStatic";
    public const string Taunt = "BattleActionEvent.Taunt";
    public const string EndTaunt = "BattleActionEvent.EndTaunt";
    public const string SuperArmor = "BattleActionEvent.SuperArmor";
    public const string EndSuperArmor = "BattleActionEvent.EndSuperArmor";
    public const string IgnoreFormula = "BattleActionEvent.IgnoreFormula";
    public const string EndIgnoreFormula = "BattleActionEvent.EndIgnoreFormula";
    public const string CloseRenderer = "BattleActionEvent.CloseRenderer";
    public const string EndCloseRenderer = "BattleActionEvent.EndCloseRenderer";
    public const string Dizzy = "BattleActionEvent.Dizzy";
    public const string EndDizzy = "BattleActionEvent.EndDizzy";
    public const string MoveCast = "BattleActionEvent.MoveCast";
    public const string EndMoveCast = "BattleActionEvent.EndMoveCast";
    public const string EndFitAction = "BattleActionEvent.EndFitAction";
    public const string Assault = "BattleActionEvent.Assault";
    public const string EndAssault = "BattleActionEvent.EndAssault";
    public const string EndKnock = "BattleActionEvent.EndKnock";
    public const string EndSkillManage = "BattleActionEvent.EndSkillManage";
    public const string EndLoading = "BattleActionEvent.EndLoading";
    public const string EndSkillPress = "BattleActionEvent.EndSkillPress";
    public const string MakeDead = "BattleActionEvent.MakeDead";
    public const string AtkProof = "BattleActionEvent.AtkProof";
    public const string EndAtkProof = "BattleActionEvent.EndAtkProof";
    public const string NewBatchNty = "BattleActionEvent.NewBatchNty";
    public const string AllLoadDoneNty = "BattleActionEvent.AllLoadDoneNty";
    public const string Weak = "BattleActionEvent.Weak";
    public const string EndWeak = "BattleActionEvent.EndWeak";
    public const string ChangeCamp = "BattleActionEvent.ChangeCamp";
    public const string Incurable = "BattleActionEvent.Incurable";
    public const string EndIncurable = "BattleActionEvent.EndIncurable";
}
