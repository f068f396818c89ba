using System.Globalization;

namespace Practice;

/// <summary>
/// Titles come by deeds, some only for a while. Each makes its owner a little stronger; the one that is worn is seen by everybody.
/// </summary>
public sealed class Titles(PracticeServer server) : IFeature
{
    // Kinds of conditions, as the table numbers them. Those above ask how often a feature was used: its number follows.
    private const int Level = 1;
    private const int Slain = 3;
    private const int Days = 4;
    private const int GoldSpent = 5;
    private const int Strengthened = 6;
    private const int TalesTold = 7;
    private const int Active = 8;
    private const int Stage = 10;
    private const int Used = 1000;

    private const int Gold = 2;

    /// <summary>Of everybody, and not of one career.</summary>
    private const int Anybody = 3;

    /// <summary>What a broadcast about a role tells.</summary>
    private const int TitleChanged = 1;

    public void Register(Answers on)
    {
        on.Entered += Begin;
        on.Did += Count;
        on.NewDay += (player, _) => Advance(player, Days, player.Role.Own<OwnedTitles>().Done.GetValueOrDefault(Days) + 1);
        on.Grows += (role, sum) => role.Own<OwnedTitles>().All.ForEach(title => sum.Add(server.Content.Row<Attrs>(server.Content.Row<ChengHao>(title.Id)?.gainProperty ?? 0)));
        on.Request<OpenTitleReq, OpenTitleRes>((player, _) => new OpenTitleRes
        {
            currId = player.Role.Own<OwnedTitles>().Worn,
            svrTime = server.Time.Second,
            infos = { Infos(player.Role) },
        });
        on.Request<ReplaceCurrTitleReq, ReplaceCurrTitleRes>(Wear);
        on.Request<LookTitleReq, LookTitleRes>((player, _) =>
        {
            var answer = new LookTitleRes();
            foreach (var title in player.Role.Own<OwnedTitles>().All)
            {
                title.IsSeen = true;
                answer.ids.Add(new TitleId { titleId = title.Id });
            }
            return answer;
        });
    }

    /// <summary>Also again: then it lasts anew. Who wears none puts it on.</summary>
    /// <param name="until">its end, in seconds since 1970; 0 for the time that it always lasts</param>
    public void Give(Player player, int id, int until = 0)
    {
        var row = server.Content.Row<ChengHao>(id) ?? throw new InvalidDataException($"there is no title {id}");
        var owned = player.Role.Own<OwnedTitles>();
        owned.All.RemoveAll(title => title.Id == id);
        var title = new OwnedTitle { Id = id, Until = until > 0 || row.duration == 0 ? until : server.Time.Second + row.duration };
        owned.All.Add(title);
        if (owned.Worn == 0)
        {
            Show(player, id);
        }

        player.Tell(new TitleChangeNty { infos = { Info(title) }, currId = owned.Worn, svrTime = server.Time.Second });
        Await(player, title);
    }

    private void Begin(Player player)
    {
        var owned = player.Role.Own<OwnedTitles>();
        owned.All.RemoveAll(title => IsOver(title) || server.Content.Row<ChengHao>(title.Id) == null);
        owned.Worn = owned.Find(owned.Worn)?.Id ?? 0;
        player.Send(new TitleInfoLoginPush { currId = owned.Worn, svrTime = server.Time.Second, infos = { Infos(player.Role) } });
        player.Send(new TitleProgressLoginPush { progress = { server.Content.All<ChengHao>().Select(row => Progress(player.Role, row)) } });
        owned.All.ForEach(title => Await(player, title));
        Advance(player, Level, player.Role.Level);
        Advance(player, Strengthened, LevelsOfParts(player.Role));
        Earn(player, row => row.condition == Stage && player.Role.Own<DungeonProgress>().HasWon(row.size));
        GiveOfVip(player);
    }

    /// <summary>The level's own takes the place of the one before.</summary>
    private void GiveOfVip(Player player)
    {
        var levels = server.Content.All<VipDengJi>();
        var owned = player.Role.Own<OwnedTitles>();
        int now = server.Content.Row<VipDengJi>(player.Role.VipLevel)?.titleId ?? 0;
        if (now == 0 || owned.Find(now) != null)
        {
            return;
        }

        if (owned.All.Find(title => levels.Any(level => level.titleId == title.Id)) is { } before)
        {
            End(player, before);
        }
        Give(player, now);
    }

    private IEnumerable<TitleInfo> Infos(Role role) => role.Own<OwnedTitles>().All.Select(Info);

