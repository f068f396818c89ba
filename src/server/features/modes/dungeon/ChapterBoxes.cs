using System.Globalization;

namespace Practice;

/// <summary>The boxes of a chapter, which open for so many stars.</summary>
public sealed class ChapterBoxes(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Request<GetChapterAwardDataReq, GetChapterAwardDataRes>((player, ask) =>
        {
            var chapter = server.Content.Row<ZhuXianZhangJiePeiZhi>(ask.canReadChapterAwardId) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
            return new GetChapterAwardDataRes { canReadChapterAwardId = chapter.id, chapterAwards = { BoxesOf(player.Role, chapter) } };
        });
        on.Request<ReceiveAwardReq, ReceiveAwardRes>(Open);
    }

    /// <summary>Stars have been won in this chapter.</summary>
    public void TellReached(Player player, int chapterId)
    {
        if (server.Content.Row<ZhuXianZhangJiePeiZhi>(chapterId) is { } chapter)
        {
            player.Tell(new ChapterAwardChangeNty { chapterAwards = { BoxesOf(player.Role, chapter) } });
        }
    }

    private IEnumerable<ChapterAwardInfo> BoxesOf(Role role, ZhuXianZhangJiePeiZhi chapter)
    {
        int stars = role.Own<DungeonProgress>().StarsIn(server.Content, chapter.id);
        var opened = role.Own<OpenedChapterBoxes>().Ids;
        return chapter.needStar.Select(need => (Id: ChapterBoxIds.Of(chapter.id, chapter.chapterType, need), need))
            .Select(box => new ChapterAwardInfo { chapterAwardId = box.Id, canReceive = stars >= box.need, isReceived = opened.Contains(box.Id) });
    }

    private ReceiveAwardRes Open(Player player, ReceiveAwardReq ask)
    {
        var (chapterId, _, need) = ChapterBoxIds.Parts(ask.chapterAwardId);
        var chapter = server.Content.Row<ZhuXianZhangJiePeiZhi>(chapterId);
        if (chapter == null || BoxesOf(player.Role, chapter).FirstOrDefault(box => box.chapterAwardId == ask.chapterAwardId) is not { } box)
        {
            throw new Refusal(Status.NOT_EXIST_AWARD);
        }

        if (!box.canReceive || box.isReceived)
        {
            throw new Refusal(box.isReceived ? Status.AWARD_IS_RECEIVED : Status.NOT_EXIST_AWARD);
        }

        int place = chapter.needStar.IndexOf(need);
        player.Role.Own<OpenedChapterBoxes>().Ids.Add(box.chapterAwardId);
        player.Give(Numbers(chapter.rewardItem[place].value).Zip(Numbers(chapter.rewardNum[place].value), (item, count) => (item, (long)count)));
        TellReached(player, chapter.id);
        return new ReceiveAwardRes();
    }

    private static IEnumerable<int> Numbers(string list) => list.Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture));
}

public sealed class OpenedChapterBoxes
{
    public HashSet<int> Ids { get; set; } = [];
}
