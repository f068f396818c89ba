using Game;
using GameData;
using Package;
using XNetwork;
using Action = System.Action;

namespace ViewGallery;

internal sealed class HuntSamples : ISamples
{
    private const int Area = 102;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["HuntUI"] = static () =>
        {
            Hear(HookMiscPush.OP, new HookMiscPush { remainTimeSec = 1440, dayBuyTimes = 1 });
            UIManagerControl.Instance.OpenUI("HuntUI");
        },
        ["HuntRoomUI"] = static () => ShowRooms("HuntRoomUI"),
        ["HuntRankUI"] = static () => ShowRooms("HuntRankUI"),
        ["HuntEnterRoomUI"] = static () =>
        {
            HuntManager.Instance.SetAreaData(GameTables.Instance.Row<GuaJiQuYuPeiZhi>(Area)!);
            ((HuntEnterRoomUI)UIManagerControl.Instance.OpenUI("HuntEnterRoomUI")!).SetData((Area * 1000) + 3);
        },
    };

    private static void ShowRooms(string view)
    {
        HuntManager.Instance.SendEnterMapUiReq(10, Area, 2);
        var rooms = new EnterMapUiRes();
        rooms.roomUiInfo.AddRange(((int[])[4, 6, 2, 1, 3]).Select(static (players, place) =>
            new RoomUiInfo { roomId = (Area * 1000) + 1 + place, playerNums = players, teamFlag = place == 3 ? 1 : 0 }));
        Hear(EnterMapUiRes.OP, rooms);
        UIManagerControl.Instance.OpenUI(view);
    }

    private static void Hear(short opCode, object record) => NetworkService.Instance.HandlePacketData(opCode, (Status.SUCCESS, record), ServerType.Data);
}
