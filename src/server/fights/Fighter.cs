namespace Practice;

/// <summary>Somebody in a fight: a role, a pet or a monster.</summary>
public sealed class Fighter(MapObjInfo info, Attributes attributes) : ICombatant
{
    /// <summary>Those of a combo come without a place of their own.</summary>
    private readonly Dictionary<int, BattleSkillInfo> skills = info.battleInfo.skills.ToDictionary(skill => skill.skillId);

    /// <summary>Their effects can land when they are gone.</summary>
    private readonly Dictionary<int, BattleSkillInfo> forgotten = [];

    public long Id => info.id;

    /// <summary>As it came in.</summary>
    public MapObjInfo Info => info;

    public MapObjectType.ENUM Kind => info.battleInfo.wrapType;

    public int Camp => info.battleInfo.camp;

    /// <summary>An elite or a boss.</summary>
    public bool IsBoss { get; init; }

    /// <summary>None for monsters.</summary>
    public Role? Role { get; init; }

    /// <summary>None for monsters and practice people.</summary>
    public Player? Player { get; init; }

    /// <summary>None for roles.</summary>
    public Monster? Monster { get; init; }

    /// <summary>With what its buffs add.</summary>
    public Attributes Attributes => attributes;

    public long Hp { get => attributes[AttrType.Hp]; internal set => attributes[AttrType.Hp] = value; }

    public long HpLimit => attributes[AttrType.RealHpLmt];

    public bool IsDead => Hp < 1;

    /// <summary>Whose blow was its last.</summary>
    public Fighter? SlainBy { get; internal set; }

    /// <summary>Who hurt it last.</summary>
    public long DamageSourceID { get; internal set; }

    internal DateTime CameAt { get; set; }

    internal DateTime FellAt { get; set; }

    // Centimetres on the ground plane, and where it looks.

    public float X { get; internal set; } = info.pos.x;

    public float Y { get; internal set; } = info.pos.y;

    public (float X, float Y) Facing { get; internal set; } = info.vector is { } way ? (way.x, way.y) : (0, 1);

    internal List<LaidBuff> Buffs { get; } = [];

    /// <summary>None while it is itself.</summary>
    internal Form? Form { get; set; }

    internal Thoughts Thoughts { get; } = new();

    /// <summary>Something moves it that a client watches: the number is that client's key to its end. 0 for nothing.</summary>
    internal int ManagedAs { get; set; }

    internal Managing Managing { get; set; }

    /// <summary>The latest; it stands at the end of it at once, though clients show the way.</summary>
    internal Push? Push { get; set; }

    /// <summary>The skill that the server has let it cast, until a client tells its end.</summary>
    internal Skill? Running { get => Managing == Managing.Skill ? field : null; set; }

    /// <summary>When each skill was last cast; a little later where its client seems to have been early.</summary>
    internal Dictionary<int, DateTime> Casts { get; } = [];

    long ICombatant.ID => Id;

    long ICombatant.OwnerID => info.ownerId;

    int ICombatant.TypeID => info.typeId;

    long ICombatant.RealHpLmt => HpLimit;

    bool ICombatant.IsEntityPetType => Kind == MapObjectType.ENUM.Pet;

    bool ICombatant.IsEntitySelfType => Player != null;

    bool ICombatant.IsLogicBoss => IsBoss;

    bool ICombatant.IsBuffEntity => Monster is { buffflag: 1 };

    string? ICombatant.CurActionStatus => Running?.attAction;

    public bool HasBuff(int id) => Buffs.Exists(laid => laid.Row.id == id);

