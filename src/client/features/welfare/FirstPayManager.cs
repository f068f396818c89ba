using System.Globalization;
using Package;

namespace Game;

/// <summary>The gifts for the first recharge, and for the diamonds that follow it.</summary>
public sealed class FirstPayManager : BaseSubSystemManager
{
    private const int Paid = 1;
    private const int Done = 2;
    private const int ToBeClaimed = 1;

    /// <summary>The story's quest after which the gifts are shown; read from the settings at its first use.</summary>
    private int? firstRechargeTask;

    private FirstPayManager()
    {
    }

    public static FirstPayManager Instance { get; } = new();

    /// <summary>0: nothing paid, 1: a gift waits, 2: all are taken; -1 before the server has told.</summary>
    public int State { get; private set; } = -1;

    /// <summary>The state when the player last saw it in the VIP window, or was shown the gifts after a new VIP level.</summary>
    public int StateTOVIP { get; set; }

    /// <summary>A gift waits to be taken.</summary>
    public bool IsPayButRewardNoObtain { get; private set; }

    /// <summary>How far each gift is: a row of the table, and 0 ahead, 1 to be claimed, 2 claimed. Null before the server has told.</summary>
    public List<AccumulateRechargeInfo>? FirstPayRechargeInfo { get; private set; }

    /// <summary>What the role has recharged in all.</summary>
    public int AllRechargeDiamond { get; private set; }

    /// <summary>What the role has paid in all.</summary>
    public float AllRechargeRmb { get; private set; }

    /// <summary>The town has proposed the gifts since the login.</summary>
    public bool IsFirstPayRecommend { get; set; }

    public int FirstRechargeTask => firstRechargeTask ??= RecommendTexts.Number("firstRechargeTask");

    /// <summary>What a drop gives for certain, an item only once.</summary>
    public static List<(int Item, long Count)> GetRewardItems(int id)
    {
        var self = EntityWorld.Instance.EntSelf;
        return
        [
            .. DropRules.LinesFor(GameTables.Instance, id, self?.Lv ?? 0, self?.TypeID ?? 0)
                .Select(static line => (Item: line.IsItem ? line.Row.goodsId : line.Choices.FirstOrDefault()?.itemId ?? 0, line.Row.maxNum))
                .Where(static reward => reward.Item > 0)
                .DistinctBy(static reward => reward.Item),
        ];
    }

    /// <summary>The part of a career in "4:101,102;7:201"; nothing for one that isn't there.</summary>
    public static int[] ReadFor(int career, string entries) =>
        Array.Find(entries.Split(';'), entry => entry.StartsWith($"{career}:", StringComparison.Ordinal)) is { } own
            ? [.. own[(own.IndexOf(':') + 1)..].Split(',').Select(static number => int.Parse(number, CultureInfo.InvariantCulture))]
            : [];

    public bool CheckFirstPayOn() => State != Done;

    public bool IsFirstPayBeforeVIPUp() => StateTOVIP is not (Paid or Done);

    /// <summary>The role has never paid.</summary>
    public bool isFirstPayEver() => AllRechargeRmb <= 0;

    /// <summary>After a new VIP level, until the player has paid and been told so. The news of the level also go when he leaves.</summary>
    public void CheckFirstPayToVIPUp()
    {
        if (EntityWorld.Instance.EntSelf != null && !SystemOpenManager.IsSystemHideEntrance(SystemID.FirstCharge) && CheckFirstPayOn() && IsFirstPayBeforeVIPUp())
        {
            StateTOVIP = State;
            LinkNavigationManager.OpenFirstPayUI(null);
        }
    }

    /// <param name="id">a row of the table</param>
    public void SendGetFirstPrize(int id) => VitalSend(new GetFirstPrizeReq { id = id });

    public override void Release()
    {
        IsFirstPayRecommend = false;
        (State, StateTOVIP, IsPayButRewardNoObtain) = (-1, 0, false);
        (FirstPayRechargeInfo, AllRechargeDiamond, AllRechargeRmb) = (null, 0, 0);
        firstRechargeTask = null;
    }

    protected override void AddListener()
    {
        Listen<int>(GuideManager.EventNames.TaskFinish, OnTaskFinish);
        Answer<FirstRechargePush>(OnFirstRechargePush);
        Answer<GetFirstPrizeRes>(static down => RewardUI.OpenRewardUI(down.items, UINodesManager.TopUIRoot));
        Answer<AccumulateRechargeNty>(OnAccumulateRechargeNty);
        Answer<RechargeNumNty>(down =>
        {
            AllRechargeDiamond = down.rechargeDiamond;
            FirstPayGiftUI.Instance?.Refresh();
        });
        Answer<RechargeInfosLoginPush>(down => (FirstPayRechargeInfo, AllRechargeDiamond, AllRechargeRmb) = (down.info, down.rechargeDiamond, down.rechargeRmb));
        Answer<RechargeRmbNty>(down => AllRechargeRmb = down.rechargeRmb);
    }

    private void OnTaskFinish(int task)
    {
        if (CheckFirstPayOn() && task == FirstRechargeTask)
        {
            LinkNavigationManager.OpenFirstPayUI(null);
        }
    }

    private void OnFirstRechargePush(FirstRechargePush down)
    {
        State = down.flag;
        IsPayButRewardNoObtain = State == Paid;
        EventDispatcher.Broadcast(EventNames.FirstChargeBadge, IsPayButRewardNoObtain);
        TownUI.Instance?.ControlSystemOpens(false, SystemID.FirstCharge);
    }

    private void OnAccumulateRechargeNty(AccumulateRechargeNty down)
    {
        for (var place = 0; place < FirstPayRechargeInfo?.Count; place++)
        {
            if (down.info.FindLast(info => info.id == FirstPayRechargeInfo[place].id) is { } news)
            {
                FirstPayRechargeInfo[place].status = news.status;
                Report(place, news);
            }
        }
        FirstPayGiftUI.Instance?.Refresh();
    }

    /// <summary>The publisher hears once from each device that a gift can be claimed.</summary>
    private static void Report(int place, AccumulateRechargeInfo gift)
    {
        var key = $"FirstPayStatus{EntityWorld.Instance.EntSelf?.ID}{place}";
        if (gift.status == ToBeClaimed && LocalStorage.GetInt(key) == 0)
        {
            LocalStorage.SetInt(key, 1);
            EventDispatcher.Broadcast(EventNames.FIRST_PAY_STATUS, gift.id);
        }
    }
}
