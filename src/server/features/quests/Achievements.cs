namespace Practice;

/// <summary>What a role has done that nothing else remembers, by the kind of achievement.</summary>
public sealed class AchievementBook
{
    public Dictionary<int, long> Done { get; set; } = [];
}

/// <summary>Goals for months. One of each chain is there at a time; its reward brings the next.</summary>
public sealed class Achievements(PracticeServer server) : IFeature
{
    private const string Name = "achievements";
    private const int Gold = 2;

    // Kinds of goals, as the table numbers them.
    private const int Slain = 2;
    private const int Days = 3;
    private const int GoldSpent = 4;
    private const int Errands = 6;

    /// <summary>What each role's client has heard, by goals.</summary>
    private readonly Dictionary<long, Dictionary<int, (int State, int Progress)>> told = [];

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            told[player.Role.Id] = [];
            player.Send(new AchievementLoginPush { achievementItemInfos = { News(player.Role) } });
        };
        on.Left += player => told.Remove(player.Role.Id);
        on.NewDay += static (player, _) => Add(player, Days, 1);
        on.Did += Count;
        on.Request<acceptAchievementAwardReq, acceptAchievementAwardRes>(Claim);
    }

    private static void Add(Player player, int kind, long amount)
    {
        var done = player.Role.Own<AchievementBook>().Done;
        done[kind] = done.GetValueOrDefault(kind) + amount;
    }

    private static bool IsClaimed(Role role, Achievement row) => Stages.Of(role, Name).Taken.Contains(row.id);

    /// <summary>Where each chain has got to; of a finished one its last.</summary>
    private IEnumerable<Achievement> Current(Role role)
    {
        foreach (var first in server.Content.All<Achievement>().Where(static row => row.isFrist == 1))
        {
            var row = first;
            while (IsClaimed(role, row) && server.Content.Row<Achievement>(row.nextId) is { } next)
            {
                row = next;
            }
            yield return row;
        }
    }

    private AchievementItemInfo Describe(Role role, Achievement row)
    {
        long done = Progress(role, row);
        return new AchievementItemInfo
        {
            achievementId = row.id,
            isAccept = Stages.Of(role, Name).StateOf(row.id, done >= Wanted(row)),
            completeProgress = { (int)Math.Min(done, Wanted(row)) },
        };
    }

    /// <summary>What is won or not counts as one.</summary>
    private static int Wanted(Achievement row) => Math.Max(1, row.schedule);

    private long Progress(Role role, Achievement row) => (row.linkSystem, row.size) switch
    {
        (1, [var level, ..]) => role.Level >= level ? 1 : 0,
        (5, [_, var level, ..]) => role.Own<Wardrobe>().Parts.Count(part => part.lv >= level),
        (7, _) => role.Own<OwnedPets>().All.Count,
        (8, [var elite, ..]) => role.Own<EliteProgress>().Won.Contains(elite) ? 1 : 0,
        (10, _) => role.Own<OwnedMounts>().All.Count,
        (15, [_, var level, ..]) => role.Own<OwnedPets>().All.Count(pet => pet.Level >= level),
        (17, [var stage, ..]) => role.Own<DungeonProgress>().HasWon(stage) ? 1 : 0,
        (19, [_, var level, ..]) => role.Own<InlaidGems>().Parts.Sum(part => part.gemEmbedInfo.Count(gem => (server.Content.Row<BaoShiShengJi>(gem.typeId)?.lv ?? 0) >= level)),
        var (kind, _) => role.Own<AchievementBook>().Done.GetValueOrDefault(kind),
    };

    /// <summary>What comes and goes all the time is counted, and told with the next thing that happens.</summary>
    private void Count(Player player, Deed deed)
    {
        switch (deed.Kind)
        {
            case DeedKind.MonsterKilled:
                Add(player, Slain, deed.Amount);
                return;
            case DeedKind.MoneySpent:
                Add(player, GoldSpent, deed.Id == Gold ? deed.Amount : 0);
                return;
            case DeedKind.ItemGot:
                return;
            case DeedKind.SideTaskDone:
                Add(player, Errands, 1);
                break;
        }
        var news = new AchievementItemChangedNty { achievementItemInfos = { News(player.Role) } };
        if (news.achievementItemInfos.Count > 0)
        {
            player.Data?.Send(news); // at once: what waits is forgotten when the request is refused
        }
    }

    /// <summary>What has changed since the last news. Who isn't in yet hears all when he comes.</summary>
    private List<AchievementItemInfo> News(Role role)
    {
        if (!told.TryGetValue(role.Id, out var known))
        {
            return [];
        }
        var news = new List<AchievementItemInfo>();
        foreach (var goal in Current(role).Select(row => Describe(role, row)))
        {
            var now = (goal.isAccept, goal.completeProgress[0]);
            if (!known.TryGetValue(goal.achievementId, out var last) || last != now)
            {
                known[goal.achievementId] = now;
                news.Add(goal);
            }
        }
        return news;
    }

    private acceptAchievementAwardRes Claim(Player player, acceptAchievementAwardReq ask)
    {
        var row = Current(player.Role).FirstOrDefault(row => row.id == ask.achievementId) ?? throw new Refusal(Status.NOT_CURRENT_ACHIEVEMENT);
        Stages.Of(player.Role, Name).Claim(row.id, Progress(player.Role, row) >= Wanted(row));
        player.GiveDrop(row.dropId);
        return new acceptAchievementAwardRes
        {
            achievementId = row.id,
            achievementItemInfo = Describe(player.Role, server.Content.Row<Achievement>(row.nextId) ?? row),
        };
    }
}
