/*
 * Parses quest scripts line by line into chapters with their quests, which QuestBook then numbers
 * and turns into rows. A line's indentation and the state left by earlier lines decide what it
 * means: unindented lines open a chapter, a tale or a quest, and indented ones belong to whatever
 * was opened last. Within a quest, a known speaker before the ： makes it a line of talk; other
 * lines set a property or, failing that, are the work. The work divides the talk, so the order of
 * lines matters. A line that throws a FormatException is reported, and reading goes on with the
 * next.
 */
#nullable enable

using Game;

namespace Records;

/// <summary>One line of a talk. Nobody's id is the player's role.</summary>
public readonly record struct QuestWords(int Speaker, string Text);

/// <summary>A stretch of the story, or one beside it.</summary>
public sealed class QuestChapter(int number, string name, bool isBeside)
{
    public int Number => number;
    public string Name => name;
    public bool IsBeside => isBeside;
    public string Introduction { get; set; } = "";
    public int Picture { get; set; }

    /// <summary>Its card shows when the role is made, when this level is reached, or with the first quest.</summary>
    public bool BeginsWithRole { get; set; }
    /// <summary>
    /// 0 means no level was given; QuestBook then uses the first quest, unless the chapter begins
    /// with the role.
    /// </summary>
    public int BeginsAtLevel { get; set; }

    /// <summary>The quest of the story after which it opens.</summary>
    public string After { get; set; } = "";

    /// <summary>Its quests stand alone: a feature opens each by itself. 0 for a tale that goes on from quest to quest.</summary>
    public int Line { get; set; }

    /// <summary>The drop that each of its quests brings; 0 for none.</summary>
    public int Pay { get; set; }
    public List<Quest> Quests { get; } = [];
}

/// <summary>A quest as it is written.</summary>
public sealed class Quest(string name, TableLine line)
{
    public string Name => name;
    /// <summary>
    /// Kept so that mistakes found after parsing, such as a quest without work, can still be told
    /// at their place.
    /// </summary>
    public TableLine Line => line;
    /// <summary>
    /// Stays 0 here; QuestBook gives it once all scripts are read.
    /// </summary>
    public int Id { get; set; }
    public int Level { get; set; } = 1;
    public string About { get; set; } = "";
    public string Hint { get; set; } = "";
    /// <summary>
    /// 0 if nobody gives it. Set by a "from" line, or else by the first speaker before the work who
    /// isn't the player.
    /// </summary>
    public int Giver { get; set; }
    /// <summary>
    /// 0 if it is handed in to nobody. Set by a "to" line, or else from the talk behind the work.
    /// </summary>
    public int Taker { get; set; }
    public List<QuestWords> Before { get; } = [];
    public List<QuestWords> Meanwhile { get; } = [];
    public List<QuestWords> After { get; } = [];
    public List<(int Item, int Count)> Rewards { get; } = [];

    /// <summary>A window asks whether to have them twice, for diamonds.</summary>
    public bool CanDouble { get; set; }

    /// <summary>The kind of work and its numbers, as the game has them.</summary>
    public int Kind { get; set; }
    /// <summary>
    /// What the numbers mean depends on Kind; SetWork lays them out, and QuestBook adds the words
    /// said meanwhile for a talk.
    /// </summary>
    public List<int> Targets { get; set; } = [];
    public string Aim { get; set; } = "";

    /// <summary>Where a fight begins.</summary>
    public int FightNpc { get; set; }
}

/// <summary>
/// Reads chapters as one reads them: who says what, what is asked, what one gets. Words before the work are said when the
/// quest is taken, words below it meanwhile, words behind it when it is handed in.
/// </summary>
public sealed class QuestScript
{
    /// <summary>
    /// Stands before the ： where the player's role speaks, and becomes speaker 0.
    /// </summary>
    private const string Player = "我";

    // Features that work leads to.
    private const int RoleView = 5;

    /// <summary>Centimetres around a point within which friends have arrived.</summary>
    private const int ArrivalRadius = 350;

    /// <summary>The kind of work that ends with whom somebody was led to.</summary>
    private const int Lead = 3;

