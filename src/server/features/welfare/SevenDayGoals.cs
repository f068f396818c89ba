using ST = Package.SubTab.ST;

namespace Practice;

/// <summary>
/// What a new player can reach on each of the first seven days, with a reward for each, and a great one for all. Goals count
/// from the first day on; their rewards can be had when their day has come, and for some days after the last.
/// </summary>
public sealed class SevenDayGoals(PracticeServer server) : IFeature
{
    private const string Name = "seven days";
    private const int LastDay = 10;
    private const int GreatChest = 20078; // a drop
    private const int Box = 0; // its number among the stages

    private static readonly Goal[] Goals =
    [
        new(1, ST.Lv, [8], 3, 10),
        new(1, ST.EliteDungeon, [201], 20002, 2) { Tier = 1 },
        new(1, ST.StrengthenEquip, [3, 3], 2, 2000),
        new(1, ST.PetLv, [1, 5], 51021, 5),
        new(2, ST.Fighting, [3500], 3, 10),
        new(2, ST.EliteDungeon, [211], 20002, 3) { Tier = 2 },
        new(2, ST.StrengthenEquip, [5, 5], 20031, 2),
        new(2, ST.PetLv, [2, 8], 51021, 10),
        new(3, ST.Lv, [16], 3, 15),
        new(3, ST.EliteDungeon, [202], 20003, 1) { Tier = 2 },
        new(3, ST.UpStartEquip, [3], 8, 10),
        new(3, ST.PetLv, [2, 12], 51022, 3),
        new(4, ST.Fighting, [4500], 3, 15),
        new(4, ST.EliteDungeon, [212], 20003, 1) { Tier = 3 },
        new(4, ST.DressGem, [3], 30101, 5),
        new(4, ST.PetUpStage, [1, 2], 51012, 5),
        new(5, ST.Lv, [20], 3, 20),
        new(5, ST.EliteDungeon, [203], 20003, 1) { Tier = 3 },
        new(5, ST.StrengthenEquip, [10, 8], 20031, 5),
        new(5, ST.PetLv, [3, 15], 51022, 5),
        new(6, ST.Fighting, [5800], 3, 20),
        new(6, ST.EliteDungeon, [213], 20003, 2) { Tier = 5 },
        new(6, ST.UpStartEquip, [8], 9, 10),
        new(6, ST.PetUpStage, [2, 2], 51012, 10),
        new(7, ST.Lv, [24], 3, 30),
        new(7, ST.Lv, [], 20003, 2) { System = SystemID.SurvivalChallenge },
        new(7, ST.DressGem, [8], 30201, 10),
        new(7, ST.PetUpStage, [1, 3], 51010, 10),
    ];

    public static int DayOf(Player player) => player.Server.Feature<Calendar>().DayOf(player.Role);

    public int SecondsLeft(Player player)
    {
        int days = LastDay - DayOf(player);
        return days < 0 ? 0 : server.Time.BeginOf(server.Time.Day + days + 1) - server.Time.Second;
    }

    public void Register(Answers on)
    {
        server.Feature<OperatingActivities>().Add(OperatingActivityType.SevenDayGoals, new OperatingActivity(IsOn, CanClaim, Claim));
        on.Entered += player =>
        {
            if (IsOn(player))
            {
                Look(player);
            }
            player.Send(Describe(player, Numbers, true));
            player.Send(TheBox(player));
        };
        on.NewDay += static (player, _) =>
        {
            player.Tell(new ActivityUpdateInfo { typeId = OperatingActivityType.SevenDayGoals, startDay = DayOf(player) });
            if (!IsOn(player))
            {
                player.Tell(Describe(player, Numbers, false)); // nothing can be claimed any more
            }
        };
        on.Did += (player, deed) =>
        {
            // What comes and goes all the time doesn't reach any.
            if (deed.Kind is not (DeedKind.ItemGot or DeedKind.MoneySpent or DeedKind.MonsterKilled) && IsOn(player) && Look(player, deed) is { Count: > 0 } reached)
            {
                player.Tell(Describe(player, reached, false));
            }
        };
        on.Request<GetOpenServerBoxReq, GetOpenServerBoxRes>((player, _) =>
        {
            Stages.Of(player.Role, Name).Claim(Box, IsAllTaken(player.Role));
            player.GiveDrop(GreatChest);
            return new GetOpenServerBoxRes { boxFlag = Stages.Claimed };
        });
    }

    private static IEnumerable<int> Numbers => Enumerable.Range(1, Goals.Length);

    private static bool IsOn(Player player) => DayOf(player) <= LastDay;

    private static bool IsAllTaken(Role role) => Numbers.All(Stages.Of(role, Name).Taken.Contains);

    private static bool CanClaim(Player player) => Numbers.Any(number => Goals[number - 1].Day <= DayOf(player) && StateOf(player.Role, number) == Stages.Reached);

    private static int StateOf(Role role, int number) => Stages.Of(role, Name).StateOf(number, role.Own<ReachedGoals>().Numbers.Contains(number));

