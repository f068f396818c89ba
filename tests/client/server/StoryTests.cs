using GameData;

namespace Practice.Tests;

/// <summary>What the story pays, with the numbers that the game has.</summary>
public sealed class StoryTests
{
    private const int Experience = 1;
    private const int FourthChapter = 100401;

    /// <summary>Later ones take days.</summary>
    [Fact]
    public void WhoOnlyFollowsTheStoryFindsItsFourthChapterOpen()
    {
        using var server = new PracticeServer(new ServerOptions());
        var paid = server.Content.All<RenWuPeiZhi>().Where(static row => row is { taskType: 1, id: < FourthChapter })
            .SelectMany(static row => row.reward).Where(static part => part.key == Experience).Sum(static part => (long)part.value);
        int level = server.Content.Row<RenWuPeiZhi>(FourthChapter)!.lv;
        Assert.InRange(server.Content.All<GenericAttribute>().Where(row => row.lv < level).Sum(static row => row.personExp), 1, paid);
    }
}
