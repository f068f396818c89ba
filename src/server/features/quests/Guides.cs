namespace Practice;

public sealed class GuideBook
{
    /// <summary>How often each guide was followed to its end.</summary>
    public Dictionary<int, int> Done { get; set; } = [];

    /// <summary>The last step of those that were begun.</summary>
    public Dictionary<int, int> Begun { get; set; } = [];
}

/// <summary>Remembers what a new player has been shown. What is shown, and when, is the client's matter.</summary>
public sealed class Guides : IFeature
{
    /// <summary>More than there are: who sends others must not fill the world.</summary>
    private const int Most = 1000;

    public void Register(Answers on)
    {
        on.Entered += static player =>
        {
            var book = player.Role.Own<GuideBook>();
            player.Tell(new GuideLoginPush { guideInfos = { Describe(book.Done) }, notCompleteGuideGroupInfos = { Describe(book.Begun) } });
        };
        on.Request<SaveGuideInfoReq, SaveGuideInfoRes>(static (player, ask) =>
        {
            var book = player.Role.Own<GuideBook>();
            book.Begun.Remove(ask.guideGroupId);
            Note(book.Done, ask.guideGroupId, book.Done.GetValueOrDefault(ask.guideGroupId) + 1);
            return new SaveGuideInfoRes();
        });
        on.Request<SaveNotCompleteReq, SaveNotCompleteRes>(static (player, ask) =>
        {
            Note(player.Role.Own<GuideBook>().Begun, ask.guideGroupId, ask.guideStep);
            return new SaveNotCompleteRes();
        });
    }

    private static void Note(Dictionary<int, int> book, int guide, int value)
    {
        if (book.ContainsKey(guide) || book.Count < Most)
        {
            book[guide] = value;
        }
    }

    private static IEnumerable<GuideInfo> Describe(Dictionary<int, int> book) => book.Select(static entry => new GuideInfo { guideGroupId = entry.Key, completeTimes = entry.Value });
}
