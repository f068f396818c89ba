using GameData;
using Practice;

namespace Game.Tests;

/// <summary>A member goes to the guild's fire, answers there, and has to leave when it is out.</summary>
[Trait("Takes", "long")]
public sealed class GuildFieldRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    static (server, role) => server.Feature<Guilds>().Found(role, "ours"))
{
    [Fact]
    public void ToTheFireAndBack()
    {
        Player.ClickInMenu("ButtonGuild");
        Player.WaitFor("the hours", () => Player.Sees("20:00--20:30"));
        SkipUntil(isOpen: true);
        MainTaskManager.Instance.IsOpenAgainOnEnable = true; // he was on an errand
        Player.Click("BtnActivity", "GuildUI");
        Player.Click("JoinBtn", "GuildActivityCenterUI");
        Player.WaitFor("the field", () => MySceneManager.Instance.IsCurrentGuildFieldScene && screen.Shows("TownUI"));
        Player.Step(120);
        Assert.False(screen.Shows("TownCountdownUI"));

        Player.Click("GuildAnswerBtn", "TownUI");
        GongHuiTiKu asked = null;
        Player.WaitFor("a question", () => (asked = DataReader<GongHuiTiKu>.DataList.Find(row => Player.Sees(row.question))) != null);
        Player.TypeInto("ChatSendInput", asked.answer[0]);
        Player.Click("BtnSend", "ChatUI");
        Player.WaitFor("what it brings", static () => GuildManager.Instance.MyMemberInfo.contribution == 5);
        Player.Click("BtnClose", "ChatUI");

        SkipUntil(isOpen: false);
        Player.WaitFor("the way home", () => !MySceneManager.Instance.IsCurrentGuildFieldScene && screen.Shows("TownUI"));
    }

    [Fact]
    public void WhoDissolvesHisGuildThereHasTheTownAgain()
    {
        Player.Click("btnSwitchBottom", "TownUI");
        SkipUntil(isOpen: true);
        EventDispatcher.Broadcast(CityManagerEvent.EnterGuildField);
        Player.WaitFor("the field", () => MySceneManager.Instance.IsCurrentGuildFieldScene && screen.Shows("TownUI"));
        Player.Click("ButtonGuild", "TownUI");
        Player.Click("InfoBtn", "GuildUI");
        Player.Click("BtnManager", "GuildHeadQuartersUI");
        Player.Click("quitBtn", "GuildSettingUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the town's map", () => !MySceneManager.Instance.IsCurrentGuildFieldScene && Player.Find("RadarRegion") != null);
    }

    private void SkipUntil(bool isOpen) => server.SkipUntil(server => server.Feature<GuildField>().IsOpen == isOpen, TimeSpan.FromMinutes(5));
}
