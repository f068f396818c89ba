/*
 * Checks what two players, ann and bob, can do to and for each other: friendship and blocks, talk,
 * teams, letters and rankings. Most tests send requests through the two clients and read answers
 * and pushes back, while Server.Do changes the server's state directly where the wire would be a
 * detour. What the server pushes waits at a client until it is read, so a test calls ReadAll
 * before it looks for something new. Time moves only by Step and Skip, which the tests use to
 * reach time limits, days and weeks. The last test leaves the shared server alone and starts two
 * of its own on one world file.
 */
using Game;
using Package;
using BR = Package.BuddyRelation.BR;

namespace Practice.Tests;

/// <summary>Friends, letters and the week's points, as the server keeps them.</summary>
public sealed class SocialTests : ServerTest
{
    private const int Pill = 20011;
    private const int RenameCard = 20061;
    private const int NoLongerThere = 29999;

    private readonly WireClient ann;
    private readonly WireClient bob;

    public SocialTests()
    {
        // The order matters: Ann and Bob below are found by their place in Server.Players.
        ann = Come("ann");
        bob = Come("bob");
    }

    private Role Ann => Server.Players[0].Role;

    private Role Bob => Server.Players[1].Role;

    /// <summary>
    /// Goes through Server.Players at each use, so it needs ann to be in her place there. A test in
    /// which she leaves takes the list into a local first.
    /// </summary>
    private List<Letter> Letters => Ann.Own<LetterBox>().Letters;

    [Fact]
    public void WhoIsBlockedIsNoLongerHeardAndCantComeBack()
    {
        ann.Send(new AddBuddyReq { id = Bob.Id });
        ann.Expect<AddBuddyRes>();
        Assert.Equal(Ann.Id, bob.Expect<MakeFriendsNotify>().info.id);
        bob.Send(new ApproveApplicantReq { id = Ann.Id });
        bob.Expect<ApproveApplicantRes>();
        // Each side keeps its own opinion, and an approval sets both.
        Assert.Equal((BR.Buddy, BR.Buddy), (Opinion(Ann, Bob), Opinion(Bob, Ann)));
        ann.Send(new AddBuddyReq { id = Bob.Id });
        ann.Expect<AddBuddyRes>(Status.BUDDY_EXIST);

        ann.Send(new MoveToBlackListReq { id = Bob.Id });
        // The block is laid over the friendship and doesn't end it: Buddy becomes BuddyBlack.
        Assert.Equal(BR.BuddyBlack, ann.Expect<MoveToBlackListRes>().relation);
        // Empties what ann has been sent so far, so that the check below sees only what comes
        // after Bob's talk.
        ann.ReadAll();
        Server.Do(() => Server.Feature<Talks>().Tell(Bob, ChannelType.CT.SingleWorld, new ArticleContent { text = "hello?" }));
        // Bob's own copy proves that the talk went out; otherwise ann's silence would prove
        // nothing.
        bob.Expect<ChatNotify>();
        Assert.DoesNotContain(ann.ReadAll(), static frame => frame.OpCode == ChatNotify.OP);

        ann.Send(new DelBuddyReq { id = Bob.Id });
        ann.Expect<DelBuddyRes>();
        // Ending the friendship makes strangers of both, but ann's block stays: BuddyBlack becomes
        // StrangerBlack, while Bob's Buddy becomes Stranger.
        Assert.Equal((BR.StrangerBlack, BR.Stranger), (Opinion(Ann, Bob), Opinion(Bob, Ann)));
        bob.Send(new AddBuddyReq { id = Ann.Id });
        bob.Expect<AddBuddyRes>(Status.YOU_ARE_IN_BLACK_LIST);
    }

    [Fact]
    public void WhoBlocksSomebodyAfterAskingHimStaysWithTheBlock()
    {
        ann.Send(new AddBuddyReq { id = Bob.Id });
        ann.Expect<AddBuddyRes>();
        ann.Send(new MoveToBlackListReq { id = Bob.Id });
        ann.Expect<MoveToBlackListRes>();
        // Ann's request is still waiting at Bob's when she blocks him. Approving it must not turn
        // her block into a friendship.
        bob.Send(new ApproveApplicantReq { id = Ann.Id });
        bob.Expect<ApproveApplicantRes>(Status.YOU_ARE_IN_BLACK_LIST);
        Assert.Equal((BR.StrangerBlack, BR.Stranger), (Opinion(Ann, Bob), Opinion(Bob, Ann)));
    }

