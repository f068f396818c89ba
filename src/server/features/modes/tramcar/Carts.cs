using System.Globalization;

namespace Practice;

/// <summary>The yard where each role's cart waits: its load, and friends who help with it.</summary>
public sealed partial class Carts(PracticeServer server) : IFeature
{
    private const int Activity = 10007;
    private const int Slip = 71034; // for another load
    private const int LeastRest = 30; // seconds between two questions to a friend

    /// <summary>A friend among the practice people asks for help now and then.</summary>
    private static readonly TimeSpan FirstQuestion = TimeSpan.FromSeconds(75);
    private static readonly TimeSpan BetweenQuestions = TimeSpan.FromMinutes(8);

    /// <summary>Who was asked by whom, and in which second.</summary>
    private readonly Dictionary<(long Owner, long Friend), int> asked = [];

    /// <summary>By the owners of the carts.</summary>
    private readonly Dictionary<long, Role> helpers = [];

    private Calendar Calendar => server.Feature<Calendar>();

    private IReadOnlyList<KuangChePinZhi> Loads => server.Content.All<KuangChePinZhi>();

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new ProtectFightPush { info = Describe(player, helpers.GetValueOrDefault(player.Role.Id)) });
            AskNowAndThen(player, FirstQuestion);
        };
        on.NewDay += (player, _) => Tell(player);
        on.Left += Forget;
        on.Request<OpenTramcarPanelReq, OpenTramcarPanelRes>((player, ask) =>
            new OpenTramcarPanelRes { mapId = Road(ask.mapId).id, curQuality = Waiting(player.Role).quality });
        on.Request<RefreshTramcarReq, RefreshTramcarRes>((player, ask) => ask.useDiamond ? BuyBest(player, ask) : Exchange(player, ask));
        on.Request<GetFriendProtectListReq, GetFriendProtectListRes>(ListFriends);
        on.Request<InviteFriendReq, InviteFriendRes>(Invite);
        on.Request<FriendProtectAnswerReq, FriendProtectAnswerRes>(Answer);
        on.Request<DelFriendHelpReq, DelFriendHelpRes>((player, _) =>
        {
            helpers.Remove(player.Role.Id);
            return new DelFriendHelpRes();
        });
        on.Request<ProtectFightReq, ProtectFightRes>(SetOut);
        on.Request<OpenGrabPanelReq, OpenGrabPanelRes>(ListCarts);
        on.Request<EnterGrabReq, EnterGrabRes>(Rob);
        on.Request<ExitProtectFightReq>((player, _) =>
        {
            server.Feature<Fights>().Leave(player, new ExitProtectFightRes());
            Tell(player);
        });
    }

    private int Setting(string key) => int.Parse(server.Content.Row<HuSongKuangCheXinXi>(key)!.value[0], CultureInfo.InvariantCulture);

    private KuangCheDiTuPeiZhi Road(int id) => server.Content.Row<KuangCheDiTuPeiZhi>(id) ?? throw new Refusal(Status.MAP_ID_NOT_EXISTED);

    private static bool Fits(KuangCheDiTuPeiZhi road, Role role) => role.Level >= road.minLv && role.Level <= road.maxLv;

    /// <summary>The load in the role's yard. When a cart has set out the next one comes.</summary>
    private KuangChePinZhi Waiting(Role role)
    {
        var book = role.Own<CartBook>();
        if (book.Quality == 0)
        {
            book.Quality = Draw().quality;
        }
        return server.Content.Row<KuangChePinZhi>(book.Quality)!;
    }

    private KuangChePinZhi Draw() => server.Random.Draw(Loads, static load => load.weight);

    private int HelpsLeft(Role role)
    {
        var book = role.Own<CartBook>();
        return Setting("helptimes") - (book.HelpDay == server.Time.Day ? book.Helps : 0);
    }

    private int LastRobbery(Role role)
    {
        var book = role.Own<CartBook>();
        return book.LastRobbery = Math.Min(book.LastRobbery, server.Time.Second); // the clock may have been ahead
    }

    private int RobberiesLeft(Player player) => Daily.Of(player, "cart robbery").Left(Setting("grabtimes"));

    /// <param name="helper">of the cart that he is with</param>
    private ProtectFightInfo Describe(Player player, Role? helper) => new()
    {
        todayProtectTimes = Calendar.Left(player, Activity),
        todayGrabTimes = RobberiesLeft(player),
        todayHelpProtectTimes = HelpsLeft(player.Role),
        lastGrabTime = LastRobbery(player.Role),
        helpRoleId = helper?.Id ?? 0,
        curQuality = Waiting(player.Role).quality,
    };

    private void Tell(Player player) => player.Tell(new ProtectFightPush { info = Describe(player, helpers.GetValueOrDefault(player.Role.Id)) });

    private void Forget(Player player)
    {
        long id = player.Role.Id;
        helpers.Remove(id);
        foreach (var (owner, _) in helpers.Where(helped => helped.Value == player.Role).ToList())
        {
            helpers.Remove(owner);
            if (server.Playing(owner) is { } other)
            {
                Tell(other);
            }
        }
        foreach (var pair in asked.Keys.Where(pair => pair.Owner == id || pair.Friend == id).ToList())
        {
            asked.Remove(pair);
        }
    }

    /// <summary>A slip for each draw; a worse load than the one that waits is sent away again.</summary>
    private RefreshTramcarRes Exchange(Player player, RefreshTramcarReq ask)
    {
        var book = player.Role.Own<CartBook>();
        book.Quality = Waiting(player.Role).quality;
        int target = Math.Clamp(ask.targetQuality, 0, Loads.Count);
        if (book.Quality >= Math.Max(target, 1) && (target > 0 || book.Quality == Loads.Count))
        {
            throw new Refusal(Status.TRAMCAR_MAX_QUALITY);
        }

        long slips = server.Things.Count(player.Role, Slip);
        int draws = 0;
        do
        {
            if (draws == slips)
            {
                player.Pay(Slip, draws);
                player.TellAll(); // the answer is a refusal, but what was drawn counts
                throw new Refusal(Status.REFRESH_ITEM_NOT_ENOUGH, new RefreshTramcarRes { curQuality = book.Quality });
            }
            draws++;
            book.Quality = Math.Max(book.Quality, Draw().quality);
        }
        while (book.Quality < target);
        player.Pay(Slip, draws);
        return new RefreshTramcarRes { curQuality = book.Quality };
    }

    /// <summary>For those who have privileges, or try them.</summary>
    private RefreshTramcarRes BuyBest(Player player, RefreshTramcarReq ask)
    {
        var (state, now) = (player.Role.Own<VipState>(), server.Time.Second);
        if (now >= state.TrialUntil && (now >= state.CardUntil || player.Role.VipLevel < Setting("viplimits")))
        {
            throw new Refusal(Status.NOT_ENOUGH_VIP_LV);
        }
        if (ask.targetQuality != Loads.Count || Waiting(player.Role).quality == Loads.Count)
        {
            throw new Refusal(Status.TRAMCAR_MAX_QUALITY);
        }

        player.Pay(Currency.Diamond, Setting("diamond"));
        player.Role.Own<CartBook>().Quality = Loads.Count;
        return new RefreshTramcarRes { curQuality = Loads.Count };
    }

    /// <summary>Who could be asked for help, or ask for it.</summary>
    private IEnumerable<Role> FriendsOf(Role role) => role.Own<Acquaintances>().All.Keys
        .Where(role.Own<Acquaintances>().IsFriend)
        .Select(server.World.Find)
        .OfType<Role>()
        .Where(friend => !Friends.IsBlocked(friend, role) && server.IsReachable(friend) && server.IsOpen(friend, SystemID.SpecialOfEscort));

    private GetFriendProtectListRes ListFriends(Player player, GetFriendProtectListReq ask) => new()
    {
        infoList = { FriendsOf(player.Role).Select(friend => new FriendProtectFightInfo { roleId = friend.Id, todayHelpProtectTimes = HelpsLeft(friend) }) },
    };

    private InviteFriendRes Invite(Player player, InviteFriendReq ask)
    {
        var role = player.Role;
        var friend = FriendsOf(role).FirstOrDefault(friend => friend.Id == ask.roleId) ?? throw new Refusal(Status.IS_NOT_BUDDY);
        if (helpers.ContainsKey(role.Id))
        {
            throw new Refusal(Status.HAD_HELPER);
        }
        if (HelpsLeft(friend) < 1)
        {
            throw new Refusal(Status.FRIEND_HELP_PROTECT_TIMES_USED);
        }
        int rest = asked.GetValueOrDefault((role.Id, friend.Id), -LeastRest) + LeastRest - server.Time.Second;
        if (rest > 0)
        {
            return new InviteFriendRes { roleId = friend.Id, cdTime = rest };
        }

        asked[(role.Id, friend.Id)] = server.Time.Second;
        if (server.Playing(friend.Id) is { } other)
        {
            other.Tell(new InviteProtectNty { roleId = role.Id, roleName = role.Name, quality = Waiting(role).quality });
        }
        else
        {
            server.LinkTime.After(TimeSpan.FromSeconds(server.Random.Next(1, 4)), () =>
            {
                if (player.Role == role && !role.IsAway && helpers.TryAdd(role.Id, friend))
                {
                    Tell(player);
                }
            });
        }
        return new InviteFriendRes { roleId = friend.Id };
    }

    private FriendProtectAnswerRes Answer(Player player, FriendProtectAnswerReq ask)
    {
        var role = player.Role;
        if (!asked.ContainsKey((ask.inviteRoleId, role.Id)) || server.World.Find(ask.inviteRoleId) is not { } owner)
        {
            throw new Refusal(Status.FIGHT_CLOSE);
        }
        if (!ask.answerFlag)
        {
            return new FriendProtectAnswerRes { inviteRoleId = owner.Id };
        }
        if (HelpsLeft(role) < 1 || role.IsAway)
        {
            throw new Refusal(role.IsAway ? Status.PROTECTING : Status.FRIEND_HELP_PROTECT_TIMES_USED);
        }
        if (owner.IsAway || !server.IsReachable(owner))
        {
            throw new Refusal(owner.IsAway ? Status.PROTECT_FIGHTING : Status.ROLE_OFFLINE);
        }
        if (!helpers.TryAdd(owner.Id, role))
        {
            throw new Refusal(Status.HAD_HELPER);
        }

        asked.Remove((owner.Id, role.Id));
        if (server.Playing(owner.Id) is { } other)
        {
            Tell(other);
        }
        else
        {
            server.LinkTime.After(TimeSpan.FromSeconds(2), () =>
            {
                if (player.Role == role && helpers.Remove(owner.Id) && !role.IsAway)
                {
                    Begin(owner, RoadOf(owner), role);
                }
            });
        }
        return new FriendProtectAnswerRes { inviteRoleId = owner.Id };
    }

    private KuangCheDiTuPeiZhi RoadOf(Role role) => server.Content.All<KuangCheDiTuPeiZhi>().First(road => Fits(road, role));

    /// <summary>One of the practice people, if the role could help.</summary>
    public void LetAFriendAsk(Player player)
    {
        var role = player.Role;
        if (server.IsOpen(role, SystemID.SpecialOfEscort) && !role.IsAway && HelpsLeft(role) > 0
            && FriendsOf(role).Where(friend => !friend.IsPlayed && Fits(RoadOf(friend), role) && !asked.ContainsKey((friend.Id, role.Id))).ToList() is { Count: > 0 } friends)
        {
            var friend = server.Random.Pick(friends);
            asked[(friend.Id, role.Id)] = server.Time.Second;
            player.Tell(new InviteProtectNty { roleId = friend.Id, roleName = friend.Name, quality = Waiting(friend).quality });
        }
    }

    private void AskNowAndThen(Player player, TimeSpan wait) => player.After(wait, () =>
    {
        AskNowAndThen(player, BetweenQuestions);
        LetAFriendAsk(player);
    });
}
