namespace Practice;

/// <summary>The ways out of a town besides the map of the world: gates and the fly shoe.</summary>
public sealed class Travel(PracticeServer server) : IFeature
{
    private const int Shoe = 37001;

    /// <summary>A kind of privilege.</summary>
    private const int FreeFlights = 16;

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Used(player));
        on.NewDay += (player, _) =>
        {
            player.Role.Own<FlyShoes>().UsedToday = 0;
            player.Tell(Used(player));
        };
        on.Request<MapTransportReq>(GoThroughGate);
        on.Request<FlyShoeTransportReq>(Fly);
    }

    private Towns Towns => server.Feature<Towns>();

    private static FlyShoeInfoNty Used(Player player) => new() { todayFreeUseTimes = player.Role.Own<FlyShoes>().UsedToday };

    private void GoThroughGate(Player player, MapTransportReq ask)
    {
        var gate = server.Content.Row<ChuanSongMenNPC>(ask.transportId);
        if (gate == null || gate.scene != player.Role.Map || player.Role.IsAway || (gate.frontMainTask != 0 && !Quests.HasPassed(player.Role, gate.frontMainTask)))
        {
            player.Refuse<MapTransportRes>(Status.TRANSPORT_NOT_FOUND);
            return;
        }

        player.Send(new MapTransportRes());
        if (gate.transferBornPoint is [var x, _, var z, ..])
        {
            Towns.Move(player, gate.targetScene, (x, z));
        }
        else
        {
            Towns.Move(player, gate.targetScene);
        }
    }

    /// <summary>Takes a shoe when today's free flights are over. Within a town the role is only put elsewhere.</summary>
    private void Fly(Player player, FlyShoeTransportReq ask)
    {
        var role = player.Role;
        if (role.IsAway || !Towns.IsOpen(role, ask.mapId) || !Towns.IsOpen(role, role.Map) || ask.pos is not { } to || !float.IsFinite(to.x) || !float.IsFinite(to.y))
        {
            player.Refuse<FlyShoeTransportRes>(Status.MAIN_CITY_NOT_OPEN);
            return;
        }

        if (role.Own<FlyShoes>().UsedToday < server.Feature<Vip>().Times(role, FreeFlights))
        {
            role.Own<FlyShoes>().UsedToday++;
        }
        else
        {
            if (server.Things.Count(role, Shoe) < 1)
            {
                player.Refuse<FlyShoeTransportRes>(Status.ITEM_NOT_ENOUGH_COUNT);
                return;
            }

            player.Pay(Shoe, 1);
        }

        player.Send(Used(player));
        if (ask.mapId != role.Map)
        {
            player.Send(new FlyShoeTransportRes());
            Towns.Move(player, ask.mapId, (to.x, to.y));
            return;
        }

        Towns.Walk(role, (to.x, to.y));
        player.Send(new MapObjectMoveNty2 { objId = role.Id, toPos = to });
        player.Send(new FlyShoeTransportRes());
    }
}

public sealed class FlyShoes
{
    /// <summary>Of the free flights; shoes don't count, as a card may come later.</summary>
    public int UsedToday { get; set; }
}
