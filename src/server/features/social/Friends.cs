using static Package.BuddyRelation;

namespace Practice;

/// <summary>What a role thinks of others, by their ids. Who isn't there is a stranger.</summary>
public sealed class Acquaintances
{
    public Dictionary<long, BR> All { get; set; } = [];

    /// <summary>Friendship points, by who has won them with the role.</summary>
    public Dictionary<long, int> WonWith { get; set; } = [];

    /// <summary>Who want to be friends, the oldest first.</summary>
    public List<long> Applicants { get; set; } = [];

    /// <summary>The last day on which one of the practice people has asked.</summary>
    public int AskedOn { get; set; }

    public int Friends => All.Keys.Count(HasBefriended);

    public BR Of(long id) => All.GetValueOrDefault(id, BR.Stranger);

    public bool IsBlocked(long id) => Of(id) is BR.BuddyBlack or BR.StrangerBlack;

    /// <summary>And not blocked.</summary>
    public bool IsFriend(long id) => Of(id) == BR.Buddy;

    /// <summary>Who is blocked is a friend again when the block ends.</summary>
    public bool HasBefriended(long id) => Of(id) is BR.Buddy or BR.BuddyBlack;
}

/// <summary>Who is whose friend, and who doesn't want to hear of whom. Two friends both know it; a block is one's own affair.</summary>
public sealed class Friends(PracticeServer server) : IFeature
{
    private const string MostFriends = "friend_limit_i";
    private const string MostApplicants = "friend_invite_limit_i";
    private const int MostFound = 20;

    /// <summary>What practice people say to a new friend, one after another.</summary>
    private const int Greetings = 742001;
    private const int GreetingCount = 4;

