using GameData;

namespace EntitySubSystem;

public interface ISkillManager
{
    /// <summary>Whose action plays now; 0 while it casts nothing.</summary>
    int CurActionSkillID { get; }

    /// <summary>When it came into the fight; in the far future while it hasn't.</summary>
    DateTime DebutTime { get; }

    /// <summary>As if it had never fought.</summary>
    void ResetData();

    void SetDebutCD();

    /// <summary>True while the skill may not be used.</summary>
    bool CheckSkillInCDByID(int skillID);

    /// <summary>The cool-down that lasts longest, in milliseconds, and when it began.</summary>
    KeyValuePair<float, DateTime> GetSkillCDByID(int skillID);

    /// <summary>The target that it finds becomes the owner's AI target, also when there is none.</summary>
    /// <param name="rushDistance">centimetres that the skill reaches further</param>
    bool SetTargetBySkillID(int skillID, TargetRangeType rangeType, float rushDistance);

    bool CheckTargetBySkillID(EntityParent? entity, int skillID, TargetRangeType rangeType, float rushDistance);

    /// <returns>false when it may not, or when it has to run there first</returns>
    bool ClientCastSkillByID(int skillID);

    /// <summary>Whether it may or not.</summary>
    void ClientHandleSkillByID(int skillID);

    /// <summary>Its run has ended at the target.</summary>
    void ClientEndAssault();

    /// <param name="isClientHandle">the client finds those whom the skill strikes</param>
    /// <param name="uniqueID">the server's number for this use</param>
    void ServerCastSkillByID(int skillID, int actionPriority, Vector3 dir, bool isClientHandle, int uniqueID);

    /// <summary>A skill that lasts as long as its button is held has ended.</summary>
    void ServerEndRepeatSkill(int skillID);

    /// <summary>The action has come to one of its effects.</summary>
    void ActionTriggerEffect(int effectID);

    void ClientHandleHit(EntityParent caster, Effect effectData, XPoint basePoint);

    /// <param name="isKnock">it is pushed to <paramref name="toPos"/></param>
    /// <param name="isManage">this client says where the push ends</param>
    void ServerHandleHit(
        long casterID, int effectID, string hitAction, int actionPriority, bool isKnock, Vector3 toPos, bool isManage, int oldManageState, int uniqueID);

    void ClearSkillTrusteeMessage();
}