    [Fact]
    public void WhoIsBlockedCantComeWithATeamEither()
    {
        // Set on ann's side only, which is enough: the server asks the opinion of the one who is
        // to be met, not that of the one who comes.
        Server.Do(() => Ann.Own<Acquaintances>().All[Bob.Id] = BR.BuddyBlack);
        bob.Send(new InvitePartnerReq { roleId = Ann.Id });
        bob.Expect<InvitePartnerRes>(Status.YOU_ARE_IN_BLACK_LIST);
        ann.Send(new OrganizeTeamReq());
        // The argument is worked out first, so ann's team exists, and its id is known, before
        // bob's request is sent.
        bob.Send(new AppointJoinTeamInfoReq { teamId = ann.Expect<OrganizeTeamRes>().teamId });
        bob.Expect<AppointJoinTeamInfoRes>(Status.YOU_ARE_IN_BLACK_LIST);
    }

    [Fact]
    public void FriendsWriteUntilTheyAreBlocked()
    {
        var cai = new Role { Id = 99, Name = "Cai", Career = 4, Level = 1 };
        Server.Do(() =>
        {
            // Cai has no client; being among the world's roles and ann's friends is enough for him
            // to write.
            Server.World.Roles.Add(cai);
            Ann.Own<Acquaintances>().All[cai.Id] = BR.Buddy;
        });
        // Exactly one letter a day for twelve days, and none from anybody else, or the sequences
        // would differ.
        Assert.Equal(Enumerable.Repeat("Cai的来信", 12), LettersOf(12));
        Server.Do(() => Ann.Own<Acquaintances>().All[cai.Id] = BR.BuddyBlack);
        Assert.Empty(LettersOf(2));

        // Empties the box before each day, so that each title is counted for the day it came. The
        // spread runs through all days during the call, so they have passed before the caller goes
        // on to change the relation.
        IEnumerable<string> LettersOf(int days) => [.. Enumerable.Range(0, days).SelectMany(_ =>
        {
            Letters.Clear();
            Server.Skip(TimeSpan.FromDays(1));
            return Letters.Select(static letter => letter.Title).ToList();
        })];
    }

    [Fact]
    public void WhoseLinkIsLongGoneIsAwayThoughHisPlaceIsKept()
    {
        bob.Leave();
        // A lost link doesn't make him unreachable at once. That takes some time, here four steps
        // of 10.
        Assert.True(Server.IsReachable(Bob));
        for (int i = 0; i < 4; i++)
        {
            ann.ReadAll();
            Server.Step(10);
        }
        // Being in Server.Players is therefore no sign of being online: he still has his place,
        // yet friends see him as away and private talk to him is refused.
        Assert.Equal(2, Server.Players.Count);
        Assert.False(Server.Feature<Friends>().Describe(Ann, Bob).online);
        ann.Send(new TalkReq { audiences = { new Audience { type = ChannelType.CT.Private, id = Bob.Id } }, content = new ArticleContent { text = "hello?" } });
        ann.Expect<TalkRes>(Status.ROLE_OFFLINE);
    }

    [Fact]
    public void WhatSomebodyIsToldWhoHasJustGoneHeHearsOnceWhenHeIsBack()
    {
        bob.Leave();
        // Bob's link is gone, but not for long enough to count as away, so the talk is accepted
        // and has to be kept for him.
        ann.Send(new TalkReq { audiences = { new Audience { type = ChannelType.CT.Private, id = Bob.Id } }, content = new ArticleContent { text = "hello?" } });
        ann.Expect<TalkRes>();
        Server.Step(400); // his role has left
        // The block ends this link before the next one begins. The first must find the talk and
        // the second must not, which shows that it is dropped once delivered.
        using (var next = WireClient.InGame(Server, "bob"))
        {
            Assert.Equal("hello?", next.Expect<ChatNotify>().msgs.Single().content.text);
        }
        using var last = WireClient.InGame(Server, "bob");
        Assert.DoesNotContain(last.ReadAll(), static frame => frame.OpCode == ChatNotify.OP);
    }

    [Fact]
    public void AnotherNameIsSeenByThoseAround()
    {
        Server.Do(() =>
        {
            Server.Players[0].Did(DeedKind.SystemUsed, SystemID.PVP); // leads, and stands in town
            Server.Things.Give(Ann, RenameCard);
        });
        // Clears the pushes that the lead and the arrival in town have caused, so that the two
        // below come from the new name.
        bob.ReadAll();
        ann.Send(new RoleReNameReq { newName = "anna" });
        ann.Expect<RoleReNameRes>();
        Assert.Equal("anna", bob.Expect<MapObjEnterMapNty>().mapObjs.Single().name);
        Assert.Equal("anna", bob.Expect<WorshipInfoPush>().name);
    }