    public bool IsHeld(params ReadOnlySpan<Rules.BuffType> states)
    {
        foreach (var buff in Buffs)
        {
            if (states.Contains((Rules.BuffType)buff.Row.type))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// The points that it walks to one after another, in centimetres, where the server moves people. It stands while a foe is
    /// near.
    /// </summary>
    public Queue<(float X, float Y)> Way { get; } = new();

    public float DistanceTo(Fighter other) => float.Hypot(other.X - X, other.Y - Y);

    /// <summary>Before anybody sees it there. It looks to the middle.</summary>
    internal void Stand((float X, float Y) place)
    {
        (X, Y) = place;
        Facing = place is (0, 0) ? Facing : (-X, -Y);
        (info.pos, info.vector) = (new Pos { x = X, y = Y }, new Package.Vector2 { x = Facing.X, y = Facing.Y });
    }

    /// <summary>
    /// Roles strike much harder than they can bear themselves: where many meet, they come in with so many times their health.
    /// </summary>
    public void Harden(int times)
    {
        if (Role != null)
        {
            attributes[AttrType.HpLmt] *= times;
            Hp = attributes[AttrType.RealHpLmt] = attributes.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        }
    }

    /// <summary>Null for what it can't do.</summary>
    internal BattleSkillInfo? FindSkill(int id) => skills.GetValueOrDefault(id);

    /// <summary>Also of a skill that it can't cast any more. Null for what it never could.</summary>
    internal BattleSkillInfo? FindPower(int id) => FindSkill(id) ?? forgotten.GetValueOrDefault(id);

    /// <summary>The row of attributes that makes an effect as strong as its skill is with this one.</summary>
    internal int FindProp(Effect effect, int skill)
    {
        int level = LevelOf(skill);
        return (Monster == null ? effect.rolePropId.Find(pair => pair.key == level)?.value : null) ?? effect.propId;
    }

    internal int LevelOf(int skill) => FindPower(skill)?.skillLv ?? 1;

    /// <summary>It could once: its client may not have heard yet that it can't any more.</summary>
    internal bool HasForgotten(int id) => forgotten.ContainsKey(id) && !skills.ContainsKey(id);

    /// <summary>What casting it does to its action points.</summary>
    internal int PointsOf(Skill skill) => skill.actionPoint + Extends(skill).Sum(extend => extend.actPointOffset);

    internal bool CanPay(Skill skill) => attributes[AttrType.ActPoint] + PointsOf(skill) >= 0;

    internal TimeSpan CoolDownOf(Skill skill) => TimeSpan.FromMilliseconds(Math.Max(0, skill.cd + Extends(skill).Sum(extend => extend.cdOffset)));

    /// <summary>Some aren't ready at once when their caster comes in, and some wait for others of their group.</summary>
    internal bool IsCool(Skill skill, GameContent content, DateTime now, TimeSpan tolerance = default)
    {
        var (since, wait) = Casts.TryGetValue(skill.id, out var last) ? (last, CoolDownOf(skill)) : (CameAt, TimeSpan.FromMilliseconds(skill.initCd));
        return now - since >= wait - tolerance
            && (skill.group == 0 || Casts.All(cast => now - cast.Value >= PauseAfter(cast.Key) - tolerance));

        TimeSpan PauseAfter(int cast) => TimeSpan.FromMilliseconds(content.Row<Skill>(cast)?.groupCd.Find(pause => pause.key == skill.group)?.value ?? 0);
    }

    internal void Learn(BattleSkillInfo skill)
    {
        info.battleInfo.skills.Add(skill);
        skills[skill.skillId] = skill;
    }

    /// <returns>false for one that it didn't know</returns>
    internal bool Forget(int id)
    {
        Form?.OwnSkills.RemoveAll(skill => skill.skillId == id);
        info.battleInfo.skills.RemoveAll(skill => skill.skillId == id);
        if (!skills.Remove(id, out var known))
        {
            return false;
        }
        forgotten[id] = known;
        return true;
    }

    internal void SetSkills(List<BattleSkillInfo> others, GameContent content)
    {
        info.battleInfo.skills.Clear();
        foreach (var (id, known) in skills)
        {
            forgotten[id] = known;
        }
        skills.Clear();
        others.ForEach(Learn);
        Learn(content);
    }

    /// <summary>A blow that follows on another one is learned with it.</summary>
    internal void Learn(GameContent content)
    {
        foreach (var first in skills.Values.ToList())
        {
            for (var row = content.Row<Skill>(first.skillId); row is { combo: not 0 } && !skills.ContainsKey(row.combo); row = content.Row<Skill>(row.combo))
            {
                skills[row.combo] = new BattleSkillInfo { skillId = row.combo, skillLv = first.skillLv, attrAdd = { first.attrAdd } };
            }
        }
    }

    private IEnumerable<BattleSkillExtend> Extends(Skill skill) => info.battleInfo.skillExs.Where(extend => extend.skillType == skill.skilltype);

    /// <summary>As it is now, for those who come later and for its return to life.</summary>
    internal MapObjInfo Describe()
    {
        info.pos = new Pos { x = X, y = Y };
        info.vector = new Package.Vector2 { x = Facing.X, y = Facing.Y };
        ShowStrength();
        info.battleInfo.isBorning = false;
        return info;
    }

    internal BattleAction_AttrChanged DescribeAttributes(params ReadOnlySpan<AttrType> types)
    {
        var news = new BattleAction_AttrChanged { soldierId = Id };
        foreach (var type in types)
        {
            news.attrs.Add(new BattleAction_AttrChanged.Pair { attrType = (int)type, attrValue = attributes[type] });
        }
        return news;
    }

    /// <summary>Its description has the numbers of now: a client that reckons the fight goes by nothing else.</summary>
    internal void ShowStrength()
    {
        attributes.Fill(info.battleInfo.battleBaseAttr);
        info.battleInfo.publicBaseInfo = Growth.Public(attributes);
    }
}

/// <summary>What a client watches for the server.</summary>
internal enum Managing
{
    Nothing = 0,
    Dash = 1,
    Knock = 2,
    Skill = 3,
}

/// <summary>A push or pull, by the number with which a client tells its end.</summary>
internal readonly record struct Push(int Number, (float X, float Y) From, (float X, float Y) To, DateTime Begun, TimeSpan Time)
{
    public (float X, float Y) PlaceAt(DateTime moment)
    {
        var part = (float)Math.Clamp((moment - Begun) / Time, 0, 1);
        return (float.Lerp(From.X, To.X, part), float.Lerp(From.Y, To.Y, part));
    }
}

/// <summary>What one whom nobody plays is up to.</summary>
internal sealed class Thoughts
{
    /// <summary>It does nothing new before.</summary>
    public DateTime BusyUntil { get; set; }

    /// <summary>A blow has thrown it up, and a push can end before it has landed.</summary>
    public DateTime StandsUp { get; set; }

    /// <summary>It walks, but casts no skill of its own will before.</summary>
    public DateTime RestsUntil { get; set; }

    /// <summary>A pet that has been called goes then.</summary>
    public DateTime StaysUntil { get; set; }

    /// <summary>Where it walks; none while it stands.</summary>
    public (float X, float Y)? Goal { get; set; }
}
