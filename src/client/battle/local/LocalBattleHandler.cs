using GameData;
using Package;

namespace Game;

/// <summary>Does in the client's own fights what the server does in its: skills, their effects, buffs and fusions.</summary>
public sealed partial class LocalBattleHandler : ILocalBattle, ILocalBattleData
{
    /// <summary>Seconds between two ticks of the buffs.</summary>
    private const float UpdateInterval = 0.1f;

    private float totalDeltaTime;

    public static LocalBattleHandler Instance { get; } = new();

    public bool IsEnableCalculate { get; set; } = true;

    public void Init()
    {
        ResetData();
        GlobalBattleNetwork.Instance.LocalBattle = this;
    }

    public void Release() => ResetData();

    /// <summary>Every buff and fusion ends.</summary>
    public void ResetData()
    {
        IsEnableCalculate = true;
        totalDeltaTime = 0;
        globalBuff.Clear();
        ResetBuffs();
        ResetFusions();
    }

    /// <param name="buffList">what everybody carries in the fight that begins</param>
    public void SetData(List<int>? buffList)
    {
        ResetData();
        globalBuff.AddRange(buffList ?? []);
    }

    public void SetLogicPause() => IsEnableCalculate = false;

    public void SetLogicResume() => IsEnableCalculate = true;

    /// <summary>A long frame is made up for by the next ones, a tick in each.</summary>
    public void Update(float deltaTime)
    {
        if (InstanceManager.IsServerBattle)
        {
            return;
        }
        totalDeltaTime += deltaTime;
        if (totalDeltaTime < UpdateInterval)
        {
            return;
        }
        totalDeltaTime -= UpdateInterval;
        UpdateBuff();
        if (InstanceManager.IsClientWeakOn)
        {
            LocalBattleRecoverVpHandler.UpdateVp(UpdateInterval);
        }
    }

    public void HandleUseSkill(long casterID, long targetID, int skillID, bool isCommunicateMix)
    {
        if (EntityWorld.Instance.GetEntityByID(casterID) is not { } caster || DataReader<Skill>.Get(skillID) is not { } skill)
        {
            return;
        }
        AddActPoint(caster, caster.GetActPointOf(skill));
        if (isCommunicateMix)
        {
            GlobalBattleNetwork.Instance.SendClientDriveBattleSkill(casterID, targetID, skillID);
        }
        var target = EntityWorld.Instance.GetEntityByID(targetID);
        UseSkillAnnouncer.Announce(caster, target, skillID);
        if (target != null)
        {
            BacameSkillTargetAnnouncer.Announce(target, caster, skillID);
        }
    }

    /// <summary>Nothing to take back: what the skill has done is done, and what it cost is gone.</summary>
    public void HandleCancelUseSkill(long casterID, int skillID)
    {
    }

    public void HandleAddEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint? basePoint, int effectUniqueID, bool isCommunicateMix) =>
        HandleTriggerEffect(casterID, skillID, effectID, effectTargetInfos, basePoint, true, isCommunicateMix);

    public void HandleUpdateEffect(
        long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint? basePoint, int effectUniqueID, bool isCommunicateMix) =>
        HandleTriggerEffect(casterID, skillID, effectID, effectTargetInfos, basePoint, false, isCommunicateMix);

    /// <summary>Gives the target a skill for as long as something lasts.</summary>
    public void AddSkill(long targetID, int skillIndex, int skillID, int skillLevel) =>
        LocalBattleProtocolSimulator.SendAddSkill(targetID, skillIndex, skillID, skillLevel);

    /// <summary>Who is changed into a pet doesn't get it back with the own skills.</summary>
    public void RemoveSkill(long targetID, int skillID)
    {
        if (fuseStateTable.TryGetValue(targetID, out var fusion))
        {
            fusion.Skills.Remove(skillID);
        }
        LocalBattleProtocolSimulator.SendRemoveSkill(targetID, skillID);
    }

    private static void AddActPoint(EntityParent entity, int points) =>
        entity.SetValue(AttrType.ActPoint, entity.TryAddValue(AttrType.ActPoint, points));
}
