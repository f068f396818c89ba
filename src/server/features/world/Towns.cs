using Game;
using GameData;
using Package;

namespace Practice;

/// <summary>Takes roles from map to map, and shows those on the same map to each other.</summary>
public sealed class Towns : IFeature
{
    /// <summary>The scene where new roles begin.</summary>
    public const int First = 10001;

    private PracticeServer server = null!;

    public void Register(Answers on)
    {
        server = on.Server;
        on.Entered += player =>
        {
            var open = new OpenMainCityNty();
            open.ids.AddRange(server.Content.All<ZhuChengPeiZhi>().Select(town => town.scene));
            player.Send(open);
        };
        on.Left += Disappear;
        on.Request<EnterMainCityReq>(EnterTown);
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
                ShowOthers(player, new MapObjectRotateNty { objId = player.Role.Id, vector = vector });
            }
        });
    }

    /// <summary>Takes a role to where people arrive on a map.</summary>
    public void Move(Player player, int map) => Move(player, map, server.Content.Arrival(map));

    /// <summary>Takes a role to a point of a map, in centimetres.</summary>
    public void Move(Player player, int map, (float X, float Y) to)
    {
        int left = player.Role.Map;
        Disappear(player);
        (player.Role.Map, player.Role.X, player.Role.Y) = (map, to.X, to.Y);
        Appear(player, left);
    }

    /// <summary>Shows a role where it stands. After the login it comes from no map, so that the client loads this one.</summary>
    internal void Appear(Player player, int from = 0)
    {
        var self = server.Records.OnMap(player.Role);
        var answer = new SwitchMapRes { oldMapId = from, newMapId = player.Role.Map, pos = self.pos, selfObj = self };
        answer.otherObjs.AddRange(player.Others.Select(other => server.Records.OnMap(other.Role)));
        player.Send(answer);
        ShowOthers(player, new MapObjEnterMapNty { mapId = player.Role.Map, mapObjs = { self } });
    }

    private void EnterTown(Player player, EnterMainCityReq ask)
    {
        if (server.Content.Row<ZhuChengPeiZhi>(ask.cityId) == null)
        {
            player.Refuse<EnterMainCityRes>(Status.MAIN_CITY_NOT_OPEN);
            return;
        }
        player.Send(new EnterMainCityRes { cityId = ask.cityId });
        Move(player, ask.cityId);
    }

    private static void Walk(Player player, Pos? to)
    {
        if (to == null || !float.IsFinite(to.x) || !float.IsFinite(to.y))
        {
            throw new Refusal(Status.MAP_POINT_NOT_WALKABLE);
        }

        (player.Role.X, player.Role.Y) = (to.x, to.y);
        ShowOthers(player, new MapObjectMoveNty { objId = player.Role.Id, toPos = to });
    }

    private static void Disappear(Player player) =>
        ShowOthers(player, new MapObjLeaveMapNty { mapId = player.Role.Map, objIds = { player.Role.Id } });

    private static void ShowOthers(Player player, object record)
    {
        foreach (var other in player.Others)
        {
            other.Tell(record);
        }
    }
}
