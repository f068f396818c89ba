/*
 * Serves the daily guild donation and the request for the guild's log. Build checks how often the
 * player has donated today, takes diamonds, raises the count and hands over to Reward, which gives
 * the contribution and fund items and notes the fund amount in the log. The daily limit and the
 * reward are read from settings through Numbers.
 */
using System.Globalization;
using GameData;
using Package;

namespace Practice;

/// <summary>What members do for their guild every day, and its diary.</summary>
public sealed partial class Guilds
{
    private const string Donations = "guild donations";
    private const string Tasks = "guild tasks";
    private const int Diamonds = 3;

    private void RegisterBuilding(Answers on)
    {
        on.Request<GuildBuildReq, GuildBuildRes>(Build);
        on.Request<GetGuildLogReq, GetGuildLogRes>((player, ask) =>
        {
            var log = new GetGuildLogRes { nPage = ask.nPage };
            log.logTraces.AddRange(Demand(player.Role).Log);
            return log;
        });
    }

    /// <summary>Numbers of a setting, split by this sign.</summary>
    private int[] Numbers(string key, char sign) =>
        [.. (server.Content.Row<GongHuiXinXi>(key)?.value ?? "").Split(sign, StringSplitOptions.RemoveEmptyEntries).Select(static number => int.Parse(number, CultureInfo.InvariantCulture))];

    private GuildBuildRes Build(Player player, GuildBuildReq ask)
    {
        var guild = Demand(player.Role);
        if (ask.buildType != GuildBuildType.GBT.GUILD_DONATE)
        {
            throw new Refusal(Game.Status.GUILD_REACH_MAX_TASK_COUNT);
        }

        var today = Daily.Of(player, Donations);
        // A missing or empty setting gives no numbers, so the limit becomes 0 and a donation is
        // refused. With a limit of 3, Used may be 0, 1 or 2 here.
        if (today.Used >= Numbers("DonateTime", ';').FirstOrDefault())
        {
            throw new Refusal(Game.Status.GUILD_REACH_MAX_BUILD_COUNT);
        }

        // The count goes up only after Pay returns, so a payment that throws uses up no donation.
        player.Pay(Diamonds, Setting("Donate"));
        today.Used++;
        Reward(guild, player.Role);
        return new GuildBuildRes
        {
            buildType = ask.buildType,
            contribution = Shorten(player.Role.Own<GuildLife>().Contribution),
            fund = Shorten(guild.Fund),
            builtedCount = today.Used,
        };
    }

    /// <summary>What a donation brings to him and to all.</summary>
    internal void Reward(Guild guild, Role role)
    {
        // The pattern needs exactly two numbers: "10,5" gives 10 contribution and 5 fund. With any
        // other number of parts nothing is given and nothing is logged.
        if (Numbers("DonateReward", ',') is [var contribution, var fund])
        {
            server.Things.Give(role, ContributionItem, contribution);
            server.Things.Give(role, FundItem, fund);
            Note(guild, GuildLogType.GDLT.GuildBuild, role, fund);
        }
    }
}
