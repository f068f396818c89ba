using static Package.Task.TaskType;

namespace Practice;

/// <summary>What the kinds of quest ask for.</summary>
public static class QuestWork
{
    private const int Stage = 6;
    private const int Earn = 15;
    private const int Wear = 31;
    private const int Honour = 23;

    // Of equipment: levels of its parts, gems and stars; and any feature that is used so often.
    private const int Strengthen = 7;
    private const int Inlay = 8;
    private const int Star = 24;
    private const int Use = 19;

    private const int JoinGuild = 33;

    // Of pets: a star more, an errand, a meal.
    private const int Raise = 25;
    private const int Send = 26;
    private const int Feed = 32;

    /// <summary>The colour of what every role begins with.</summary>
    private const int Plain = 2;

    /// <summary>The client says when it is done: talks, gathering, escorts, changes of shape, taming.</summary>
    public static bool IsReported(RenWuPeiZhi row) => row.type is 1 or 2 or 3 or 13 or 17;

    /// <summary>A fight in a copy of the land where it begins.</summary>
    public static bool IsInOpenLand(RenWuPeiZhi row) => row.type is 11 or 12;

    /// <summary>Of a ring, a guild, a treasure map: a role gets the same one again on another day.</summary>
    public static bool ComesAgain(RenWuPeiZhi row) => (Package.Task.TaskType)row.taskType is RingTask or GuildTask or RingTask2 or ZeroCity or TreasureTask;

    /// <summary>Where a talk, something to gather or a fight waits, and whether the role may go there.</summary>
    public static bool IsWithinReach(PracticeServer server, Role role, RenWuPeiZhi row) => server.Feature<Towns>().IsOpen(role, row.type switch
    {
        2 => server.Content.Row<CaiJiPeiZhi>(row.target[0])?.scene ?? 0,
        4 or 5 or 11 or 12 or 16 => server.Content.Row<NPC>(row.instanceNpc)?.scene ?? 0,
        _ => server.Content.Row<NPC>(row.target[0])?.scene ?? 0,
    });

    /// <summary>Also what the role has done before it was asked to, or has nothing left to do it with.</summary>
    public static bool IsDone(Player player, RenWuPeiZhi row, QuestState state)
    {
        var (server, role) = (player.Server, player.Role);
        return row.type switch
        {
            Use or Raise or Send or Feed when state.Count >= row.target[^1] => true,
            Stage => !ComesAgain(row) && row.target is [var stage, ..] && role.Own<DungeonProgress>().HasWon(stage),
            Earn => role.Own<GodWeaponStore>().Has(row.target[^1]),
            Wear => CountWorn(server, role) >= row.target[^1],
            Use => HasUsed(player, row.target[0]),
            Honour => role.Own<RankBook>().Honours >= row.target[0],
            Strengthen or Inlay or Star => CountForged(role, row.type) >= row.target[^1],
            JoinGuild => server.Feature<Guilds>().Of(role) != null,
            Raise => role.Own<OwnedPets>().All.Exists(static pet => pet.Star > 1),
            Send => role.Own<Errands>() is var errands && errands.Day == server.Time.Day && errands.All.TrueForAll(static errand => errand.Until != 0),
            Feed => role.Own<OwnedPets>().All.Exists(pet => pet.Level >= role.Level), // it wouldn't eat now
            _ => false,
        };
    }

    /// <returns>whether it is done now; null when the deed has nothing to do with it</returns>
    public static bool? Advance(PracticeServer server, Role role, RenWuPeiZhi row, QuestState state, Deed deed)
    {
        switch (row.type, deed.Kind)
        {
            case (4 or 5 or Stage or 11 or 12 or 16, DeedKind.StageWon) when row.target is [var stage, ..] && stage == deed.Id:
                return true;
            case (Earn, DeedKind.GodWeaponGot) when row.target[^1] == deed.Id:
                return true;
            case (Wear, DeedKind.PieceWorn):
                state.Count = CountWorn(server, role);
                return state.Count >= row.target[^1];
            case (Honour, DeedKind.SystemUsed) when deed.Id == SystemID.RankUp:
                return role.Own<RankBook>().Honours >= row.target[0];
            case (Strengthen or Inlay or Star, DeedKind.SystemUsed) when row.target[0] == deed.Id:
                state.Count = CountForged(role, row.type);
                return state.Count >= row.target[^1];
            case (JoinGuild, DeedKind.GuildJoined):
                return true;
            case (Use or Raise or Send or Feed, DeedKind.SystemUsed) when row.target[0] == deed.Id:
                state.Count++;
                return state.Count >= row.target[^1];
            default:
                return null;
        }
    }

    /// <summary>Features that one can be done with before a quest asks for them.</summary>
    private static bool HasUsed(Player player, int system) => system switch
    {
        SystemID.ChangeCareer => player.Role.Own<CareerBook>().HasChanged,
        SystemID.RoleTalent => player.Role.Own<TalentBook>().Levels.Count > 0,
        SystemID.RankUpChange => player.Role.Own<RankBook>().HasBegun,
        SystemID.EquipSuitForge => player.Role.Own<Wardrobe>().Worn.Any(static piece => piece.suitId > 0),
        SystemID.Wing => player.Role.Own<OwnedWings>().Find(OwnedWings.Grown) != null,
        SystemID.Skill => player.Server.Feature<Skills>().IsFull(player.Role),
        SystemID.ZeroTask => player.Server.Feature<QuestRounds>().Left(player, ZeroCity) == 0,
        _ => false,
    };

    private static int CountForged(Role role, int type) => type switch
    {
        Strengthen => role.Own<Wardrobe>().Parts.Sum(part => part.lv),
        Inlay => role.Own<InlaidGems>().Parts.Sum(part => part.gemEmbedInfo.Count(gem => gem.typeId > 0)),
        _ => role.Own<Wardrobe>().Worn.Sum(piece => piece.star),
    };

    /// <summary>Of those that are better than plain.</summary>
    private static int CountWorn(PracticeServer server, Role role) =>
        role.Own<Wardrobe>().Worn.Count(piece => server.Content.Row<Items>(piece.cfgId) is { color: > Plain });
}
