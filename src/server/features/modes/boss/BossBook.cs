namespace Practice;

/// <summary>The bosses of the fields as players look them up: who lives, who comes back when, who has slain them for what. Players follow some.</summary>
public sealed class BossBook(PracticeServer server) : IFeature
{
    public void Register(Answers on)
    {
        on.Entered += player => player.Send(Tell(player, Followed(player)));
        on.Request<GetBossLabelInfoReq, GetBossLabelInfoRes>((player, ask) =>
            new GetBossLabelInfoRes { labelId = ask.labelId, bossLabelInfo = Describe(player, Find(ask.labelId)) });
        on.Request<GetBossPageInfoReq, GetBossPageInfoRes>((player, ask) => new GetBossPageInfoRes
        {
            pageId = ask.pageId,
            bossLabelInfo = { Page(ask.pageId).Select(label => Describe(player, label)) },
        });
        on.Request<GetBossKilledLogReq, GetBossKilledLogRes>((_, ask) => new GetBossKilledLogRes
        {
            labelId = ask.labelId,
            bossKilledLog = { Of(Log.Kills, Find(ask.labelId)).Select(static deed => new BossKilledLog { dateTimeSec = deed.Second, roleName = deed.Name }) },
        });
        on.Request<GetBossDropLogReq, GetBossDropLogRes>((_, ask) => new GetBossDropLogRes
        {
            pageId = ask.pageId,
            bossDropLog = { Page(ask.pageId).SelectMany(label => Of(Log.Drops, label).Select(deed => Describe(label, deed))).OrderByDescending(static drop => drop.dateTimeSec) },
        });
        on.Request<TraceBossReq>(Follow);
        server.Time.After(TimeSpan.Zero, () => server.Feature<WildBosses>().Changed += TellAll);
    }

    private BossLog Log => server.World.Own<BossLog>();

    private static HashSet<int> Followed(Player player) => player.Role.Own<FollowedBosses>().Labels;

    private BossBiaoQian Find(int label) => server.Content.Row<BossBiaoQian>(label) ?? throw new Refusal(Status.NOT_FOUND);

    private IEnumerable<BossBiaoQian> Page(int page) => server.Content.All<BossBiaoQian>().Where(label => label.page == page);

    private IEnumerable<WildBoss> Of(BossBiaoQian label) => server.Feature<WildBosses>().All.Where(boss => Is(boss, label));

    private static bool Is(WildBoss boss, BossBiaoQian label) => boss.Row.ModelId == label.modelId && boss.Map == label.scene;

    private IEnumerable<BossDeed> Of(List<BossDeed> log, BossBiaoQian label)
    {
        var rows = Of(label).Select(static boss => boss.Row.Id).ToHashSet();
        return log.Where(deed => rows.Contains(deed.Boss));
    }

    private static BossDropLog Describe(BossBiaoQian label, BossDeed deed) => new()
    {
        dateTimeSec = deed.Second,
        roleName = deed.Name,
        labelId = label.key,
        items = { deed.Items.Select(static item => new ItemBriefInfo { cfgId = item.Key, count = item.Value }) },
    };

    /// <summary>One looks for the living where they are, and for the dead wherever they may turn up.</summary>
    private BossLabelInfo Describe(Player player, BossBiaoQian label)
    {
        var living = Of(label).Where(static boss => boss.Status != WildBossStatus.ENUM.Death).ToList();
        var info = new BossLabelInfo { labelId = label.key, survivalBossNum = living.Count, traceFlag = Followed(player).Contains(label.key) };
        if (BackAt(label) is { } time)
        {
            info.nextRemainTimeSec = time;
        }
        info.pos.AddRange(living.Count > 0
            ? living.Select(static boss => boss.Pos)
            : Of(label).SelectMany(static boss => boss.Places).Select(static place => new Pos { x = place.X, y = place.Y }));
        return info;
    }

    /// <summary>When the next of the dead comes back.</summary>
    private int? BackAt(BossBiaoQian label) => Of(label).Where(static boss => boss.Status == WildBossStatus.ENUM.Death).Min(static boss => (int?)boss.BackAt);

    private void Follow(Player player, TraceBossReq ask)
    {
        if (server.Content.Row<BossBiaoQian>(ask.labelId) == null)
        {
            player.Refuse<TraceBossRes>(Status.NOT_FOUND);
            return;
        }
        if (ask.opFlag)
        {
            Followed(player).Add(ask.labelId);
        }
        else
        {
            Followed(player).Remove(ask.labelId);
        }
        player.Send(new TraceBossRes { labelId = ask.labelId });
        player.Tell(new BossLabelInfoNty { labelId = { ask.labelId }, isTraceFlag = true });
        if (ask.opFlag)
        {
            player.Tell(Tell(player, [ask.labelId]));
        }
    }

    /// <summary>Only those that are away have a time.</summary>
    private TraceBossLabelInfoPush Tell(Player player, IEnumerable<int> labels)
    {
        var news = new TraceBossLabelInfoPush { traceLabelId = { Followed(player) } };
        foreach (int label in labels)
        {
            if (server.Content.Row<BossBiaoQian>(label) is { } row && BackAt(row) is { } time)
            {
                news.info.Add(new TraceBossInfo { labelId = label, nextTime = time });
            }
        }
        return news;
    }

    private void TellAll(WildBoss boss)
    {
        foreach (var label in server.Content.All<BossBiaoQian>().Where(label => Is(boss, label)))
        {
            foreach (var player in server.Players)
            {
                player.Tell(new BossLabelInfoNty { labelId = { label.key } });
                if (boss.Status == WildBossStatus.ENUM.Death && Followed(player).Contains(label.key))
                {
                    player.Tell(Tell(player, [label.key]));
                }
            }
        }
    }
}

/// <summary>By their places in the book.</summary>
public sealed class FollowedBosses
{
    public HashSet<int> Labels { get; set; } = [];
}
