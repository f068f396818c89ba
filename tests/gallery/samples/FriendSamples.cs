using Game;
using Package;
using Play;
using Practice;
using static Package.BuddyRelation;
using Action = System.Action;

namespace ViewGallery;

internal sealed class FriendSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["FriendUI"] = static () => Open(FriendUIViewModel.FriendUIStatus.Friend),
        ["FriendUI.Asked"] = static () => Open(FriendUIViewModel.FriendUIStatus.Ask),
        ["FriendUI.Search"] = static () =>
        {
            Open(FriendUIViewModel.FriendUIStatus.Add);
            News.Hear(Fill(new LookUpBuddyInfoRes(), static down => down.buddyInfos.AddRange([Make(21, "云中客", 7, 22, BR.Stranger), Make(7, "沈青衣", 4, 21, BR.Buddy)])));
        },
        ["CheckPlayerInfoUI"] = static () => CheckPlayerInfoManager.Instance.Select(EntityWorld.Instance.EntSelf!),
        ["RoleShowUI"] = static () => LookAtSomebody(),
        ["RoleShowUI.Pets"] = static () =>
        {
            LookAtSomebody();
            Samples.When(static () => RoleShowUIView.Instance is not null, static () => RoleShowUIView.Instance!.FindTransform("Tab_2").GetComponent<ButtonCustom>()!.OnPointerClick(new PointerEvent()));
        },
    };

    /// <summary>The strongest of the practice people, as the server describes her.</summary>
    private static void LookAtSomebody()
    {
        FriendManager.Instance.SendFindBuddy(Samples.Server.Ask(static server =>
        {
            if (server.World.Roles.TrueForAll(static role => role.IsPlayed || role.Level < 40))
            {
                server.Feature<People>().Wake(6);
            }
            return server.World.Roles.FindLast(static role => !role.IsPlayed)!.Id;
        }));
    }

    private static void Open(FriendUIViewModel.FriendUIStatus tab)
    {
        var all = new BuddyInfos();
        all.buddies.AddRange([Make(7, "沈青衣", 4, 21, BR.Buddy), Make(8, "燕南归", 7, 9, BR.Buddy, false), Make(9, "<color=red>云中", 8, 34, BR.Buddy)]);
        all.applicants.AddRange([Make(11, "白露未晞", 8, 18, BR.Stranger), Make(12, "顾长风", 4, 25, BR.Stranger)]);
        all.blackLists.Add(Make(13, "某人", 7, 3, BR.StrangerBlack));
        News.Hear(all);
        Samples.Server.Do(static server =>
        {
            if (server.World.Find("江小鱼") is null)
            {
                server.World.Roles.AddRange([Live(31, "令狐承影", 4), Live(32, "江小鱼", 8), Live(33, "秦无衣", 7)]);
            }
        });
        LinkNavigationManager.OpenFriendUI();
        FriendUIViewModel.Instance!.SetChannel((int)tab - 1);
    }

    /// <summary>One of the practice people, whom the server proposes.</summary>
    private static Practice.Role Live(long id, string name, int career) => new() { Id = id, Name = name, Career = career, Level = 8 };

    private static T Fill<T>(T down, Action<T> fill)
    {
        fill(down);
        return down;
    }

    private static BuddyInfo Make(long id, string name, int career, int level, BR relation, bool isOnline = true) => new()
    {
        id = id,
        name = name,
        career = career,
        lv = level,
        fighting = level * 731,
        vipLv = level / 3,
        online = isOnline,
        relation = relation,
    };
}
