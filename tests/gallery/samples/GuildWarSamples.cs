/*
 * Sets the practice server's war book to a given step with pairings and a champion, tells the
 * client of the step, and opens the view once the client has taken it in. Open does this for the
 * three samples, which differ only in view and step, and Play turns a row of guilds into decided
 * matches.
 */
using Game;
using Package;
using Practice;
using Action = System.Action;
using GWTS = Package.GuildWarTimeStep.GWTS;

namespace ViewGallery;

/// <summary>The week of the guilds' war: before the eight are chosen, in the middle of it, and its champions.</summary>
internal sealed class GuildWarSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GuildWarVSInfoUI"] = static () => Open("GuildWarVSInfoUI", GWTS.HALF_MATCH2_BEG),
        ["GuildWarVSInfoUI.Busiest"] = static () => Open("GuildWarVSInfoUI", GWTS.NORMAL),
        ["GuildWarRewardUI"] = static () => Open("GuildWarRewardUI", GWTS.FINAL_MATCH_END),
    };

    private static void Open(string view, GWTS step)
    {
        Samples.Server.Do(server =>
        {
            // The pairings below index guilds 0 to 7, so at least eight must exist by then.
            server.Feature<People>().Wake(60);
            var (player, book) = (server.Players[0], server.World.Own<GuildWarBook>());
            (book.Step, book.ThisWeek) = (step, new WeekVsInfosRes());
            var guilds = server.Feature<Guilds>().All.Take(8).Select((guild, index) => new GuildParticipantInfo { guildId = guild.Id, name = guild.Name, rank = index + 1 }).ToList();
            Play(book.ThisWeek.first8Infos, guilds[0], guilds[7], guilds[3], guilds[4], guilds[1], guilds[6], guilds[2], guilds[5]);
            Play(book.ThisWeek.second4Infos, guilds[7], guilds[3], guilds[1], guilds[2]);
            // Play writes a winner for each pair, so the first match of the second round has its
            // winner's id set back to 0 afterwards.
            book.ThisWeek.second4Infos[0].winnerId = 0;
            var captain = server.World.Roles.Last(static role => !role.IsPlayed);
            // The title's end is counted from the server's present second, so it lies ahead
            // whenever the sample is opened.
            book.Champion = new GetGuildWarChampionRes { guildName = "三更灯火", winnerTimes = 3, captainName = captain.Name, career = 8, titleCD = server.Time.Second + 500_000 };
            player.Tell(new GuildWarStepNty { step = step });
        });
        // The step is told last, after the book is filled, and the view waits for the manager to
        // show it.
        Samples.When(() => GuildWarManager.Instance.GuildWarTimeStep == step, () => UIManagerControl.Instance.OpenUI(view));
    }

    /// <summary>Two by two; the second of a pair has won.</summary>
    private static void Play(List<GuildVsInfo> matches, params GuildParticipantInfo[] guilds)
    {
        // Needs an even number of guilds: Chunk would leave the last one alone, and pair[1] would
        // then throw.
        foreach (var pair in guilds.Chunk(2))
        {
            var match = new GuildVsInfo { winnerId = pair[1].guildId };
            match.guildsInfo.AddRange(pair);
            matches.Add(match);
        }
    }
}
