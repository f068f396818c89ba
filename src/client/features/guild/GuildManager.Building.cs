using GameData;
using Package;

namespace Game;

/// <summary>What members do for their guild every day, its diary, and its field.</summary>
public partial class GuildManager
{
    private const int ChannelWithVipDonations = 106;

    private static readonly string[] WhereTasksAreTaken = ["GuildConstructUI", "DailyTaskUI"];

    private List<GuildLogTrace> guildLogList = [];

    /// <summary>Tasks in a turn of the guild's.</summary>
    public static int GuildTaskTurnTimes => NumberOf("TaskNum");

    /// <summary>Turns of a member on a day.</summary>
    public static int GuildTaskTotalTimes => NumberOf("TaskTime");

    /// <summary>Donations of a member on a day. One channel gives its VIPs more of them.</summary>
    public static int GuildDonateTotalTimes
    {
        get
        {
            var limits = NumbersOf("DonateTime", ';');
            var vip = SDKManager.Instance.GetSDKType() == ChannelWithVipDonations ? EntityWorld.Instance.EntSelf?.VipLv ?? 0 : 0;
            return limits[Math.Clamp(vip, 0, limits.Count - 1)];
        }
    }

    /// <summary>The newest first.</summary>
    public List<GuildLogTrace> GuildLogList
    {
        get
        {
            guildLogList.Sort(static (one, other) => (other.logTimeUtc, other.logType).CompareTo((one.logTimeUtc, one.logType)));
            return guildLogList;
        }
    }

    /// <summary>Members may be in the guild's field now.</summary>
    public bool IsGuildFieldOpen { get; private set; }

    /// <summary>Empty where it has no hours.</summary>
    public string GetGuildFieldOpenTime() => (GameTables.Instance.Row<GongHuiXinXi>("QuestionTime")?.value ?? "").Replace(",", "--");

    /// <summary>Takes one of the guild's tasks, while the day has some left for the member.</summary>
    public void TakeTask()
    {
        if (MyGuildnfo?.taskedCount < GuildTaskTotalTimes)
        {
            SendGuildBuildReq(GuildBuildType.GBT.GUILD_TASK);
        }
        else
        {
            Toast.Show(GetTipContentByKey("BuildWord"));
        }
    }

    /// <summary>The field is closed: who is there has some seconds to read it.</summary>
    public void ShowForceExitGuildFieldUI()
    {
        const uint ReadingTime = 5000;
        var hasLeft = false;
        Dialog.Tell(515052, Leave, button: 621271);
        DialogBoxUIView.Instance!.isClick = false;
        TimerHeap.AddTimer(ReadingTime, 0, () =>
        {
            if (!hasLeft && MySceneManager.Instance.IsCurrentGuildFieldScene)
            {
                DialogBoxUIView.Instance?.Close();
                Leave();
            }
        });

        void Leave()
        {
            hasLeft = true;
            EventDispatcher.Broadcast(CityManagerEvent.ExitGuildField);
        }
    }

    private void AddBuildingListener()
    {
        Answer<GuildBuildRes>(OnGuildBuildRes);
        Answer<GetGuildLogRes>(down =>
        {
            guildLogList = down.logTraces;
            EventDispatcher.Broadcast(EventNames.UpdateGuildLogList);
        });
        Answer<GuildAttrNty>(OnGuildAttrNty);
        Answer<GuildFieldOpenStatusNty>(down =>
        {
            IsGuildFieldOpen = down.isOpen;
            ActivityCenterManager.Instance.ChangeGuildFieldActivityTip(down.isOpen);
            if (!down.isOpen && MySceneManager.Instance.IsCurrentGuildFieldScene && TownUI.IsTownUIOn())
            {
                ShowForceExitGuildFieldUI();
            }
        });
    }

    private void OnGuildBuildRes(GuildBuildRes down)
    {
        if (MyGuildnfo is not { } guild)
        {
            return;
        }
        guild.guildFund = down.fund;
        SetContribution(down.contribution);
        if (down.buildType == GuildBuildType.GBT.GUILD_DONATE)
        {
            guild.builtedCount = down.builtedCount;
            Toast.Show(GetTipContentByKey("DonateWord"));
        }
        else
        {
            guild.taskedCount = down.builtedCount;
            if (WhereTasksAreTaken.Any(UIManagerControl.Instance.IsOpen)) // a late answer may come in a fight
            {
                Dialog.Tell(GetTipContentByKey("ExecuteWord"), GoToWork);
            }
        }
        EventDispatcher.Broadcast(EventNames.OnGuildBuildRes);
    }

    /// <summary>The guild's windows close, and the role sets out.</summary>
    private static void GoToWork()
    {
        GuildConstructUI.Instance?.Close();
        UIStackManager.Instance.PopTownUI();
        MainTaskManager.Instance.ExecuteTask(MainTaskManager.Instance.GuildTaskId, false);
    }

    private void OnGuildAttrNty(GuildAttrNty down)
    {
        if (MyGuildnfo is not { } guild)
        {
            return;
        }
        switch (down.attrType)
        {
            case GuildAttrNty.AttrType.contribute:
                SetContribution((int)down.value);
                EventDispatcher.Broadcast(EventNames.UpdateGuildInfo);
                break;
            case GuildAttrNty.AttrType.equipEssence:
                guild.equipEssence = down.value;
                EventDispatcher.Broadcast(EventNames.OnGuildEquipEssenceNty);
                break;
            case GuildAttrNty.AttrType.activity:
                guild.activity = down.value;
                EventDispatcher.Broadcast(EventNames.OnGuildActivityNty);
                break;
            case GuildAttrNty.AttrType.guildFund:
                guild.guildFund = (int)down.value;
                EventDispatcher.Broadcast(EventNames.UpdateGuildInfo);
                break;
            case GuildAttrNty.AttrType.guildLv:
                guild.lv = (int)down.value;
                EventDispatcher.Broadcast(EventNames.UpdateGuildInfo);
                break;
        }
    }

    private void SetContribution(int contribution)
    {
        if (MyMemberInfo is { } self)
        {
            self.contribution = contribution;
            GetMember(self.roleId)?.contribution = contribution;
        }
    }
}
