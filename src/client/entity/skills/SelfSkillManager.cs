using GameData;

namespace EntitySubSystem;

/// <summary>The player's own: it shows the cool-downs on the buttons and tells the server what only the player decides.</summary>
public class SelfSkillManager : RoleSkillManager
{
    /// <summary>The skills that share the first button, whatever their own.</summary>
    private const int SharesFirstButton = 1;
    private const int FirstButton = 1;

    public override void SetDebutCD()
    {
        base.SetDebutCD();
        ShowCoolDowns(owner.GetSkillPairPart(), false);
    }

    /// <summary>Waits for a server that lags behind.</summary>
    public override bool ClientCastSkillByID(int skillID) => GlobalBattleNetwork.Instance.IsServerEnable && base.ClientCastSkillByID(skillID);

    public override void ClientHandleSkillByID(int skillID)
    {
        if (owner.Actor is { } actor && XInputManager.IsDragging && XInputManager.Instance is { } input)
        {
            actor.TurnToPos(actor.FixTransform.Position + input.CurrentDragDirection);
        }
        base.ClientHandleSkillByID(skillID);
        CorrectCamera(FindSkill(skillID));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<int, bool>(XInputManagerEvent.PressSkillKey, PressSkillKey);
        Listen<bool, bool>(XInputManagerEvent.PressSkillKeyWithCushionCheck, ComboFramePressSkillKey);
        Listen<long>(SkillEvent.CancelUseSkill, BreakSkill);
        Listen<long>(SkillEvent.EndRepeatUseSkill, ClientEndRepeatUseSkill);
    }

    protected override void ServerHandleSkill(Skill skill, ActorParent actor, int actionPriority, Vector3 dir, bool isClientHandle, int uniqueID)
    {
        base.ServerHandleSkill(skill, actor, actionPriority, dir, isClientHandle, uniqueID);
        CorrectCamera(skill);
    }

    /// <summary>Shows it on all buttons that it holds back.</summary>
    protected override void MarkCD(Skill skill)
    {
        base.MarkCD(skill);
        var held = new Dictionary<int, int>();
        held.TryAdd(skill.type2 == SharesFirstButton ? FirstButton : owner.GetSkillIndexByID(skill.id), skill.id);
        foreach (var (index, skillID) in owner.GetSkillPairPart())
        {
            if (FindSkill(skillID) is { } other && skill.groupCd.Exists(group => group.key == other.group))
            {
                held.TryAdd(index, skillID);
            }
        }
        held.Remove(0);
        ShowCoolDowns(held, true);
    }

    protected override void OnRush(ActorParent actor, Vector3 end) =>
        GlobalBattleNetwork.Instance.SendAssault(actor.FixTransform.Position, actor.FixTransform.Forward, end);

    /// <param name="skills">by their buttons</param>
    /// <param name="isUsed">because the player has used one of them</param>
    private void ShowCoolDowns(Dictionary<int, int> skills, bool isUsed)
    {
        var coolDowns = new XDict<int, KeyValuePair<float, DateTime>>();
        foreach (var (index, skillID) in skills)
        {
            coolDowns.Add(index, GetSkillCDByID(skillID));
        }
        BattleBlackboard.Instance.SetSelfSkillCD(coolDowns, isUsed);
    }

    private static void CorrectCamera(Skill? skill)
    {
        if (skill is { cameraCorrection_x.Count: > 0 })
        {
            EventDispatcher.Broadcast(CameraEvent.RoleNormalAttack, skill.id);
        }
    }

    private void BreakSkill(long id)
    {
        if (id == owner.ID)
        {
            GlobalBattleNetwork.Instance.SendCancelUseSkill(id, CurActionSkillID);
        }
    }

    private void ClientEndRepeatUseSkill(long id)
    {
        if (id == owner.ID)
        {
            GlobalBattleNetwork.Instance.SendEndRepeatSkill(id, curSkillID);
        }
    }
}
