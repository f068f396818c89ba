namespace Practice;

/// <summary>The arts of the elements. Each waits for the one before it and for a level of the role.</summary>
public sealed class Elements(PracticeServer server) : IFeature
{
    private const int TypeBits = 16;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new ElementLoginPush { elems = { All(player.Role) } });
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                Tell(player);
            }
        };
        on.Grows += (role, sum) =>
        {
            foreach (var (art, level) in role.Own<ElementBook>().Levels)
            {
                sum.Add(server.Content.Row<Attrs>(RowOf(art, level)?.attributeTemplateID ?? 0));
            }
        };
        on.Request<ElementUpReq, ElementUpRes>(Raise);
    }

    private static int ArtOf(YuanSuShuXing row) => (row.type << TypeBits) | row.subType;

    private YuanSuShuXing? RowOf(int art, int level) => server.Content.All<YuanSuShuXing>().FirstOrDefault(row => ArtOf(row) == art && row.lv == level);

    private IEnumerable<ElementInfo> All(Role role) => server.Content.All<YuanSuShuXing>().GroupBy(ArtOf).Select(levels => new ElementInfo
    {
        elemId = levels.Key,
        elemLv = LevelOf(role, levels.Key),
        elemMaxLv = levels.Max(static row => row.lv),
        upgradable = RowOf(levels.Key, LevelOf(role, levels.Key) + 1) is { } next && IsOpen(role, next),
    });

    private static int LevelOf(Role role, int art) => role.Own<ElementBook>().Levels.GetValueOrDefault(art);

    private bool IsOpen(Role role, YuanSuShuXing next) =>
        server.IsOpen(role, SystemID.Element) && role.Level >= next.lvLmt
        && next.preElementLmt.TrueForAll(key => server.Content.Row<YuanSuShuXing>(key) is not { } before || LevelOf(role, ArtOf(before)) >= before.lv);

    private ElementUpRes Raise(Player player, ElementUpReq ask)
    {
        int level = LevelOf(player.Role, ask.elemId);
        if (RowOf(ask.elemId, level + 1) is not { } next)
        {
            throw new Refusal(level > 0 ? Status.ELEM_REACH_MAX_LV : Status.INVALID_PARAMS);
        }
        if (!IsOpen(player.Role, next))
        {
            throw new Refusal(Status.ROLE_LEVEL_LIMIT);
        }

        player.Pay(next.itemId.Zip(next.itemNum, static (item, count) => (item, (long)count)));
        player.Role.Own<ElementBook>().Levels[ask.elemId] = level + 1;
        player.Did(DeedKind.SystemUsed, SystemID.Element);
        Tell(player);
        return new ElementUpRes();
    }

    /// <summary>One that has risen may open others.</summary>
    public void Tell(Player player)
    {
        player.Tell(new ElementChangedNty { elems = { All(player.Role) } });
    }
}

public sealed class ElementBook
{
    /// <summary>By the numbers of the arts.</summary>
    public Dictionary<int, int> Levels { get; set; } = [];
}