    /// <summary>What is reached stays so, even if a gem is taken out again.</summary>
    /// <returns>those that are new</returns>
    private List<int> Look(Player player, Deed deed = default)
    {
        var reached = player.Role.Own<ReachedGoals>().Numbers;
        return [.. Numbers.Where(number => !reached.Contains(number) && IsReached(player.Role, Goals[number - 1], deed) && reached.Add(number))];
    }

    private bool IsReached(Role role, Goal goal, Deed deed) => goal switch
    {
        { System: > 0 } => deed is { Kind: DeedKind.SystemUsed } && deed.Id == goal.System,
        { Kind: ST.Lv } => role.Level >= goal.Needs[0],
        { Kind: ST.Fighting } => server.Growth.Of(role)[GameData.AttrType.Fighting] >= goal.Needs[0],
        { Kind: ST.EliteDungeon } => deed is { Kind: DeedKind.StageWon } && deed.Id == server.Content.Row<GameData.JingYingFuBenPeiZhi>(goal.Needs[0])?.copyId,
        { Kind: ST.StrengthenEquip } => role.Own<Wardrobe>().Parts.Count(part => part.lv >= goal.Needs[1]) >= goal.Needs[0],
        { Kind: ST.UpStartEquip } => role.Own<Wardrobe>().Worn.Sum(static piece => piece.star) >= goal.Needs[0],
        { Kind: ST.DressGem } => role.Own<InlaidGems>().Parts.Sum(static part => part.gemEmbedInfo.Count(static gem => gem.typeId > 0)) >= goal.Needs[0],
        { Kind: ST.PetLv } => role.Own<OwnedPets>().All.Count(pet => pet.Level >= goal.Needs[1]) >= goal.Needs[0],
        _ => role.Own<OwnedPets>().All.Count(pet => pet.Star >= goal.Needs[1]) >= goal.Needs[0],
    };

    private static ActivityItemChangeNty Describe(Player player, IEnumerable<int> numbers, bool withText)
    {
        var notice = new ActivityItemChangeNty { updateType = withText ? ActivityItemChangeNty.UpdateType.UDT.Add : ActivityItemChangeNty.UpdateType.UDT.Update };
        notice.activitiesInfo.AddRange(numbers.Select(number =>
        {
            int state = StateOf(player.Role, number);
            return new ActivityItemInfo
            {
                typeId = OperatingActivityType.SevenDayGoals,
                activityId = number,
                status = ActivityItemInfo.ActivityStep.ACT.Start,
                canGetFlag = state == Stages.Reached && IsOn(player),
                hasGetPrize = state == Stages.Claimed,
                rawInfo = withText ? Goals[number - 1].Describe(number) : null!,
            };
        }));
        return notice;
    }

    private OpenServerBoxPush TheBox(Player player) => new()
    {
        boxFlag = Stages.Of(player.Role, Name).StateOf(Box, IsAllTaken(player.Role)),
        infos = { server.Drops.Contents(player.Role, GreatChest).Select(static item => new ItemInfo1 { itemId = item.Item, count = item.Count }) },
    };

    private void Claim(Player player, int number)
    {
        var goal = Goals.ElementAtOrDefault(number - 1) ?? throw new Refusal(Status.NOT_EXIST_AWARD);
        Stages.Of(player.Role, Name).Claim(number, goal.Day <= DayOf(player) && StateOf(player.Role, number) != Stages.Ahead);
        player.Give(goal.Item, goal.Count);
        player.Tell(Describe(player, [number], false));
        if (IsAllTaken(player.Role))
        {
            player.Tell(TheBox(player));
        }
    }

    /// <param name="Needs">also stand in its text</param>
    private sealed record Goal(int Day, ST Kind, int[] Needs, int Item, long Count)
    {
        // And the number of the kind or of the system behind it, or the tier of an elite
        private const int Texts = 716100;
        private const int EliteTexts = 716120;

        /// <summary>To be used once; 0 for all other goals.</summary>
        public int System { get; init; }

        /// <summary>Of the elite, who comes again and stronger.</summary>
        public int Tier { get; init; }

        /// <summary>The row of the ways to where one reaches it; -1 for goals that any play brings nearer.</summary>
        private int Way => this switch
        {
            { System: > 0 } => 105,
            { Kind: ST.EliteDungeon } => 101,
            { Kind: ST.StrengthenEquip } => 102,
            { Kind: ST.DressGem } => 103,
            { Kind: ST.PetLv or ST.PetUpStage } => 104,
            { Kind: ST.UpStartEquip } => 106,
            _ => -1,
        };

        public RawInfo Describe(int number)
        {
            var info = new RawInfo
            {
                acId = number,
                tab = Tab.TAB.RoleGrow, // one for all, as a day has four goals
                subTab = Kind,
                servletId = Way,
                chineseId = Tier > 0 ? EliteTexts + Tier : Texts + (System > 0 ? System : (int)Kind),
                rewardItem = new ItemInfo1 { itemId = Item, count = Count },
                startDay = Day,
            };
            info.needParams.AddRange(Needs);
            return info;
        }
    }
}

/// <summary>Of the seven days, by their numbers.</summary>
public sealed class ReachedGoals
{
    public HashSet<int> Numbers { get; set; } = [];
}
