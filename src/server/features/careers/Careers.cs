namespace Practice;

/// <summary>
/// The change to another career. The first asks for tasks and a trial, which the client runs; later ones cost diamonds, and the way
/// back is free. Features keep what they gave the role by its place in a career, and tell it anew.
/// </summary>
public sealed class Careers(PracticeServer server) : IFeature
{
    // Kinds of tasks
    private const int Stage = 1;
    private const int Use = 2;
    private const int Gem = 3;
    private const int UseToo = 4;
    private const int Level = 5;

    /// <summary>Where careers are tried.</summary>
    private const int Trial = 110001;

    private readonly HashSet<Player> trying = [];

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            var book = player.Role.Own<CareerBook>();
            if (book.HasChanged)
            {
                player.Send(new PushHadCareer2Client { hadCareer = { book.Had } });
            }
            else if (book.Tasks.Count > 0)
            {
                player.Send(new PushCareerTask2Client { tasks = { book.Tasks.Keys.Select(career => TasksOf(player.Role, career)) } });
            }
        };
        on.Did += Count;
        on.Request<SelectCareerReq, SelectCareerRes>(Choose);
        on.Request<ChangeCareerReq, ChangeCareerRes>(Change);
        on.Request<InChallengeNty>((player, _) => BeginTrial(player));
        on.Request<OutChallengeNty>((player, _) =>
        {
            if (trying.Remove(player))
            {
                server.Feature<Towns>().Return(player, server.Content.Row<FuBenJiChuPeiZhi>(Trial)?.scene ?? 0);
            }
        });
        on.LostClient += player => trying.Remove(player);
    }

    /// <summary>As if the role had chosen each other career and done its tasks.</summary>
    /// <returns>how many there are</returns>
    internal int Prepare(Player player)
    {
        var book = player.Role.Own<CareerBook>();
        foreach (int career in Row(player.Role.Career)?.jobList ?? [])
        {
            book.Tasks[career] = Row(career)!.mission.ToDictionary(id => id, id => Asked(server.Content.Row<ZhuanZhiRenWu>(id)!));
            player.Tell(new PushCareerTask2Client { tasks = { TasksOf(player.Role, career) } });
        }
        return book.Tasks.Count;
    }

    private ZhuanZhiJiChuPeiZhi? Row(int career) => server.Content.Row<ZhuanZhiJiChuPeiZhi>(career);

    private bool IsOffered(Role role, int career) => Row(role.Career)?.jobList.Contains(career) == true && career != role.Career;

    private OneCareer TasksOf(Role role, int career)
    {
        var done = role.Own<CareerBook>().Tasks[career];
        return new OneCareer
        {
            dstCareer = career,
            tasks =
            {
                done.Keys.Select(id => server.Content.Row<ZhuanZhiRenWu>(id)).OfType<ZhuanZhiRenWu>().Select(task => new CareerTask
                {
                    taskId = task.Id,
                    count = done[task.Id],
                    status = done[task.Id] >= Asked(task) ? CareerTask.TaskStatus.Finish : CareerTask.TaskStatus.TaskReceived,
                })
            },
        };
    }

    private static int Asked(ZhuanZhiRenWu task) => task.missionType == Level || task.missionData.Count == 0 ? 1 : task.missionData[^1];

    private bool IsReady(Role role, int career) =>
        role.Own<CareerBook>().Tasks.ContainsKey(career) && TasksOf(role, career).tasks.TrueForAll(task => task.status == CareerTask.TaskStatus.Finish);

    private SelectCareerRes Choose(Player player, SelectCareerReq ask)
    {
        var (book, career) = (player.Role.Own<CareerBook>(), (int)ask.career);
        int refused =
            !IsOffered(player.Role, career) || book.HasChanged ? Status.CAREER_NOT_MATCH
            : player.Role.Level < (server.Content.Row<SystemOpen>(SystemID.ChangeCareer)?.level ?? 0) ? Status.ROLE_LV_LIMIT
            : book.Tasks.ContainsKey(career) ? Status.TASK_EXISTED
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        book.Tasks[career] = Row(career)!.mission.ToDictionary(id => id, id => Reached(player.Role, id));
        player.Tell(new PushCareerTask2Client { tasks = { TasksOf(player.Role, career) } });
        return new SelectCareerRes();
    }

    /// <summary>What was done before the task came.</summary>
    private int Reached(Role role, int id) => server.Content.Row<ZhuanZhiRenWu>(id) switch
    {
        { missionType: Level, missionData: [var level, ..] } => role.Level >= level ? 1 : 0,
        { missionType: Stage, missionData: [var stage, ..] } => role.Own<DungeonProgress>().HasWon(stage) ? 1 : 0,
        { missionType: Gem, missionData: [var type, var level, ..] } => role.Own<InlaidGems>().Parts.SelectMany(part => part.gemEmbedInfo)
            .Count(gem => server.Content.Row<BaoShiShengJi>(gem.typeId) is { } row && row.type == type && row.lv >= level),
        _ => 0,
    };

    private void Count(Player player, Deed deed)
    {
        var book = player.Role.Own<CareerBook>();
        foreach (var (career, tasks) in book.HasChanged ? [] : book.Tasks)
        {
            bool isNew = false;
            foreach (int id in tasks.Keys.Where(id => server.Content.Row<ZhuanZhiRenWu>(id) is { } task && tasks[id] < Asked(task)).ToList())
            {
                int done = Follow(player.Role, server.Content.Row<ZhuanZhiRenWu>(id)!, tasks[id], deed);
                isNew |= done != tasks[id];
                tasks[id] = done;
            }
            if (isNew)
            {
                player.Tell(new PushCareerTask2Client { tasks = { TasksOf(player.Role, career) } });
            }
        }
    }

    private int Follow(Role role, ZhuanZhiRenWu task, int done, Deed deed) => task.missionType switch
    {
        Stage when deed.Kind == DeedKind.StageWon && deed.Id == task.missionData[0] => done + 1,
        Use or UseToo when deed.Kind == DeedKind.SystemUsed && deed.Id == task.missionData[0] => done + 1,
        Level or Gem => Reached(role, task.Id),
        _ => done,
    };

    private void BeginTrial(Player player)
    {
        var book = player.Role.Own<CareerBook>();
        if (player.Role.IsAway || book.HasChanged || !book.Tasks.Keys.Any(career => IsReady(player.Role, career)))
        {
            return;
        }

        book.HasTried = trying.Add(player);
        server.Feature<Towns>().Leave(player);
    }

    private ChangeCareerRes Change(Player player, ChangeCareerReq ask)
    {
        var (role, career) = (player.Role, (int)ask.career);
        var book = role.Own<CareerBook>();
        bool isFree = book.Had.Contains(career);
        int refused =
            role.IsAway ? Status.ILLEGAL_ACTION
            : !IsOffered(role, career) ? Status.CAREER_NOT_MATCH
            : !book.HasChanged && (!IsReady(role, career) || !book.HasTried) ? Status.MUST_DO_CHANGE_CAREER_TASK
            : book.HasChanged && !isFree && role.VipLevel < Row(career)!.vipLevel ? Status.NOT_ENOUGH_VIP_LV
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        if (book.HasChanged && !isFree)
        {
            player.Pay(Currency.Diamond, Row(career)!.price);
        }
        Become(player, career);
        return new ChangeCareerRes { dstCareer = career };
    }

    private void Become(Player player, int career)
    {
        var (role, book) = (player.Role, player.Role.Own<CareerBook>());
        var old = server.Growth.Of(role);
        player.Tell(new NtyReadyChangeCareer());
        server.Feature<Wearing>().Remake(role, career);
        book.Had = [.. book.Had.Union([role.Career, career])];
        book.Tasks.Clear();
        role.Career = career;
        player.Tell(new PushHadCareer2Client { hadCareer = { book.Had } });
        var now = server.Growth.Of(role);
        player.Tell(new RoleChangeCareerNty
        {
            oldFighting = old[AttrType.Fighting],
            newFighting = now[AttrType.Fighting],
            oldHp = old[AttrType.HpLmt],
            newHp = now[AttrType.HpLmt],
            oldAttack = (int)old[AttrType.Atk],
            newAttack = (int)now[AttrType.Atk],
            oldDefence = (int)old[AttrType.Defence],
            newDefence = (int)now[AttrType.Defence],
            oldParryRatio = (int)old[AttrType.ParryRatio],
            newParryRatio = (int)now[AttrType.ParryRatio],
            oldCritRatio = (int)old[AttrType.CritRatio],
            newCritRatio = (int)now[AttrType.CritRatio],
        });
        player.Tell(new PushFixedSkill { skills = { CareerSkills.Of(career) } });
        player.Did(DeedKind.CareerChanged, career);
        player.Did(DeedKind.SystemUsed, SystemID.ChangeCareer);
    }
}
