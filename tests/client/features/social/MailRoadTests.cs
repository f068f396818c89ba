using Package;
using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class MailRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    static (server, role) =>
    {
        server.Feature<Mails>().Send(role, "A gift", "For you", [new Enclosure(Pill, 2)]);
        server.Feature<Mails>().Send(role, "News", "Nothing new", []);
    })
{
    private const int Pill = 20011;

    /// <summary>The link breaks when the server has the request but the client no answer.</summary>
    [Fact]
    public void WhatLiesInALetterArrivesOnceThoughTheLinkBreaks()
    {
        var isBroken = false;
        screen.BreaksLinks = true;
        Do((server, _) => server.Answers.Asked += (player, request) =>
        {
            if (request is DrawMailAttachReq && !isBroken)
            {
                isBroken = true;
                player.Data!.Link!.Close();
            }
        });
        Player.WaitFor("the dot on the closed row", () => Player.Find("MorePoint", "TownUI") is not null);
        Player.Click("btnSwitch", "TownUI");
        Player.Click("Mail", "TownUI");
        Player.WaitFor("the letter that holds something", () => Player.WordsOf("MailTitle") == "A gift");
        Player.Click("MailBtn1", "MailUI");
        Player.WaitFor("the other letter", () => Player.WordsOf("MailTitle") == "News");
        Assert.True(isBroken);
        Assert.Equal(2, BackpackManager.Instance.OnGetGoodCount(Pill));
        Do((server, role) => Assert.Equal(2, server.Things.Count(role, Pill)));

        Player.Click("MailBtn1", "MailUI");
        Player.WaitFor("an empty box", () => Player.Sees(Words.Of(502075)));
    }

    [Fact]
    public void ThrowsAwayTheLetterThatIsShown()
    {
        Do(static (server, role) => server.Feature<Mails>().Send(role, "More", "Not read yet", []));
        LinkNavigationManager.OpenMailUI();
        Player.WaitFor("the letter that holds something", () => Player.WordsOf("MailTitle") == "A gift");
        Player.Click(Player.FindText("News", "MailUI"));
        Player.WaitFor("the other letter", () => Player.WordsOf("MailTitle") == "News");
        server.Data.Faults.Delay = TimeSpan.FromSeconds(1);
        Player.Click(Player.FindText("More", "MailUI"));
        Player.Click("MailBtn1", "MailUI");
        Player.WaitFor("the letter that was chosen", () => Player.WordsOf("MailTitle") == "More" && MailManager.Instance.MailInformations.Count == 2);
        Assert.Equal(["A gift", "More"], MailManager.Instance.MailInformations.Select(static mail => mail.mailInfo.title).Order());
    }
}
