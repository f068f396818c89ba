/*
 * Turns quest scripts into rows that point to each other by number: quests, spoken words,
 * chapters, hints and the texts they all show. Read lets QuestScript parse the lines, numbers
 * every quest, and only then makes rows, since links to the quest before and after need those
 * numbers. The quests of the story form one line across its chapters; a tale is a line of its own
 * that hangs on a quest of the story, or a set of quests without links. The Add methods fill the
 * public lists, and Tell and Say give out text numbers derived from the quest's, so equal scripts
 * give equal numbers.
 */
#nullable enable

using GameData;

namespace Records;

/// <summary>All chapters, numbered and linked, as rows of the game's tables.</summary>
public sealed class QuestBook
{
    /// <summary>
    /// A table added here needs an arm in RowsOf too, whose last arm gives the hints for any other
    /// name. Texts aren't among these and are taken from their own list.
    /// </summary>
    public static readonly string[] Tables = [nameof(RenWuPeiZhi), nameof(DuiHuaPeiZhi), nameof(ZhangJiePeiZhi), nameof(RenWuYinDaoPeiZhi)];

    // Quests of the story count from the first, those beside it from the second; a hundred for each chapter.

    private const int FirstMain = 100000;
    /// <summary>
    /// The third quest of story chapter 2 is 100000 + 2*100 + 3 = 100203; in tale 2 it is 200203.
    /// So a chapter and a tale may share a number.
    /// </summary>
    private const int FirstBeside = 200000;
    private const int NumbersOfAChapter = 100;

    // Each quest has a hundred texts: its name, aim, story and hint, then what is said.

    private const int TextsOfAQuest = 100;
    /// <summary>
    /// The count starts from here and is raised before use, so the first words get 11. Below that,
    /// 0 to 3 are name, aim, story and hint.
    /// </summary>
    private const int FirstWords = 10;

    private const int OfGroups = 8;
    private const int Talk = 1;
    private const int BubbleGuide = 1;

    /// <summary>
    /// The last text number used for words, by quest id. It runs on through all three talks of a
    /// quest, so their texts don't collide.
    /// </summary>
    private readonly Dictionary<int, int> talks = [];

    private QuestBook()
    {
    }

    public List<RenWuPeiZhi> Quests { get; } = [];

    public List<DuiHuaPeiZhi> Words { get; } = [];

    public List<ZhangJiePeiZhi> Chapters { get; } = [];

    public List<RenWuYinDaoPeiZhi> Hints { get; } = [];

    public List<ChineseData> Texts { get; } = [];

    /// <param name="scripts">the lines of all of them, in the order of the story</param>
    public static QuestBook Read(IEnumerable<TableLine> scripts, QuestNames names, Action<TableLine, string> mistake)
    {
        var book = new QuestBook();
        var chapters = QuestScript.Read(scripts, names, mistake);
        foreach (var chapter in chapters)
        {
            var first = (chapter.IsBeside ? FirstBeside : FirstMain) + chapter.Number * NumbersOfAChapter;
            // Raised before it is given, so quests count from 1 and the chapter's own number stays
            // free for its title.
            chapter.Quests.ForEach(quest => quest.Id = ++first);
        }
        // All story chapters go in as one list, so the last quest of one chapter leads to the
        // first of the next. That is why the loop below adds only a card for a story chapter.
        book.Add([.. chapters.Where(chapter => !chapter.IsBeside).SelectMany(chapter => chapter.Quests)], 0, 0, mistake);
        foreach (var chapter in chapters)
        {
            if (chapter.Line != 0)
            {
                // Asked before IsBeside, because a tale with a Line has unlinked quests and needs
                // no quest to come after.
                book.AddApart(chapter, mistake);
            }
            else if (chapter.IsBeside)
            {
                book.Add(chapter.Quests, chapter.Number, Find(chapters, chapter, mistake), mistake);
            }
            else
            {
                book.Add(chapter);
            }
        }
        return book;
    }

    /// <summary>The rows of one of <see cref="Tables"/>.</summary>
    public IEnumerable<object> RowsOf(string table) => table switch
    {
        nameof(RenWuPeiZhi) => Quests,
        nameof(DuiHuaPeiZhi) => Words,
        nameof(ZhangJiePeiZhi) => Chapters,
        _ => Hints,
    };

    private static int Find(List<QuestChapter> chapters, QuestChapter beside, Action<TableLine, string> mistake)
    {
        // Names are compared exactly, and the first quest of that name counts. Without a match the
        // tale gets 0 as its front, and the mistake is told at its first quest; a tale without
        // quests is passed over silently.
        var front = chapters.Where(chapter => !chapter.IsBeside).SelectMany(chapter => chapter.Quests).FirstOrDefault(quest => quest.Name == beside.After);
        if (front == null && beside.Quests is [var first, ..])
        {
            mistake(first.Line, $"the tale {beside.Name} comes after '{beside.After}', which is no quest of the story");
        }
        return front?.Id ?? 0;
    }

    /// <summary>Those of the groups keep the number of their tale: a group takes its quests from one.</summary>
    private void AddApart(QuestChapter chapter, Action<TableLine, string> mistake)
    {
        foreach (var quest in chapter.Quests)
        {
            var count = Quests.Count;
            // A list of one quest has no neighbours, so both links are 0. The call writes the row
            // as one of the story, and the loop below puts the real type over it.
            Add([quest], 0, 0, mistake);
            // Takes just the row that was added, or none if the quest asks for nothing and was
            // only reported.
            foreach (var row in Quests.Skip(count))
            {
                row.taskType = chapter.Line;
                row.taskBranch = chapter.Line == OfGroups ? chapter.Number : 0;
                row.rewardId.AddRange(chapter.Pay > 0 ? [chapter.Pay] : []);
            }
        }
    }

