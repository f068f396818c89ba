/*
 * Shows the tramcar views: the main panel, the countdown, friends, invitations and the cars to
 * loot. Records are passed to News.Hear, before opening where the view needs them at once and
 * after it where they answer the opened panel. MakeFriends supplies the people to whom the friend
 * and invitation samples refer by id.
 */
using Game;
using Package;
using Play;
using Action = System.Action;

namespace ViewGallery;

internal sealed class CartSamples : ISamples
{
    /// <summary>
    /// First of four consecutive ids, 71 to 74. MakeFriends, the help list and the invitations
    /// count from it, so they mean the same people.
    /// </summary>
    private const int Friend = 71;

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["TramcarUI"] = static () =>
        {
            // The player's counts come first; the panel's answer follows the opening because it
            // quotes the map that TramcarUI has selected last.
            News.Hear(new ProtectFightPush { info = new ProtectFightInfo { todayProtectTimes = 2, todayGrabTimes = 3, curQuality = 3 } });
            UIManagerControl.Instance.OpenUI("TramcarUI");
            News.Hear(new OpenTramcarPanelRes { mapId = TramcarUI.LastSelectMapId, curQuality = 3 });
        },
        ["TramcarCountDownUI"] = static () => ((TramcarCountDownUI)UIManagerControl.Instance.OpenUI("TramcarCountDownUI", UINodesManager.MiddleUIRoot)!).Open(10, static () => { }),
        ["TramcarFriendUI"] = static () =>
        {
            // The help list carries ids without names or careers, so the friends have to be known
            // before it.
            MakeFriends();
            News.Hear(new GetFriendProtectListRes
            {
                infoList =
                {
                    new FriendProtectFightInfo { roleId = Friend, todayHelpProtectTimes = 3 },
                    new FriendProtectFightInfo { roleId = Friend + 1, todayHelpProtectTimes = 1 },
                    new FriendProtectFightInfo { roleId = Friend + 2, todayHelpProtectTimes = 0 },
                },
            });
            UIManagerControl.Instance.OpenUI("TramcarFriendUI");
        },
        ["TramcarBeInviteUI"] = static () =>
        {
            MakeFriends();
            // Ids and names agree with the first two friends, and both invitations are waiting
            // when the view opens.
            News.Hear(new InviteProtectNty { roleId = Friend, roleName = "燕小六", quality = 2 });
            News.Hear(new InviteProtectNty { roleId = Friend + 1, roleName = "柳如烟", quality = 5 });
            UIManagerControl.Instance.OpenUI("TramcarBeInviteUI", UINodesManager.MiddleUIRoot);
        },
        ["TramcarLootUI"] = static () =>
        {
            TramcarManager.Instance.LootRefreshLock = true;
            UIManagerControl.Instance.OpenUI("TramcarLootUI");
            // One reading of the server's clock serves all rows, so their ages of 40, 130 and 8
            // seconds keep their distances.
            var now = TimeManager.Instance.PreciseServerSecond;
            // Three cases side by side: a stranger, an enemy with the best quality of the three,
            // and a friend whose car has been grabbed.
            News.Hear(new OpenGrabPanelRes
            {
                lastGrabTime = now - 15,
                infoList =
                {
                    new TramcarRoomInfo { roleId = 1, name = "谢无衣", career = 4, quality = 1, createTime = now - 40 },
                    new TramcarRoomInfo { roleId = 2, name = "阮青", career = 7, quality = 5, createTime = now - 130, isEnemy = true },
                    new TramcarRoomInfo { roleId = 3, name = "柳如烟", career = 8, quality = 3, createTime = now - 8, isFriend = true, isGrab = true },
                },
            });
        },
    };

    private static void MakeFriends()
    {
        var all = new BuddyInfos();
        // The bound has to equal the length of the name and career arrays below.
        for (var i = 0; i < 4; i++)
        {
            // Strength falls and VIP level rises with i: the first friend has 18000 and 0, the
            // last 18000 - 6300 = 11700 and 9.
            all.buddies.Add(new BuddyInfo
            {
                id = Friend + i,
                name = ((string[])["燕小六", "柳如烟", "谢无衣", "阮青"])[i],
                career = ((int[])[4, 7, 8, 4])[i],
                lv = 40,
                fighting = 18000 - (2100 * i),
                vipLv = 3 * i,
                relation = BuddyRelation.BR.Buddy,
            });
        }
        News.Hear(all);
    }
}
