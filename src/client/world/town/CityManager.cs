using GameData;
using Package;

namespace Game;

/// <summary>Which scenes are towns, which of them are open to the role, and how it gets there.</summary>
public partial class CityManager : BaseSubSystemManager
{
    /// <summary>The field of a guild: a town for its members.</summary>
    public const int GuildFieldSceneID = 4000;

    private const int FirstCitySceneID = 10001;

    /// <summary>A town of this kind belongs to the war of the guilds.</summary>
    private const int GuildWarMapType = 4;

    /// <summary>Milliseconds after which nobody waits for a fly shoe any more.</summary>
    private const uint LongestDelay = 30000;

    private readonly HashSet<int> allCityScenes = [];
    private readonly List<int> openCityID = [];
    private uint mNeedDelayEnterNPCLockId;

    public static CityManager Instance { get; } = new();

    /// <summary>0 outside of towns.</summary>
    public int CurrentCityID
    {
        get
        {
            var scene = MySceneManager.Instance.CurSceneID;
            return IsCityScene(scene) ? scene : 0;
        }
    }

    public ZhuChengPeiZhi? CurrentCityData => GameTables.Instance.Row<ZhuChengPeiZhi>(CurrentCityID);

    /// <summary>The fly shoe is on its way: whoever is met meanwhile has to wait.</summary>
    public bool NeedDelayEnterNPC
    {
        get;
        set
        {
            field = value;
            TimerHeap.DelTimer(mNeedDelayEnterNPCLockId);
            mNeedDelayEnterNPCLockId = value ? TimerHeap.AddTimer(LongestDelay, 0, () => NeedDelayEnterNPC = false) : 0;
        }
    }

    /// <summary>The fly shoe leads to another scene.</summary>
    public bool NeedSwitchCity { get; set; }

    /// <summary>Today.</summary>
    public int UsedFlyShoeFreeTime { get; private set; }

    public bool DontShowFlyShoeAgain { get; set; }

    public override void Init()
    {
        base.Init();
        allCityScenes.UnionWith([FirstCitySceneID, .. DataReader<ZhuChengPeiZhi>.DataList.Select(town => town.scene)]);
        if ((int)GlobalNumbers.Get("starSceneId") is not 0 and var star)
        {
            allCityScenes.Add(star);
        }
    }

    public override void Release()
    {
        allCityScenes.Clear();
        openCityID.Clear();
        UsedFlyShoeFreeTime = 0;
        NeedDelayEnterNPC = NeedSwitchCity = DontShowFlyShoeAgain = false;
    }

    public bool IsMainCityScene(int sceneID) => allCityScenes.Contains(sceneID);

    public bool IsCityScene(int sceneID) => IsGuildFieldScene(sceneID) || IsMainCityScene(sceneID);

    public bool IsGuildFieldScene(int sceneID) => sceneID == GuildFieldSceneID;

    public bool IsGuildWarCityScene(int sceneID) => GameTables.Instance.Row<ZhuChengPeiZhi>(sceneID)?.mapType == GuildWarMapType;

    public bool IsOpen(int sceneID) => openCityID.Contains(sceneID);

    /// <param name="map_pos">centimetres on the ground plane</param>
    public void SendFlyShoeTransport(int map_id, Pos map_pos)
    {
        MainTaskManager.Instance.StopToNPC(false);
        VitalSend(new FlyShoeTransportReq { mapId = map_id, pos = map_pos });
        Log.Info($"请求小飞鞋传送, map:{map_id}, pos:{map_pos}");
    }

    protected override void AddListener()
    {
        Answer<OpenMainCityNty>(down => down.ids.ForEach(Open));
        Answer<NewMainCityNty>(down => Open(down.id));
        Answer<EnterMainCityRes>(_ => SwitchToTown());
        Answer<MapTransportRes>(_ => SwitchToTown());
        Answer<EnterGuildFieldRes>(_ => SwitchToTown());
        Answer<LeaveGuildFieldRes>(_ => SwitchToTown());
        Answer<FlyShoeInfoNty>(down => UsedFlyShoeFreeTime = down.todayFreeUseTimes);
        Answer<FlyShoeTransportRes>(_ => OnFlyShoeTransported(), _ => OnFlyShoeRefused());
        Listen(CityManagerEvent.EnterIntegrationHearth, EnterIntegrationHearth);
        Listen<int>(CityManagerEvent.ChangeCityByIntegrationHearth, ChangeCityByIntegrationHearth);
        Listen<int>(HearthNPCBehavior.OnEnterNPC, EnterOneWayHearth);
        Listen(CityManagerEvent.EnterGuildField, () => VitalSend(new EnterGuildFieldReq()));
        Listen(CityManagerEvent.ExitGuildField, () => VitalSend(new LeaveGuildFieldReq()));
    }

    /// <summary>The scene itself changes with the server's word on where the role is.</summary>
    private static void SwitchToTown() => InstanceManager.ChangeInstanceManager(CityInstance.Instance, true);

    private void Open(int city)
    {
        if (!openCityID.Contains(city))
        {
            openCityID.Add(city);
        }
    }

    /// <summary>Whoever is on the way to another town goes on without choosing one.</summary>
    private void EnterIntegrationHearth()
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: false } self)
        {
            return;
        }
        var isOnTheWay = self is { IsNavigating: true, IsNavNeedChangeScene: true };
        if (CitySelectUI.OpenView() is { } view && isOnTheWay)
        {
            view.OnUnitClick(self.NavToScene);
        }
    }

    private static void ChangeCityByIntegrationHearth(int sceneID)
    {
        if (MySceneManager.IsSceneResourceAvailable(sceneID))
        {
            VitalSend(new EnterMainCityReq { cityId = sceneID });
            return;
        }
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            Words.Of(3060001),
            Words.Of(3060002),
            () => UIManagerControl.Instance.HideUI("CitySelectUI"),
            Words.Of(3060003),
            "button_orange_1");
    }

    private static void EnterOneWayHearth(int gate)
    {
        if (MySceneManager.Instance.IsSceneExist)
        {
            VitalSend(new MapTransportReq { transportId = gate });
        }
    }

    private void OnFlyShoeTransported()
    {
        EventDispatcher.Broadcast(CityManagerEvent.FlyShoeTransportRes, true);
        if (NeedSwitchCity)
        {
            SwitchToTown();
        }
        else
        {
            EntityWorld.Instance.EntSelf?.Actor?.SendPrecisePos();
        }
    }

    private void OnFlyShoeRefused()
    {
        NeedDelayEnterNPC = false;
        EventDispatcher.Broadcast(CityManagerEvent.FlyShoeTransportRes, false);
    }
}
