using Package;

namespace Game;

/// <summary>A row of any ranking.</summary>
/// <param name="num">what ranks: a level, a power, a number</param>
/// <param name="petId">0 where people rank, and not their pets</param>
public readonly record struct RankDataUnite(long roleId, int ranking, string roleName, long num, int career, long petId = 0, int petStar = 0)
{
    public static RankDataUnite Of(LvRankInfo info) => new(info.roleId, info.rank, info.name, info.lv, info.career);

    public static RankDataUnite Of(FightingRankInfo info) => new(info.roleId, info.rank, info.name, info.fighting, info.career);

    public static RankDataUnite Of(PetFRankInfo info) => new(info.roleId, info.rank, info.name, info.fighting, 0, info.petCfgId, info.star);

    public static RankDataUnite Of(CommonRankInfo info) => new(info.roleId, info.rank, info.name, info.value, info.career);
}
