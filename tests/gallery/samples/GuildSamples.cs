/*
 * Gives the gallery named actions that bring up the guild views in chosen states. An action first
 * shapes the practice server inside Samples.Server.Do, and the client's managers and views are
 * then driven as if by a player. The actions lead to Open, which either makes the player leader of
 * a guild or removes that guild, and opens the view. OpenPage, OpenStorage and OpenStove wrap
 * Open, adding goods before it or a press after it. Presses go in as `then`, because a view must
 * exist before something in it can be found.
 */
using Game;
using Practice;
using static Package.MemberTitleType;
using Action = System.Action;

namespace ViewGallery;

internal sealed class GuildSamples : ISamples
{
    /// <summary>
    /// The key is the view's name, and what follows a dot tells apart several states of that view,
    /// such as GuildStoveUI and GuildStoveUI.Melting.
    /// </summary>
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GuildUI"] = static () => Open("GuildUI", false),
        ["GuildUI.Founding"] = static () =>
        {
            // Open returns early without running `then` when isMember is false, so the press on
            // the tab can't be handed to it and is hung on GuildUI.Instance appearing instead.
            Open("GuildUI", false);
            Samples.When(static () => GuildUI.Instance is not null, static () => GuildUI.Instance!.FindTransform("Tab_2").GetComponent<ButtonCustom>()!.OnPointerClick(new PointerEvent()));
        },
        ["GuildUI.Inside"] = static () => Open("GuildUI"),
        ["GuildHeadQuartersUI"] = static () => Open("GuildHeadQuartersUI"),
        ["GuildHeadQuartersUI.Members"] = static () => OpenPage(2),
        ["GuildHeadQuartersUI.Others"] = static () => OpenPage(3),
        ["GuildAppointmentTipUI"] = static () => Open("GuildAppointmentTipUI", then: static () =>
            GuildAppointmentTipUI.Instance!.Refresh(GuildManager.Instance.MyGuildMemberList!.Find(static member => member.title[0] != MTT.Chairman)!.roleId)),
        ["GuildApplicationUI"] = static () => Open("GuildApplicationUI"),
        ["GuildSettingUI"] = static () => Open("GuildSettingUI"),
        ["GuildConstructUI"] = static () => Open("GuildConstructUI"),
        ["ShoppingUI.Guild"] = static () => Open("GuildUI", then: LinkNavigationManager.OpenGuildMarketUI),
        ["GuildSkillUI"] = static () => Open("GuildSkillUI"),
        ["GuildStoveUI"] = static () => OpenStove(),
        ["GuildStoveUI.Building"] = static () => OpenStove(static () => GuildStoveUIViewModel.Instance.OnStoveSubClick(1)),
        ["GuildStoveUI.Melting"] = static () => OpenStove(static () => GuildStoveUI.Instance!.PlaySpineSmelt(static () => { })),
        ["GuildStoveUI.Hammer"] = static () => OpenStove(static () => GuildStoveUI.Instance!.PlaySpineBuild(static () => { })),
        ["GuildStoveUI.Asking"] = static () => OpenStove(static () =>
        {
            // DoSmelt works on what has been chosen, so up to nine pieces are clicked first.
            // ToList copies them before the first click, so a click that changes SmeltEquips can't
            // upset the enumeration.
            GuildStoveUIViewModel.Instance.SmeltEquips.Take(9).ToList().ForEach(GuildStoveUIViewModel.Instance.BackpackObservableItemClick);
            GuildStoveUIViewModel.Instance.DoSmelt();
        }),
        ["GuildStorageUI"] = static () => OpenStorage(),
        ["GuildStorageUI.Choosing"] = static () => OpenStorage("BtnDecompose"),
        ["GuildDonateUI"] = static () => OpenStorage("BtnDonate"),
        ["GuildDonateUI.Empty"] = static () => Open("GuildDonateUI"),
        ["GuildActivityCenterUI"] = static () => Open("GuildActivityCenterUI"),
    };

    /// <param name="button">pressed there</param>
    private static void OpenStorage(string button = null)
    {
        // Runs before Open, so the goods are with the server before the view is asked for.
        Samples.Server.Do(static server =>
        {
            for (int part = 1; part <= 10; part++)
            {
                // The thousands carry the part and the last two digits the variant: part 3 gives
                // 403022, part 4 gives 404012 and part 10 gives 410012.
                server.Things.Give(server.Players[0].Role, 400000 + (part * 1000) + (part < 4 ? 22 : 12), 2); // red and orange
            }
        });
        Open("GuildStorageUI", then: () =>
        {
            // Without a button the storage is left as it opens.
            if (button != null)
            {
                GuildStorageUI.Instance!.FindTransform(button).GetComponent<ButtonCustom>()!.OnPointerClick(new PointerEvent());
            }
        });
    }

    private static void OpenPage(int tab) => Open("GuildHeadQuartersUI", then: () =>
        GuildHeadQuartersUI.Instance!.FindTransform($"Tab_{tab}").GetComponent<ButtonCustom>()!.OnPointerClick(new PointerEvent()));

    private static void OpenStove(Action then = null)
    {
        Samples.Server.Do(server =>
        {
            // The item numbers are built from the role's own career, so the pieces follow
            // whichever career the player has.
            var role = server.Players[0].Role;
            foreach (var place in Enumerable.Range(0, 17))
            {
                // Multiplying by 3 modulo 10 visits the ten parts out of order, and places 10 to
                // 16 repeat the first seven. With career 1, place 7 gives part 2 and ending 16, so
                // 102016; place 5 gives part 6 and ending 24, so 106024.
                server.Things.Give(role, (role.Career * 100000) + (((place * 3 % 10) + 1) * 1000) + (place % 5 == 0 ? 24 : 15 + (place % 2)));
            }
        });
        Open("GuildUI", then: () =>
        {
            // The stove is opened over GuildUI, inside its `then`, so an action for the stove
            // needs a second timer of its own.
            UIManagerControl.Instance.OpenUI("GuildStoveUI");
            if (then != null)
            {
                TimerHeap.AddTimer(250, 0, then);
            }
        });
    }

    /// <param name="isMember">leads a guild of some practice people, whom others want to join</param>
    internal static void Open(string view, bool isMember = true, Action then = null)
    {
        Samples.Server.Do(server =>
        {
            var guilds = server.Feature<Guilds>();
            // People are woken only while there is no guild, so opening further samples doesn't
            // wake another forty once guilds exist.
            if (guilds.All.Count == 0)
            {
                server.Feature<People>().Wake(40);
            }
            var role = server.Players[0].Role;
            role.Own<GuildLife>().Contribution = 260;
            role.Own<GuildTrained>().Levels = new() { [1] = 7, [2] = 5, [4] = 3 };
            // A guild kept from an earlier sample is used again; Join runs only when the player
            // has none.
            if (isMember && guilds.Of(role) == null)
            {
                Join(server, role);
            }
            if (!isMember)
            {
                // Removes the player's whole guild from the roster, not just the membership, so
                // the next sample that needs a guild founds a new one through Join.
                server.World.Own<GuildRoster>().All.RemoveAll(guild => guild.Find(role.Id) != null);
            }
        });
        if (!isMember)
        {
            // The client keeps its own copy of the guild, which has to go as well as the server's.
            // Nothing is awaited on this path, and `then` is not used.
            GuildManager.Instance.ClearGuildInfo();
            UIManagerControl.Instance.OpenUI(view);
            return;
        }
        GuildManager.Instance.SendGetGuildInfoReq();
        GuildManager.Instance.SendQueryApplicantInfoReq();
        // The answers to both requests arrive later, so the view waits until the three values are
        // there; the appointment sample, for one, reads MyGuildMemberList in its `then`.
        Samples.When(static () => GuildManager.Instance is { MyMemberInfo: not null, ApplicationPlayers: not null, MyGuildMemberList: not null }, () =>
        {
            UIManagerControl.Instance.OpenUI(view);
            if (then != null)
            {
                TimerHeap.AddTimer(250, 0, then); // presses wait for the view's way in
            }
        });
    }

    private static void Join(PracticeServer server, Practice.Role role)
    {
        var guilds = server.Feature<Guilds>();
        var guild = guilds.Found(role, "<b>云水阁", "今晚八点军团战，请诸位提前一刻到总部集合。");
        (guild.Level, guild.Fund, guild.Essence, guild.Verifies) = (2, 9400, 130, true);
        // The list is fixed before the loop, because enrolling someone changes what guilds.Of
        // returns for them.
        var alone = server.World.Roles.Where(other => !other.IsPlayed && guilds.Of(other) == null).ToList();
        foreach (var (index, person) in alone.Index())
        {
            // Spreads the levels over 0 to 10 without an obvious order: 0, 3, 6, 9, 1, 4 and so
            // on.
            person.VipLevel = index * 3 % 11;
            if (index % 2 == 0)
            {
                // Even places become members, the first of them vice chairman, and odd places
                // become applicants. Of five people, 0, 2 and 4 join while 1 and 3 ask to.
                guilds.Enrol(guild, person, index == 0 ? MTT.ViceChairman : MTT.Normal);
            }
            else
            {
                guild.Applicants.Add(new GuildApplicant(person.Id, 0));
            }
        }
        guilds.Note(guild, Package.GuildLogType.GDLT.GuildBuild, role, 50);
        guilds.Note(guild, Package.GuildLogType.GDLT.GuildLevelUp, value: 2);
    }
}
