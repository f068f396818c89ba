namespace Practice;

/// <summary>Takes roles from place to place, and shows those at the same place to each other.</summary>
public sealed class Towns(PracticeServer server) : IFeature
{
    /// <summary>The scene where new roles begin.</summary>
    public const int First = 10001;

    /// <summary>A town of this kind belongs to the war of the guilds, which lets people in itself.</summary>
    private const int GuildWarMapType = 4;

    /// <summary>Centimetres that riders with their wings need.</summary>
    private const float Elbowroom = 250;

    /// <summary>Where newcomers stand, in such steps from where people arrive.</summary>
    private static readonly (int X, int Y)[] Arrivals = [(0, 0), (1, 0), (-1, 0), (0, -1), (1, -1), (-1, -1)];

    /// <summary>Their clients are away: they may have logged out.</summary>
    private readonly HashSet<Role> unseen = [];

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new OpenMainCityNty { ids = { server.Content.All<ZhuChengPeiZhi>().Where(town => IsOpen(player.Role, town)).Select(town => town.scene) } });
        };
        on.Did += OpenTowns;
        on.LostClient += player =>
        {
            unseen.Remove(player.Role);
            Disappear(player.Role);
        };
        on.Missed += player =>
        {
            unseen.Add(player.Role);
            Disappear(player.Role);
        };
        on.CameBack += player =>
        {
            if (unseen.Remove(player.Role))
            {
                Show(player.Role, Entrance(player.Role));
            }
        };
        on.Request<EnterMainCityReq>((player, ask) => EnterTown(player, ask.cityId, new EnterMainCityRes { cityId = ask.cityId }));
        on.Request<CondMainCityEnterReq>((player, ask) => EnterTown(player, ask.mapId, new CondMainCityEnterRes()));
        on.Request<RoleMoveReq, RoleMoveRes>((player, ask) =>
        {
            Walk(player, ask.toPos);
            return new RoleMoveRes();
        });
        on.Request<RolePreciseMoveToReq, RolePreciseMoveToRes>((player, ask) =>
        {
            Walk(player, ask.toPos);
            return new RolePreciseMoveToRes();
        });
        on.Request<RoleRotateReq>((player, ask) =>
        {
            if (ask.vector is { } vector && float.IsFinite(vector.x) && float.IsFinite(vector.y))
            {
                Show(player.Role, new MapObjectRotateNty { objId = player.Role.Id, vector = vector });
            }
        });
    }

    /// <summary>Takes a role to where people arrive on a map, beside those who still stand there.</summary>
    public void Move(Player player, int map, long field = 0)
    {
        var (x, y) = server.Content.Arrival(map);
        var others = server.Present.Where(other => other != player.Role && other.Place == new Place(map, field)).ToList();
        var free = Arrivals
            .Select(step => (X: x + step.X * Elbowroom, Y: y + step.Y * Elbowroom))
            .FirstOrDefault(place => !others.Exists(other => Math.Abs(other.X - place.X) + Math.Abs(other.Y - place.Y) < Elbowroom), (X: x, Y: y));
        Move(player, map, free, field);
    }

    /// <summary>Takes a role to a point of a map, in centimetres.</summary>
    /// <param name="field">for places that not everybody shares</param>
    public void Move(Player player, int map, (float X, float Y) to, long field = 0)
    {
        int left = player.Role.Map;
        Disappear(player.Role);
        (player.Role.Map, player.Role.Field, player.Role.X, player.Role.Y) = (map, field, to.X, to.Y);
        Appear(player, left);
    }

    /// <summary>Everybody at its place sees a role walk there.</summary>
    public void Walk(Role role, (float X, float Y) to)
    {
        (role.X, role.Y) = to;
        Show(role, new MapObjectMoveNty { objId = role.Id, toPos = RoleRecords.Position(role) });
    }

    /// <summary>Puts somebody elsewhere whom no client follows at the moment.</summary>
    internal void Put(Role role, int map, (float X, float Y) to, long field = 0)
    {
        Disappear(role);
        (role.Map, role.Field, role.X, role.Y) = (map, field, to.X, to.Y);
        Show(role, Entrance(role));
    }

    /// <summary>Before a role goes to a place that doesn't last. The way back outlives the server.</summary>
    internal static void Remember(Role role)
    {
        var home = role.Own<TownBefore>();
        (home.Map, home.X, home.Y) = (role.Map, role.X, role.Y);
    }

    /// <summary>Where it was before.</summary>
    internal (int Map, (float X, float Y) To) HomeOf(Role role) =>
        role.Own<TownBefore>() is { Map: > 0 } home ? (home.Map, (home.X, home.Y)) : (First, server.Content.Arrival(First));

    /// <summary>Takes it there while nobody sees it.</summary>
    internal void TakeBack(Role role)
    {
        var (map, to) = HomeOf(role);
        (role.Map, role.Field, role.X, role.Y) = (map, 0, to.X, to.Y);
    }

    internal bool IsOpen(Role role, int town) => server.Content.Row<ZhuChengPeiZhi>(town) is { } row && IsOpen(role, row);

    /// <summary>The role goes into a fight of its own, where nobody sees it, and keeps its place on the map.</summary>
    internal void Leave(Player player)
    {
        Disappear(player.Role);
        (player.Role.FieldBefore, player.Role.Field) = (player.Role.IsAway ? player.Role.FieldBefore : player.Role.Field, -player.Role.Id);
        server.Feature<Teams>().Refresh(player.Role);
        server.Answers.GoAway(player);
    }

    /// <summary>From a fight of its own, to where it stood before.</summary>
    /// <param name="scene">where it was fought</param>
    internal void Return(Player player, int scene)
    {
        player.Role.Field = player.Role.FieldBefore;
        Appear(player, scene);
        server.Feature<Teams>().Refresh(player.Role);
    }

    /// <summary>Shows a role where it stands. After the login it comes from no map, so that the client loads this one.</summary>
    internal void Appear(Player player, int from = 0)
    {
        var role = player.Role;
        var entrance = Entrance(role);
        var self = entrance.mapObjs[0];
        player.Send(new SwitchMapRes
        {
            oldMapId = from,
            newMapId = role.Map,
            pos = self.pos,
            selfObj = self,
            otherObjs = { server.Present.Where(other => other != role && other.Place == role.Place && !unseen.Contains(other)).Select(server.Records.OnMap) },
        });
        Show(role, entrance);
        server.Answers.Arrive(player);
    }

    private static bool IsOpen(Role role, ZhuChengPeiZhi town) =>
        town.mapType != GuildWarMapType && (town.openTaskId == 0 || Quests.HasPassed(role, town.openTaskId));

    private void OpenTowns(Player player, Deed deed)
    {
        if (deed.Kind != DeedKind.MainTaskDone)
        {
            return;
        }

        foreach (var town in server.Content.All<ZhuChengPeiZhi>().Where(town => town.openTaskId == deed.Id))
        {
            player.Tell(new NewMainCityNty { id = town.scene });
        }
    }

    private void EnterTown<T>(Player player, int town, T answer) where T : class, new()
    {
        if (!IsOpen(player.Role, town))
        {
            player.Refuse<T>(Status.MAIN_CITY_NOT_OPEN);
            return;
        }
        if (server.Feature<Fights>().Of(player) != null)
        {
            player.Refuse<T>(Status.ILLEGAL_ACTION);
            return;
        }
        player.Send(answer);
        Move(player, town);
    }

    private void Walk(Player player, Pos to)
    {
        if (!float.IsFinite(to.x) || !float.IsFinite(to.y))
        {
            throw new Refusal(Status.MAP_POINT_NOT_WALKABLE);
        }

        if (server.Feature<Fights>().Of(player) is { } fight)
        {
            fight.Do(() => fight.Reports.Walk(player, to));
        }
        else if (!player.Role.IsAway)
        {
            Walk(player.Role, (to.x, to.y));
        }
    }

    private MapObjEnterMapNty Entrance(Role role) => new() { mapId = role.Map, mapObjs = { server.Records.OnMap(role) } };

    /// <summary>For changes of which those who see the role, and its mates, aren't told otherwise.</summary>
    internal void ShowAnew(Role role)
    {
        Disappear(role);
        if (!unseen.Contains(role))
        {
            Show(role, Entrance(role));
        }
        server.Feature<Teams>().Refresh(role);
    }

    private void Disappear(Role role) => Show(role, new MapObjLeaveMapNty { mapId = role.Map, objIds = { role.Id } });

    private void Show(Role role, object record)
    {
        foreach (var other in server.PlayersAt(role.Place).Where(other => other.Role != role))
        {
            other.Tell(record);
        }
    }
}

/// <summary>The town that a role has left for a place that doesn't last.</summary>
public sealed class TownBefore
{
    public int Map { get; set; }
    public float X { get; set; }
    public float Y { get; set; }
}
