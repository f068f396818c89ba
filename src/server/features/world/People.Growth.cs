namespace Practice;

// They grow like players who come less often: later, not weaker.
public sealed partial class People
{
    /// <summary>A kind of fashion.</summary>
    private const int Clothes = 1;

    /// <summary>What a diligent player learns in a day, in hours away.</summary>
    private const int HoursOfDay = 100;

    /// <summary>Hundredths of such a day that they play. Some never get further, so that beginners meet their like.</summary>
    private static readonly int[] Diligence = [0, 20, 40, 60];

    /// <summary>All days since the last time, also those on which the server was off.</summary>
    internal void LiveOn()
    {
        var days = server.World.Own<PeopleDays>();
        int past = server.Time.Day - (days.Last == 0 ? server.Time.DayOf(server.World.Opened) : days.Last);
        days.Last = server.Time.Day;
        foreach (var role in server.World.Roles.Where(static role => !role.IsPlayed))
        {
            int before = role.Level;
            for (int day = 0; day < past; day++)
            {
                server.Things.Learn(role, Absences.ExperienceOfHour(role) * HoursOfDay * Diligence[role.Id % Diligence.Length] / 100);
            }
            if (role.Level > before)
            {
                Outfit(role);
                Adorn(role, before);
                server.Feature<Towns>().ShowAnew(role);
            }
        }
    }

    /// <summary>The best that its level can wear, in any quality. What it wore before is gone.</summary>
    private void Outfit(Role role)
    {
        var pieces = server.Content.All<zZhuangBeiPeiZhiBiao>().Where(row => row.occupation == role.Career && row.level <= role.Level);
        foreach (var pieceOfPart in pieces.GroupBy(row => row.position))
        {
            var part = role.Own<Wardrobe>().Part(pieceOfPart.Key);
            int level = pieceOfPart.Max(row => row.level);
            var old = Wardrobe.WornOn(part);
            if (old != null && server.Content.Row<zZhuangBeiPeiZhiBiao>(old.cfgId)?.level == level)
            {
                continue;
            }

            var row = server.Random.Pick([.. pieceOfPart.Where(row => row.level == level)]);
            Wearing.Wear(role, part, server.Things.Give(role, row.id)[0].uId);
            if (old != null)
            {
                server.Things.Pay(role, [(role.Own<Bag>().Find(old.equipId)!, 1)]);
            }
        }
    }

    /// <summary>The higher, the finer.</summary>
    /// <param name="before">the level for which it has all that it should</param>
    private void Adorn(Role role, int before)
    {
        if (role.Level / 4 > before / 4 && !server.Feature<GuildWar>().IsOfChampions(role.Own<OwnedTitles>().Worn))
        {
            Entitle(role);
        }
        if (IsNow(12) && server.Content.All<Pet>() is { Count: > 0 } pets)
        {
            var pet = role.Own<Companion>();
            (pet.Id, pet.Pet) = (server.World.NextThingId++, (int)server.Random.Pick(pets).id);
        }
        role.Own<Companion>().Star = 1 + role.Level / 20;
        if (IsNow(18) && server.Content.All<ZuoQiDengJie>() is { Count: > 0 } mounts)
        {
            int kind = server.Random.Pick(mounts).type;
            var owned = role.Own<OwnedMounts>();
            owned.All.Add(new OwnedMount { Kind = kind });
            (owned.Active, owned.Ridden) = (kind, server.Random.Next(2) * kind);
        }
        role.Own<OwnedMounts>().All.ForEach(mount => mount.Level = role.Level);
        if (IsNow(20) && server.Content.All<wings>() is { Count: > 0 } wings)
        {
            role.Own<WornWing>().Wing = server.Random.Pick(wings).id;
        }
        if (IsNow(24) && server.Random.Next(3) == 0
            && server.Content.All<ShiZhuangXiTong>().Where(row => row.career == role.Career && row.kind == Clothes && !server.Feature<GuildWar>().IsOfChampions(role, row)).ToList() is { Count: > 0 } costumes)
        {
            role.Own<OwnedFashions>().Worn.TryAdd(Clothes, server.Random.Pick(costumes).ID);
        }
        if (IsNow(30))
        {
            var ornaments = role.Own<WornOrnaments>();
            ornaments.Ids.AddRange(new int[WornOrnaments.Kinds]);
            foreach (var kind in server.Content.All<Magic>().GroupBy(row => row.type).Where(kind => kind.Key is >= 1 and <= WornOrnaments.Kinds))
            {
                ornaments.Ids[kind.Key - 1] = server.Random.Pick([.. kind]).id;
            }
        }

        bool IsNow(int level) => before < level && role.Level >= level;
    }

    /// <summary>With one that comes by deeds: others are won in contests, in which practice people take no part.</summary>
    private void Entitle(Role role)
    {
        var titles = server.Content.All<ChengHao>().Where(static title => title.condition > 0).OrderBy(static title => title.sort).Take(role.Level / 4).ToList();
        role.Own<OwnedTitles>().Worn = titles.Count > 0 ? server.Random.Pick(titles).id : 0;
    }

    /// <summary>Older worlds gave them any.</summary>
    private bool WearsAnothersTitle(Role role) =>
        role.Own<OwnedTitles>().Worn is not 0 and var worn && server.Content.Row<ChengHao>(worn) is not { condition: > 0 } && !server.Feature<GuildWar>().IsOfChampions(worn);
}

/// <summary>The last day up to which practice people have lived.</summary>
public sealed class PeopleDays
{
    public int Last { get; set; }
}
