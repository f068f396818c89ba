using System.Globalization;

namespace Practice;

/// <summary>Questions in the chat of each guild while its field is open. The first right answer wins.</summary>
public sealed class GuildQuiz(PracticeServer server) : IFeature
{
    /// <summary>What a right answer brings.</summary>
    private const int Prize = 792002;

    // Texts.
    private const int Rules = 792010;
    private const int Title = 792011;
    private const int Winner = 792012;
    private const int NobodyKnew = 792013;
    private const int Best = 792014;
    private const int NoBest = 792015;
    private const int StillBurns = 792016;

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(8);

    /// <summary>The question that each guild thinks about; null between two.</summary>
    private readonly Dictionary<Guild, Asked?> running = [];

    public void Register(Answers on)
    {
        on.Entered += Join;
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.GuildJoined)
            {
                Join(player);
            }
        };
    }

    private Guilds Guilds => server.Feature<Guilds>();

    /// <summary>Somebody says this in the chat of his guild.</summary>
    internal void Hear(Guild guild, Role speaker, string words)
    {
        if (running.GetValueOrDefault(guild) is not { } asked || !asked.Take(speaker, words))
        {
            return;
        }

        var wins = LogOf(guild).Wins;
        wins[speaker.Id] = wins.GetValueOrDefault(speaker.Id) + 1;
        Close(guild, string.Format(CultureInfo.InvariantCulture, server.Content.Text(Winner), speaker.Name, asked.Answer));
        var prize = server.Drops.Roll(speaker, Prize);
        if (server.Playing(speaker.Id) is { } player)
        {
            player.Tell(new GuildQuestionRewardNty { item = { player.Give(prize) } });
        }
        else
        {
            prize.ForEach(one => server.Things.Give(speaker, one.Item, one.Count));
        }
    }

    internal void Change(bool isOpen)
    {
        if (isOpen)
        {
            server.Players.ToList().ForEach(Join);
        }
        else
        {
            running.Keys.ToList().ForEach(End);
        }
    }

    /// <summary>A guild is asked while somebody is there to answer.</summary>
    private void Join(Player player)
    {
        if (!server.Feature<GuildField>().IsOpen || Guilds.Of(player.Role) is not { } guild || IsOver(guild))
        {
            return;
        }

        player.Tell(new GuildQuestionOpenNty { isOpen = true });
        if (running.TryAdd(guild, null))
        {
            Say(guild, DetailType.DT.GuildQuestionNotice, server.Content.Text(Rules));
            server.LinkTime.After(Pause, () => Ask(guild));
        }
    }

    private int Setting(string key) => int.Parse(server.Content.Row<GongHuiDaTi>(key)!.value, CultureInfo.InvariantCulture);

    private bool IsOver(Guild guild) => LogOf(guild).Count >= Setting("questions");

    private QuizLog LogOf(Guild guild)
    {
        var log = guild.Own<QuizLog>();
        if (log.Day != server.Time.Day)
        {
            (log.Day, log.Count, log.Wins) = (server.Time.Day, 0, []);
        }
        return log;
    }

    private void Ask(Guild guild)
    {
        if (!running.ContainsKey(guild))
        {
            return;
        }
        if (!Guilds.Players(guild).Any())
        {
            running.Remove(guild); // goes on with who comes next
            return;
        }
        if (IsOver(guild))
        {
            End(guild);
            return;
        }

        var log = LogOf(guild);
        log.Count++;
        var asked = new Asked(Choose(log), server.Random);
        running[guild] = asked;
        string title = string.Format(CultureInfo.InvariantCulture, server.Content.Text(Title), log.Count);
        Say(guild, DetailType.DT.GuildQuestion, $"{title}|{asked}");
        int seconds = Setting("seconds");
        LetPeopleAnswer(guild, asked, seconds);
        server.LinkTime.After(TimeSpan.FromSeconds(seconds), () =>
        {
            if (running.GetValueOrDefault(guild) == asked)
            {
                Close(guild, string.Format(CultureInfo.InvariantCulture, server.Content.Text(NobodyKnew), asked.Answer));
            }
        });
    }

    /// <summary>None comes again before all others were asked.</summary>
    private GongHuiTiKu Choose(QuizLog log)
    {
        var questions = server.Content.All<GongHuiTiKu>();
        if (questions.All(row => log.Known.Contains(row.id)))
        {
            log.Known.Clear();
        }
        var chosen = server.Random.Pick(questions.Where(row => !log.Known.Contains(row.id)).ToList());
        log.Known.Add(chosen.id);
        return chosen;
    }

    /// <summary>Practice people think for a while, and are often wrong.</summary>
    private void LetPeopleAnswer(Guild guild, Asked asked, int seconds)
    {
        var people = Guilds.People(guild).Where(static role => !role.IsPlayed).ToArray();
        server.Random.Shuffle(people);
        foreach (var person in people.Take(Setting("people")))
        {
            server.LinkTime.After(TimeSpan.FromSeconds(server.Random.Next(seconds / 3, seconds)), () =>
            {
                if (running.GetValueOrDefault(guild) == asked && guild.Find(person.Id) != null)
                {
                    string words = asked.Guess(server.Random, Setting("wisdom"));
                    server.Feature<Talks>().Tell(person, guild, new ArticleContent { text = words });
                    Hear(guild, person, words);
                }
            });
        }
    }

    private void Close(Guild guild, string words)
    {
        running[guild] = null;
        Say(guild, DetailType.DT.GuildRightAnswer, words);
        server.LinkTime.After(Pause, () => Ask(guild));
    }

    private void End(Guild guild)
    {
        running.Remove(guild);
        var (best, wins) = LogOf(guild).Wins.OrderByDescending(static one => one.Value).FirstOrDefault();
        string result = server.World.Find(best) is { } role
            ? string.Format(CultureInfo.InvariantCulture, server.Content.Text(Best), role.Name, wins)
            : server.Content.Text(NoBest);
        Say(guild, DetailType.DT.GuildQuestionNotice, server.Feature<GuildField>().IsOpen ? $"{result}|{server.Content.Text(StillBurns)}" : result);
        Guilds.Tell(guild, new GuildQuestionOpenNty { isOpen = false });
    }

    private void Say(Guild guild, DetailType.DT part, string words)
    {
        var message = new TalkMsg
        {
            type = ChannelType.CT.Faction,
            content = new ArticleContent { text = words, items = { new DetailInfo { type = part, label = "" } } },
            time = server.Time.Second,
        };
        Guilds.Tell(guild, new ChatNotify { msgs = { message } });
    }

    /// <summary>A question with its choices in an order of their own.</summary>
    private sealed class Asked
    {
        private readonly string question;
        private readonly string[] choices;
        private readonly string right;
        private readonly HashSet<long> guessers = [];

        public Asked(GongHuiTiKu row, Random random)
        {
            (question, choices, right) = (row.question, [.. row.answer], row.answer[0]);
            random.Shuffle(choices);
        }

        public string Answer => Name(Array.IndexOf(choices, right));

        /// <summary>Whether it is the right answer. Only the first one of each counts: whoever says all letters knows nothing.</summary>
        public bool Take(Role speaker, string words)
        {
            string said = Plain(words);
            int choice = Enumerable.Range(0, choices.Length).FirstOrDefault(index => said == Name(index)[..1] || said == Plain(choices[index]) || said == Plain(Name(index)), -1);
            return choice >= 0 && guessers.Add(speaker.Id) && choices[choice] == right;
        }

        /// <param name="wisdom">how many of a hundred know it</param>
        public string Guess(Random random, int wisdom) =>
            random.Next(100) < wisdom ? right : random.Pick(choices.Where(choice => choice != right).ToList());

        public override string ToString() => $"{question}\n{string.Join("　", choices.Select((_, index) => Name(index)))}";

        private static string Plain(string words) => words.Replace(" ", "").ToUpperInvariant();

        private string Name(int index) => $"{(char)('A' + index)} {choices[index]}";
    }
}

/// <summary>How far a guild has come this evening.</summary>
public sealed class QuizLog
{
    public int Day { get; set; }
    public int Count { get; set; }

    /// <summary>By role.</summary>
    public Dictionary<long, int> Wins { get; set; } = [];

    /// <summary>Questions that were asked lately.</summary>
    public List<int> Known { get; set; } = [];
}
