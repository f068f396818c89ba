/*
 * Turns the death and the wounds of a player into signals for the one who watches. DieBegin and
 * UpdateHpChangeInfluence choose by IsPlayerMate: mates get a line of text through ShowLiveText,
 * others an event for the camera, which needs an actor. Life won by a kill goes its own way,
 * through FlyRecovery, for mates and others alike.
 */
using GameData;

namespace Game;

/// <summary>What the player hears of others who are hurt: lines of text for mates, looks of the camera for the rest.</summary>
public partial class EntityPlayer
{
    public override void DieBegin()
    {
        if (IsPlayerMate)
        {
            ShowLiveText(LiveTextKind.PlayerDeath, DataReader<JJiaoSeSheZhi>.Get(TypeID)?.dieTips ?? 0);
        }
        else if (Actor is { } actor)
        {
            TellCameraOfDeath(actor);
        }
        // Runs on both paths, after the text or the camera event has gone out.
        base.DieBegin();
    }

    public override void DieEnd() => IsDieEnd = true;

    protected override void UpdateHpChangeInfluence(HPChangeMessage data)
    {
        // Tested first, so that a mate's recovery flies too and isn't taken for a hit.
        if (data.hpChangeType == HPChangeMessage.HPChangeType.KillRecover)
        {
            FlyRecovery(data);
        }
        else if (IsPlayerMate)
        {
            if (data.IsHit || data.hpChangeType == HPChangeMessage.HPChangeType.Miss)
            {
                ShowLiveText(LiveTextKind.PlayerHit, DataReader<JJiaoSeSheZhi>.Get(TypeID)?.hitTips ?? 0);
            }
        }
        else if (data is { IsHit: true, modeType: HPChangeMessage.ModeType.MonsterBySelf } && Actor is { } actor)
        {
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
        // Without a caster's position the effect starts at the target itself. Speed and height are
        // configured in centimetres and are scaled here.
        FXManager.Instance.PlayFXOfFollow(
            (int)GlobalNumbers.Get("killReply"),
            data.casterPosition ?? target.Position,
            target,
            GlobalNumbers.Get("killReplySpeed") * Centimetre,
            GlobalNumbers.Get("killReplyHeight_y") * Centimetre,
            XUtility.GetHitRadius(target),
            () =>
            {
                // Actor is read again on arrival, because the model may have been replaced or
                // dropped during the flight.
                if (Actor is { } healed)
                {
                    FXManager.Instance.PlayFX((int)GlobalNumbers.Get("killReply_get"), healed.FixTransform, Vector3.Zero, Quaternion.Identity);
                }
            });
    }

    /// <param name="text">a row of the fight's texts; 0 says nothing</param>
    private void ShowLiveText(LiveTextKind kind, int text)
    {
        // EntitySelf inherits this code, so the check keeps the player's own role from being
        // announced. A missing row has become 0 by now and is silent too.
        if (text > 0 && !IsEntitySelfType)
        {
            EventDispatcher.Broadcast(BattleUIEvent.LiveText, (int)kind, new LiveTextMessage { contentID = text, name = Name });
        }
    }
}
