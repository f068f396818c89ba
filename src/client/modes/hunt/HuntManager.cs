using GameData;
using Package;

namespace Game;

/// <summary>
/// The hunting grounds: how long the role may still hunt, where it does, and the rooms of the areas that the player has
/// looked at. A list of rooms counts as fresh for some seconds, so that nobody asks for it at every press.
/// </summary>
public partial class HuntManager : BaseSubSystemManager
{
    // Texts. The name of an area has its kind on top.
    private const int AreaName = 511603;
    private const int RoomNumber = 511607;

    private const int FirstRefreshTime = 5;
    private const int Second = 1000; // milliseconds

    /// <summary>By the kind of their area, from 1 on.</summary>
    private readonly RoomList[] rooms = [new(), new(), new()];

    /// <summary>What was asked for last.</summary>
    private (int Map, int Area, int Room, int AreaType) mTempId;

    public static HuntManager Instance { get; } = new();

    /// <summary>Seconds that the role may still hunt.</summary>
    public int RemainTime { get; private set; }

    public int DayBuyTimes { get; private set; }

    public int MapId { get; private set; }

    public int AreaId { get; private set; }

    public int RoomId { get; private set; }

    /// <summary>As <see cref="HuntAreaItem.AreaType"/> has them.</summary>
    public int AreaType { get; private set; }

    /// <summary>When the stay in the room ends, in the server's seconds.</summary>
    public int EnterTick { get; private set; }

    // Settings.

    public string OpenTime { get; private set; } = "";

    public string CloseTime { get; private set; } = "";

    /// <summary>Seconds that one purchase brings.</summary>
    public int BuyMinTime { get; private set; }

    /// <summary>Seconds for which a list of rooms is fresh.</summary>
    public int RefreshTime { get; private set; } = FirstRefreshTime;

    public int RoomMaxPlayer { get; private set; }

    public int BuyTimePrice { get; private set; }

    /// <summary>Purchases a day.</summary>
    public int CanBuyTimes { get; private set; }

    /// <summary>Of them, those that are left today.</summary>
    public int LeftBuyTimes => Math.Max(0, CanBuyTimes - DayBuyTimes);

    /// <summary>Null before the server has told them.</summary>
    public List<RoomUiInfo>? CurRoomInfos => Find(AreaType) is { } list && list.Area == AreaId ? list.Infos : null;

    /// <summary>Seconds for which the list of the current area is still fresh.</summary>
    public int CurRoomCD => Find(AreaType)?.CD ?? 0;

    public string RoomName => GetRoomName(MapId, AreaId, RoomId);

    public static string GetStringOtherData(string key) => GameTables.Instance.Row<GuaJiJiChuSheZhi>(key)?.value ?? "";

    /// <summary>0 where there is no number.</summary>
    public static int GetIntOtherData(string key) =>
        GameDataUtils.ToNumber(GetStringOtherData(key));

    public static string GetRoomName(int map, int area)
    {
        var name = GameTables.Instance.Row<GuaJiDiTuPeiZhi>(map) is { } place ? Words.Of(place.name) + " " : "";
        return GameTables.Instance.Row<GuaJiQuYuPeiZhi>(area) is { } part ? $"{name}{Words.Of(AreaName + part.areaType)} " : name;
    }

    /// <param name="room">the server's number; below 1 for none</param>
    public static string GetRoomName(int map, int area, int room) =>
        GetRoomName(map, area) + (room > 0 && area > 0 ? Words.Of(RoomNumber, room % area) : "");

    /// <summary>The rooms of this area are there and still fresh.</summary>
    public bool IsFresh(GuaJiQuYuPeiZhi area) => Find(area.areaType) is { Infos: not null, CD: > 0 } list && list.Area == area.id;

    public void SetAreaData(GuaJiQuYuPeiZhi areaData) => (MapId, AreaId, AreaType) = (areaData.setMap, areaData.id, areaData.areaType);

    /// <summary>All lists are old, and no area is chosen. What they said stays.</summary>
    public void ClearCD()
    {
        AreaType = 0;
        foreach (var list in rooms)
        {
            list.StopCD();
        }
    }

