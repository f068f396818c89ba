using Package;

namespace Game;

// What the server says of bounties. It decides everything; the times that it gives count from the moment of the message.
public partial class BountyManager
{
    private const int ExchangedText = 513629;
    private const int RivalFellText = 513648;

    /// <summary>Seconds.</summary>
    private const float TimeOfRivalFell = 2;

    protected override void AddListener()
    {
        Answer<BountyLoginPush>(OnBountyLoginPush);
        Answer<BountyTaskNty>(OnBountyTaskNty);
        Answer<BountyTaskRefreshRes>(OnBountyTaskRefreshRes);
        Answer<ProductionInfoNty>(down =>
        {
            SetProductions(down.productions);
            BroadcastRefreshEvent();
            TellGuide(down.productions);
        });
        Answer<BountyTaskOpenBoxRes>(down => ShowReward(down.items, static item => (item.cfgId, item.count)));
        Answer<BountyAccelerateBoxOpenRes>(down => ShowReward(down.items, static item => (item.cfgId, item.count)));
        Answer<BountyGetStarBoxRes>(down => ShowReward(down.items, static item => (item.cfgId, item.count)));
        Answer<BountyStarBoxNty>(OnBountyStarBoxNty);
        Answer<BountyRankListRes>(static down =>
            BountyRankUI.OpenView()?.UpdateList(down.myRankListInfo, down.rankListInfo));
        Answer<BountyAcceptTaskRes>(static _ => TeamManager.Instance.SendPveAutoMatchReq((int)AutoMatchType.ENUM.Rule2));
        Answer<BountyMatchStatusNty>(OnBountyMatchStatusNty, static _ => TeamManager.Instance.CloseMatchUI());
        Answer<BountyTaskResultNty>(OnBountyTaskResultNty);
        Answer<BountyTaskExitBtlRes>(down =>
        {
            Info?.score = down.totalScore;
            EventDispatcher.Broadcast(EventNames.BountyRefreshUI);
        });
        Answer<BountyRoleDeadNty>(static down =>
        {
            if (down.roleId != EntityWorld.Instance.EntSelf?.ID)
            {
                UIManagerControl.Instance.ShowBattleToastText(Words.Of(RivalFellText), TimeOfRivalFell);
            }
        });
    }

    private void OnBountyLoginPush(BountyLoginPush down)
    {
        (Info, isUrgentOpen) = (down, null);
        SetTaskCountdown();
        SetProductionCountdown();
        BroadcastRefreshEvent();
    }

    /// <summary>Unlike the other messages it names the moment of the next free exchange.</summary>
    private void OnBountyTaskNty(BountyTaskNty down)
    {
        if (Info == null)
        {
            return;
        }
        if (down.taskType == BountyTaskType.ENUM.Urgent)
        {
            (Info.urgentTaskId, isUrgentOpen) = (down.taskId, down.bOpen);
        }
        else
        {
            Info.taskId = down.taskId;
            SetFreeCountDown(down.value >= 1 ? down.value - TimeManager.Instance.PreciseServerSecond : 0);
        }
        BroadcastRefreshEvent();
    }

    private void OnBountyTaskRefreshRes(BountyTaskRefreshRes down)
    {
        if (down.taskId <= 0 || Info == null)
        {
            return;
        }
        Info.taskId = down.taskId;
        SetFreeCountDown(down.freeCountDown);
        BroadcastRefreshEvent();
        UIManagerControl.Instance.ShowToastText(Words.Of(ExchangedText), 1, 2);
    }

    private void OnBountyStarBoxNty(BountyStarBoxNty down)
    {
        if (Info == null)
        {
            return;
        }
        (Info.hasStar, HasGotRewardDaily, rewardBoxId, Info.hasStarUrgent) = (down.hasStarDaily, down.hasGotDaily, down.typeIdDaily, down.hasStar);
        for (var i = 0; i < UrgentBoxes; i++)
        {
            HasGotRewardUrgent[i] = down.hasGotBoxCfgIds.Contains(i + 1);
        }
        BroadcastRefreshEvent();
    }

    /// <summary>An opponent was found.</summary>
    private static void OnBountyMatchStatusNty(BountyMatchStatusNty down)
    {
        TeamManager.Instance.CloseMatchUI();
        InstanceManager.ChangeInstanceManager(down.dungeonId, true);
        TowerInstance.Instance.InstanceDataID = down.dungeonId; // both modes say that they are of the same type
    }

    private void OnBountyTaskResultNty(BountyTaskResultNty down)
    {
        Info?.score = down.totalScore;
        SetProductions(down.productions);
        BroadcastRefreshEvent();
        BountyInstance.Instance.GetInstanceResult(down);
        TellGuide(down.productions);
    }

    private void SetFreeCountDown(int seconds)
    {
        Info!.freeCountDown = freeCountDown = seconds;
        SetTaskCountdown();
    }

    private void SetProductions(List<ProductionInfo> productions)
    {
        if (Info != null)
        {
            Info.productions.Clear();
            Info.productions.AddRange(productions);
            SetProductionCountdown();
        }
    }

    private static void TellGuide(List<ProductionInfo> productions)
    {
        foreach (var _ in productions.Where(static box => box.countDown < 1))
        {
            EventDispatcher.Broadcast(GuideManager.EventNames.BountyExistProduction);
        }
    }

    private void ShowReward<T>(List<T> items, Func<T, (int Id, int Count)> read)
    {
        var counts = new XDict<int, long>();
        foreach (var (id, count) in items.Select(read))
        {
            counts[id] = count + (counts.TryGetValue(id, out var before) ? before : 0);
        }
        BroadcastRefreshEvent();
        ShowRewardDailog(counts);
    }
}
