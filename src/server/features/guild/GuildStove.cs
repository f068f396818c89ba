namespace Practice;

/// <summary>A guild's stove: it melts members' spare pieces for the guild, and makes new ones of what they yield.</summary>
public sealed class GuildStove(PracticeServer server) : IFeature
{
    private const string Melted = "fund from the guild's stove";
    private const string Made = "pieces from the guild's stove";

    private Guilds Guilds => server.Feature<Guilds>();

    public void Register(Answers on)
    {
        on.Entered += Tell;
        on.NewDay += (player, _) => Tell(player);
        on.Request<SmeltEquipReq, SmeltEquipRes>(Melt);
        on.Request<BuildEquipReq, BuildEquipRes>(Make);
    }

    private static void Tell(Player player) => player.Tell(new EquipSmeltInfoPush
    {
        dayFund = Daily.Of(player, Melted).Used,
        dayBuildTimes = Daily.Of(player, Made).Used,
    });

    private SmeltEquipRes Melt(Player player, SmeltEquipReq ask)
    {
        Guilds.Demand(player.Role);
        var ids = ask.equipInfo.SelectMany(static part => part.equipIds).Distinct().ToList();
        var pieces = ids.ConvertAll(id => server.Things.Find(player.Role, id));
        var yields = pieces.ConvertAll(piece => server.Content.Row<zZhuangBeiPeiZhiBiao>(piece.Item) is { smeltDrop: { Count: > 0 } yield }
            ? yield
            : throw new Refusal(Status.EQUIP_QUALITY_NOT_ENOUGH));
        player.Pay(pieces.ConvertAll(static piece => (piece, 1)));

        var answer = new SmeltEquipRes { equipIds = { ids } };
        foreach (var yield in yields.SelectMany(static yield => yield).GroupBy(static pair => pair.key, static pair => (long)pair.value))
        {
            answer.itemInfo.AddRange(player.Give(yield.Key, yield.Key == Guilds.FundItem ? CountFund(player, yield.Sum()) : yield.Sum()));
        }
        Tell(player);
        return answer;
    }

    /// <summary>What of it still counts today.</summary>
    private long CountFund(Player player, long fund)
    {
        var today = Daily.Of(player, Melted);
        fund = Math.Clamp(Guilds.Setting("MaxFund") - today.Used, 0, fund);
        today.Used += (int)fund;
        return fund;
    }

    private BuildEquipRes Make(Player player, BuildEquipReq ask)
    {
        var (role, guild, today) = (player.Role, Guilds.Demand(player.Role), Daily.Of(player, Made));
        int step = Math.Min(
            GuildForge.Find(Setting("EquipStep"), guild.Level, 1),
            GuildForge.StepFor(server.Content.All<equipSmith>(), role.Level));
        int drop = server.Content.All<equipSmithDrop>().FirstOrDefault(row => row.equipStep == step && row.position == ask.position)?.dropId
            ?? throw new Refusal(Status.INVALID_PARAMS);
        server.Drops.Check(role, drop);
        server.Things.Pay(
            role,
            (Guilds.ContributionItem, GuildForge.Contribution(Setting("ContributeCost"), today.Used)),
            (Guilds.EssenceItem, GuildForge.Find(Setting("EssenceCost"), step, 0)));

        today.Used++;
        var piece = player.GiveDrop(drop).Single();
        Guilds.Note(guild, GuildLogType.GDLT.GuildEquipBuild, role, item: piece.cfgId);
        Tell(player);
        return new BuildEquipRes { equipId = piece.uId };
    }

    private GongHuiXinXi? Setting(string key) => server.Content.Row<GongHuiXinXi>(key);
}