    private TitleInfo Info(OwnedTitle title) =>
        new() { titleId = title.Id, remainTime = title.Until == 0 ? 0 : Math.Max(0, title.Until - server.Time.Second), lookFlag = title.IsSeen };

    private static TitleProgress Progress(Role role, ChengHao row) =>
        new() { titleId = row.id, curProgress = (int)Math.Min(row.size, role.Own<OwnedTitles>().Done.GetValueOrDefault(row.condition)) };

    private static int LevelsOfParts(Role role) => role.Own<Wardrobe>().Parts.Sum(part => part.lv);

    private bool IsOver(OwnedTitle title) => title.Until > 0 && title.Until <= server.Time.Second;

    private void Count(Player player, Deed deed)
    {
        var done = player.Role.Own<OwnedTitles>().Done;
        switch (deed.Kind)
        {
            case DeedKind.LevelReached:
                Advance(player, Level, deed.Amount);
                break;
            case DeedKind.MonsterKilled:
                Add(Slain);
                break;
            case DeedKind.MoneySpent when deed.Id == Gold:
                Add(GoldSpent);
                break;
            case DeedKind.PieceStrengthened:
                Advance(player, Strengthened, LevelsOfParts(player.Role));
                break;
            case DeedKind.SideTaskDone:
                Add(TalesTold);
                break;
            case DeedKind.StageWon:
                Earn(player, row => row.condition == Stage && row.size == deed.Id, static _ => true);
                break;
            case DeedKind.SystemUsed:
                Add(Used + deed.Id);
                break;
            case DeedKind.VipReached:
                GiveOfVip(player);
                break;
            case DeedKind.BecameActive:
                Advance(player, Active, deed.Amount);
                break;
        }

        void Add(int kind) => Advance(player, kind, done.GetValueOrDefault(kind) + deed.Amount);
    }

    private void Advance(Player player, int kind, long now)
    {
        var done = player.Role.Own<OwnedTitles>().Done;
        long before = done.GetValueOrDefault(kind);
        if (before == now)
        {
            return;
        }

        done[kind] = now;
        var news = new TitleProgressNty
        {
            progress = { server.Content.All<ChengHao>().Where(row => row.condition == kind).Select(row => Progress(player.Role, row)) },
        };
        if (news.progress.Count > 0)
        {
            player.Tell(news);
            Earn(player, row => row.condition == kind && now >= row.size, row => before < row.size);
        }
    }

    /// <summary>Those that it lacks, and of those that last only for a while the ones that it has just earned again.</summary>
    private void Earn(Player player, Func<ChengHao, bool> isEarned, Func<ChengHao, bool>? isJustEarned = null)
    {
        foreach (var row in server.Content.All<ChengHao>().Where(isEarned).ToList())
        {
            if ((row.belong == Anybody || row.belong == player.Role.Career)
                && (player.Role.Own<OwnedTitles>().Find(row.id) == null || (row.duration > 0 && isJustEarned?.Invoke(row) == true)))
            {
                Give(player, row.id);
            }
        }
    }

    private ReplaceCurrTitleRes Wear(Player player, ReplaceCurrTitleReq ask)
    {
        var owned = player.Role.Own<OwnedTitles>();
        if (owned.Find(ask.titleId) == null)
        {
            throw new Refusal(Status.NOT_OWN_THIS_TITLE);
        }

        int before = owned.Worn;
        Show(player, ask.titleId);
        return new ReplaceCurrTitleRes { currId = owned.Worn, sourceId = before };
    }

    /// <summary>Those around see it change.</summary>
    private static void Show(Player player, int id)
    {
        var owned = player.Role.Own<OwnedTitles>();
        var change = new RoleInfoBroadcastNty
        {
            type = TitleChanged,
            roleId = player.Role.Id,
            oldValue = owned.Worn.ToString(CultureInfo.InvariantCulture),
            newValue = id.ToString(CultureInfo.InvariantCulture),
        };
        owned.Worn = id;
        foreach (var other in player.Others)
        {
            other.Tell(change);
        }
    }

    private void Await(Player player, OwnedTitle title)
    {
        if (title.Until > 0)
        {
            player.At(title.Until, () => End(player, title));
        }
    }

    private static void End(Player player, OwnedTitle title)
    {
        var owned = player.Role.Own<OwnedTitles>();
        if (!owned.All.Remove(title))
        {
            return;
        }

        if (owned.Worn == title.Id)
        {
            Show(player, 0);
        }

        player.Tell(new SvrRemoveNty { titleId = title.Id, currId = owned.Worn });
    }
}
