using Package;

namespace Practice;

/// <summary>A role as the client's records describe it.</summary>
public static class RoleRecords
{
    private const int EnergyLimit = 120;
    private const int MaleCareer = 4;

    /// <summary>For the list of the account's roles.</summary>
    public static RoleBriefInfo Brief(this Role role)
    {
        var brief = new RoleBriefInfo
        {
            roleId = role.Id,
            roleName = role.Name,
            lv = role.Level,
            exp = role.Exp,
            expLmt = role.ExpLimit,
            typeId = role.Career,
            vipLv = role.VipLevel,
        };
        brief.equipInfos.AddRange(role.Worn.Select(id => new WearEquipInfo { id = id }));
        return brief;
    }

    /// <summary>For the player of the role.</summary>
    public static RoleInfo Info(this Role role) => new()
    {
        roleId = role.Id,
        roleName = role.Name,
        lv = role.Level,
        exp = role.Exp,
        expLmt = role.ExpLimit,
        typeId = role.Career,
        cityInfo = role.Town(),
        gender = role.Career == MaleCareer ? RoleGenderType.GENDER_TYPE.MALE : RoleGenderType.GENDER_TYPE.FEMALE,
        loginTimes = role.Logins,
        loginTime = role.LastLogin,
        lastLogoutTime = role.LastLogout,
        mapId = role.Map,
        pos = role.Position(),
    };

    /// <summary>For everybody who sees the role on a map.</summary>
    public static MapObjInfo OnMap(this Role role) => new()
    {
        objType = MapObjectType.ENUM.Role,
        id = role.Id,
        typeId = role.Career,
        name = role.Name,
        pos = role.Position(),
        vector = new Package.Vector2 { y = 1 },
        decorations = role.Look(),
        cityInfo = role.Town(),
        otherInfo = role.Simple(),
    };

    private static MapObjDecorations Look(this Role role)
    {
        var look = new MapObjDecorations { career = role.Career };
        look.equipIds.AddRange(role.Worn);
        return look;
    }

    public static Pos Position(this Role role) => new() { x = role.X, y = role.Y };

    public static SimpleBaseInfo Simple(this Role role) => new()
    {
        MoveSpeed = 500, // centimetres a second
        AtkSpeed = 1000, // per mille
        Lv = role.Level,
        Fighting = 100 * role.Level,
        VipLv = role.VipLevel,
    };

    private static CityBaseInfo Town(this Role role) => new()
    {
        baseInfo = new PublicBaseInfo
        {
            simpleInfo = role.Simple(),
            Atk = 80 + 20 * role.Level,
            Defence = 40 + 10 * role.Level,
            HpLmt = 900 + 100 * role.Level,
        },
        Energy = (int)role.Has(Currency.Energy),
        EnergyLmt = EnergyLimit,
        Exp = role.Exp,
        ExpLmt = role.ExpLimit,
        Diamond = (int)role.Has(Currency.Diamond),
        Gold = role.Has(Currency.Gold),
        Honor = (int)role.Has(Currency.Honor),
        CompetitiveCurrency = (int)role.Has(Currency.CompetitiveCurrency),
        SkillPoint = (int)role.Has(Currency.SkillPoint),
        Reputation = (int)role.Has(Currency.Reputation),
        CrossCompetitiveCurrency = (int)role.Has(Currency.CrossCompetitiveCurrency),
        FriendshipValue = (int)role.Has(Currency.FriendshipValue),
    };
}
