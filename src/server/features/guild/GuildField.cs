namespace Practice;

/// <summary>A meadow with a fire, where the members of a guild meet in the evening. Each guild is among itself there.</summary>
public sealed class GuildField(PracticeServer server) : IFeature
{
    public const int Map = 4000;

    /// <summary>The group of its points around the fire.</summary>
    private const int Seats = 21;

    /// <summary>What a while at the fire brings.</summary>
    private const int Warmth = 792001;

    /// <summary>Whiles of a day that bring something.</summary>
    private const int MostWarmth = 20;

    private static readonly TimeSpan While = TimeSpan.FromSeconds(30);

    private OpenTimes? hours;

    public void Register(Answers on)
    {
        if (server.Content.Row<GongHuiXinXi>("QuestionTime")?.value.Split(',') is [var begin, var end])
        {
            hours = Calendar.Hours(begin, end);
            Calendar.Watch(hours, Change);
        }
        foreach (var role in server.World.Roles.Where(static role => !role.IsPlayed && role.Map == Map))
        {
            role.Own<OwnedMounts>().Ridden = role.Own<FieldGuest>().Ridden;
            Towns.TakeBack(role); // the server has stopped during the evening
        }
        on.Entered += player =>
        {
            player.Tell(new GuildFieldOpenStatusNty { isOpen = IsOpen });
            if (player.Role is { Map: Map, IsAway: false })
            {
                Wake(player.Role);
            }
        };
        on.Request<EnterGuildFieldReq>(Enter);
        on.Request<LeaveGuildFieldReq>(Leave);
        server.LinkTime.After(While, Warm);
    }

    public bool IsOpen => hours != null && Calendar.IsOn(hours);

    private Calendar Calendar => server.Feature<Calendar>();

    private Guilds Guilds => server.Feature<Guilds>();

    private Towns Towns => server.Feature<Towns>();

    /// <summary>Back to where he came from, if he is there.</summary>
    internal void SendHome(Role role)
    {
        if (role.Map != Map)
        {
            return;
        }

        var (map, to) = Towns.HomeOf(role);
        if (!role.IsPlayed)
        {
            role.Own<OwnedMounts>().Ridden = role.Own<FieldGuest>().Ridden;
            Towns.Put(role, map, to);
        }
        else if (server.Playing(role.Id) is not { } player)
        {
            Towns.TakeBack(role);
        }
        else if (role.IsAway)
        {
            (role.Map, role.FieldBefore, role.X, role.Y) = (map, 0, to.X, to.Y); // his fight leads there
        }
        else
        {
            player.Send(new LeaveGuildFieldRes()); // also to who didn't ask: only by it a client gets the town's panels back
            Towns.Move(player, map, to);
        }
    }

    /// <summary>Whoever comes back into the game finds his guild there, or himself in town.</summary>
    private void Wake(Role role)
    {
        if (IsOpen && Guilds.Of(role) is { } guild)
        {
            role.Field = guild.Id;
            return;
        }

        Towns.TakeBack(role);
    }

    private void Change(bool isOpen)
    {
        server.TellAll(new GuildFieldOpenStatusNty { isOpen = isOpen }); // clients take some seconds to leave
        server.Feature<GuildQuiz>().Change(isOpen);
        if (!isOpen)
        {
            server.World.Roles.Where(static role => !role.IsPlayed).ToList().ForEach(SendHome);
        }
    }

    private void Enter(Player player, EnterGuildFieldReq ask)
    {
        var role = player.Role;
        if (Guilds.Of(role) is not { } guild || !IsOpen || role.IsAway || role.Map == Map)
        {
            player.Refuse<EnterGuildFieldRes>(
                Guilds.Of(role) == null ? Status.NOT_JOIN_IN_AGUILD
                : !IsOpen ? Status.GUILD_FIELD_NOT_OPEN
                : Status.ILLEGAL_ACTION);
            return;
        }

        Gather(guild);
        player.TellAll(); // that they have left the town, before he sees them again
        Towns.Remember(role);
        player.Send(new EnterGuildFieldRes());
        Towns.Move(player, Map, guild.Id);
    }

    private void Leave(Player player, LeaveGuildFieldReq ask)
    {
        if (player.Role.Map != Map || player.Role.IsAway)
        {
            player.Refuse<LeaveGuildFieldRes>(Status.ILLEGAL_ACTION);
            return;
        }

        SendHome(player.Role);
    }

    /// <summary>The practice people of a guild take their seats, those who have nothing else to do.</summary>
    private void Gather(Guild guild)
    {
        var seats = server.Content.Points(Map, Seats);
        var people = Guilds.People(guild).Where(role => !role.IsPlayed && server.Feature<Teams>().Of(role) == null).Take(seats.Count);
        foreach (var (role, seat) in people.Zip(seats).Where(static one => one.First.Map != Map).ToList())
        {
            Towns.Remember(role);
            (role.Own<FieldGuest>().Ridden, role.Own<OwnedMounts>().Ridden) = (role.Own<OwnedMounts>().Ridden, 0);
            Towns.Put(role, Map, seat, guild.Id);
        }
    }

    private void Warm()
    {
        server.LinkTime.After(While, Warm);
        if (!IsOpen)
        {
            return;
        }
        foreach (var player in server.Players.Where(static player => player.Role is { Map: Map, IsAway: false }).ToList())
        {
            var today = Daily.Of(player, "guild fire");
            if (today.Used < MostWarmth && server.IsReachable(player.Role))
            {
                today.Used++;
                player.Tell(new DropItemsNotice { type = DropType.DT.GuildField, items = { player.GiveDrop(Warmth) } });
                player.Did(DeedKind.SystemUsed, SystemID.GuildField);
            }
        }
    }
}

/// <summary>One of the practice people at the fire.</summary>
public sealed class FieldGuest
{
    /// <summary>The mount, from which they get down to sit.</summary>
    public int Ridden { get; set; }
}
