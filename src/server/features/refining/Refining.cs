namespace Practice;

/// <summary>
/// Refining of the body. What is taken in fills the stage's bar, and each full one lights a point that a way joins to one that
/// is lit. Behind the last one of a stage the next one opens.
/// </summary>
public sealed class Refining(PracticeServer server) : IFeature
{
    /// <summary>Ways begin at 0.</summary>
    private const int Start = 0;
    private const int Gold = 2;

    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                Tell(player);
            }
        };
        on.Grows += (role, sum) => Lit(role).ForEach(point => sum.Add(server.Content.Row<Attrs>(point.attributeTemplateID)));
        on.Request<PlanLightPointReq, PlanLightPointRes>((player, _) => Plan(player.Role));
        on.Request<ReqRefineBody, ResRefineBody>(Refine);
    }

    private bool IsDone(RefineBook book) => server.Content.Row<RenWuLianTiXiTong>(book.Stage) == null;

    private int LastStage => server.Content.All<RenWuLianTiXiTong>().Max(static stage => stage.id);

    private IEnumerable<LianTiShuXing> PointsOf(Role role, int stage) =>
        server.Content.All<LianTiShuXing>().Where(point => point.career == role.Career && point.stage == stage);

    /// <summary>Points are kept by their place in the stage: all careers have as many.</summary>
    private List<LianTiShuXing> Lit(Role role)
    {
        var book = role.Own<RefineBook>();
        return [.. server.Content.All<LianTiShuXing>().Where(point =>
            point.career == role.Career && (point.stage < book.Stage || (point.stage == book.Stage && book.Points.Contains(point.points))))];
    }

    public void Tell(Player player)
    {
        var book = player.Role.Own<RefineBook>();
        player.Tell(new ResOpenRefineBody
        {
            curExp = book.Exp,
            stage = Math.Min(book.Stage, LastStage),
            isMaxStage = IsDone(book),
            brightPoint = { Bright(player.Role) },
        });
        player.Tell(new LightAllKeyPointsNty { linePointIds = { book.Keys } });
    }

    private IEnumerable<BrightPoint> Bright(Role role)
    {
        var book = role.Own<RefineBook>();
        return PointsOf(role, book.Stage).Where(point => book.Points.Contains(point.points)).Select(static point => new BrightPoint { pointId = point.points, index = point.id });
    }

    /// <summary>Who asks again hears of the same one.</summary>
    private PlanLightPointRes Plan(Role role)
    {
        var book = role.Own<RefineBook>();
        if (Check(role) is var refused and > 0)
        {
            throw new Refusal(refused);
        }

        var points = PointsOf(role, book.Stage).ToList();
        var dark = points.FindAll(point => !book.Points.Contains(point.points));
        if (!dark.Exists(point => point.points == book.Planned))
        {
            var lit = points.Except(dark).Select(static point => point.id).Append(Start).ToHashSet();
            var joined = server.Content.All<XianLuShengCheng>()
                .Where(way => way.career == role.Career && way.stage == book.Stage && lit.Contains(way.begin)).SelectMany(static way => way.end).ToHashSet();
            book.Planned = server.Random.Pick(dark.FindAll(point => joined.Contains(point.id)) is { Count: > 0 } near ? near : dark).points;
        }
        if (dark.Count == 1 && book.Keys.Count < book.Stage)
        {
            book.Keys.Add(server.Random.Pick(server.Content.All<GuanJianZuHe>().ToList()).id);
        }
        return new PlanLightPointRes
        {
            plantLightPoint = points.Find(point => point.points == book.Planned)!.id,
            isLastPoint = dark.Count == 1,
            linePointId = dark.Count == 1 ? book.Keys[book.Stage - 1] : 0,
        };
    }

    private int Check(Role role) =>
        IsDone(role.Own<RefineBook>()) ? Status.INTENSIFY_CFG_MAX_LV
        : !server.IsOpen(role, SystemID.Refining) || role.Level < server.Content.Row<RenWuLianTiXiTong>(role.Own<RefineBook>().Stage)!.minLv ? Status.ROLE_LEVEL_LIMIT
        : 0;

    private ResRefineBody Refine(Player player, ReqRefineBody ask)
    {
        var (role, book) = (player.Role, player.Role.Own<RefineBook>());
        if (Check(role) is var refused and > 0)
        {
            throw new Refusal(refused);
        }

        var things = ask.itemInfo.ConvertAll(each => (Stack: role.Own<Bag>().Find(each.id) ?? throw new Refusal(Status.ITEM_NOT_ENOUGH_COUNT), Count: each.count));
        int worth = things.Sum(each => each.Count > 0 ? server.Content.Row<Items>(each.Stack.Item)!.point * each.Count : throw new Refusal(Status.INVALID_PARAMS));
        int whole = server.Content.Row<RenWuLianTiXiTong>(book.Stage)!.experience;
        if (book.Planned == 0 || worth <= 0 || book.Exp + worth < whole)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        player.Pay(things, (Gold, RefinePrice.Of(server.Content, worth)));
        book.Exp += worth - whole;
        Light(role, book);
        player.Did(DeedKind.SystemUsed, SystemID.Refining);
        return new ResRefineBody { curExp = book.Exp, stage = Math.Min(book.Stage, LastStage), brightPoint = { Bright(role) } };
    }

    private void Light(Role role, RefineBook book)
    {
        book.Points.Add(book.Planned);
        book.Planned = 0;
        if (PointsOf(role, book.Stage).All(point => book.Points.Contains(point.points)))
        {
            book.Points.Clear();
            book.Stage++;
        }
    }
}

public sealed class RefineBook
{
    public int Stage { get; set; } = 1;

    /// <summary>What was taken in towards the next point.</summary>
    public int Exp { get; set; }

    /// <summary>Lit ones of the stage.</summary>
    public HashSet<int> Points { get; set; } = [];

    public int Planned { get; set; }

    /// <summary>The key way of each stage that is done.</summary>
    public List<int> Keys { get; set; } = [];
}
