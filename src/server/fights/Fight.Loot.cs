namespace Practice;

/// <summary>Things that lie in the place, for whoever is first.</summary>
public sealed partial class Fight
{
    /// <summary>Centimetres from where somebody fell: there one gets to.</summary>
    private const float Apart = 60;

    /// <summary>By which the next one lies further around, so that none ever lies where another does.</summary>
    private const float Turn = 2.4f;

    private readonly SortedDictionary<int, BattleCollectItemAddNty.CollectionInfo> lying = [];
    private int lastLaid;

    /// <summary>A player's client adds these to what the fight has brought him. The mode pays him at the end.</summary>
    public static void ShowGains(Player player, IEnumerable<(int Item, long Count)> things) => player.Tell(new BattleDropItemInfoNty
    {
        roleId = player.Role.Id,
        dropItemInfo = { things.Select(static thing => new BattleDropItemInfoNty.DropItemInfo { dropItems = new DropItem { typeId = thing.Item, count = thing.Count } }) },
    });

    /// <summary>The fallen leaves these, or what of them can be seen.</summary>
    /// <returns>the others</returns>
    public List<(int Item, long Count)> Scatter(Fighter fallen, IEnumerable<(int Item, long Count)> things)
    {
        var shown = things.ToLookup(thing => server.Content.Row<Items>(thing.Item) is { modelId: not 0 });
        var news = new BattleCollectItemAddNty();
        foreach (var (item, count) in shown[true])
        {
            var (sin, cos) = MathF.SinCos(++lastLaid * Turn);
            news.infoList.Add(lying[lastLaid] = new BattleCollectItemAddNty.CollectionInfo
            {
                idx = lastLaid,
                dropItems = new DropItem { typeId = item, count = count },
                pos = new Pos { x = fallen.X + cos * Apart, y = fallen.Y + sin * Apart },
            });
        }
        foreach (var participant in participants.Where(participant => participant.HasLoaded && news.infoList.Count > 0))
        {
            participant.Player.Tell(news);
        }
        return [.. shown[false]];
    }

    /// <summary>Another may have been quicker: his client hears of it.</summary>
    internal void PickUp(Player player, int index)
    {
        if (FindActive(player) is not { } finder || !lying.TryGetValue(index, out var thing))
        {
            return;
        }
        if (!IsMixed && float.Hypot(finder.X - thing.pos.x, finder.Y - thing.pos.y) > ClientReports.Slack)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        lying.Remove(index);
        News.Show(new BattleCollectItemRemoveNty { removeIdxList = { index } });
        Plan.Found?.Invoke(player, (thing.dropItems.typeId, thing.dropItems.count));
    }

    private void ShowLying(Player late)
    {
        if (lying.Count > 0)
        {
            late.Tell(new BattleCollectItemAddNty { infoList = { lying.Values } });
        }
    }
}
