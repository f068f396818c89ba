using Play;

namespace Game.Tests;

/// <summary>The book shows the bosses, follows one and leads to it.</summary>
[Trait("Takes", "long")]
public sealed class BossBookRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Practice.Towns.First })
{
    private const int Forest = 10002;

    [Fact]
    public void TheBookLeadsToABoss()
    {
        PrefsExt.SetBool($"FirstArrival{Id}_{Forest}", true); // or a film would show it around first
        Do(role => role.Own<Practice.QuestLog>().Main = 100309);
        Player.Click("BossBook", "TownUI");
        Player.WaitFor("the scorpion", () => Player.Sees(Words.Of(703107)) && Player.Sees(Words.Of(517515)));
        var other = BossBookManager.Instance.GetBossItemInfo(103);
        other.ClearInfo();
        News.Hear(new Package.BossLabelInfoNty { labelId = { 103 } });
        Player.WaitFor("news of one that isn't chosen", () => other.survivalBossCount > 0);
        Player.Click("TrackOn");
        Player.WaitFor("the server to know it", static () => BossBookManager.Instance.GetBossItemInfo(101).trackFlag);
        Player.Click("BtnBoss", "BossBookBossBtn1");
        Player.Click("BtnGo");
        Player.WaitFor("the question", () => Player.Sees(Words.Of(505106)));
        Player.Click("BtnLeft", "DialogBoxUI");
        Player.Click("BtnBoss", "BossBookBossBtn0");
        Player.Click("BtnGo");
        Player.WaitFor("the boss", () => WildBossManager.Instance.IsWaitForUI && Player.Find("WildBossBubble") is not null);
        Player.WaitFor("the end of the walk", static () => !EntityWorld.Instance.EntSelf.IsNavigating);
    }
}
