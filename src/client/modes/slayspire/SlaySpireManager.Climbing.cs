using Package;

namespace Game;

/// <summary>What the tower and its server say to each other about floors, doors and fights.</summary>
public sealed partial class SlaySpireManager
{
    private const int Buff = 1;
    private const int Debuff = 2;

    private const int RevealedText = 19051727;
    private const int SlotOnText = 505145;
    private const int SlotOffText = 19051726;
    private const int ResetText = 19051729;
    private const int SweepTitle = 19052612;

    private static readonly string[] PrizeViews = ["SlayCaiQuan", "SlayTreasureBox", "RewardUI", "SweepRewardUI"];

    public void SendLevelInfoReq(int floorid) => Ask(new KillingTowerFloorInfoReq { floor = floorid });

    public void SendDoorProphesyReq(int doorIndex) => VitalSend(new KillingTowerOpenDoorReq { index = doorIndex });

    public void SendDoorChallengeReq(int doorIndex) => SendEntry(new KillingTowerChallengeDoorReq { index = doorIndex });

    public void SendDoorTreasureReq(int doorIndex) => VitalSend(new KillingTowerPickBoxReq { index = doorIndex });

    /// <param name="choose">a gesture of <see cref="SlayCaiQuanUI"/></param>
    public void SendDoorCaiQuanReq(int doorIndex, int choose) => VitalSend(new KillingTowerStoneReq { index = doorIndex, info = choose });

    /// <param name="buffIndex">counts through the slots for the player first, then those against his foes</param>
    /// <param name="operate">how the slot is now: 1 on, 0 off</param>
    public void SendRemoveOrAddBuff(int buffIndex, int operate) => VitalSend(new KillingTowerOperateBuffReq { index = buffIndex, operateType = operate });

    public void SendSlaySpireRankReq() => Ask(new KillingTowerRankInfoReq());

    public void SendBuyProphesyTimesReq(int num) => VitalSend(new KillingTowerBuyOpenDoorNumReq { num = num });

    public void SendAllLevelsResetReq() => VitalSend(new KillingTowerResetReq());

    public void SendSweepReq() => VitalSend(new KillingTowerSweepReq());

    public void SendCreateTeamReq() => VitalSend(new KillTowerOrganizeTeamReq());

    public void SendDisbandTeamReq() => VitalSend(new KillBigBossDissolveTeam());

    // Back to town, each kind of fight by its own request.

    public void SendExitSSChallengeReq() => VitalSend(new KillingTowerKillBossLeaveReq());

    public void SendExitSSDZChallengeReq() => VitalSend(new KillingTowerDefendLeaveReq());

    public void SendExitSSTramCarChallengeReq() => VitalSend(new KillingTowerPushCarLeaveReq());

    public void SendExitSSEliteReq() => VitalSend(new KillBigBossLeaveReq());

