using Package;

namespace Game;

/// <summary>A machine that draws a number and gives as much, until nothing is left in it.</summary>
public class DrawMachineManager : BaseSubSystemManager
{
    private const int Coin = 39006;
    private const int GotText = 513259;

    private List<ItemBriefInfo> rewardList = [];

    public static DrawMachineManager Instance { get; } = new();

    public bool ActIsOpen { get; private set; }

    public DateTime ActOpenDateTime { get; private set; }

    public DateTime ActCloseDateTime { get; private set; }

    /// <summary>What a draw takes and may bring.</summary>
    public DrawMachineCfgInfo? ActivityCfgInfo { get; private set; }

    public long RemainRewardCount { get; private set; }

    public void SendOpenDrawMachineReq() => Ask(new OpenDrawMachineReq());

    public void SendDrawMachineReq() => VitalSend(new DrawMachineReq());

    public bool IsShowRedPoint() => ActIsOpen && RemainRewardCount > 0 && BackpackManager.Instance.OnGetGoodCount(Coin) > 0;

    /// <summary>Tells once what the last draw has brought.</summary>
    public void ShowRewardText()
    {
        rewardList.ForEach(static item => Toast.Show(GotText, GameDataUtils.GetItemName(item.cfgId, true), item.count));
        rewardList = [];
    }

    public override void Release() => (ActIsOpen, ActivityCfgInfo) = (false, null);

    protected override void AddListener()
    {
        Answer<DrawMachineAcNty>(down =>
        {
            (ActIsOpen, RemainRewardCount) = (down.openFlag, down.remainCount);
            ActOpenDateTime = TimeManager.Instance.CalculateLocalServerTimeBySecond(down.startTime);
            ActCloseDateTime = TimeManager.Instance.CalculateLocalServerTimeBySecond(down.endTime);
            TownUI.Instance?.CheckBeniftRedPoint();
            if (!down.openFlag)
            {
                EventDispatcher.Broadcast(EventNames.OpenDrawMachineRes);
            }
        });
        Answer<OpenDrawMachineRes>(down =>
        {
            ActivityCfgInfo = down.cfgInfo;
            RemainRewardCount = down.cfgInfo?.remainCount ?? RemainRewardCount;
            EventDispatcher.Broadcast(EventNames.OpenDrawMachineRes);
        });
        NetworkManager.AddListenEvent<DrawMachineRes>(OnDrawMachineRes, ServerType.Data);
    }

    /// <summary>A draw that brings nothing ends like a refused one: nobody waits for wheels that never stop.</summary>
    private void OnDrawMachineRes(short state, DrawMachineRes? down)
    {
        if (state != Status.SUCCESS || down is not { itemInfo: [var first, ..] })
        {
            if (state != Status.SUCCESS)
            {
                StateManager.Instance.StateShow(state, 0);
            }
            EventDispatcher.Broadcast(EventNames.OpenDrawMachineRes);
            return;
        }
        RemainRewardCount = down.remainCount;
        rewardList = down.itemInfo;
        EventDispatcher.Broadcast(EventNames.OnGetDrawMachineReward, down.remainCount, first.count);
    }
}
