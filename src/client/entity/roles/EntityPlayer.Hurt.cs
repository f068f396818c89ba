/*
 * Turns the wounds, deaths and recoveries of a player into text, camera events and effects.
 * DieBegin and UpdateHpChangeInfluence sort by side: other mates give a line of text, and the
 * camera hears only of players who aren't mates. Life won by a kill takes its own way:
 * ThrowBloodEffect holds its number back, and FlyRecovery shows it when the flying effect arrives.
 */
using GameData;

namespace Game;

/// <summary>What the player hears of others who are hurt: lines of text for mates, looks of the camera for the rest.</summary>
public partial class EntityPlayer
{
    private bool IsOtherMate => IsPlayerMate && !IsEntitySelfType;

    public override void DieBegin()
    {
        if (IsOtherMate)
        {
            ShowLiveText(LiveTextKind.PlayerDeath, DataReader<JJiaoSeSheZhi>.Get(TypeID)?.dieTips ?? 0);
        }
        else if (Actor is { } actor)
        {
            // The own role comes here too, not only enemies; TellCameraOfDeath itself drops
            // whoever is on the player's side.
            TellCameraOfDeath(actor);
        }
        base.DieBegin();
    }

    /// <summary>
    /// The setter does more than store: it calls LeaveAfterDeath, which removes a player that the
    /// server has already taken away.
    /// </summary>
    public override void DieEnd() => IsDieEnd = true;

    /// <summary>Life that comes from the slain is counted when it has arrived.</summary>
    protected override void ThrowBloodEffect(HPChangeMessage data)
    {
        if (data.hpChangeType != HPChangeMessage.HPChangeType.KillRecover)
        {
            base.ThrowBloodEffect(data);
        }
    }

    protected override void UpdateHpChangeInfluence(HPChangeMessage data)
    {
        if (data.hpChangeType == HPChangeMessage.HPChangeType.KillRecover)
        {
            FlyRecovery(data);
        }
        else if (IsOtherMate)
        {
            if (data.IsHit || data.hpChangeType == HPChangeMessage.HPChangeType.Miss)
            {
                ShowLiveText(LiveTextKind.PlayerHit, DataReader<JJiaoSeSheZhi>.Get(TypeID)?.hitTips ?? 0);
            }
        }
        else if (data is { IsHit: true, modeType: HPChangeMessage.ModeType.MonsterBySelf } && !IsPlayerMate && Actor is { } actor)
        {
            // Needs a hit of mode MonsterBySelf on somebody who isn't a mate; other wounds leave
            // the camera alone.
            EventDispatcher.Broadcast(CameraEvent.PlayerGetHit, TypeID, actor.FixTransform);
        }
    }

    /// <summary>The life of the slain comes to who slew them.</summary>
    private void FlyRecovery(HPChangeMessage data)
    {
        if (Actor is not { } actor)
        {
            return;
        }
        var target = actor.FixTransform;
        // Flies from where the caster was, or from the receiver's own place if no position came
        // along. Speed and height are scaled by Centimetre from the table's values.
        FXManager.Instance.PlayFXOfFollow(
            (int)GlobalNumbers.Get("killReply"),
            data.casterPosition ?? target.Position,
            target,
            GlobalNumbers.Get("killReplySpeed") * Centimetre,
            GlobalNumbers.Get("killReplyHeight_y") * Centimetre,
            XUtility.GetHitRadius(target),
            () =>
            {
                // Asks for the model again, since it may have been replaced or dropped during the
                // flight. Without one, neither effect nor number appears.
                if (Actor is { } healed)
                {
                    FXManager.Instance.PlayFX((int)GlobalNumbers.Get("killReply_get"), healed.FixTransform, Vector3.Zero, Quaternion.Identity);
                    WaveBloodManager.Instance.ThrowBlood(data);
                }
            });
    }
}