    [Fact]
    public void WhoInvitesWithoutATeamGetsOne()
    {
        ann.Send(new InvitePartnerReq { roleId = Bob.Id });
        var team = ann.Expect<JoinTeamNty>().teamInfo;
        ann.Expect<InvitePartnerRes>();
        // Assert.Equal needs both ids in one type, hence the casts.
        Assert.Equal((long)team.teamId, (long)bob.Expect<PartnerBeInviteRoleNty>().teamId);
    }

    [Fact]
    public void AVoiceIsFetchedByWhoWantsToHearIt()
    {
        var voice = new DetailInfo { type = DetailType.DT.Audio, label = "3", audio = [1, 2, 3] };
        ann.Send(new TalkReq { audiences = { new Audience { type = ChannelType.CT.Private, id = Bob.Id } }, content = new ArticleContent { text = "", items = { voice } } });
        ann.Expect<TalkRes>();
        var heard = bob.Expect<ChatNotify>().msgs.Single().content.items.Single();
        // The listener gets the label and an id but no sound; the bytes travel only when he asks
        // for them by that id.
        Assert.Equal(("3", null), (heard.label, heard.audio));
        bob.Send(new GetVideoReq { videoUId = heard.id });
        Assert.Equal(voice.audio, bob.Expect<GetVideoRes>().videoData);
        bob.Send(new GetVideoReq { videoUId = 1 });
        bob.Expect<GetVideoRes>(Status.NOT_FOUND);
    }

    [Fact]
    public void LettersGoWithTheirTimeButNotBeforeTheyAreEmpty()
    {
        Letters.Clear();
        // The last argument limits the letter's time: 3 is over within the four days skipped
        // below.
        Server.Do(() => Server.Feature<Mails>().Send(Ann, "A gift", "For you", [new Enclosure(Pill, 2), new Enclosure(NoLongerThere, 1)], 3));
        long letter = Letters[0].Id;
        ann.Send(new DelMailReq { id = letter });
        // The player can't delete a letter that still holds things. Its time running out does
        // remove it, as the empty box shows in the end.
        ann.Expect<DelMailRes>(Status.ILLEGAL_ACTION);
        Server.Skip(TimeSpan.FromDays(4));
        ann.Send(new DrawMailAttachReq { id = letter });
        ann.Expect<DrawMailAttachRes>(Status.MAIL_NOT_FOUND);
        Assert.Empty(Letters);
    }

    [Fact]
    public void PlayersWriteToEachOther()
    {
        ann.ReadAll();
        bob.Send(new SendMailReq { msg = new MailInfo { receivers = { new DetailInfo { id = Ann.Id, label = "" } }, content = new ArticleContent { text = "Hello" } } });
        bob.Expect<SendMailRes>();
        var letter = ann.Expect<MailNotify>().msgs.Single();
        Assert.Equal((MailType.MT.Private, Bob.Id, "Hello"), (letter.type, letter.sender.id, letter.content.text));
        // A text of nothing but blanks counts as no text.
        bob.Send(new SendMailReq { msg = new MailInfo { receivers = { new DetailInfo { id = Ann.Id, label = "" } }, content = new ArticleContent { text = " " } } });
        bob.Expect<SendMailRes>(Status.INVALID_PARAMS);
    }

    [Fact]
    public void NobodyFillsAnothersBox()
    {
        var letters = Letters;
        var letter = new SendMailReq { msg = new MailInfo { receivers = { new DetailInfo { id = Ann.Id } }, content = new ArticleContent { text = "Hello" } } };
        // Twenty letters in a row are accepted and the next one is refused for its haste.
        for (var i = 0; i < 20; i++)
        {
            bob.Send(letter);
            bob.Expect<SendMailRes>();
        }
        bob.Send(letter);
        bob.Expect<SendMailRes>(Status.TALK_TOO_QUICK);

        Server.Do(() => letters.AddRange(Enumerable.Range(0, 500).Select(static i => new Letter { Id = -i, Kind = MailType.MT.Private })));
        // Lets the limit on haste pass, so that the refusal below can only come from the full box.
        Server.Step(11);
        bob.Send(letter);
        bob.Expect<SendMailRes>(Status.MAIL_DATA_ERROR);
    }

