using Practice;

namespace Game.Tests;

/// <summary>Two real clients talk.</summary>
[Trait("Takes", "long")]
public sealed class ChatRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    (server, ann) =>
    {
        server.World.Roles.Add(new Practice.Role { Id = Bea, Account = "bea", Name = "bea", Career = 7, Map = Towns.First, Level = 20 });
        server.Things.Give(ann, Sword, 1);
    })
{
    private const int Bea = 2;
    private const int Sword = 401004;

    [Fact]
    public void WhatOneSaysTheOtherReads()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        CallForMembers();
        bea.Do("click Background ChatTipUI");
        bea.Do("click ChannelTeamOrg ChatUI");
        bea.Do("click Button2Touch ChatUI");
        TakeIn();

        screen.Player.Click("Background", "ChatTipUI");
        bea.Do("click ChannelAll ChatUI");
        Say("有人吗", "CCV2World");
        bea.Do("see 有人吗");
        Answer("在的", "CCV2World");

        screen.Player.Click("ChannelTeam", "ChatUI");
        Say("走吗", "CCV2Team");
        bea.Do("click ChannelTeam ChatUI");
        bea.Do("see 走吗");
        Answer("走", "CCV2Team");

        screen.Player.Click("ChannelAll", "ChatUI");
        screen.Player.Click((RectTransform)screen.Player.FindText("在的", "CCV2World").GetComponentInParent<ChatInfo2Channel>().FindTransform("Sender"));
        screen.Player.ClickText("私 聊", "PopButtonsAdjustUI");
        Say("悄悄话", "CCV2Private");
        bea.Do("click ChannelPrivate ChatUI");
        bea.Do("see 悄悄话");

        ShowSword();
        Say("刚出的", "CCV2Private");
        bea.Do("click Button2Touch ChatUI");
        bea.Do("see " + GameDataUtils.GetItemName(Sword, false));
        Complaints.None(server.Log.BrokenRules);

        void Answer(string words, string channel)
        {
            bea.Do("type ChatSendInput " + words);
            bea.Do("click BtnSend ChatUI");
            WaitFor(words, channel);
        }
    }

    private void ShowSword()
    {
        screen.Player.Click("BtnShow", "ChatUI");
        screen.Player.Click("Frame", "RevealPackUI");
        UIManagerControl.Instance.HideUI("RevealPackUI");
    }

    private void CallForMembers()
    {
        TeamBasicManager.Instance.SendOrganizeTeamReq(Package.DungeonType.ENUM.MultiPvp, null, 0);
        screen.Player.Click("WorldRecruiteBtn", "TeamBasicUI");
        screen.Player.Click("CloseBtn", "TeamBasicUI");
    }

    private void TakeIn()
    {
        screen.Player.WaitFor("who wants to join", () => TeamBasicManager.Instance.AskForJoinTeamList.Count == 1);
        TeamBasicManager.Instance.SendLeaderProcessAppointReq(Bea, true);
        screen.Player.WaitFor("the mate", () => TeamBasicManager.Instance.MyTeamData.TeamRoleList.Count == 2);
    }

    private void Say(string words, string channel)
    {
        screen.Player.TypeInto("ChatSendInput", words);
        screen.Player.Click("BtnSend", "ChatUI");
        WaitFor(words, channel);
    }

    private void WaitFor(string words, string channel) => screen.Player.WaitFor(words, () => screen.Player.FindText(words, channel) is not null);
}
