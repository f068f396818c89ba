using System.Globalization;
using static Package.TreasurePoint.PointStatus;

namespace Practice;

/// <summary>A map from the bag is a row of places with a quest at each. Whoever has been everywhere has no use for it any more.</summary>
public sealed class TreasureMaps(PracticeServer server) : IFeature
{
    private const int Most = 20;
    private const int FoundText = 795102;
    private const int Toast = 0;

    private Quests Quests => server.Feature<Quests>();

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new SearchTreasureLoginPush { treasureMapInfos = { Held(player).Select(Tell) } });
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.SideTaskDone && server.Content.Row<RenWuPeiZhi>(deed.Id)?.taskType == (int)Package.Task.TaskType.TreasureTask)
            {
                Dig(player, deed.Id);
            }
        };
        on.Request<GetTreasureMapReq, GetTreasureMapRes>(Unroll);
        on.Request<SearchTreasureReq, SearchTreasureRes>(Search);
        on.Request<AbandonTreasureReq, AbandonTreasureRes>((player, ask) =>
        {
            var map = Find(player, ask.mapIdx);
            StopRunning(player, map);
            Held(player).Remove(map);
            return new AbandonTreasureRes { mapIdx = map.Number };
        });
    }

    private static List<HeldMap> Held(Player player) => player.Role.Own<MapCase>().Maps;

    private static HeldMap Find(Player player, int number) => Held(player).Find(map => map.Number == number) ?? throw new Refusal(Status.NOT_EXIST_THE_TREASURE);

    private static TreasureMapInfo Tell(HeldMap map)
    {
        var info = new TreasureMapInfo { idx = map.Number, treasureCfgId = map.Kind };
        info.points.AddRange(map.Quests.Select((quest, i) => new TreasurePoint
        {
            idx = i + 1,
            taskId = quest,
            status = i < map.Dug ? Finished : i == map.Dug && map.IsRunning ? Running : Ready,
        }));
        return info;
    }

    private static void Tell(Player player, HeldMap map, TreasureMapInfoNty.NtyStatus what) =>
        player.Tell(new TreasureMapInfoNty { treasureMapInfo = Tell(map), ntyStatus = what });

    private GetTreasureMapRes Unroll(Player player, GetTreasureMapReq ask)
    {
        var stack = server.Things.Find(player.Role, ask.uId, ask.count);
        var kind = server.Content.All<CangBaoTu>().FirstOrDefault(row => row.items == stack.Item) ?? throw new Refusal(Status.NOT_THE_TREASURE);
        if (!server.IsOpen(player.Role, SystemID.TreasureMap))
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT);
        }
        if (Held(player).Count + ask.count > Most)
        {
            throw new Refusal(Status.TREASURE_TOO_MANY);
        }

        player.Pay(stack, ask.count);
        var mapCase = player.Role.Own<MapCase>();
        for (int i = 0; i < ask.count; i++)
        {
            var map = new HeldMap
            {
                Number = ++mapCase.Last,
                Kind = kind.id,
                Quests = [.. server.Content.All<CangBaoTuZuoBiao>().Where(place => place.type == kind.id).Take(kind.time).Select(static place => place.id)],
            };
            mapCase.Maps.Add(map);
            Tell(player, map, TreasureMapInfoNty.NtyStatus.Add);
        }
        return new GetTreasureMapRes();
    }

    /// <summary>One quest of this kind at a time: the way of another map waits.</summary>
    private SearchTreasureRes Search(Player player, SearchTreasureReq ask)
    {
        var map = Find(player, ask.mapIdx);
        if (ask.pointIdx != map.Dug + 1)
        {
            throw new Refusal(Status.NOT_THE_TREASURE);
        }

        foreach (var other in Held(player).Where(other => other != map && other.IsRunning))
        {
            StopRunning(player, other);
            Tell(player, other, TreasureMapInfoNty.NtyStatus.Add);
        }
        map.IsRunning = true;
        Quests.Hand(player, map.Quests[map.Dug]);
        return new SearchTreasureRes { mapIdx = ask.mapIdx, pointIdx = ask.pointIdx };
    }

    private void StopRunning(Player player, HeldMap map)
    {
        if (map.IsRunning)
        {
            map.IsRunning = false;
            Quests.Keep(player, map.Quests[map.Dug]); // gone from the tracker, too
            Quests.Drop(player.Role, map.Quests[map.Dug]);
        }
    }

    private void Dig(Player player, int quest)
    {
        if (Held(player).Find(map => map.IsRunning && map.Quests[map.Dug] == quest) is not { } map || server.Content.Row<CangBaoTu>(map.Kind) is not { } kind)
        {
            return;
        }

        int place = Math.Max(0, kind.type.IndexOf(server.Content.Row<RenWuPeiZhi>(quest)!.type));
        map.IsRunning = false;
        map.Dug++;
        TellFound(player, player.GiveDrop(kind.reward[place]));
        bool isLast = map.Dug == map.Quests.Count;
        if (isLast)
        {
            Held(player).Remove(map);
            player.Did(DeedKind.SystemUsed, SystemID.TreasureMap);
        }
        Tell(player, map, isLast ? TreasureMapInfoNty.NtyStatus.Del : TreasureMapInfoNty.NtyStatus.Update);
    }

    private void TellFound(Player player, IEnumerable<ItemBriefInfo> things)
    {
        var found = things.Select(thing => $"{server.Content.Text(server.Content.Row<Items>(thing.cfgId)!.name)}×{thing.count}");
        player.Tell(new StringTipNty { types = { Toast }, strings = { string.Format(CultureInfo.InvariantCulture, server.Content.Text(FoundText), string.Join("，", found)) } });
    }
}

/// <summary>The maps that a role has unrolled.</summary>
public sealed class MapCase
{
    public List<HeldMap> Maps { get; set; } = [];

    /// <summary>The number of the last one.</summary>
    public int Last { get; set; }
}

public sealed class HeldMap
{
    public int Number { get; set; }

    /// <summary>Its row.</summary>
    public int Kind { get; set; }

    /// <summary>In the order of its points.</summary>
    public List<int> Quests { get; set; } = [];

    /// <summary>How many points are done.</summary>
    public int Dug { get; set; }

    /// <summary>The role is after the next one.</summary>
    public bool IsRunning { get; set; }
}