    protected override void AddListener()
    {
        Answer<KillingTowerInfoPush>(OnSlaySpireInfoPush);
        Answer<KillingTowerFloorInfoRes>(OnLevelInfoRes);
        Answer<KillingTowerOpenDoorRes>(OnDoorProphesyRes);
        Answer<KillingTowerChallengeDoorRes>(
            static down => EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnBeginChallengeRes, down.index),
            _ => DisbandTeamOfDoor());
        Answer<KillingTowerOperateBuffRes>(OnRemoveOrAddBuffRes);
        Answer<KillingTowerRankInfoRes>(OnRankInfoRes);
        Answer<KillingTowerResetRes>(static _ => Toast.Show(ResetText));
        Answer<KillingTowerBuyOpenDoorNumRes>(OnBuyProphesyTimesRes);
        Answer<KillingTowerKillBossLeaveRes>(OnExitRes, InstanceManager.OnExitRefused);
        Answer<KillingTowerDefendLeaveRes>(OnExitRes, InstanceManager.OnExitRefused);
        Answer<KillingTowerPushCarLeaveRes>(OnExitRes, InstanceManager.OnExitRefused);
        Answer<KillBigBossLeaveRes>(OnExitRes, InstanceManager.OnExitRefused);
        Answer<KillingTowerKillBossOverPush>(OnGameOver);
        Answer<KillingTowerDefendOverPush>(SlaySpireDefendZeroInstance.Instance.GetInstanceResult);
        Answer<KillingTowerPushCarOverPush>(SlaySpireTramcarInstance.Instance.GetInstanceResult);
        Answer<KillBigBossOverPush>(SlaySpireEliteInstance.Instance.GetInstanceResult);
        Answer<KillingTowerStoneRes>(static down => EventDispatcher.Broadcast(CaiquanChoose2Presenter.E_OnCaiquanResult, down));
        Answer<KillingTowerPickBoxRes>(OnSSTreasureBoxRes);
        Answer<KillingTowerPassRewardEx>(OnExtraRewardNty);
        Answer<KillingTowerSweepRes>(OnSweepRes);
        AddOreListeners();
    }

    /// <summary>The floor on display is out of date, too: the presenter asks for it anew.</summary>
    private void OnSlaySpireInfoPush(KillingTowerInfoPush down)
    {
        EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnResetSpire);
        ChallengeTimes = down.leavTimes;
        MaxLevelCount = down.totalfloor;
        SweepLevel = down.sweepNum;
        CurrentLevel = down.curFloor;
        CurHp = down.curHp;
        MaxHp = down.maxHp;
        EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnUpdateCurrentLevel, CurrentLevel);
    }

    private void OnLevelInfoRes(KillingTowerFloorInfoRes down)
    {
        ChallengeTimes = down.leavTimes;
        MaxLevelCount = down.totalfloor;
        CurrentLevel = down.curFloor;
        CurrentFloorInfo = down.floorInfo;
        if (CurrentSelect == CurrentLevel)
        {
            isAtTheTop = down.curFloorIsPass;
        }
        CurrentDigOre = down.resourceFloor;
        EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnUpdateLevelInfoRes, down.floorInfo.floor);
        WaitUI.CloseUINow();
    }

    private void OnDoorProphesyRes(KillingTowerOpenDoorRes down)
    {
        if (down.doorInfo is not { } door || door.index < 0 || door.index >= DoorInfos.Count)
        {
            return;
        }
        DoorInfos[door.index] = door;
        ProphesyTimes = down.leaveOpenTimes;
        EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnUpdateDoor, door);
        Toast.Show(RevealedText);
    }

    /// <summary>Nobody goes in. Teams that have come together for something else stay.</summary>
    private void DisbandTeamOfDoor()
    {
        if (_currentFloorInfo?.doorInfo.ElementAtOrDefault(CurrentSelectDoor)?.doorType == (int)PreviewDoor.DoorType.Elite)
        {
            SendDisbandTeamReq();
        }
    }

    private void OnRemoveOrAddBuffRes(KillingTowerOperateBuffRes down)
    {
        var slot = down.buffInfo;
        if (slot.buffType == Debuff)
        {
            slot.index -= BuffInfos.Count;
        }
        var slots = slot.buffType switch
        {
            Buff => BuffInfos,
            Debuff => DeBuffInfos,
            _ => null,
        };
        if (slots != null && slot.index >= 0 && slot.index < slots.Count)
        {
            slots[slot.index] = slot;
        }
        EventDispatcher.Broadcast(SlaySpirePresenter.Event_OnUpdateBuffItem, slot);
        Toast.Show(slot.isAdd ? SlotOnText : SlotOffText);
    }

    private void OnRankInfoRes(KillingTowerRankInfoRes down) =>
        (UIManagerControl.Instance.OpenUI("SCRankingListUI", UINodesManager.TopUIRoot) as SCRankingListUI)?.SCUpdateList(CopyToInfoList(down.rankInfo));

    private void OnBuyProphesyTimesRes(KillingTowerBuyOpenDoorNumRes down)
    {
        ProphesyTimes = down.totalNum;
        Toast.Show("购买预言次数成功");
    }

    /// <summary>The town brings the tower's view back.</summary>
    private static void OnExitRes(object down) => InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);

    private static void OnGameOver(KillingTowerKillBossOverPush down)
    {
        SlaySpireInstance.Instance.GetInstanceResult(down);
        InstanceManager.StopAllClientAI(true);
    }

    private static void OnSSTreasureBoxRes(KillingTowerPickBoxRes down)
    {
        SlayTreasureBox.Instance?.OnOpenTreasureRes(down);
        EventDispatcher.Broadcast(SlayTreasureBox.E_OnOpenTreasureBoxRes, down);
    }

    /// <summary>The prize of the door comes first.</summary>
    private static void OnExtraRewardNty(KillingTowerPassRewardEx down)
    {
        if (!PrizeViews.Any(UIManagerControl.Instance.IsOpen))
        {
            RewardDisplayUI.OpenRewardDisplayUI(down);
            return;
        }
        UIQueueManager.Instance.Push(
            () =>
            {
                UIQueueManager.Instance.Islocked = false;
                OnExtraRewardNty(down);
            },
            PopPriority.Normal,
            PopCondition.None);
    }

    private static void OnSweepRes(KillingTowerSweepRes down) =>
        SweepRewardUI.OpenListRewardUI<LevelRewardListItem>(Words.Of(SweepTitle), down.rewardList.Count, nameof(LevelRewardListItem), (index, row) =>
        {
            row.SetLabel(index);
            row.SetRewards(down.rewardList[index].rewardList);
        });
}