    private readonly QuestNames names;
    private readonly List<QuestChapter> chapters = [];
    /// <summary>
    /// Null from a chapter's line until its first quest, which is how indented lines are known to
    /// describe the chapter.
    /// </summary>
    private Quest? quest;
    /// <summary>
    /// How far the work of the current quest is indented. Say compares with it once the quest has
    /// work.
    /// </summary>
    private int workIndent;

    private QuestScript(QuestNames names) => this.names = names;

    public static List<QuestChapter> Read(IEnumerable<TableLine> lines, QuestNames names, Action<TableLine, string> mistake)
    {
        var script = new QuestScript(names);
        foreach (var line in lines)
        {
            try
            {
                script.Take(line);
            }
            catch (FormatException e)
            {
                mistake(line, e.Message);
            }
        }
        return script.chapters;
    }

    private void Take(TableLine line)
    {
        var text = line.Text.Trim();
        if (text.Length == 0 || text[0] == '#')
        {
            return;
        }
        // Counts leading white space by characters, so a tab is 1 just like a space.
        var indent = line.Text.Length - line.Text.TrimStart().Length;
        var (word, rest) = Cut(text, ' ');
        if (indent == 0)
        {
            Begin(word, rest, line);
        }
        else if (quest == null)
        {
            Describe(chapters[^1], word, rest);
        }
        else if (Cut(text, '：') is var (speaker, words) && (speaker == Player || names.IsPerson(speaker)))
        {
            // Speakers are tried before keywords. A line of work has a ： too, but what stands
            // before it, such as "wear 6", is no person's name.
            Say(speaker == Player ? 0 : names.Person(speaker), words, indent);
        }
        else
        {
            // The misspelt name of a speaker ends up here as well and is refused by SetWork, whose
            // messages therefore speak of people too.
            Describe(quest, word, rest, indent);
        }
    }

    private void Begin(string word, string rest, TableLine line)
    {
        // A quest before any chapter falls through to the message below.
        if (word == "quest" && chapters.Count > 0)
        {
            quest = new Quest(rest, line);
            workIndent = 0;
            chapters[^1].Quests.Add(quest);
            return;
        }
        if (word is not ("chapter" or "tale"))
        {
            throw new FormatException($"'{word}' is neither a chapter, a tale nor a quest of one");
        }
        var (number, name) = Cut(rest, ' ');
        var chapter = new QuestChapter(Whole(number), name, word == "tale");
        // Searched before the new chapter is added, or it would find itself. Chapter 3 and tale 3
        // don't clash, as their quests are numbered from different starts.
        var taken = chapters.Find(other => other.Number == chapter.Number && other.IsBeside == chapter.IsBeside);
        // Added even when its number is taken, so that the lines below it don't go to the chapter
        // before; the mistake is thrown only after this.
        chapters.Add(chapter);
        quest = null;
        if (taken != null)
        {
            throw new FormatException($"{word} {number} is {taken.Name} already, and its quests have the same numbers");
        }
    }

    private static void Describe(QuestChapter chapter, string word, string rest)
    {
        // "begins new" must come before the general "begins", which would try to read "new" as a
        // level.
        switch (word, rest)
        {
            case ("begins", "new"):
                chapter.BeginsWithRole = true;
                break;
            case ("begins", _):
                chapter.BeginsAtLevel = Whole(rest);
                break;
            case ("picture", _):
                chapter.Picture = Whole(rest);
                break;
            case ("tells", _):
                chapter.Introduction = rest;
                break;
            case ("after", _):
                chapter.After = rest;
                break;
            case ("for", _):
                // QuestBook writes this number as the type of the quests, where 1 and 2 stand for
                // the story and for linked tales.
                chapter.Line = rest switch
                {
                    "ring" => 3,
                    "guild" => 4,
                    "groups" => 8,
                    "ranks" => 9,
                    "maps" => 10,
                    _ => throw new FormatException($"a tale is for ring, guild, groups, ranks or maps, not for '{rest}'"),
                };
                break;
            case ("pays", _):
                chapter.Pay = Whole(rest);
                break;
            default:
                throw new FormatException($"a chapter has no '{word}', only begins, picture, tells, after, for and pays");
        }
    }

