using GameData;
using Package;

namespace EntitySubSystem;

public interface ISkillManager
{
    /// <summary>0 while it casts nothing.</summary>
    int CurActionSkillID { get; set; }

    DateTime DebutTime { get; }

    void UpdateActor(ActorParent? actor);

    void ResetData();

    bool CheckHasSkillByID(int skillID);

    bool GetSkillIDByIndex(int skillIndex, out int value);

    void SetDebutCD();

    /// <summary>True while the skill may not be used.</summary>
    bool CheckSkillInCDByID(int skillID);

    /// <summary>The cool-down and when it began.</summary>
    KeyValuePair<float, DateTime> GetSkillCDByID(int skillID);

    /// <summary>The target that it finds becomes the owner's AI target.</summary>
    bool SetTargetBySkillID(int skillID, TargetRangeType rangeType, float rushDistance);

    EntityParent? GetTargetBySkillID(int skillID, TargetRangeType rangeType, float rushDistance);

    bool CheckTargetBySkillID(EntityParent entity, int skillID, TargetRangeType rangeType, float rushDistance);

    void ClientBeginAssault(int skillID, EntityParent? assaultTarget);

    void ClientEndAssault();

    void ServerBeginAssault(Vector3 toPos, int actionPriority);

    void ServerEndAssault(Vector3 finalPos, Vector3 finalDir);

    bool ClientCastSkillByID(int skillID);

    bool CheckClientHandleSkillByID(int skillID);

    void ClientHandleSkillByID(int skillID);

    void ServerCastSkillByID(int skillID, int actionPriority, Vector3 dir, bool isClientHandle, int uniqueID);

    void ServerEndRepeatSkill(int skillID);

    void ClientActionTriggerEffect(int effectID);

    void ServerActionTriggerEffect(int effectID);

    void ClientHandleHit(EntityParent caster, Effect effectData, XPoint basePoint);

    void ServerHandleHit(long casterID, int effectID, string hitAction, int actionPriority, bool isKnock, Vector3 toPos, bool isManage, int oldManageState, int uniqueID);

    void ClearSkillTrusteeMessage();
}
