using static Package.RankingType;

namespace Practice;

/// <summary>Who is first in what everybody has. The lists are made anew now and then, not at each look.</summary>
public sealed class Rankings(PracticeServer server) : IFeature
{
    private const int Shown = 50;
    private static readonly TimeSpan Freshness = TimeSpan.FromMinutes(10);

    private readonly Dictionary<ENUM, List<(Role Role, long Value)>> lists = [];
    private DateTime freshUntil;

    public void Register(Answers on)
    {
        on.Request<GetRankInfoReq, GetRanInfoRes>((player, _) => Own(player.Role));
        on.Request<RankInfoReq>((player, ask) => player.Send(All((ENUM)ask.rankingType, player.Role)));
    }

    /// <summary>Null where there is nobody to be stronger than.</summary>
    public Role? Strongest => Order(ENUM.Fighting) is [var first, _, ..] ? first.Role : null;

    private int RemainTime => Math.Max(1, (int)(freshUntil - server.Time.Now).TotalSeconds);

    private List<(Role Role, long Value)> Order(ENUM kind)
    {
        if (server.Time.Now >= freshUntil)
        {
            lists.Clear();
            freshUntil = server.Time.Now + Freshness;
        }
        if (!lists.TryGetValue(kind, out var order))
        {
            lists[kind] = order = [.. server.World.Roles
                .Select(role => (role, Measure(kind, role)))
                .Where(static entry => entry.Item2 > 0)
                .OrderByDescending(static entry => entry.Item2)
                .ThenBy(static entry => entry.role.Created)];
        }
        if (kind == ENUM.PetFighting)
        {
            order.RemoveAll(entry => BestPet(entry.Role) == null); // sent home since
        }
        return order;
    }

    /// <summary>What a role is ranked by.</summary>
    public long Measure(ENUM kind, Role role) => kind switch
    {
        ENUM.Lv => role.Level,
        ENUM.Fighting => Keenness.PowerOf(server, role),
        ENUM.PetFighting => BestPet(role)?.publicBaseInfo.simpleInfo.Fighting ?? 0,
        ENUM.Equip => Power(sum => server.Feature<Wearing>().Grow(role, sum)),
        ENUM.Mounts => Power(sum => server.Feature<Mounts>().Strengthen(role, sum)),
        ENUM.Magic => role.Own<WornOrnaments>() is var worn ? worn.Ids.Sum(id => id == 0 ? 0 : worn.LevelOf(role, id)) : 0,
        ENUM.GodWeapon => role.IsPlayed ? server.Feature<GodWeapons>().Owned(role).Count() : role.Level / 8,
        ENUM.Friendship => role.IsPlayed ? role.Has(Currency.FriendshipValue) : role.Level * 5,
        _ => 0,
    };

    private long Power(Action<Attributes> add)
    {
        var sum = new Attributes();
        add(sum);
        return FightingPower.Of(server.Content, sum.Types.Select(type => ((int)type, sum[type])));
    }

    private PetInfo? BestPet(Role role) => server.Feature<Pets>().Members(role, 1).MaxBy(static pet => pet.publicBaseInfo.simpleInfo.Fighting);

    /// <summary>From 1 on; 0 for who isn't in it.</summary>
    private int PlaceOf(Role role, ENUM kind) => Order(kind).FindIndex(entry => entry.Role == role) + 1;

    private GetRanInfoRes Own(Role role)
    {
        var own = new GetRanInfoRes
        {
            lvInfo = { new OneLvRankInfo { lv = role.Level, rank = PlaceOf(role, ENUM.Lv) } },
            fightingInfo = { new OneFightingRankInfo { fighting = Measure(ENUM.Fighting, role), rank = PlaceOf(role, ENUM.Fighting) } },
        };
        if (PlaceOf(role, ENUM.PetFighting) is > 0 and var place && BestPet(role) is { } pet)
        {
            own.petFInfo.Add(new OnePetFRankInfo
            {
                petF = (int)pet.publicBaseInfo.simpleInfo.Fighting,
                petCfgId = pet.petId,
                quality = pet.quality,
                star = pet.star,
                rank = place,
            });
        }
        return own;
    }

    /// <summary>The first three kinds have records of their own.</summary>
    private object All(ENUM kind, Role asking)
    {
        var order = Order(kind);
        var first = order.Take(Shown).Select(static (entry, index) => (entry.Role, entry.Value, Place: index + 1));
        switch (kind)
        {
            case ENUM.Lv:
                var levels = new LvRankInfoRes { remainTime = RemainTime };
                levels.items.AddRange(first.Select(static entry => new LvRankInfo
                {
                    roleId = entry.Role.Id,
                    name = entry.Role.Name,
                    career = entry.Role.Career,
                    lv = (int)entry.Value,
                    rank = entry.Place,
                }));
                return levels;
            case ENUM.Fighting:
                var powers = new FightingRankInfoRes { remainTime = RemainTime };
                powers.items.AddRange(first.Select(static entry => new FightingRankInfo
                {
                    roleId = entry.Role.Id,
                    name = entry.Role.Name,
                    career = entry.Role.Career,
                    fighting = entry.Value,
                    rank = entry.Place,
                }));
                return powers;
            case ENUM.PetFighting:
                var pets = new PetFRankInfoRes { remainTime = RemainTime };
                pets.items.AddRange(first.Select(entry => (entry, Pet: BestPet(entry.Role)!)).Select(static found => new PetFRankInfo
                {
                    roleId = found.entry.Role.Id,
                    name = found.entry.Role.Name,
                    petCfgId = found.Pet.petId,
                    fighting = found.entry.Value,
                    quality = found.Pet.quality,
                    star = found.Pet.star,
                    rank = found.entry.Place,
                }));
                return pets;
            default:
                var common = new CommonRankInfoRes { rankingType = (int)kind, remainTime = RemainTime, selfRank = PlaceOf(asking, kind), selfValue = (int)Measure(kind, asking) };
                common.items.AddRange(first.Select(static entry => new CommonRankInfo
                {
                    roleId = entry.Role.Id,
                    name = entry.Role.Name,
                    career = entry.Role.Career,
                    value = entry.Value,
                    rank = entry.Place,
                }));
                return common;
        }
    }
}
