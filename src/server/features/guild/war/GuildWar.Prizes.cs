using System.Globalization;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Practice;

/// <summary>What the champions wear for a week, what they get each day, and what all others get for having been in the war.</summary>
public sealed partial class GuildWar
{
    private const int Champions = 1;

    // Places of those who lose the final, the second match and the first.
    private static readonly int[] Places = [2, 3, 5];

    private const string GiftOfDay = "gift of the guild war";
    private const uint Letter = 7931;

    /// <summary>A row of the news of the world.</summary>
    private const int News = 101;

    private JunTuanZhanJiangLi? Prize => server.Content.Row<JunTuanZhanJiangLi>(Champions);

    public bool IsOfChampions(int title) => title != 0 && title == Prize?.Title;

    public bool IsOfChampions(Role role, ShiZhuangXiTong fashion) => Prize is { } prize && FineryOf(role, prize).Contains(fashion);

    private void RegisterPrizes(Answers on)
    {
        on.Entered += Dress;
        on.NewDay += (player, _) => TellPrize(player);
        on.Request<GetGuildWarChampionReq, GetGuildWarChampionRes>((_, _) => Book.Champion);
        on.Request<GetGuildWarChampionDailyPrizeReq, GetGuildWarChampionDailyPrizeRes>(Claim);
    }

    /// <summary>The refusal for who can't have the gift of the day; 0 for who can.</summary>
    private int RefusalOf(Player player) =>
        Guilds.Of(player.Role) is not { } guild || guild.Id != Book.ChampionId ? Status.GUILD_WAR_NOT_CHAMPION_MEMBER
        : !IsChampion(player.Role) ? Status.GUILD_WAR_DAILY_PRIZE_TIME_LIMIT
        : Book.Step is > GWTS.NORMAL and < GWTS.FINAL_MATCH_END ? Status.GUILD_WAR_NO_PRIZE_WEEK_DAY
        : Daily.Of(player, GiftOfDay).Used > 0 ? Status.GUILD_WAR_HAS_GOT_DAILY_PRIZE
        : 0;

    private bool IsChampion(Role role) => Guilds.Of(role) is { } guild && guild.Id == Book.ChampionId && guild.Find(role.Id)!.Joined <= Book.Crowned;

    private void TellPrize(Player player) => player.Tell(new GuildWarMisNty { championDailyPrize = RefusalOf(player) == 0 });

    private GetGuildWarChampionDailyPrizeRes Claim(Player player, GetGuildWarChampionDailyPrizeReq ask)
    {
        int refused = RefusalOf(player);
        if (refused != 0 || Prize is not { } prize)
        {
            throw new Refusal(refused);
        }

        var answer = new GetGuildWarChampionDailyPrizeRes { itemInfo = { player.Give(prize.reward.Select(static gift => (gift.key, (long)gift.value))) } };
        Daily.Of(player, GiftOfDay).Used++;
        return answer;
    }

    /// <summary>The final is over.</summary>
    private void Crown()
    {
        if (Find(Book.ThisWeek.third2Infos.Find(static pair => pair.winnerId != 0)?.winnerId ?? 0) is not { } guild)
        {
            return;
        }

        var captain = server.World.Find(guild.Chairman.Role);
        Book.Champion = new GetGuildWarChampionRes
        {
            guildName = guild.Name,
            winnerTimes = guild.Id == Book.ChampionId ? Book.Champion.winnerTimes + 1 : 1,
            captainName = captain?.Name ?? "",
            career = captain?.Career ?? 0,
            titleName = server.Content.Text(server.Content.Row<ChengHao>(Prize?.Title ?? 0)?.nameId ?? 0),
            titleCD = schedule.Begin(Book.Week + 1, GWTS.FINAL_MATCH_END) ?? 0,
        };
        (Book.ChampionId, Book.Crowned) = (guild.Id, LastMatchOf(Champions));
        Rank(guild);
        Pay();
        DressPeople(guild);
        foreach (var player in Guilds.Players(guild).ToList())
        {
            Dress(player);
        }
        server.Feature<WorldNews>().Tell(News, new DetailInfo { label = guild.Name });
    }

    private void Rank(Guild champion)
    {
        foreach (var guild in Guilds.All)
        {
            guild.WarRank = guild == champion ? Champions
                : IsIn(Book.ThisWeek.third2Infos, guild) ? Places[0]
                : IsIn(Book.ThisWeek.second4Infos, guild) ? Places[1]
                : IsIn(Book.ThisWeek.first8Infos, guild) ? Places[2]
                : 0;
        }
    }

