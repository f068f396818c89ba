namespace Practice;

/// <summary>The books of mounts, which lie in the bag under the ids of their skills, and how far each has been studied.</summary>
public sealed class MountBooks
{
    public Dictionary<long, int> Levels { get; set; } = [];

    public int LevelOf(long book) => Levels.GetValueOrDefault(book, 1);
}

/// <summary>What mounts learn from books. The active one's skills count for its owner.</summary>
public sealed class MountSkills(PracticeServer server) : IFeature
{
    /// <summary>Of the bag.</summary>
    private const int BooksTab = 6;

    public void Register(Answers on)
    {
        on.Entered += player =>
        {
            player.Send(new MountSkillNty
            {
                mountSkill = { player.Role.Own<Bag>().Stacks.Where(stack => RowOf(stack) != null).Select(stack => Info(player.Role, stack)) },
            });
            player.Send(new MountOwnSkillNty { mountOwnSkill = { player.Role.Own<OwnedMounts>().All.Select(Places) } });
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.ItemGot && server.Content.Row<Items>(deed.Id) is { tab: BooksTab })
            {
                foreach (var book in player.Role.Own<Bag>().Stacks.Where(stack => stack.Item == deed.Id).TakeLast((int)deed.Amount))
                {
                    player.Tell(new GainMountSKillNty { mountSkill = Info(player.Role, book) });
                }
            }
        };
        on.Grows += (role, sum) =>
        {
            foreach (var (row, level) in Learned(role))
            {
                sum.Add(server.Content.Row<Attrs>(row.effect), level);
            }
        };
        on.Improves += (role, changes) =>
        {
            foreach (var (row, level) in Learned(role))
            {
                changes.Extend(row.id, level);
            }
        };
        on.Request<LoadSkillReq, LoadSkillRes>(Load);
        on.Request<LevelUpSkillReq, LevelUpSkillRes>(Study);
        on.Request<DecomposeSkillReq, DecomposeSkillRes>(Decompose);
    }

    private static MountOwnSkill Places(OwnedMount mount) => new()
    {
        mountId = mount.Kind,
        skillSlot = { mount.Skills.OrderBy(static skill => skill.Key).Select(static skill => new MountOwnSkill.SkillSlot { pos = skill.Key, uuid = skill.Value }) },
    };

    private ZuoQiJiNeng? RowOf(Stack stack) => server.Content.Row<ZuoQiJiNeng>(stack.Item);

    private JiNengPinZhiHeDengJi? LevelRow(ZuoQiJiNeng row, int level) => server.Content.Row<JiNengPinZhiHeDengJi>(row.qualitylv.ElementAtOrDefault(level - 1));

    private MountSkill Info(Role role, Stack book)
    {
        int level = role.Own<MountBooks>().LevelOf(book.Id);
        return new MountSkill { uuid = book.Id, skillId = book.Item, lv = level, quality = LevelRow(RowOf(book)!, level)?.quality ?? 0 };
    }

    private IEnumerable<(ZuoQiJiNeng Row, int Level)> Learned(Role role)
    {
        var owned = role.Own<OwnedMounts>();
        foreach (long id in owned.Of(owned.Active)?.Skills.Values.ToList() ?? [])
        {
            if (role.Own<Bag>().Find(id) is { } book && RowOf(book) is { } row)
            {
                yield return (row, role.Own<MountBooks>().LevelOf(id));
            }
        }
    }

    private Stack FindBook(Role role, long id) => role.Own<Bag>().Find(id) is { } book && RowOf(book) != null ? book : throw new Refusal(Status.MOUNT_SKILL_NOT_EXIST);

    private static bool IsLearned(Role role, long id) => role.Own<OwnedMounts>().All.Exists(mount => mount.Skills.ContainsValue(id));

    private LoadSkillRes Load(Player player, LoadSkillReq ask)
    {
        var (mount, row) = server.Feature<Mounts>().Find(player.Role, ask.mountId);
        if (!ask.optType)
        {
            if (!mount.Skills.Remove(ask.loadPos))
            {
                throw new Refusal(Status.MOUNT_SKILL_UNLOAD);
            }
            return new LoadSkillRes { mountOwnSkill = Places(mount) };
        }

        var book = FindBook(player.Role, ask.skillUuid);
        int style = RowOf(book)!.style;
        int refused =
            !server.IsOpen(player.Role, SystemID.RideSkill) || !IsPlaceOpen(row, ask.loadPos) ? Status.MOUNT_SKILL_SLOT_NOT_UNLOCK
            : IsLearned(player.Role, book.Id) ? Status.MOUNT_SKILL_ALREADY_LEARN
            : mount.Skills.ContainsKey(ask.loadPos) ? Status.MOUNT_SKILL_SLOT_ALREADY_USE
            : mount.Skills.Values.Any(id => player.Role.Own<Bag>().Find(id) is { } other && RowOf(other)?.style == style) ? Status.MOUNT_SKILL_ALREADY_SAME_TYPE
            : 0;
        if (refused != 0)
        {
            throw new Refusal(refused);
        }

        mount.Skills[ask.loadPos] = book.Id;
        return new LoadSkillRes { mountOwnSkill = Places(mount) };
    }

    private bool IsPlaceOpen(ZuoQiDengJie row, int place) =>
        place >= 0 && place < server.Content.Row<TouXiangKuangYanSe>(row.iconWord)?.num && row.quality >= MountGrowth.GradeOfPlace(server.Content, place);

    private LevelUpSkillRes Study(Player player, LevelUpSkillReq ask)
    {
        var book = FindBook(player.Role, ask.skillUuid);
        var books = player.Role.Own<MountBooks>();
        int level = books.LevelOf(book.Id);
        if (LevelRow(RowOf(book)!, level) is not { up: > 0 } row)
        {
            throw new Refusal(Status.MOUNT_SKILL_LV_ALREADY_MAX);
        }

        player.Pay(MountGrowth.Setting(server.Content, "skill"), row.up);
        books.Levels[book.Id] = level + 1;
        return new LevelUpSkillRes { mountSkill = Info(player.Role, book) };
    }

    private DecomposeSkillRes Decompose(Player player, DecomposeSkillReq ask)
    {
        var books = ask.skillUuids.Distinct().Select(id => FindBook(player.Role, id)).ToList();
        if (books.Exists(book => IsLearned(player.Role, book.Id)))
        {
            throw new Refusal(Status.MOUNT_SKILL_ALREADY_LEARN_CAN_NOT_DECOMPOSE);
        }

        var levels = player.Role.Own<MountBooks>();
        int pages = books.Sum(book => LevelRow(RowOf(book)!, levels.LevelOf(book.Id))?.down ?? 0);
        player.Pay([.. books.Select(static book => (book, book.Count))]);
        books.ForEach(book => levels.Levels.Remove(book.Id));
        return new DecomposeSkillRes
        {
            skillUuids = { books.Select(static book => book.Id) },
            items = { player.Give(MountGrowth.Setting(server.Content, "skill"), pages).Select(static item => new DropItem { typeId = item.cfgId, count = item.count }) },
        };
    }
}
