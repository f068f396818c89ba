using GameData;
using Package;

namespace Game;

// What the server says of carts.
public sealed partial class TramcarManager
{
    private const int Item = 1; // drop types
    private const int Group = 2;

    /// <summary>What the road pays. One that there isn't leaves the rewards of the last one.</summary>
    public void InitData(int mapId)
    {
        if (GameTables.Instance.Row<KuangCheDiTuPeiZhi>(mapId) is not { } map)
        {
            return;
        }
        TramcarRewards = new();
        foreach (var rule in map.defenddropID)
        {
            var drops = DropUtil.GetDropsByRuleId(rule, true);
            if (drops.Count == 0)
            {
                return;
            }
            drops.ForEach(AddReward);
        }
    }

    protected override void AddListener()
    {
        Answer<ProtectFightPush>(OnProtectFightPush);
        Answer<ResultProtectFightNty>(TramcarInstance.Instance.GetInstanceResult);
        Answer<DungeonPanelInfoPush>(OnDungeonPanelInfoPush);
        Answer<InviteProtectNty>(OnInviteProtectNty);
        Answer<OpenTramcarPanelRes>(OnOpenTramcarPanelRes);
        Answer<OpenGrabPanelRes>(OnOpenGrabPanelRes);
        Answer<EnterGrabRes>(static _ => Log.Info("返回抢夺玩家的矿车"), _ => CurLootQulity = 0);
        NetworkManager.AddListenEvent<RefreshTramcarRes>(OnRefreshTramcarRes, ServerType.Data);
        Answer<GetFriendProtectListRes>(OnGetFriendProtectListRes);
        NetworkManager.AddListenEvent<InviteFriendRes>(OnInviteFriendRes, ServerType.Data);
        Answer<ProtectFightRes>(static _ => Log.Info("返回进入护送矿车副本"));
        Answer<ExitProtectFightRes>(static _ => Log.Info("返回退出护送矿车副本"));
        Answer<FriendProtectAnswerRes>(OnFriendProtectAnswerRes, _ => IsProtecting &= !hasAgreed);
        Answer<DelFriendHelpRes>(OnDelFriendHelpRes);
    }

    /// <summary>The first count of an item stays.</summary>
    private void AddReward(DiaoLuo drop)
    {
        var level = EntityWorld.Instance.EntSelf?.Lv ?? 0;
        var (item, count) = drop.dropType switch
        {
            Item => (drop.goodsId, drop.minNum),
            Group when DataReader<Zu>.DataList.Find(row => row.groupId == drop.goodsId && row.minLv == level) is { } found => (found.itemId, found.Num),
            _ => default,
        };
        if (item > 0 && !TramcarRewards!.ContainsKey(item))
        {
            TramcarRewards.Add(item, count);
        }
    }

    private void OnProtectFightPush(ProtectFightPush down)
    {
        (FightInfo, CurQuality) = (down.info, down.info.curQuality);
        IsProtecting |= down.info.helpRoleId != 0 && down.info.helpRoleId == EntityWorld.Instance.EntSelf?.ID; // another client has said yes
        EventDispatcher.Broadcast(EventNames.TramcarProtectFightNty);
        var isNew = down.info.helpRoleId != mLastFriendId && down.info.helpRoleId != 0;
        mLastFriendId = down.info.helpRoleId;
        if (isNew)
        {
            EventDispatcher.Broadcast(EventNames.InviteFriendSuccess);
        }
    }

    private void OnDungeonPanelInfoPush(DungeonPanelInfoPush down)
    {
        Robberies = down.beGrabTimes;
        EventDispatcher.Broadcast(EventNames.TramcarLootChangeNty, Robberies);
    }

    private void OnInviteProtectNty(InviteProtectNty down)
    {
        Log.Info($"接收到好友[{down.roleName}]护送矿车的邀请");
        if (!InviteMessage.Exists(known => known.roleId == down.roleId))
        {
            InviteMessage.Add(down);
        }
        EventDispatcher.Broadcast(EventNames.TramcarInviteFriendNty);
    }

    private void OnOpenTramcarPanelRes(OpenTramcarPanelRes down)
    {
        (CurQuality, CurMapId) = (down.curQuality, down.mapId);
        InitData(down.mapId);
        EventDispatcher.Broadcast(EventNames.OpenTramcarUI);
        Log.Info($"护送矿车地图ID:{CurMapId}, 矿车品质:{CurQuality}");
    }

    private void OnOpenGrabPanelRes(OpenGrabPanelRes down)
    {
        (TramcarLootInfos, LootCountDown) = (down.infoList, down.lastGrabTime);
        EventDispatcher.Broadcast(EventNames.OpenTramcarLootList);
        Log.Info("返回抢夺矿车列表");
    }

    /// <summary>Who runs out of slips before the wanted cart comes keeps the best one so far.</summary>
    private void OnRefreshTramcarRes(short state, RefreshTramcarRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        if (down is { curQuality: > 0 })
        {
            var isChanged = CurQuality != down.curQuality;
            CurQuality = down.curQuality;
            EventDispatcher.Broadcast(EventNames.RefreshTramcarUI, isChanged);
            Log.Info($"护送矿车地图ID:{CurMapId}, 矿车品质:{CurQuality}");
        }
    }

    private void OnGetFriendProtectListRes(GetFriendProtectListRes down)
    {
        TramcarFriendInfos = down.infoList;
        EventDispatcher.Broadcast(EventNames.OpenTramcarFriendList);
        Log.Info("返回矿车好友列表");
    }

    /// <summary>Only how long the friend wants to be left alone is told.</summary>
    private static void OnInviteFriendRes(short state, InviteFriendRes? down)
    {
        if (down is { cdTime: > 0 })
        {
            Toast.Show(AfterInvitation, down.cdTime);
        }
        Log.Info("返回邀请好友");
    }

    private void OnFriendProtectAnswerRes(FriendProtectAnswerRes down)
    {
        if (hasAgreed)
        {
            InviteMessage.Clear();
        }
        EventDispatcher.Broadcast(EventNames.TramcarInviteAnswerRes, hasAgreed);
        Log.Info("返回答复好友邀请护送");
    }

    private void OnDelFriendHelpRes(DelFriendHelpRes down)
    {
        FightInfo?.helpRoleId = 0;
        mLastFriendId = 0; // the same friend may be asked again
        EventDispatcher.Broadcast(EventNames.TramcarProtectFightNty);
        Log.Info("返回剔除护送矿车队友");
    }
}
