using GameData;
using Package;

namespace Game;

/// <summary>The luck draw. The server draws, and says when the next free one comes.</summary>
public class LuckDrawManager : BaseSubSystemManager
{
    /// <summary>Each way to draw is a row: one of the pets, ten of them, and both of the treasures for tickets or diamonds.</summary>
    public const int DRAW_ID_TIMEONE = 5;

    private readonly Dictionary<int, DateTime> DrawIdDateTime = [];

    public static LuckDrawManager Instance { get; } = new();

    public Dictionary<int, LuckDrawInfo> LuckDrawInfoMap { get; } = [];

    /// <summary>What the small window offers.</summary>
    public int lastSelectMode { get; } = DRAW_ID_TIMEONE;

    /// <summary>A pet that comes meanwhile is shown among the results, also when the player has left the window.</summary>
    public bool IsDrawing => IsUnderWay<DrawReq>() || LuckDrawUI.Instance is { isVisible: true } || LuckDrawPanel.Instance is { isVisible: true };

    /// <summary>One at a time: only one result is shown.</summary>
    public void LuckDrawReq(int type)
    {
        if (!IsUnderWay<DrawReq>())
        {
            VitalSend(new DrawReq { drawId = type });
        }
    }

    /// <summary>It is free, or there are tickets or diamonds for it.</summary>
    public bool CheckDrawType(int drawId) =>
        IsFree(drawId) || HasTickets(drawId) || (GameTables.Instance.Row<ChouJiangXiaoHao>(drawId) is { amount: > 0 } row && EntityWorld.Instance.EntSelf?.Diamond >= row.amount);

    public bool HasTickets(int drawId) =>
        GameTables.Instance.Row<ChouJiangXiaoHao>(drawId) is { lotteryAmount: > 0 } row && BackpackManager.Instance.OnGetGoodCount(row.lotteryId) >= row.lotteryAmount;

    public bool CheckTipOfTimeOne() => GetRestTime() <= TimeSpan.Zero;

    /// <summary>Until the next free one.</summary>
    public TimeSpan GetRestTime() => DrawIdDateTime.GetValueOrDefault(DRAW_ID_TIMEONE) - TimeManager.Instance.PreciseServerTime;

    /// <summary>Something can be drawn without diamonds.</summary>
    public bool HasNews() => CheckTipOfTimeOne() || HasTickets(DRAW_ID_TIMEONE);

    public override void Release()
    {
        LuckDrawInfoMap.Clear();
        DrawIdDateTime.Clear();
    }

    protected override void AddListener()
    {
        Answer<LuckDrawLoginPush>(down => OnLuckDrawInfo(down.luckDrawInfos));
        Answer<DrawChangeNty>(down => OnLuckDrawInfo(down.luckDrawInfos));
        NetworkManager.AddListenEvent<DrawRes>(OnDrawRes, ServerType.Data);
    }

    private bool IsFree(int drawId) => LuckDrawInfoMap.GetValueOrDefault(drawId) is { hadTimes: > 0 };

    private void OnLuckDrawInfo(List<LuckDrawInfo> infos)
    {
        foreach (var info in infos)
        {
            LuckDrawInfoMap[info.drawId] = info;
            DrawIdDateTime[info.drawId] = TimeManager.Instance.PreciseServerTime.AddSeconds(info.refreshTime);
        }
        EventDispatcher.Broadcast(EventNames.OnLuckDrawInfoChangeNty);
        TownUI.Instance?.ShowDot("LuckDraw");
    }

    private void OnDrawRes(short state, DrawRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, down?.resId ?? 0);
        }
        else if (down is { awardInfos.Count: > 0 } && LuckDrawResult.OpenView() is { } result)
        {
            result.UpdateUI(down.awardInfos);
        }
    }
}