    [Fact]
    public void TheServersLettersMakeRoomForThoseOfFriends()
    {
        // Kept in a local because ann's link is closed further down, when looking her up by place
        // can no longer be relied on.
        var letters = Letters;
        var gifts = letters.Count;
        letters.Add(new Letter { Id = -1, Kind = MailType.MT.Private });
        // The first 150 hold a pill and the other 150 nothing; none of them is marked as private.
        Server.Do(() => letters.AddRange(Enumerable.Range(0, 300).Select(static i => new Letter { Id = -2 - i, Things = i < 150 ? [new Enclosure(Pill, 1)] : [] })));
        bob.Send(new SendMailReq { msg = new MailInfo { receivers = { new DetailInfo { id = Ann.Id } }, content = new ArticleContent { text = "Hello" } } });
        bob.Expect<SendMailRes>();
        ann.Dispose();
        Come("ann");
        // 302 letters were added to the gifts: one private, 300 of the server's and bob's. When
        // ann comes again 250 of them are left, so 52 had to go, and the next check shows that
        // neither private one was among them.
        Assert.Equal(gifts + 150 + 100, letters.Count);
        Assert.Equal(2, letters.Count(static letter => letter.Kind == MailType.MT.Private));
    }

    [Fact]
    public void ThePetsRankingLeavesOutWhoHasSentHisHome()
    {
        var rank = new RankInfoReq { rankingType = (int)RankingType.ENUM.PetFighting };
        Server.Do(() =>
        {
            Ann.Level = 30;
            Server.Feature<Pets>().Add(Ann, (int)Server.Content.All<GameData.Pet>()[0].id, 1);
        });
        ann.Send(rank);
        Assert.NotEmpty(ann.Expect<PetFRankInfoRes>().items);
        // Empties the group behind the ranking's back. The next request must notice it, though the
        // first has already listed her.
        Server.Do(() => Ann.Own<OwnedPets>().Members(1).Clear());
        ann.Send(rank);
        Assert.DoesNotContain(ann.Expect<PetFRankInfoRes>().items, item => item.roleId == Ann.Id);
    }

    [Fact]
    public void TheFirstOfTheWeekFindAChestOnce()
    {
        Letters.Clear();
        Server.Do(() => Server.Players[0].Did(DeedKind.SystemUsed, SystemID.PVP));
        ann.Send(new GetVitalityRank { rankType = 1 });
        var board = ann.Expect<GetVitalityRankRes>();
        Assert.Equal((1, 20), (board.myRank, board.myScore));

        // Seven days pass one week's end, whatever day the server starts on.
        Server.Skip(TimeSpan.FromDays(7));
        Assert.Equal(2, Letters.Count); // for duels, and for all together
        Assert.Equal(board.rankInfo[0].itemId, Letters[0].Things.Single().Item);
        // Nobody has earned points in the second week, so its end brings no further letter.
        Server.Skip(TimeSpan.FromDays(7));
        Assert.Equal(2, Letters.Count);
    }

    [Fact]
    public void NobodyIsTheStrongestAlone()
    {
        Assert.Null(Server.Feature<Rankings>().Strongest); // the list is still the one that Ann found when she came
        // Bob's coming alone doesn't renew the list; after ten minutes it is made again.
        Server.Skip(TimeSpan.FromMinutes(10));
        Assert.NotNull(Server.Feature<Rankings>().Strongest);
    }

    [Fact]
    public void FriendsAndLettersOutliveTheServer()
    {
        string folder = Directory.CreateTempSubdirectory("practice").FullName;
        var options = new ServerOptions { WorldFile = Path.Combine(folder, "world.json") };
        // Nothing here saves explicitly, so the file must be written by the time this block ends.
        // The second server may start only after that, as it reads the same file.
        using (var today = new PracticeServer(options))
        {
            var role = new Role { Id = 5, Name = "cat" };
            role.Own<Acquaintances>().All[7] = BR.BuddyBlack;
            role.Own<LetterBox>().Letters.Add(new Letter { Things = { new Enclosure(Pill, 2) } });
            today.World.Roles.Add(role);
        }
        using (var tomorrow = new PracticeServer(options))
        {
            var found = tomorrow.World.Find("cat");
            Assert.True(found.Own<Acquaintances>().IsBlocked(7));
            // The enclosure read from the file is another object, so this holds only as long as
            // Enclosure is compared by value.
            Assert.Equal(new Enclosure(Pill, 2), found.Own<LetterBox>().Letters.Single().Things.Single());
        }
        Directory.Delete(folder, true);
    }

    private static BR Opinion(Role role, Role other) => role.Own<Acquaintances>().Of(other.Id);
}
