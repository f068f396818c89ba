using Package;

namespace Game;

/// <summary>The player's wings. One pair grows with its levels; the others are collected, some only for a while.</summary>
public partial class WingManager : BaseSubSystemManager
{
    /// <summary>The wing that grows, and with it its model; the collected ones stay as they are.</summary>
    public const int WINGSYS_WINGID = 1;

    private const int OverText = 237031;
    private const int CameText = 713322;

    /// <summary>The server's word for wings whose time is over.</summary>
    private const int Over = -1;

    private readonly Dictionary<int, WingInfo> wingInfoDict = [];

    public static WingManager Instance { get; } = new();

    /// <summary>The player hasn't seen yet what the wing that grows will look like.</summary>
    public bool firstGetWingDetail { get; private set; }

    /// <summary>What can be washed, as the server told last.</summary>
    public GetWingWashInfoRes? WingWashInfo { get; private set; }

    /// <summary>There is enough for a wash that could bring something.</summary>
    public bool CanWash { get; private set; }

    public static class EventNames
    {
        /// <summary>What the player has, wears or could have.</summary>
        public const string Changed = "WingManager.Changed";

        /// <summary>Wings were made of fragments; takes their row.</summary>
        public const string Activated = "WingManager.Activated";

        public const string Raised = "WingManager.Raised";

        /// <summary>The washing page can open.</summary>
        public const string WashInfoCame = "WingManager.WashInfoCame";

        /// <summary>Takes the attribute with its new value.</summary>
        public const string Washed = "WingManager.Washed";
    }

    public IEnumerable<WingInfo> Owned => wingInfoDict.Values;

    public WingInfo? Find(int id) => wingInfoDict.GetValueOrDefault(id);

    public void SendWingComposeReq(int id) => VitalSend(new WingComposeReq { wingCfgId = id });

    public void SendWingUpLvReq(int id) => VitalSend(new WingUpLvReq { wingCfgId = id });

    /// <param name="id">0 takes off what is worn</param>
    public void SendWingWearReq(int id) => VitalSend(new WingWearReq { wingCfgId = id });

    public void SendWingHiddenReq(bool hidden) => VitalSend(new WingHiddenReq { hidden = hidden });

    public void SendGetWingDetailReq() => Ask(new GetWingDetailReq());

    public void GetWingWashInfo() => Ask(new GetWingWashInfo());

    public void SendWingWashReq(int attribute, int times) =>
        VitalSend(new WingWashReq { attrType = attribute, washNum = times });

    public override void Release()
    {
        wingInfoDict.Clear();
        WingWashInfo = null;
        CanWash = false;
    }

    protected override void AddListener()
    {
        Answer<WingInfoPush>(down =>
        {
            firstGetWingDetail = down.firstGetWingDetail;
            wingInfoDict.Clear();
            down.wingInfos.ForEach(wing => wingInfoDict[wing.cfgId] = wing);
            Tell();
        });
        Answer<WingInfoChangeNty>(OnWingInfoChangeNty);
        Answer<WingComposeRes>(down =>
        {
            wingInfoDict[down.wingInfo.cfgId] = down.wingInfo;
            Tell();
            EventDispatcher.Broadcast(EventNames.Activated, down.wingInfo.cfgId);
        });
        AnswerPaid<WingUpLvRes>(OnWingUpLvRes, static down => down?.itemId ?? 0, TellShort, Status.ITEM_NOT_ENOUGH_COUNT);
        Answer<WingWearRes>(static _ => { }); // the role's look comes by itself
        Answer<WingHiddenRes>(static _ => { });
        Answer<GetWingDetailRes>(down =>
        {
            firstGetWingDetail = down.firstGetWingDetail;
            Tell();
        });
        Answer<GetWingWashInfoRes>(down =>
        {
            WingWashInfo = down;
            EventDispatcher.Broadcast(EventNames.WashInfoCame);
        });
        Answer<WingWashRes>(static down => EventDispatcher.Broadcast(EventNames.Washed, down.attrType, down.attrValue));
        Answer<PushWingIsCanWash>(down =>
        {
            CanWash = down.isCanWash;
            Tell();
        });
        Listen<int, int, bool>(ExteriorArithmeticUnitEvent.WingChanged, static (_, _, _) => Tell());
    }

    private static void Tell() => EventDispatcher.Broadcast(EventNames.Changed);

    private void OnWingInfoChangeNty(WingInfoChangeNty down)
    {
        var wing = down.wingInfo;
        var isOver = wing.overdueUtc == Over;
        wingInfoDict[wing.cfgId] = wing;
        if (isOver)
        {
            wingInfoDict.Remove(wing.cfgId);
        }
        UIManagerControl.Instance.ShowToastText(Words.Of(isOver ? OverText : CameText, GetWingInfo(wing.cfgId)?.name ?? ""), 2, 2);
        Tell();
    }

    private void OnWingUpLvRes(WingUpLvRes down)
    {
        wingInfoDict[down.wingInfo.cfgId] = down.wingInfo;
        Tell();
        EventDispatcher.Broadcast(EventNames.Raised);
    }
}
