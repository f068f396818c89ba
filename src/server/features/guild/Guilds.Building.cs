using System.Globalization;

namespace Practice;

/// <summary>What members do for their guild every day, and its diary.</summary>
public sealed partial class Guilds
{
    private const string Donations = "guild donations";
    private const string Tasks = "guild tasks";

    private void RegisterBuilding(Answers on)
    {
        on.Request<GuildBuildReq, GuildBuildRes>(Build);
        on.Request<GetGuildLogReq, GetGuildLogRes>((player, ask) => new GetGuildLogRes { nPage = ask.nPage, logTraces = { Demand(player.Role).Log } });
    }

    /// <summary>Numbers of a setting, split by this sign.</summary>
    internal int[] Numbers(string key, char sign) =>
        [.. (server.Content.Row<GongHuiXinXi>(key)?.value ?? "").Split(sign, StringSplitOptions.RemoveEmptyEntries).Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];

    private GuildBuildRes Build(Player player, GuildBuildReq ask)
    {
        var guild = Demand(player.Role);
        if (ask.buildType == GuildBuildType.GBT.GUILD_TASK)
        {
            return Work(guild, player);
        }

        var today = Daily.Of(player, Donations);
        if (today.Used >= Numbers("DonateTime", ';').FirstOrDefault())
        {
            throw new Refusal(Status.GUILD_REACH_MAX_BUILD_COUNT);
        }

        player.Pay(Currency.Diamond, Setting("Donate"));
        today.Used++;
        Reward(guild, player.Role, "DonateReward");
        player.Did(DeedKind.SystemUsed, SystemID.Guild);
        return Describe(guild, player.Role, ask.buildType, today.Used);
    }

    private GuildBuildRes Work(Guild guild, Player player)
    {
        var today = Daily.Of(player, Tasks);
        if (today.Used >= Setting("TaskTime"))
        {
            throw new Refusal(Status.GUILD_REACH_MAX_TASK_COUNT);
        }

        server.Feature<GuildTasks>().Begin(player);
        today.Used++;
        return Describe(guild, player.Role, GuildBuildType.GBT.GUILD_TASK, today.Used);
    }

    private static GuildBuildRes Describe(Guild guild, Role role, GuildBuildType.GBT type, int count) => new()
    {
        buildType = type,
        contribution = Shorten(role.Own<GuildLife>().Contribution),
        fund = Shorten(guild.Fund),
        builtedCount = count,
    };

    /// <summary>What he does brings something to him and to all.</summary>
    /// <param name="setting">his contribution and the guild's fund</param>
    /// <param name="times">that he has done it</param>
    internal void Reward(Guild guild, Role role, string setting, int times = 1)
    {
        if (Numbers(setting, ',') is [var contribution, var fund])
        {
            server.Things.Give(role, ContributionItem, contribution * times);
            server.Things.Give(role, FundItem, fund * times);
            Note(guild, GuildLogType.GDLT.GuildBuild, role, fund * times);
        }
    }
}