    private static bool IsIn(List<GuildVsInfo> pairs, Guild guild) => pairs.Exists(pair => pair.guildsInfo.Exists(other => other.guildId == guild.Id));

    /// <summary>The second in which the last match of the guild at that place began. Who has joined it later had no part in it.</summary>
    private int LastMatchOf(int place) => schedule.Begin(Book.Week, Places.IndexOf(place) switch
    {
        2 => GWTS.HALF_MATCH1_BEG,
        1 => GWTS.HALF_MATCH2_BEG,
        _ => GWTS.FINAL_MATCH_BEG,
    }) ?? server.Time.Second;

    /// <summary>Everybody of the eight, by the place of his guild.</summary>
    private void Pay()
    {
        foreach (var guild in Guilds.All.Where(static guild => guild.WarRank > 0))
        {
            int rule = server.Content.All<JunTuanZhanJiangLi>().Where(row => row.Ranking <= guild.WarRank).MaxBy(static row => row.Ranking)?.PartakeReward ?? 0;
            int began = LastMatchOf(guild.WarRank);
            foreach (var role in Guilds.People(guild).Where(role => role.IsPlayed && guild.Find(role.Id)!.Joined <= began))
            {
                server.Feature<Mails>().Send(role, Letter, guild.Name, $"{guild.WarRank}", server.Drops.Roll(role, rule).Select(static gift => new Enclosure(gift.Item, gift.Count)));
            }
        }
    }

    /// <summary>Title, costume, weapon and wings, until others are champions. Who was away gets them when he comes.</summary>
    private void Dress(Player player)
    {
        int left = Book.Champion.titleCD - server.Time.Second;
        var honours = player.Role.Own<GuildWarHonours>();
        if (left <= 0 || honours.Crowned == Book.Crowned || !IsChampion(player.Role) || Prize is not { } prize)
        {
            return;
        }

        honours.Crowned = Book.Crowned;
        server.Feature<Titles>().Give(player, prize.Title, Book.Champion.titleCD);
        foreach (var fashion in FineryOf(player.Role, prize))
        {
            server.Feature<Fashions>().Give(player, fashion.ID, left);
        }
    }

    /// <summary>Practice people wear it at once, and those of the last champions no longer.</summary>
    private void DressPeople(Guild champion)
    {
        if (Prize is not { } prize)
        {
            return;
        }
        foreach (var role in server.World.Roles.Where(role => !role.IsPlayed && (champion.Find(role.Id) != null || WearsAny(role, prize))))
        {
            var (titles, worn) = (role.Own<OwnedTitles>(), role.Own<OwnedFashions>().Worn);
            bool isChampion = champion.Find(role.Id) != null;
            titles.Worn = isChampion ? prize.Title : titles.Worn == prize.Title ? 0 : titles.Worn;
            foreach (var fashion in FineryOf(role, prize))
            {
                if (isChampion)
                {
                    worn[fashion.kind] = fashion.ID;
                }
                else if (worn.GetValueOrDefault(fashion.kind) == fashion.ID)
                {
                    worn.Remove(fashion.kind);
                }
            }
            server.Feature<Towns>().ShowAnew(role);
        }
    }

    private bool WearsAny(Role role, JunTuanZhanJiangLi prize) =>
        role.Own<OwnedTitles>().Worn == prize.Title || FineryOf(role, prize).Any(fashion => role.Own<OwnedFashions>().Worn.GetValueOrDefault(fashion.kind) == fashion.ID);

    /// <summary>What the prize has for a career: "career:costume,…,weapon;…" and "career:wing;…", all of them items.</summary>
    private IEnumerable<ShiZhuangXiTong> FineryOf(Role role, JunTuanZhanJiangLi prize) =>
        $"{prize.Clothes};{prize.wing}".Split(';')
            .Select(static entry => entry.Split(':', ','))
            .Where(entry => entry[0] == role.Career.ToString(CultureInfo.InvariantCulture))
            .SelectMany(static entry => entry.Skip(1))
            .Select(item => server.Content.Row<Items>(int.Parse(item, CultureInfo.InvariantCulture))?.fashionId)
            .Select(id => id == null ? null : server.Content.Row<ShiZhuangXiTong>(id))
            .OfType<ShiZhuangXiTong>();
}
