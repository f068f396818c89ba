using Game;
using Package;
using Practice;
using Action = System.Action;

namespace ViewGallery;

/// <summary>In the middle of a match: the others hold the great mine, and it is close.</summary>
internal sealed class GuildMineSamples : ISamples
{
    private const int MatchTime = 20; // seconds

    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["GuildWarInfoUI"] = static () => Open("GuildWarInfoUI"),
        ["GuildWarInfoUI.Members"] = static () => Open("GuildWarInfoUI", static () => GuildWarInfoUI.Instance!.FindTransform("MyGuildInfoBtn").GetComponent<ButtonCustom>()!.OnPointerClick(new Engine.PointerEvent())),
        ["MineAndReportUI"] = static () => Open("MineAndReportUI", static () => MineAndReportUI.Instance!.ShowMine(true)),
        ["MineAndReportUI.Reports"] = static () => Open("MineAndReportUI", static () =>
        {
            MineAndReportUI.Instance!.ShowMine(false);
            MineAndReportUI.Instance.ShowReport(true);
        }),
        ["GuildWarResultUI"] = static () => Open("GuildWarResultUI", static () => GuildWarResultUI.Instance!.RefreshUI(new GuildMatchResultNty
        {
            winnerId = GuildWarManager.Instance.MyGuildID,
            guildInfos =
            {
                new GuildMatchResultNty.GuildInfo { guildId = GuildWarManager.Instance.MyGuildID, guildName = GuildWarManager.Instance.MyGuildName, teamNum = 6, totalFighting = 42600, totalResource = 2010 },
                new GuildMatchResultNty.GuildInfo { guildId = 7, guildName = "不急堂", teamNum = 6, totalFighting = 45100, totalResource = 1835 },
            },
        })),
    };

    private static void Open(string view, Action then = null) => GuildSamples.Open("GuildUI", then: () =>
    {
        UIManagerControl.Instance.HideUI("GuildUI");
        Samples.Server.Do(Fight);
        Samples.When(static () => GuildWarManager.Instance.ReportCache.Count > 1, () =>
        {
            UIManagerControl.Instance.OpenUI(view);
            then?.Invoke();
        });
    });

    private static void Fight(PracticeServer server)
    {
        var player = server.Players[0];
        var guilds = server.Feature<Guilds>();
        var (ours, theirs) = (guilds.Of(player.Role)!, guilds.All.First(guild => guild != guilds.Of(player.Role)));
        var match = new GuildWarMatch(server, ours, theirs, server.Time.Second + MatchTime);
        server.Feature<GuildWarCity>().LetIn(player, match, ours).Resources = 185;
        server.Time.After(TimeSpan.FromSeconds(MatchTime), () => match.End());
        var push = new GuildWarLoginPush { bornPointId = GuildWarMatch.LeftBase, guildId2Name = { new GuildId2Name { guildId = theirs.Id, guildName = theirs.Name } } };
        player.Tell(push);
        player.Tell(new GuildWarRoleResourceNty { totalResource = 185, killCount = 4 });
        player.Tell(new GuildWarLogNty { ChinesexId = 794020, Parameters = { theirs.Name, "大金矿" } });
        player.Tell(new GuildWarLogNty { ChinesexId = 794021, Parameters = { "江南客", "3" } });
        player.Tell(new GuildWarLogNty { ChinesexId = 794020, Parameters = { ours.Name, "听风矿" } });
    }
}
