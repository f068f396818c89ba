using GameData;

namespace EntitySubSystem;

/// <summary>The player's own: it shows the cool-downs on the buttons and tells the server what only the player decides.</summary>
public class SelfSkillManager : RoleSkillManager
{
    /// <summary>The skills that share the first button, whatever their own.</summary>
    private const int SharesFirstButton = 1;
    private const int FirstButton = 1;

    /// <summary>Metres within which a blow without a target turns to a foe.</summary>
    private const float Sight = 8;

    /// <summary>Milliseconds between the tries of a skill that was pressed too early, 0.3 seconds in all.</summary>
    private const int TryInterval = 30;
    private const int Tries = 10;

    /// <summary>As the rows of skills choose among targets.</summary>
    private const int ByDistance = 1;

    private static readonly List<int> NearestFirst = [ByDistance];

    private uint tryTimer;
    private int triesLeft;

    public override void OnDestroy()
    {
        TimerHeap.DelTimer(tryTimer);
        base.OnDestroy();
    }

    public override void SetDebutCD()
    {
        base.SetDebutCD();
        ShowCoolDowns(owner.GetSkillPairPart(), false);
    }

    /// <summary>Waits for a server that lags behind.</summary>
    public override bool ClientCastSkillByID(int skillID) => GlobalBattleNetwork.Instance.IsServerEnable && base.ClientCastSkillByID(skillID);

    /// <summary>What happens by itself turns nobody who strikes.</summary>
    public override void ClientHandleSkillByID(int skillID)
    {
        var skill = FindSkill(skillID);
        if (skill is { type3: ActiveSkill } or { attAction.Length: > 0 })
        {
            Turn(skill);
        }
        base.ClientHandleSkillByID(skillID);
        CorrectCamera(skill);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<int, bool>(XInputManagerEvent.PressSkillKey, PressOrKeep);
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

    /// <summary>Where the player steers, or to the nearest foe.</summary>
    private void Turn(Skill skill)
    {
        if (owner.Actor is { } actor && XInputManager.IsDragging && XInputManager.Instance is { } input)
        {
            actor.TurnToPos(actor.FixTransform.Position + input.CurrentDragDirection);
        }
        else if (owner.AITarget == null
            && skill is { autoAim: 1, type3: ActiveSkill, targetType: (int)SkillTargetType.Enemy }
            && owner.GetTarget(skill.targetType, new TargetReach(Sight, 0, -1, 0, skill.antiaircraft), NearestFirst) is { Actor: { } foe })
        {
            owner.Actor?.TurnToPos(foe.FixTransform.Position);
        }
    }

    /// <summary>Blows that lead to others have a buffer of their own.</summary>
    private void PressOrKeep(int skillIndex, bool isSameAsLast)
    {
        TimerHeap.DelTimer(tryTimer);
        if (((EntitySelf)owner).IsSecondPress(skillIndex))
        {
            return;
        }
        PressSkillKey(skillIndex, isSameAsLast);
        if (owner.Actor is { } actor
            && ActionStatusName.IsSkillAction(actor.CurActionStatus)
            && FindSkill(Role.GetSkillOfButton(skillIndex)) is { type3: ActiveSkill, combo: 0 } skill
            && actor.CurActionStatus != skill.attAction
            && !CheckSkillInCDByID(skill.id))
        {
            triesLeft = Tries;
            tryTimer = TimerHeap.AddTimer(TryInterval, TryInterval, TryKept, skill.id);
        }
    }

    private void TryKept(int skillID)
    {
        var isPossible = CheckClientHandleSkillByID(skillID);
        if (isPossible || --triesLeft == 0)
        {
            TimerHeap.DelTimer(tryTimer);
        }
        if (isPossible)
        {
            ClientCastSkillByID(skillID);
        }
    }

    /// <param name="skills">by their buttons</param>
    /// <param name="isUsed">because the player has used one of them</param>
    private void ShowCoolDowns(Dictionary<int, int> skills, bool isUsed)
    {
        var coolDowns = new XDict<int, KeyValuePair<float, DateTime>>();
        foreach (var (index, skillID) in skills)
        {
            coolDowns.Add(index, GetSkillCDByID(Role.FindRitual(index) is not 0 and var ritual ? ritual : skillID));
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
