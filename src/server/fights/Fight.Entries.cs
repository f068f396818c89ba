namespace Practice;

/// <summary>Who comes in, how strong and where, and who is taken out.</summary>
public sealed partial class Fight
{
    /// <summary>Centimetres between those who come in together.</summary>
    private const float PlaceForRole = 130;

    private const int RolesInRow = 10;

    /// <summary>A kind of monster: the player sees it come in and reads its name before he can do anything.</summary>
    private const int Introduced = 3;

    // The share of its hit points that a monster has on top for each role beyond the first that it faces. Practice people strike
    // half as often as a hand does.
    private const double MorePerPlayer = 0.8;
    private const double MorePerPracticeRole = 0.4;

    /// <summary>It would strike from afar, or break off its own entrance, if it didn't wait for the end of that.</summary>
    private static readonly TimeSpan Entrance = TimeSpan.FromSeconds(3.4);

    /// <summary>The dead lie there for a while.</summary>
    private static readonly TimeSpan Burial = TimeSpan.FromSeconds(4);

    /// <summary>Somebody whom nobody plays comes into the running fight.</summary>
    public Fighter Bring(Role role)
    {
        AddRole(role, null);
        Announce(role);
        Minds.AnnounceEntry(fighters[role.Id]);
        return fighters[role.Id];
    }

    /// <summary>Calls somebody who belongs to no wave.</summary>
    /// <param name="at">centimetres</param>
    public Fighter? Summon(int kind, int level, int camp, (float X, float Y) at, long owner = 0, bool isBoss = false)
    {
        if (server.Content.Row<Monster>((uint)kind) is not { } monster)
        {
            return null;
        }

        var attributes = new Attributes();
        foreach (var (type, value) in MonsterGrowth.Of(server.Content, monster, level))
        {
            attributes[type] = value;
        }
        attributes[AttrType.HpLmt] += (long)(attributes[AttrType.HpLmt] * MoreAgainst(camp));
        var battle = new BattleBaseInfo
        {
            wrapType = MapObjectType.ENUM.Monster,
            camp = camp,
            clientDrive = IsMixed,
            battleBaseAttr = new BattleBaseAttr(),
            isBorning = true,
            isBoss = isBoss,
        };
        battle.skills.AddRange(monster.skill.Select((skill, index) => new BattleSkillInfo { skillId = skill, skillIdx = index + 1 }));
        var info = new MapObjInfo
        {
            objType = MapObjectType.ENUM.Soldier,
            id = server.Feature<Fights>().NextId++,
            ownerId = owner,
            typeId = kind,
            modelId = monster.model,
            pos = new Pos { x = at.X, y = at.Y },
            vector = new Package.Vector2 { y = -1 },
            battleInfo = battle,
        };
        var fighter = new Fighter(info, attributes) { Monster = monster, IsBoss = isBoss || monster.monstertype > 1 };
        Enter(fighter);
        fighter.Thoughts.BusyUntil = server.LinkTime.Now + TimeSpan.FromMilliseconds(monster.aiDelay) + (monster.monstertype == Introduced ? Entrance : TimeSpan.Zero);
        News.Show(new MapObjEnterMapNty { mapId = row.scene, mapObjs = { info } });
        Minds.AnnounceEntry(fighter);
        return fighter;
    }

    /// <summary>A role goes, and his pets with him. His own client still has a result to show.</summary>
    public void Dismiss(Role role)
    {
        if (!fighters.Remove(role.Id))
        {
            return;
        }

        var gone = new MapObjLeaveMapNty { mapId = row.scene, objIds = { role.Id } };
        foreach (var pet in PetsOf(role.Id))
        {
            fighters.Remove(pet.Id);
            resting.Remove(pet.Id);
            gone.objIds.Add(pet.Id);
        }
        News.Show(gone, server.Playing(role.Id));
    }

    /// <summary>Somebody whom nobody plays fights along.</summary>
    internal void AddAlly(Role role) => AddRole(role, null);

    private void AddRole(Role role, Player? player)
    {
        var battle = server.Growth.Fighter(role, Plan.Formation);
        battle.camp = Plan.Camp(role);
        battle.clientDrive = IsMixed && player == null;
        battle.battleBaseAttr.ActPoint = Math.Min(row.actionPoint + battle.battleBaseAttr.ActPoint, battle.battleBaseAttr.ActPointLmt);
        battle.skills.AddRange(row.beginSkill.Except(battle.skills.ConvertAll(known => known.skillId)).Select(skill => new BattleSkillInfo { skillId = skill }));
        var info = server.Records.OnMap(role);
        (info.cityInfo, info.otherInfo, info.battleInfo) = (null, null, battle);
        info.decorations.mapParams.Clear(); // nobody rides into a fight
        info.objType = MapObjectType.ENUM.Soldier;
        bool isOpposed = battle.camp != PlayerCamp;
        var (x, y) = server.Content.Point(row.scene, isOpposed ? Plan.FarPoint : row.pointId);
        int place = fighters.Values.Count(other => other.Camp == battle.camp);
        info.pos = new Pos { x = x + place % RolesInRow * PlaceForRole, y = y + place / RolesInRow * (isOpposed ? PlaceForRole : -PlaceForRole) };
        info.vector = new Package.Vector2 { y = isOpposed ? -1 : 1 };
        var attributes = server.Growth.Of(role);
        var fighter = new Fighter(info, attributes) { Role = role, Player = player, IsBoss = false };
        Enter(fighter);
        AddPets(fighter);
    }

    private void Enter(Fighter fighter)
    {
        var attributes = fighter.Attributes;
        attributes[AttrType.RealHpLmt] = attributes.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        attributes[AttrType.Hp] = attributes[AttrType.RealHpLmt];
        attributes[AttrType.Vp] = attributes.Amended(AttrType.VpLmt, AttrType.VpLmtMulAmend);
        attributes[AttrType.ActPoint] = fighter.Info.battleInfo.battleBaseAttr.ActPoint;
        attributes[AttrType.ActPointLmt] = fighter.Info.battleInfo.battleBaseAttr.ActPointLmt;
        fighter.CameAt = server.LinkTime.Now;
        fighter.Learn(server.Content);
        fighters[fighter.Id] = fighter;
        if (fighter.Role is { } role && Plan.IsKeen(role))
        {
            Keenness.Raise(server, role, fighter.Attributes);
        }
        Plan.Comes?.Invoke(this, fighter);
        fighter.ShowStrength();
    }

    private double MoreAgainst(int camp)
    {
        var foes = fighters.Values.Where(fighter => fighter.Role != null && Camps.AreFoes(fighter.Camp, camp)).ToLookup(static fighter => fighter.Role!.IsPlayed);
        int players = foes[true].Count(), people = foes[false].Count();
        return players > 0 ? (players - 1) * MorePerPlayer + people * MorePerPracticeRole : Math.Max(0, people - 1) * MorePerPracticeRole;
    }

    private void Bury(Fighter monster)
    {
        server.LinkTime.After(Burial, () =>
        {
            if (fighters.Remove(monster.Id))
            {
                News.Show(new MapObjLeaveMapNty { mapId = row.scene, objIds = { monster.Id } });
            }
        });
        waves.CloseUp();
    }
}