    private void Say(int speaker, string words, int indent)
    {
        // Kind is 0 until the work is read, so earlier words go to Before. With the work indented
        // by 4, a line at 8 is said meanwhile and a line at 4 or less afterwards.
        var isBefore = quest!.Kind == 0;
        (isBefore ? quest.Before : indent > workIndent ? quest.Meanwhile : quest.After).Add(new QuestWords(speaker, words));
        if (isBefore && quest.Giver == 0)
        {
            // The player's 0 changes nothing, so if the player speaks first, the next person to
            // speak becomes the giver.
            quest.Giver = speaker;
        }
        else if (!isBefore && indent <= workIndent && quest.Taker == 0)
        {
            // For "lead A to B" the second target is B, who takes the quest whoever speaks first.
            // Words said meanwhile don't count here, and a taker named by "to" stays.
            quest.Taker = quest.Kind == Lead ? quest.Targets[1] : speaker; // who was led along may speak first
        }
    }

    private void Describe(Quest quest, string word, string rest, int indent)
    {
        switch (word)
        {
            case "level":
                quest.Level = Whole(rest);
                break;
            case "about":
                quest.About = rest;
                break;
            case "hint":
                quest.Hint = rest;
                break;
            case "from":
                quest.Giver = names.Person(rest);
                break;
            case "to":
                quest.Taker = names.Person(rest);
                break;
            case "gives":
                // Rewards are parted by the wide comma, and each is cut at its first space: "THING
                // 3，OTHER 2" gives two. A thing without a count is a mistake, since empty text is
                // no whole number.
                quest.Rewards.AddRange(rest.Split('，').Select(part => Cut(part.Trim(), ' ')).Select(part => (names.Item(part.First), Whole(part.Behind))));
                break;
            // With anything behind it the word isn't this flag and goes on to SetWork, which
            // refuses it.
            case "doubles" when rest.Length == 0:
                quest.CanDouble = true;
                break;
            default:
                SetWork(quest, word, rest);
                // Set after the work was accepted, as the words that follow are placed by it.
                workIndent = indent;
                break;
        }
    }