    public void SendEnterMapUiReq(int map_id, int area_id, int area_type)
    {
        (mTempId.Map, mTempId.Area, mTempId.AreaType) = (map_id, area_id, area_type);
        Find(area_type)?.RunCD(RefreshTime);
        VitalSend(new EnterMapUiReq { mapId = map_id, areaId = area_id });
        Log.Info($"请求区域[<color=#ffffff>{area_id}</color>]房间列表");
    }

    public void SendEnterRoomReq(int area_id, int room_id)
    {
        (mTempId.Area, mTempId.Room) = (area_id, room_id);
        SendEntry(new EnterRoomReq { area = area_id, roomId = room_id });
        Log.Info($"请求进入房间[<color=#ffffff>{room_id}</color>]");
    }

    public void SendExitRoomReq()
    {
        VitalSend(new ExitRoomReq());
        Log.Info($"请求退出房间[<color=#ffffff>{RoomId}</color>]");
    }

    /// <summary>The new allowance comes by itself.</summary>
    public void SendBuyHookTimeReq()
    {
        VitalSend(new BuyHookTimeReq());
        Log.Info("请求购买挂机时间");
    }

    public override void Init()
    {
        base.Init();
        SetOtherData();
    }

    public override void Release()
    {
        MapId = AreaId = RoomId = EnterTick = RemainTime = DayBuyTimes = 0;
        mTempId = default;
        ClearCD();
        foreach (var list in rooms)
        {
            list.Infos = null;
        }
        ClearOtherData();
    }

    protected override void AddListener()
    {
        Answer<EnterMapUiRes>(OnGetRoomList, _ => Find(mTempId.AreaType)?.StopCD());
        Answer<EnterRoomRes>(down =>
        {
            (AreaId, RoomId, EnterTick) = (mTempId.Area, mTempId.Room, down.deadlineTime);
            Log.Info($"进入房间[<color=#ffffff>{RoomId}</color>]成功!");
        });
        Answer<ExitRoomRes>(_ => Log.Info($"退出房间[<color=#ffffff>{RoomId}</color>]成功!"));
        Answer<BuyHookTimeRes>(static _ => { });
        Answer<HookMiscPush>(down =>
        {
            (RemainTime, DayBuyTimes) = (down.remainTimeSec, down.dayBuyTimes);
            EventDispatcher.Broadcast(EventNames.HuntInfosPush);
        });
    }

    private void OnGetRoomList(EnterMapUiRes down)
    {
        (MapId, AreaId, AreaType) = (mTempId.Map, mTempId.Area, mTempId.AreaType);
        if (Find(AreaType) is { } list)
        {
            (list.Area, list.Infos) = (AreaId, down.roomUiInfo);
        }
        Log.Info($"返回区域[<color=#ffffff>{MapId}-{AreaId}</color>]房间列表");
        EventDispatcher.Broadcast(EventNames.GetHuntRoomList);
    }

    private void SetOtherData()
    {
        (OpenTime, CloseTime) = (GetStringOtherData("startTime"), GetStringOtherData("endTime"));
        BuyMinTime = GetIntOtherData("buyMin");
        RefreshTime = GetIntOtherData("refreshInterval");
        RoomMaxPlayer = GetIntOtherData("roomsLimit");
        BuyTimePrice = GetIntOtherData("buyPrice");
        CanBuyTimes = GetIntOtherData("buyTime");
    }

    private void ClearOtherData()
    {
        (OpenTime, CloseTime) = ("", "");
        BuyMinTime = RefreshTime = RoomMaxPlayer = BuyTimePrice = CanBuyTimes = 0;
    }

    private RoomList? Find(int areaType) => rooms.ElementAtOrDefault(areaType - 1);

    /// <summary>The rooms of the last area of one kind.</summary>
    private sealed class RoomList
    {
        private uint timer;

        /// <summary>Whose rooms they are.</summary>
        public int Area { get; set; }

        public List<RoomUiInfo>? Infos { get; set; }

        /// <summary>Seconds for which it is still fresh.</summary>
        public int CD { get; private set; }

        /// <summary>From the question on: an answer may never come.</summary>
        public void RunCD(int seconds)
        {
            CD = seconds;
            TimerHeap.DelTimer(timer);
            timer = TimerHeap.AddTimer(Second, Second, () =>
            {
                if (--CD <= 0)
                {
                    StopCD();
                }
            });
        }

        public void StopCD()
        {
            TimerHeap.DelTimer(timer);
            (timer, CD) = (0, 0);
        }
    }
}
