/*
 * Translates a role into the records that clients read: a brief one for the list of roles, a full
 * one for its player, and one for those who see it on a map. They share two building blocks:
 * `Look` asks the features for the outward appearance, and `Town` turns the sum from `Growth` into
 * numbers. Nothing is kept here, so each record shows the role as it is at the call. `Mirror` uses
 * `Look` and `Item` to tell of later changes.
 */
namespace Practice;

/// <summary>A role as the client's records describe it.</summary>
public sealed class RoleRecords(PracticeServer server)
{
    /// <summary>
    /// Any other career, even an unknown one, is female in `Info`.
    /// </summary>
    private const int MaleCareer = 4;

    /// <summary>For the list of the account's roles.</summary>
    public RoleBriefInfo Brief(Role role)
    {
        var brief = new RoleBriefInfo
        {
            roleId = role.Id,
            roleName = role.Name,
            lv = role.Level,
            exp = role.Exp,
            expLmt = Levels.Limit(server.Content, role.Level),
            typeId = role.Career,
            vipLv = role.VipLevel,
        };
        brief.equipInfos.AddRange(Worn(role));
        // This record has no field for decorations as a whole, so their parts are copied one by
        // one.
        var look = Look(role);
        brief.modelId = look.modelId;
        brief.fashionList.AddRange(look.fashions);
        brief.wearWing = new WearWingInfo { wingId = look.wingId, lv = look.wingLv, wingHidden = look.wingHidden };
        brief.magicList.AddRange(role.Own<WornOrnaments>().RecordsOf(role));
        return brief;
    }

    /// <summary>For the player of the role.</summary>
    public RoleInfo Info(Role role)
    {
        var info = new RoleInfo
        {
            roleId = role.Id,
            roleName = role.Name,
            lv = role.Level,
            exp = role.Exp,
            expLmt = Levels.Limit(server.Content, role.Level),
            typeId = role.Career,
            cityInfo = Town(role),
            gender = role.Career == MaleCareer ? RoleGenderType.GENDER_TYPE.MALE : RoleGenderType.GENDER_TYPE.FEMALE,
            loginTimes = role.Logins,
            loginTime = role.LastLogin,
            lastLogoutTime = role.LastLogout,
            mapId = role.Map,
            pos = Position(role),
        };
        // The career's plain skills, without the improvements that `Growth.SkillsOf` collects.
        info.skills.AddRange(CareerSkills.Of(role.Career));
        return info;
    }

    /// <summary>For everybody who sees the role on a map.</summary>
    public MapObjInfo OnMap(Role role)
    {
        // Built once and used twice: `otherInfo` is the very object inside `cityInfo`, so a change
        // to one shows in the other.
        var town = Town(role);
        // On the two guild maps the direction is the position negated: at (30, -40) the role looks
        // along (-30, 40), towards the origin. Elsewhere it is (0, 1).
        return new MapObjInfo
        {
            objType = MapObjectType.ENUM.Role,
            id = role.Id,
            typeId = role.Career,
            name = role.Name,
            pos = Position(role),
            vector = role.Map is GuildWarMatch.City or GuildField.Map ? new Package.Vector2 { x = -role.X, y = -role.Y } : new Package.Vector2 { y = 1 }, // there one looks to the middle
            titleId = role.Own<OwnedTitles>().Worn,
            decorations = Look(role),
            cityInfo = town,
            otherInfo = town.baseInfo.simpleInfo,
            guildInfo = server.Feature<Guilds>().Shown(role),
        };
    }

    /// <summary>
    /// Only the career is set here; the rest is up to the features that answer `Dress`.
    /// </summary>
    public MapObjDecorations Look(Role role)
    {
        var look = new MapObjDecorations { career = role.Career };
        server.Answers.Dress(role, look);
        return look;
    }

    public static Pos Position(Role role) => new() { x = role.X, y = role.Y };

    /// <summary>
    /// `id` is this one stack, `itemId` the kind of thing in it.
    /// </summary>
    public static ItemInfo Item(Stack stack) => new() { baseInfo = new ItemBaseInfo { id = stack.Id, itemId = stack.Item, count = stack.Count } };

    /// <summary>What others see of its equipment, part by part.</summary>
    public static IEnumerable<WearEquipInfo> Worn(Role role)
    {
        foreach (var part in role.Own<Wardrobe>().Parts)
        {
            if (Wardrobe.WornOn(part) is { } piece)
            {
                // The level is the part's, not the piece's, so it stays when another piece is put
                // on.
                var worn = new WearEquipInfo { type = (int)part.type, id = piece.cfgId, lv = part.lv, excellentAttrs = { piece.excellentAttrs } };
                yield return worn;
            }
        }
    }

    private CityBaseInfo Town(Role role)
    {
        var sum = server.Growth.InTown(role);
        // Has to come before both fills, which take their numbers from the sum. The sum is new for
        // this call, so raising it leaves the role alone.
        Keenness.Raise(server, role, sum);
        var town = sum.Fill(new CityBaseInfo());
        town.baseInfo = Growth.Public(sum);
        return town;
    }
}