    /// <param name="branch">0 for the story</param>
    /// <param name="front">what comes before the first</param>
    private void Add(List<Quest> line, int branch, int front, Action<TableLine, string> mistake)
    {
        for (var i = 0; i < line.Count; i++)
        {
            // A quest whose work was missing or couldn't be read still has Kind 0.
            if (line[i].Kind == 0)
            {
                mistake(line[i].Line, $"{line[i].Name} asks for nothing");
            }
            else
            {
                // The first quest takes the front that was passed in, the last has 0 as its next;
                // those between point to their neighbours' ids.
                Add(line[i], branch, i == 0 ? front : line[i - 1].Id, i + 1 < line.Count ? line[i + 1].Id : 0);
            }
        }
    }

    private void Add(Quest quest, int branch, int front, int next)
    {
        // Giver and Taker 0 mean that nobody is visited, so taking or handing in happens by
        // itself. A reward that can be doubled needs its window, which is why it keeps
        // quickAchieve at 0 even without a taker.
        var row = new RenWuPeiZhi
        {
            id = quest.Id,
            taskType = branch == 0 ? 1 : 2,
            taskBranch = branch,
            frontTask = front,
            nextTask = next,
            lv = quest.Level,
            type = quest.Kind,
            dramaIntroduce = Tell(quest, 0, quest.Name),
            targetContent = Tell(quest, 1, quest.Aim),
            introduction = Tell(quest, 2, quest.About),
            linkNpc1 = quest.Giver,
            linkNpc2 = quest.Taker,
            instanceNpc = quest.FightNpc,
            quickReceive = quest.Giver == 0 ? 1 : 0,
            quickComplete = quest.Taker == 0 ? 1 : 0,
            quickAchieve = quest is { Taker: 0, CanDouble: false } ? 1 : 0, // nobody speaks, so no window either
            doubleReward = quest.CanDouble ? 1 : 0,
            expediteForward = 1,
            pathfinding = { quest is { Giver: 0, Hint.Length: > 0 } ? 0 : 1 }, // who is to press the hint isn't taken there
        };
        // The calls of Say must stay in this order, as each goes on counting where the last one
        // stopped. With two lines before, one meanwhile and one after, the texts end in 11, 12, 13
        // and 14.
        row.dialogue1.AddRange(Say(quest, quest.Before));
        row.target.AddRange(quest.Targets);
        var meanwhile = Say(quest, quest.Meanwhile);
        if (quest.Kind == Talk)
        {
            // The ids of the words follow the person's id in the targets, so the words must be
            // made before this.
            row.target.AddRange(meanwhile); // elsewhere a story scene names them
        }
        row.dialogue2.AddRange(Say(quest, quest.After));
        row.reward.AddRange(quest.Rewards.Select(reward => new RenWuPeiZhi.RewardPair { key = reward.Item, value = reward.Count }));
        Quests.Add(row);
        if (quest.Hint.Length > 0)
        {
            // The hint shares the quest's id, as a quest has one at most. Its text, number 3, is
            // made only here, so quests without a hint leave that number unused.
            Hints.Add(new RenWuYinDaoPeiZhi { id = quest.Id, taskId = quest.Id, taskEffects = row.quickReceive == 1 ? 2 : 1, guide = BubbleGuide, explain = Tell(quest, 3, quest.Hint) });
        }
    }

    private int Tell(Quest quest, int number, string text)
    {
        // Quest 100203 has its name at 10020300 and its aim at 10020301.
        var id = quest.Id * TextsOfAQuest + number;
        Texts.Add(new ChineseData { id = id, content = text });
        return id;
    }

    /// <summary>The player's role stands at the left.</summary>
    private List<int> Say(Quest quest, List<QuestWords> lines) =>
    [
        .. lines.Select(line =>
        {
            // Runs once for each line, because the list around it is filled at once. A lazy
            // sequence would add the words again, under new numbers, whenever it was read.
            var number = talks[quest.Id] = talks.GetValueOrDefault(quest.Id, FirstWords) + 1;
            var id = Tell(quest, number, line.Text);
            Words.Add(new DuiHuaPeiZhi { id = id, body = line.Speaker, picSide = line.Speaker == 0 ? 1 : 0, word = id });
            return id;
        }),
    ];

    private void Add(QuestChapter chapter)
    {
        // Story chapter 2 has its title at 10020000 and its introduction at 10020001, below the
        // texts of its first quest, which begin at 10020100.
        var first = (FirstMain + chapter.Number * NumbersOfAChapter) * TextsOfAQuest;
        Texts.Add(new ChineseData { id = first, content = chapter.Name });
        Texts.Add(new ChineseData { id = first + 1, content = chapter.Introduction });
        var row = new ZhangJiePeiZhi { id = chapter.Number, pic = chapter.Picture, chapterTitle = first, chapterDetails = first + 1 };
        row.displayCondition.AddRange(
            chapter.BeginsWithRole ? [1, 0] : chapter.BeginsAtLevel > 0 ? [4, chapter.BeginsAtLevel] : [2, chapter.Quests.FirstOrDefault()?.Id ?? 0]);
        // The condition is a kind and its number. Beginning with the role goes before a level, and
        // a level before the first quest, so a chapter that sets both shows with the role.
        Chapters.Add(row);
    }
}