    private static readonly TimeSpan SomebodyAsksAfter = TimeSpan.FromSeconds(90);

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(All(player.Role));
            TellFriends(player.Role);
            player.After(SomebodyAsksAfter, () => LetSomebodyAsk(player));
        };
        on.Left += player => TellFriends(player.Role);
        on.Missed += player => TellFriends(player.Role);
        on.CameBack += player => TellFriends(player.Role);
        on.Request<LookUpBuddyInfoReq, LookUpBuddyInfoRes>(LookUp);
        on.Request<GetRecommendFriendListReq, GetRecommendFriendListRes>(Recommend);
        on.Request<RefreshBuddyInfoReq, RefreshBuddyInfoRes>(Refresh);
        on.Request<AddBuddyReq, AddBuddyRes>(Apply);
        on.Request<ApproveApplicantReq, ApproveApplicantRes>(Approve);
        on.Request<IgnoreApplicantReq, IgnoreApplicantRes>(static (player, ask) =>
        {
            player.Role.Own<Acquaintances>().Applicants.Remove(ask.id);
            return new IgnoreApplicantRes { id = ask.id };
        });
        on.Request<DelBuddyReq, DelBuddyRes>(Part);
        on.Request<MoveToBlackListReq, MoveToBlackListRes>(Block);
        on.Request<ExcludeFromBlackListReq, ExcludeFromBlackListRes>(Unblock);
    }

    /// <summary>He doesn't want to hear of the other one.</summary>
    public static bool IsBlocked(Role role, Role other) => role.Own<Acquaintances>().IsBlocked(other.Id);

    /// <summary>As this role sees the other one.</summary>
    public BuddyInfo Describe(Role role, Role other) => new()
    {
        id = other.Id,
        name = other.Name,
        career = other.Career,
        lv = other.Level,
        fighting = Keenness.PowerOf(server, other),
        vipLv = other.VipLevel,
        online = server.IsReachable(other),
        relation = role.Own<Acquaintances>().Of(other.Id),
    };

    private int Limit(string name) => (int)server.Content.Setting(name);

    private Role Find(Player player, long id) =>
        id == player.Role.Id ? throw new Refusal(Status.FORBID_JOIN_YOURSELF) : server.World.Find(id) ?? throw new Refusal(Status.ROLE_NOT_FOUND);

    private BuddyInfos All(Role role)
    {
        var known = role.Own<Acquaintances>();
        return new BuddyInfos
        {
            buddies = { Describe(role, known.All.Where(static entry => entry.Value == BR.Buddy).Select(static entry => entry.Key)) },
            blackLists = { Describe(role, known.All.Keys.Where(known.IsBlocked)) },
            applicants = { Describe(role, known.Applicants) },
        };
    }

    private IEnumerable<BuddyInfo> Describe(Role role, IEnumerable<long> ids) =>
        ids.Select(server.World.Find).OfType<Role>().Select(other => Describe(role, other));

    /// <summary>Whoever knows the role sees that it has come or gone, or is called otherwise.</summary>
    internal void TellFriends(Role role)
    {
        foreach (var player in server.Players.Where(player => player.Role.Own<Acquaintances>().All.ContainsKey(role.Id)))
        {
            Tell(player, BuddyUpdateType.BUT.Update, role);
        }
    }

    private void Tell(Player player, BuddyUpdateType.BUT type, params IEnumerable<Role> others)
    {
        var update = new BuddyUpdateInfo { type = type, buddies = { others.Select(other => Describe(player.Role, other)) } };
        player.Tell(new BuddyUpdateNotice { infos = { update } });
    }

    private LookUpBuddyInfoRes LookUp(Player player, LookUpBuddyInfoReq ask)
    {
        var found = new LookUpBuddyInfoRes();
        if (ask.name.Trim() is { Length: > 0 } part)
        {
            found.buddyInfos.AddRange(server.World.Roles
                .Where(role => role != player.Role && role.Name.Contains(part, StringComparison.OrdinalIgnoreCase))
                .OrderBy(static role => role.Name.Length)
                .Take(MostFound)
                .Select(role => Describe(player.Role, role)));
        }
        return found;
    }

    private GetRecommendFriendListRes Recommend(Player player, GetRecommendFriendListReq ask)
    {
        var proposal = new GetRecommendFriendListRes();
        if (server.Content.All<TuiJianHaoYou>().FirstOrDefault() is { recommendLv: [var below, var above] } rule)
        {
            proposal.Info.AddRange(Strangers(player.Role)
                .Where(role => role.Level >= player.Role.Level - below && role.Level <= player.Role.Level + above)
                .Take(Math.Clamp(ask.num, 0, rule.recommendNumber))
                .Select(role => Describe(player.Role, role)));
        }
        return proposal;
    }

    /// <summary>Those who are about as far come first.</summary>
    private IEnumerable<Role> Strangers(Role role)
    {
        var known = role.Own<Acquaintances>();
        return server.Present
            .Where(other => other != role && !known.All.ContainsKey(other.Id) && !known.Applicants.Contains(other.Id) && !IsBlocked(other, role))
            .OrderBy(other => Math.Abs(other.Level - role.Level));
    }

    private RefreshBuddyInfoRes Refresh(Player player, RefreshBuddyInfoReq ask)
    {
        Tell(player, BuddyUpdateType.BUT.Update, player.Role.Own<Acquaintances>().All.Keys.Select(server.World.Find).OfType<Role>());
        return new RefreshBuddyInfoRes();
    }

    private AddBuddyRes Apply(Player player, AddBuddyReq ask)
    {
        var (role, other) = (player.Role, Find(player, ask.id));
        var known = role.Own<Acquaintances>();
        if (known.IsFriend(other.Id) || known.IsBlocked(other.Id))
        {
            throw new Refusal(known.IsFriend(other.Id) ? Status.BUDDY_EXIST : Status.BUDDY_IN_BLACK_LIST);
        }
        if (IsBlocked(other, role))
        {
            throw new Refusal(Status.YOU_ARE_IN_BLACK_LIST);
        }

        CheckRoom(role, other);
        if (known.Applicants.Contains(other.Id))
        {
            Befriend(other, role);
        }
        else
        {
            Ask(role, other);
        }
        return new AddBuddyRes();
    }

    private void CheckRoom(Role role, Role other)
    {
        if (role.Own<Acquaintances>().Friends >= Limit(MostFriends))
        {
            throw new Refusal(Status.BUDDY_REACH_MAX);
        }
        if (other.Own<Acquaintances>().Friends >= Limit(MostFriends))
        {
            throw new Refusal(Status.SIDE_ROLE_BUDDY_REACH_MAX);
        }
    }

    private void Ask(Role role, Role other)
    {
        var applicants = other.Own<Acquaintances>().Applicants;
        if (applicants.Contains(role.Id))
        {
            return;
        }
        if (applicants.Count >= Limit(MostApplicants))
        {
            throw new Refusal(Status.SIDE_INVITE_REACH_MAX);
        }

        applicants.Add(role.Id);
        if (server.Playing(other.Id) is { } asked)
        {
            asked.Tell(new MakeFriendsNotify { info = Describe(other, role) });
        }
        if (!other.IsPlayed)
        {
            server.LinkTime.After(TimeSpan.FromSeconds(server.Random.Next(2, 8)), () => Welcome(other, role));
        }
    }

    /// <summary>Practice people like everybody.</summary>
    private void Welcome(Role person, Role applicant)
    {
        if (person.Own<Acquaintances>().Applicants.Contains(applicant.Id) && !IsBlocked(applicant, person))
        {
            Befriend(applicant, person);
            string greeting = server.Content.Text(Greetings + server.Random.Next(GreetingCount));
            server.Feature<Talks>().Whisper(person, applicant, new ArticleContent { text = greeting });
        }
    }

    private ApproveApplicantRes Approve(Player player, ApproveApplicantReq ask)
    {
        if (!player.Role.Own<Acquaintances>().Applicants.Contains(ask.id))
        {
            throw new Refusal(Status.NOT_FOUND);
        }

        var applicant = Find(player, ask.id);
        if (IsBlocked(applicant, player.Role)) // he has thought better of it
        {
            throw new Refusal(Status.YOU_ARE_IN_BLACK_LIST);
        }

        CheckRoom(player.Role, applicant);
        Befriend(applicant, player.Role);
        return new ApproveApplicantRes { id = ask.id };
    }

    private void Befriend(Role applicant, Role approver)
    {
        Know(applicant, approver);
        Know(approver, applicant);
        server.Playing(applicant.Id)?.Tell(new ApprovalNotice { name = approver.Name });
    }

    private void Know(Role role, Role other)
    {
        var known = role.Own<Acquaintances>();
        known.Applicants.Remove(other.Id);
        known.All[other.Id] = BR.Buddy;
        if (server.Playing(role.Id) is { } player)
        {
            Tell(player, BuddyUpdateType.BUT.Add, other);
        }
    }

    private DelBuddyRes Part(Player player, DelBuddyReq ask)
    {
        if (!player.Role.Own<Acquaintances>().HasBefriended(ask.id))
        {
            throw new Refusal(Status.IS_NOT_BUDDY);
        }

        Forget(player.Role, ask.id);
        if (server.World.Find(ask.id) is { } other)
        {
            Forget(other, player.Role.Id);
        }
        return new DelBuddyRes();
    }

    /// <summary>A block stays.</summary>
    private void Forget(Role role, long id)
    {
        var known = role.Own<Acquaintances>();
        if (known.IsBlocked(id))
        {
            known.All[id] = BR.StrangerBlack;
            return;
        }

        known.All.Remove(id);
        server.Playing(role.Id)?.Tell(new BuddyUpdateNotice
        {
            infos = { new BuddyUpdateInfo { type = BuddyUpdateType.BUT.Del, buddies = { new BuddyInfo { id = id, name = "" } } } },
        });
    }

    private MoveToBlackListRes Block(Player player, MoveToBlackListReq ask)
    {
        var other = Find(player, ask.id);
        var known = player.Role.Own<Acquaintances>();
        var relation = known.HasBefriended(other.Id) ? BR.BuddyBlack : BR.StrangerBlack;
        bool isNew = !known.All.ContainsKey(other.Id);
        known.All[other.Id] = relation;
        known.Applicants.Remove(other.Id);
        if (isNew)
        {
            Tell(player, BuddyUpdateType.BUT.Add, other); // the answer only changes whom the client knows
        }
        return new MoveToBlackListRes { id = other.Id, relation = relation };
    }

    private static ExcludeFromBlackListRes Unblock(Player player, ExcludeFromBlackListReq ask)
    {
        var known = player.Role.Own<Acquaintances>();
        if (known.Of(ask.id) == BR.BuddyBlack)
        {
            known.All[ask.id] = BR.Buddy;
        }
        else
        {
            known.All.Remove(ask.id);
        }
        return new ExcludeFromBlackListRes { id = ask.id, relation = known.Of(ask.id) };
    }

    /// <summary>Who plays alone is asked, too: once a day by one of the practice people.</summary>
    private void LetSomebodyAsk(Player player)
    {
        if (!server.IsOpen(player.Role, SystemID.Friend))
        {
            return;
        }

        var known = player.Role.Own<Acquaintances>();
        if (known.AskedOn != server.Time.Day && known.Applicants.Count == 0 && Strangers(player.Role).FirstOrDefault(static role => !role.IsPlayed) is { } person)
        {
            known.AskedOn = server.Time.Day;
            Ask(person, player.Role);
        }
    }
}
