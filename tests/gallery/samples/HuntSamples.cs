/*
 * Opens the hunt views on messages made up here and handed to the client through News.Hear, so
 * that they don't depend on the server's answer. ShowRooms serves both the room list and the
 * ranking.
 */
using Game;
using GameData;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class HuntSamples : ISamples
{
    /// <summary>
    /// Room numbers are built on it: Area * 1000 + 3 is 102003, the third room.
    /// </summary>
    private const int Area = 102;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["HuntUI"] = static () =>
        {
            News.Hear(new HookMiscPush { remainTimeSec = 1440, dayBuyTimes = 1 });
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
        // Gives rooms 102001 to 102005 in the order of the player counts; the fourth, with one
        // player, alone carries the team flag.
        rooms.roomUiInfo.AddRange(((int[])[4, 6, 2, 1, 3]).Select(static (players, place) =>
            new RoomUiInfo { roomId = (Area * 1000) + 1 + place, playerNums = players, teamFlag = place == 3 ? 1 : 0 }));
        News.Hear(rooms);
        UIManagerControl.Instance.OpenUI(view);
    }
}
