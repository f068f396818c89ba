using Practice;

namespace Game.Tests;

/// <summary>Two real clients talk.</summary>
[Trait("Takes", "long")]
public sealed class ChatRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    (server, _) => server.World.Roles.Add(new Practice.Role { Id = 2, Account = "bea", Name = "bea", Career = 7, Map = Towns.First, Level = 20 }))
{
    [Fact]
    public void WhatOneSaysTheOtherReads()
    {
        using var bea = new OtherPlayer(screen, server.Web.Address.ToString(), "bea");
        screen.Player.Click("Background", "ChatTipUI");
        Say("有人吗");
        bea.Do("see 有人吗");
        bea.Do("click Background ChatTipUI");
        bea.Do("type ChatSendInput 在的");
        bea.Do("click BtnSend ChatUI");
        screen.Player.WaitFor("the answer", () => screen.Player.FindText("在的", "CCV2World") is not null);
    }

    private void Say(string words)
    {
        screen.Player.TypeInto("ChatSendInput", words);
        screen.Player.Click("BtnSend", "ChatUI");
        screen.Player.WaitFor("the own words", () => screen.Player.FindText(words, "CCV2World") is not null);
    }
}
