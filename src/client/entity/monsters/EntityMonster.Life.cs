using System.Globalization;

namespace Game;

/// <summary>How a monster is hurt, tires and dies, and who hears of it.</summary>
public partial class EntityMonster
{
    /// <summary>Its death ends the fight in slow motion.</summary>
    private const int EndsFight = 1;

    private const int LeavesInstanceDrop = 1;

    /// <summary>The modes count elites among the bosses here, also when one comes back to life.</summary>
    public override bool IsDead
    {
        get => base.IsDead;
        set
        {
            if (IsLogicBoss)
            {
                InstanceManager.CurrentInstance.BossDie(this);
            }
            base.IsDead = value;
            if (!value)
            {
                return;
            }
            StopActing();
            EndMusic();
            if (row.prompt == EndsFight && !EntityWorld.Instance.GetEntities<EntityMonster>().Values.Exists(IsStillToBeat))
            {
                InstanceManager.After((int)GlobalNumbers.Get("instanceEndCameraTime"), FXSpineManager.Instance.BossSuccess); // its body may be gone by then
            }
        }
    }

    /// <summary>Elites may come in pairs: only the second one's death is the victory.</summary>
    private static bool IsStillToBeat(EntityParent other) => other is EntityMonster { IsDead: false, row.prompt: EndsFight };

    /// <summary>Tired: it can be struck for a while.</summary>
    public override bool IsWeak
    {
        get => base.IsWeak;
        set
        {
            if (IsDisplayBoss)
            {
                BattleBlackboard.Instance.BossWeak = value;
                if (value)
                {
                    EventDispatcher.BroadcastAsync(GuideManager.EventNames.BossEnterTired);
                }
            }
            base.IsWeak = value;
        }
    }

    /// <summary>Who can't be seen dies at once and unseen, and so do parts with their body.</summary>
    public override void DieBegin()
    {
        if (IsClientCreate)
        {
            EventDispatcher.Broadcast(LocalInstanceEvent.SetMonsterDie, ID, TypeID);
        }
        EventDispatcher.Broadcast(GuideManager.EventNames.MonsterDie, TypeID);
        EventDispatcher.BroadcastAsync(EventNames.BattleDialogTrigger, BattleDialogType.MonsterDeath, this, "");
        ShowLiveText(LiveTextKind.MonsterDeath, row.dieTips);
        LeaveDrops();
        if (!IsPlayerMate && !IsComponont && Actor is { } actor)
        {
            EventDispatcher.Broadcast(CameraEvent.MonsterDie, actor.FixTransform);
        }
        AliveComponents.ForEach(part => part.Hp = 0);
        base.DieBegin();
        if (IsCloseRenderer || IsNoumenonDead)
        {
            DieEnd();
            Actor?.DeadToDestroy();
        }
        TellBodyOfDeath();
    }

    /// <summary>The one that counts leaves what the whole fight has brought.</summary>
    private void LeaveDrops()
    {
        if (IsCloseRenderer || Actor is not { FixTransform: var root } || DataReader<GameData.AvatarModel>.Get(FixModelID) is not { } model)
        {
            return;
        }
        var nearest = XUtility.GetHitRadius(root);
        var farthest = model.flopRange * 0.01f;
        if (row.flag == LeavesInstanceDrop)
        {
            InstanceManager.SetInstanceDropPreData(TypeID, FixModelID, root, nearest, farthest, model.flopAngle);
        }
        else
        {
            InstanceManager.SetMonsterDrop(TypeID, root, nearest, farthest, model.flopAngle);
        }
    }

    public override void DieEnd()
    {
        if (IsLogicBoss)
        {
            EventDispatcher.Broadcast(InstanceManagerEvent.BossDieEnd);
        }
        if (isGolem && row.noCollide > 0)
        {
            Actor?.SetAllCollider(false);
        }
    }

    protected override void OnChangeHp(long oldValue, long newValue)
    {
        base.OnChangeHp(oldValue, newValue);
        if (IsDisplayBoss)
        {
            InstanceManager.CurrentInstance.BossHpChange(this);
        }
        TellBlood();
    }

    protected override void OnChangeRealHpLmt(long oldValue, long newValue)
    {
        base.OnChangeRealHpLmt(oldValue, newValue);
        if (IsDisplayBoss)
        {
            InstanceManager.CurrentInstance.BossHpLmtChange(this);
        }
        TellBlood();
    }

    protected override void OnChangeVp(long oldValue, long newValue)
    {
        base.OnChangeVp(oldValue, newValue);
        if (IsDisplayBoss)
        {
            InstanceManager.CurrentInstance.BossVpChange(this);
        }
    }

    protected override void OnChangeRealVpLmt(long oldValue, long newValue)
    {
        base.OnChangeRealVpLmt(oldValue, newValue);
        if (IsDisplayBoss)
        {
            InstanceManager.CurrentInstance.BossVpLmtChange(this);
        }
    }

    protected override void UpdateHpChangeInfluence(HPChangeMessage data)
    {
        if (data.IsHit || data.hpChangeType == HPChangeMessage.HPChangeType.Miss)
        {
            ShowLiveText(LiveTextKind.MonsterHit, row.hitTips);
        }
        if (data is { IsHit: true, modeType: HPChangeMessage.ModeType.MonsterBySelf } && !IsPlayerMate && Actor is { } actor)
        {
            EventDispatcher.Broadcast(CameraEvent.MonsterGetHit, TypeID, actor.FixTransform);
        }
    }

    /// <summary>Its share of blood that is left, for those who speak of it.</summary>
    private void TellBlood() => EventDispatcher.BroadcastAsync(
        EventNames.BattleDialogTrigger, BattleDialogType.MonsterBlood, this, ((double)Hp / RealHpLmt).ToString(CultureInfo.InvariantCulture));
}