    /// <summary>
    /// Matches the keyword together with the number of words behind it, so a name with a space in
    /// it fits no form. Kind and Targets are set together, after all names and numbers were found;
    /// if one fails, Kind stays 0, and later words still count as said before the work.
    /// </summary>
    private void SetWork(Quest quest, string word, string rest)
    {
        // From "wear 6：Dress well" the keyword is gone already, so work is "6" and aim "Dress
        // well", which gives kind 31 with targets 5, 0, 6. Things that stand in the world list
        // their places first and the count last: "gather THING 3" has three ids and then 3. Many
        // features share kind 19 and differ by their first target.
        var (work, aim) = Cut(rest, '：');
        // Asked first, so that a second piece of work can't replace the one already read.
        if (quest.Kind != 0)
        {
            throw new FormatException($"'{word}' is a second piece of work, or a line of somebody who doesn't exist");
        }
        (quest.Kind, quest.Targets) = (word, work.Split(' ')) switch
        {
            ("talk", [var who]) => (1, (List<int>)[names.Person(who)]),
            ("gather", [var thing, var count]) => (2, [.. names.Things(thing, Whole(count)), Whole(count)]),
            ("lead", [var who, "to", var goal]) => (Lead, [names.Person(who), names.Person(goal)]),
            ("slay", [var count, var monster, "in", var instance, "at", var who]) =>
                (4, [names.Instance(instance), names.Monster(monster), Whole(count)]),
            ("slay", [var count, "in", var instance, "at", var who]) => (5, [names.Instance(instance), Whole(count)]),
            ("win", [var stage, "at", var who]) => (6, [names.Stage(stage)]),
            ("face", [var instance, "at", var who]) => (11, [names.Instance(instance)]),
            ("guide", ["in", var instance, "to", var point, "at", var who]) => (16, [names.Instance(instance), 0, Whole(point), ArrivalRadius]),
            ("tame", [var animal, var count]) => (17, [.. names.Things(animal, Whole(count)), Whole(count)]),
            ("earn", [var weapon]) => (15, [SystemID.GodWeapon, names.Weapon(weapon)]),
            ("wear", [var count]) => (31, [RoleView, 0, Whole(count)]),
            ("strengthen", [var count]) => (7, [SystemID.EquipStrengthen, 0, Whole(count)]),
            ("inlay", [var count]) => (8, [SystemID.Gem, 0, Whole(count)]),
            ("star", [var count]) => (24, [SystemID.EquipStarUp, 0, Whole(count)]),
            ("wash", [var count]) => (19, [SystemID.EquipWash, 0, Whole(count)]),
            ("enchant", [var count]) => (19, [SystemID.EquipEnchantment, 0, Whole(count)]),
            ("forge", [var count]) => (19, [SystemID.EquipSuitForge, 0, Whole(count)]),
            ("compose", [var count]) => (19, [SystemID.MeltingPot, 0, Whole(count)]),
            ("fly", [var count]) => (19, [SystemID.Wing, 0, Whole(count)]),
            ("feed", [var count]) => (32, [SystemID.PetLV, 0, Whole(count)]),
            ("raise", [var count]) => (25, [SystemID.PetUpgrade, 0, Whole(count)]),
            ("send", [var count]) => (26, [SystemID.PetTask, 0, Whole(count)]),
            ("practise", [var count]) => (19, [SystemID.Skill, 0, Whole(count)]),
            ("learn", [var count]) => (19, [SystemID.RoleTalent, 0, Whole(count)]),
            ("climb", [var count]) => (19, [SystemID.RankUpChange, 0, Whole(count)]),
            ("honour", [var rank, "at", var who]) => (23, [Whole(rank), names.Person(who)]),
            ("hunt", [var count]) => (19, [SystemID.BountyTask, 0, Whole(count)]),
            ("tidy", [var count]) => (19, [SystemID.ZeroTask, 0, Whole(count)]),
            ("join", ["guild"]) => (33, [SystemID.Guild, 1]),
            ("become", ["another"]) => (19, [SystemID.ChangeCareer, 0, 1]),
            _ => throw new FormatException($"'{word} {work}' is nobody's line and no work: talk WHO, gather or tame THING COUNT, lead WHO to WHO, "
                + $"slay COUNT MONSTER in INSTANCE at WHO, win STAGE at WHO, face INSTANCE at WHO, guide in INSTANCE to POINT at WHO, earn WEAPON, wear COUNT, strengthen, inlay, star, wash, enchant, forge, compose or fly COUNT, or feed, raise or send COUNT, for pets, "
                + "practise, learn or climb COUNT for skills, talents and ranks, honour RANK at WHO, hunt COUNT bounties, tidy COUNT groups, join guild or become another"),
        };
        // Kind is set by now, so a missing aim is told once here, and QuestBook doesn't add that
        // the quest asks for nothing.
        quest.Aim = aim.Length > 0 ? aim : throw new FormatException("behind the work stands a ： and what the player reads of it");
        // These kinds are the forms that end in "at WHO" and begin a fight there, so the last word
        // is the person: "win STAGE at WHO" gives WHO. "honour" ends alike, but has its person
        // among the targets.
        quest.FightNpc = quest.Kind is 4 or 5 or 6 or 11 or 16 ? names.Person(work.Split(' ')[^1]) : 0;
    }

    /// <summary>
    /// Empty text and numbers beyond the range of int are mistakes too; a minus sign is accepted.
    /// </summary>
    private static int Whole(string text) => int.TryParse(text, out var number) ? number : throw new FormatException($"'{text}' is no whole number");

    /// <summary>
    /// Cuts at the first place only: "gather THING 3" at a space gives "gather" and "THING 3".
    /// Without the character the whole text comes first and the rest is empty, never null.
    /// </summary>
    private static (string First, string Behind) Cut(string text, char at) =>
        text.IndexOf(at) is >= 0 and var place ? (text[..place].Trim(), text[(place + 1)..].Trim()) : (text, "");
}
