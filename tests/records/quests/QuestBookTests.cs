/*
 * Feeds short quest scripts to QuestBook and checks the quests, spoken lines, rewards and hints
 * that come out, or the mistakes that are reported. Read joins the script with the small Tables
 * and Texts below, by which names become ids. Mistakes are collected through a callback, and xUnit
 * makes a new instance for each test, so the list starts empty.
 */
namespace Records.Tests;

public sealed class QuestBookTests
{
    /// <summary>
    /// The name column holds the number of a text, not the name: 秦虎 is text 2 and so NPC 12. 草 has
    /// two places on purpose, for the gathering cases.
    /// </summary>
    private static readonly Dictionary<string, List<TableLine>> Tables = new()
    {
        ["NPC"] = Lines("id | name", "11 | 1", "12 | 2"),
        ["Items"] = Lines("id | name", "1 | 3", "5 | 4"),
        ["Monster"] = Lines("id | name", "31 | 5"),
        ["CaiJiPeiZhi"] = Lines("id | name", "41 | 6", "42 | 6"),
        ["FuBenJiChuPeiZhi"] = Lines("id", "61"),
        ["Artifact"] = Lines("id | name", "71 | 7"),
    };

    /// <summary>
    /// The script says only 苏老, so the part behind the dot has to be enough to find NPC 11.
    /// </summary>
    private static readonly string[] Texts = ["1 镇长 · 苏老", "2 秦虎", "3 经验", "4 药", "5 犬", "6 草", "7 剑"];

    private readonly List<(int Line, string Text)> mistakes = [];

    /// <summary>What is said before, during and after the work decides who gives a quest, who takes it, and what goes by itself.</summary>
    [Fact]
    public void AChapterBecomesQuestsThatFollowEachOther()
    {
        var book = Read("""
            chapter 1 初雪
              begins new
            quest 来客
              hint 点这里
              talk 苏老：去见苏老
                苏老：你来了。
                我：是。
              gives 经验 60，药 2
            quest 练手
              level 3
              苏老：去吧。
              slay 5 犬 in 61 at 秦虎：击败恶犬
              秦虎：不错。
            tale 7 草药
              after 来客
            quest 采草
              from 秦虎
              gather 草 2：采草
            quest 还剑
              earn 剑：打赢剑的主人
            quest 回家
              lead 苏老 to 秦虎：送他回家
              苏老：到了？
              秦虎：到了。
            """);
        Complaints.None(mistakes);
        var (first, second, beside) = (book.Quests[0], book.Quests[1], book.Quests[2]);
        // 100101 is the first quest of chapter 1. Nobody speaks outside its talk, so it is
        // received and completed by itself.
        Assert.Equal((100101, 0, 100102, 1, 1), (first.id, first.frontTask, first.nextTask, first.quickReceive, first.quickComplete));
        // A talk's target is the NPC followed by the ids of its lines. The player's own line, 我,
        // has body 0 and side 1.
        Assert.Equal([11, .. book.Words.Take(2).Select(line => line.id)], first.target);
        Assert.Equal([(11, 0), (0, 1)], book.Words.Take(2).Select(line => (line.body, line.picSide)));
        Assert.Equal([(1, 60L), (5, 2L)], first.reward.Select(reward => (reward.key, reward.value)));
        // 苏老 speaks before the fight and so gives the quest; 秦虎 speaks after it and takes it.
        Assert.Equal((3, 4, 11, 12, 12, 0), (second.lv, second.type, second.linkNpc1, second.linkNpc2, second.instanceNpc, second.quickReceive));
        // The instance, the monster and the number to slay, in this order.
        Assert.Equal([61, 31, 5], second.target);
        // The tale's quests count from 200701, and its "after" makes 来客 the quest before this one.
        Assert.Equal((200701, 2, 7, 100101), (beside.id, beside.taskType, beside.taskBranch, beside.frontTask));
        Assert.Equal([41, 42, 2], beside.target);
        Assert.Equal((15, Game.SystemID.GodWeapon, 71), (book.Quests[3].type, book.Quests[3].target[0], book.Quests[3].target[1]));
        Assert.Equal((3, 12), (book.Quests[4].type, book.Quests[4].linkNpc2)); // he was led to, though the other one speaks first
        Assert.Equal("练手", book.Texts.Find(text => text.id == second.dramaIntroduce)!.content);
        Assert.Equal([1, 0], book.Chapters.Single().displayCondition);
        Assert.Equal(first.id, book.Hints.Single().taskId);
    }

    [Theory]
    [InlineData("  白芷：你好。", "白芷")]
    [InlineData("  talk 白芷：去见白芷", "nobody called 白芷")]
    [InlineData("  gather 草 3：采草", "2 places with 草")]
    [InlineData("  slay 5 犬 in 62 at 秦虎：击败恶犬", "no instance 62")]
    [InlineData("  gives 剑 1", "no item called 剑")]
    [InlineData("  talk 苏老", "what the player reads")]
    [InlineData("chapter 1 又是初雪", "chapter 1 is 初雪 already")]
    public void WhatDoesNotExistIsNamedWithItsLine(string line, string mistake)
    {
        Read("chapter 1 初雪\nquest 来客\n  talk 苏老：去见苏老\nquest 练手\n" + line);
        Assert.Contains(mistakes, found => found.Line == 5 && found.Text.Contains(mistake));
    }

    private static List<TableLine> Lines(params string[] lines) => [.. lines.Select((text, i) => new TableLine("table", i + 1, text))];

    /// <summary>
    /// Line endings are made equal first, so that a script reads the same whichever endings the
    /// source was saved with.
    /// </summary>
    private QuestBook Read(string script) =>
        QuestBook.Read(Lines(script.ReplaceLineEndings("\n").Split('\n')), new QuestNames(Tables, Texts), (line, text) => mistakes.Add((line.Number, text)));
}
