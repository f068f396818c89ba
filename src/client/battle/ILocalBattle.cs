using Package;

namespace Game;

/// <summary>Takes the server's place in fights that the client runs.</summary>
public interface ILocalBattle
{
    void HandleUseSkill(long casterID, long targetID, int skillID, bool isCommunicateMix);

    void HandleCancelUseSkill(long casterID, int skillID);

    /// <param name="isCommunicateMix">the server made the entities and hears of the outcome</param>
    void HandleAddEffect(long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint? basePoint, int effectUniqueID, bool isCommunicateMix);

    /// <summary>An effect that strikes again.</summary>
    void HandleUpdateEffect(long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint? basePoint, int effectUniqueID, bool isCommunicateMix);
}
