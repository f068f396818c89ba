namespace Practice;

/// <summary>Washing the wing that grows moves one of its further attributes up, or sometimes down.</summary>
public sealed class WingWashing(PracticeServer server) : IFeature
{
    /// <summary>Per cent of the most by which one wash can change it.</summary>
    private const int Worst = -4;
    private const int Best = 10;

    private WingWash? Row => server.Content.All<WingWash>().FirstOrDefault();

    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Possible(player));
        on.Did += (player, deed) =>
        {
            if ((deed.Kind == DeedKind.ItemGot && Row?.Cost.Contains(deed.Id) == true) || deed is { Kind: DeedKind.SystemUsed, Id: SystemID.Wing })
            {
                player.Tell(Possible(player));
            }
        };
        on.Grows += static (role, sum) =>
        {
            foreach (var (type, value) in role.Own<OwnedWings>().Washed)
            {
                sum.Add((GameData.AttrType)type, value);
            }
        };
        on.Request<GetWingWashInfo, GetWingWashInfoRes>((player, _) => Describe(player, Check(player)));
        on.Request<WingWashReq, WingWashRes>(Wash);
    }

    /// <summary>Each attribute is at its most.</summary>
    internal bool IsFull(Role role) => Row is not { } row || row.attrType.Zip(row.attrMaxLimit).All(each => ValueOf(role, each.First) >= each.Second);

    private static IEnumerable<(int Item, long Count)> Price(WingWash row) => row.Cost.Zip(row.Num, static (item, count) => (item, (long)count));

    private PushWingIsCanWash Possible(Player player) => new()
    {
        isCanWash = player.Role.Own<OwnedWings>().Find(OwnedWings.Grown) != null && Row is { } row
            && !IsFull(player.Role)
            && Price(row).All(part => server.Things.Count(player.Role, part.Item) >= part.Count),
    };

    private static int ValueOf(Role role, int type) => role.Own<OwnedWings>().Washed.GetValueOrDefault(type);

    private WingWash Check(Player player) =>
        player.Role.Own<OwnedWings>().Find(OwnedWings.Grown) != null && Row is { } row ? row : throw new Refusal(Status.WING_TO_ACTIVITY);

    private static GetWingWashInfoRes Describe(Player player, WingWash row) => new()
    {
        attrs = { row.attrType.Zip(row.attrMaxLimit, (type, most) => new WingWashAttr { attrType = type, attrValue = ValueOf(player.Role, type), attrMaxValue = most }) },
        items = { Price(row).Select(static part => new WingWashItem { itemId = part.Item, itemNum = (int)part.Count }) },
        colorInfo = { row.colorRange.Zip(row.color, static (range, color) => new WingWashColor { range = range, color = color }) },
    };

    private WingWashRes Wash(Player player, WingWashReq ask)
    {
        var row = Check(player);
        int place = row.attrType.IndexOf(ask.attrType);
        if (place < 0 || ask.washNum is not (1 or 10))
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        int most = row.attrMaxLimit[place];
        int value = ValueOf(player.Role, ask.attrType);
        if (value >= most)
        {
            throw new Refusal(Status.WING_WASH_HAS_MAX);
        }

        int washed = 0;
        for (; washed < ask.washNum && value < most; washed++)
        {
            value = Math.Clamp(value + (int)Math.Round(most * server.Random.Next(Worst, Best + 1) / 100.0), 0, most);
        }

        player.Pay(Price(row).Select(part => (part.Item, part.Count * washed)));
        player.Role.Own<OwnedWings>().Washed[ask.attrType] = value;
        player.Did(DeedKind.SystemUsed, SystemID.Wing);
        return new WingWashRes { attrType = ask.attrType, attrValue = value };
    }
}
