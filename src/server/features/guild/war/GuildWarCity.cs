namespace Practice;

/// <summary>The city where two guilds fight for its mines: who comes in, goes down, falls and goes home.</summary>
public sealed class GuildWarCity(PracticeServer server) : IFeature
{
    /// <summary>Those who are there, and the match that they came to.</summary>
    private readonly Dictionary<Player, GuildWarMatch> stays = [];

    private Towns Towns => server.Feature<Towns>();

    public void Register(Answers on)
    {
        foreach (var role in server.World.Roles.Where(static role => role.Map == GuildWarMatch.City))
        {
            Towns.TakeBack(role); // a match doesn't outlast the server
        }
        on.Entered += Welcome;
        on.Arrived += player =>
        {
            if (player.Role.Map != GuildWarMatch.City)
            {
                Forget(player); // there are other ways out
            }
        };
        on.LostClient += player =>
        {
            if (stays.ContainsKey(player))
            {
                server.Feature<Fights>().Remove(player);
                SendHome(player); // he may come again
            }
        };
        on.Request<EnterWaitingRoomReq>(Enter);
        on.Request<LeaveWaitingRoomReq>(Leave);
        on.Request<EnterGuildBattleReq>((player, ask) =>
        {
            if (MatchOf(player) is { } match)
            {
                match.GoDown(player, ask.battleNo);
            }
            else
            {
                player.Refuse<EnterGuildBattleRes>(Status.NOT_IN_GUILD_WAR_WAITING_ROOM);
            }
        });
        on.Request<LeaveGuildBattleReq>(ComeUp);
        on.Request<ReliveInGuildWarReq, ReliveInGuildWarRes>((player, _) =>
        {
            Demand(player).BuyRevival(player);
            return new ReliveInGuildWarRes();
        });
        on.Request<GetMemberInGuildWarReq, GetMemberInGuildWarRes>((player, ask) =>
        {
            var match = Demand(player);
            return match.List(match.Find(player.Role)!.Guild, ask.resourceId);
        });
    }

    private GuildWarMatch? MatchOf(Player player) => stays.GetValueOrDefault(player);

    private GuildWarMatch Demand(Player player) => MatchOf(player) ?? throw new Refusal(Status.NOT_IN_GUILD_WAR_WAITING_ROOM);

    /// <summary>Who comes back while his guild fights is told how he left it.</summary>
    private void Welcome(Player player)
    {
        if (server.Feature<Guilds>().Of(player.Role) is { } guild && server.Feature<GuildWar>().MatchOf(guild) is { } match)
        {
            var fighter = match.Find(player.Role);
            var news = new GuildWarLoginPush
            {
                hp = fighter == null ? -1 : match.HpOf(fighter),
                reliveCD = fighter is { IsUp: false } ? fighter.UpAt : -1,
                bornPointId = PointOf(match, guild),
            };
            news.guildId2Name.AddRange(match.Guilds);
            player.Send(news);
        }
    }

    private static int PointOf(GuildWarMatch match, Guild guild) => guild == match.Left ? GuildWarMatch.LeftBase : GuildWarMatch.RightBase;

    private void Enter(Player player, EnterWaitingRoomReq ask)
    {
        var (role, guild) = (player.Role, server.Feature<Guilds>().Of(player.Role));
        var match = guild == null ? null : server.Feature<GuildWar>().MatchOf(guild);
        int refused =
            guild == null ? Status.NOT_JOIN_IN_AGUILD
            : match == null ? Status.WAITING_ROOM_NOT_OPEN
            : stays.ContainsKey(player) ? Status.ALREADY_IN_GUILD_WAR_MAP
            : role.IsAway ? Status.ILLEGAL_ACTION
            : guild.Find(role.Id)!.Joined > match.Begun ? Status.GUILD_WAR_JOIN_TIME_LIMIT
            : 0;
        if (refused != 0)
        {
            player.Refuse<EnterWaitingRoomRes>(refused);
            return;
        }

        var fighter = LetIn(player, match!, guild!);
        var answer = new EnterWaitingRoomRes { bornPointId = PointOf(match!, guild!), guildId2Name = { match!.Guilds } };
        player.Send(match.DescribeState(fighter)); // the client looks at it as soon as the city is there
        player.Send(answer);
        Towns.Move(player, GuildWarMatch.City, match.BaseOf(guild!), match.Field);
        match.TellAll(player, fighter);
    }

    /// <summary>From now on he counts as one of those who fight.</summary>
    public GuildWarFighter LetIn(Player player, GuildWarMatch match, Guild guild)
    {
        Towns.Remember(player.Role);
        stays[player] = match;
        return match.Enter(player.Role, guild);
    }

    private void Leave(Player player, LeaveWaitingRoomReq ask)
    {
        if (player.Role.IsAway || MatchOf(player) is not { } match)
        {
            player.Refuse<LeaveWaitingRoomRes>(Status.NOT_IN_GUILD_WAR_WAITING_ROOM);
            return;
        }

        player.Send(new LeaveWaitingRoomRes { hp = match.HpOf(match.Find(player.Role)!) });
        SendHome(player);
        if (!server.Feature<CrossServer>().TryLetOut(player, GuildWarMatch.City))
        {
            Towns.Return(player, GuildWarMatch.City);
        }
    }

    private void ComeUp(Player player, LeaveGuildBattleReq ask)
    {
        if (MatchOf(player) is not { } match || !match.TryComeUp(player))
        {
            player.Refuse<LeaveGuildBattleRes>(Status.GUILD_WAR_NOT_IN_BATTLE);
            return;
        }

        if (match.IsOver)
        {
            SendHome(player); // nothing is left to do in the city
        }
        server.Feature<Fights>().Leave(player, new LeaveGuildBattleRes());
        if (match.IsOver && player.IsAbroad)
        {
            player.Send(new LeaveWaitingRoomRes()); // his client asks for the way home then
        }
    }

    /// <summary>He stands in his town from now on, though nobody sees him before his client is there.</summary>
    private void SendHome(Player player)
    {
        if (Forget(player))
        {
            var (map, to) = Towns.HomeOf(player.Role);
            Towns.Put(player.Role, map, to, -player.Role.Id);
            player.Role.FieldBefore = 0;
        }
    }

    /// <returns>false for who wasn't there</returns>
    private bool Forget(Player player)
    {
        if (!stays.Remove(player, out var match))
        {
            return false;
        }
        match.Leave(match.Find(player.Role)!);
        return true;
    }
}
