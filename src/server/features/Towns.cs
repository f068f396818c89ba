using Package;

namespace Practice;

/// <summary>Takes roles from map to map, and shows those on the same map to each other.</summary>
public sealed class Towns : IFeature
{
    /// <summary>The scene where new roles begin.</summary>
    public const int First = 10001;

    private PracticeServer server = null!;

    /// <summary>The towns that are open to everybody.</summary>
    public List<int> Open { get; } = [First];

    public void Register(Answers on)
    {
        server = on.Server;
        on.Entered += player =>
        {
            var open = new OpenMainCityNty();
            open.ids.AddRange(Open);
            player.Send(open);
        };
        on.Left += Disappear;
        on.Request<EnterMainCityReq>(EnterTown);
        on.Request<RoleMoveReq, RoleMoveRes>((player, ask) =>
        {
            Move(player, ask.toPos);
            return new RoleMoveRes();
        });
        on.Request<RolePreciseMoveToReq, RolePreciseMoveToRes>((player, ask) =>
        {
            Move(player, ask.toPos);
            return new RolePreciseMoveToRes();
        });
        on.Request<RoleRotateReq>((player, ask) =>
            ShowOthers(player, new MapObjectRotateNty { objId = player.Role.Id, vector = ask.vector }));
    }

    /// <summary>Puts a role on a map; on the one where it left off it keeps its place.</summary>
    public void Arrive(Player player, int map, float x = 0, float y = 0)
    {
        var role = player.Role;
        int left = role.Map;
        if (map != left)
        {
            Disappear(player);
            (role.Map, role.X, role.Y) = (map, x, y);
        }
        var self = role.OnMap();
        var answer = new SwitchMapRes { oldMapId = left, newMapId = map, pos = self.pos, selfObj = self };
        answer.otherObjs.AddRange(Others(player).Select(other => other.Role.OnMap()));
        player.Send(answer);
        ShowOthers(player, new MapObjEnterMapNty { mapId = map, mapObjs = { self } });
    }

    private void EnterTown(Player player, EnterMainCityReq ask)
    {
        if (!Open.Contains(ask.cityId))
        {
            player.Refuse<EnterMainCityRes>(Status.MAIN_CITY_NOT_OPEN);
            return;
        }
        player.Send(new EnterMainCityRes { cityId = ask.cityId });
        Arrive(player, ask.cityId);
    }

    private void Move(Player player, Pos to)
    {
        (player.Role.X, player.Role.Y) = (to.x, to.y);
        ShowOthers(player, new MapObjectMoveNty { objId = player.Role.Id, toPos = to });
    }

    private void Disappear(Player player) =>
        ShowOthers(player, new MapObjLeaveMapNty { mapId = player.Role.Map, objIds = { player.Role.Id } });

    private void ShowOthers(Player player, object record)
    {
        foreach (var other in Others(player))
            other.Send(record);
    }

    private IEnumerable<Player> Others(Player player) =>
        server.Players.Where(other => other != player && other.Role.Map == player.Role.Map);
}
