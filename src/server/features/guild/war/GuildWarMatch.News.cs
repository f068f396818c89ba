namespace Practice;

/// <summary>What those who are there hear of it, each as seen from his own guild.</summary>
public sealed partial class GuildWarMatch
{
    private const int MineTaken = 794020;
    private const int Streak = 794021;

    /// <summary>So many beaten one after the other are worth a report.</summary>
    private const int StreakStep = 3;

    // Where a member is, as lists tell it; others are numbers of mines.
    private const int InCity = 0;
    private const int Lying = -1;

    internal IEnumerable<GuildId2Name> Guilds =>
        [new GuildId2Name { guildId = Left.Id, guildName = Left.Name }, new GuildId2Name { guildId = Right.Id, guildName = Right.Name }];

    /// <summary>All that somebody needs to know who comes into the city.</summary>
    internal void TellAll(Player player, GuildWarFighter fighter)
    {
        player.Tell(new GuildWarMatchEndNty { endUtc = EndUtc });
        player.Tell(DescribeState(fighter));
        player.Tell(DescribeMines(fighter.Guild));
        player.Tell(DescribeResources());
        player.Tell(DescribeResources(fighter));
    }

    internal GuildWarSceneRoleInfoNty DescribeState(GuildWarFighter fighter) => new() { hp = HpOf(fighter), reliveCD = fighter.IsUp ? -1 : fighter.UpAt };

    /// <summary>-1 for who is unhurt.</summary>
    internal long HpOf(GuildWarFighter fighter) => fighter.Health >= 1 ? -1 :
        (long)(server.Growth.Of(fighter.Role).Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend) * fighter.Health);

    /// <param name="mine">-1 for the own guild, wherever they are</param>
    internal GetMemberInGuildWarRes List(Guild guild, int mine)
    {
        var answer = new GetMemberInGuildWarRes { inResourceId = mine };
        foreach (var fighter in fighters.Values.Where(fighter => fighter.IsThere && (mine < 0 ? fighter.Guild == guild : fighter.Mine == mine && fighter.IsUp)))
        {
            (fighter.Guild == guild ? answer.myMembersInfo : answer.faceMembersInfo).Add(new MemberInGuildScene
            {
                memberInfo = server.Feature<Guilds>().Describe(fighter.Guild.Find(fighter.Role.Id) ?? new GuildMember { Role = fighter.Role.Id }, fighter.Role),
                resValue = fighter.Resources,
                status = !fighter.IsUp ? Lying : fighter.Mine == 0 ? InCity : fighter.Mine,
            });
        }
        return answer;
    }

    private string NameOf(GuildWarMine mine) => server.Content.Text(server.Content.Row<JunTuanZhanCaiJi>(mine.Id)?.Name ?? 0);

    private IEnumerable<(Player Player, GuildWarFighter Fighter)> Players =>
        fighters.Values.Select(fighter => (Player: PlayerOf(fighter)!, Fighter: fighter)).Where(static one => one.Player != null);

    private void TellState()
    {
        var held = DescribeResources();
        foreach (var (player, fighter) in Players)
        {
            player.Tell(DescribeMines(fighter.Guild));
            player.Tell(held);
        }
    }

    private void Report(int text, params ReadOnlySpan<string> parts)
    {
        var news = new GuildWarLogNty { ChinesexId = text };
        news.Parameters.AddRange(parts);
        foreach (var (player, _) in Players)
        {
            player.Tell(news);
        }
    }

    private void TellProgress(GuildWarMine mine)
    {
        foreach (var player in mine.Fight?.Players ?? [])
        {
            player.Tell(DescribeProgress(mine));
        }
    }

    private static void TellRiches(GuildWarMine mine)
    {
        foreach (var player in mine.Fight?.Players ?? [])
        {
            player.Tell(new GuildWarMultiRewardCountdownNty { countdownSec = mine.Rich });
        }
    }

    private void TellResult()
    {
        var result = new GuildMatchResultNty { winnerId = winner!.Id };
        foreach (var guild in new[] { Left, Right })
        {
            var people = fighters.Values.Where(fighter => fighter.Guild == guild).Select(static fighter => fighter.Role).ToList();
            result.guildInfos.Add(new GuildMatchResultNty.GuildInfo
            {
                guildId = guild.Id,
                guildName = guild.Name,
                teamNum = people.Count,
                totalFighting = people.Sum(role => Keenness.PowerOf(server, role)),
                totalResource = ResourcesOf(guild),
            });
        }
        foreach (var (player, fighter) in Players)
        {
            if (fighter.Mine != 0)
            {
                player.Tell(new GuildBattleWarResultNty { hp = 1, battleEnd = true }); // nobody falls any more
            }
            player.Tell(result);
        }
    }

    private static GuildWarGrabProcessNty DescribeProgress(GuildWarMine mine) => new() { grabGuildId = mine.Taker?.Id ?? 0, grabProcess = mine.Progress };

    private GuildWarResBriefNty DescribeMines(Guild guild)
    {
        var news = new GuildWarResBriefNty();
        news.guildWarResBrief.Add(new GuildWarResBriefNty.GuildWarResBrief
        {
            myMemberCount = fighters.Values.Count(fighter => fighter.IsThere && fighter.Guild == guild),
            faceMemberCount = fighters.Values.Count(fighter => fighter.IsThere && fighter.Guild != guild),
        });
        news.guildWarResBrief.AddRange(mines.Select(mine => new GuildWarResBriefNty.GuildWarResBrief
        {
            resourceId = mine.Id,
            myMemberCount = At(mine, guild).Count,
            faceMemberCount = At(mine, Other(guild)).Count,
            ownerGuildId = mine.Owner?.Id ?? 0,
        }));
        return news;
    }

    private GuildWarResourceInfoNty DescribeResources()
    {
        var news = new GuildWarResourceInfoNty();
        news.guildResourceInfo.AddRange(new[] { Left, Right }.Select(guild => new GuildWarResourceInfoNty.GuildResourceInfo { guildId = guild.Id, resource = ResourcesOf(guild) }));
        return news;
    }

    private static GuildWarRoleResourceNty DescribeResources(GuildWarFighter fighter) =>
        new() { totalResource = fighter.Resources, fieldResource = fighter.ResourcesHere, killCount = fighter.Kills };
}
