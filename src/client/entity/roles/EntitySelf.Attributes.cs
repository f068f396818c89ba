/*
 * Keeps the role's numbers and tells the rest of the game when they change. The server's messages
 * come in through UpdateAttr for single values, UpdateAllAttr for the whole set, ChangeFighting
 * for the parts of the fighting power and DisplayAttrChange for texts only. Messages that failed
 * or are meant for another ID are dropped. DevelopAttrs and RealSpeeds choose between the two sets
 * by IsInBattle. Numbers are stored first and announced afterwards, by an event per kind where
 * there is one and then by a general event.
 */
using GameData;
using Package;

namespace Game;

/// <summary>
/// Two sets of numbers: the server keeps those of the town up to date; those of a fight are taken from them when it begins,
/// and forgotten at its end. The purse is always the town's.
/// </summary>
public partial class EntitySelf
{
    /// <summary>What features wait for.</summary>
    private static readonly Dictionary<AttrType, string> particularCityAttrChangedEvents = new()
    {
        [AttrType.Lv] = ParticularCityAttrChangedEvent.LvChanged,
        [AttrType.Fighting] = ParticularCityAttrChangedEvent.FightingChanged,
        [AttrType.VipLv] = ParticularCityAttrChangedEvent.VipLvChanged,
        [AttrType.Energy] = ParticularCityAttrChangedEvent.EnergyChanged,
        [AttrType.Diamond] = ParticularCityAttrChangedEvent.DiamondChanged,
        [AttrType.Gold] = ParticularCityAttrChangedEvent.GoldChanged,
        [AttrType.RechargeDiamond] = ParticularCityAttrChangedEvent.RechargeDiamondChanged,
        [AttrType.CompetitiveCurrency] = ParticularCityAttrChangedEvent.CompetitiveCurrencyChanged,
        [AttrType.KuaFuCompetitiveCurrency] = ParticularCityAttrChangedEvent.KuaFuCompetitiveCurrencyChanged,
        [AttrType.FriendshipPoint] = ParticularCityAttrChangedEvent.FriendshipPointChanged,
        [AttrType.SkillPoint] = ParticularCityAttrChangedEvent.SkillPointChanged,
        [AttrType.Reputation] = ParticularCityAttrChangedEvent.ReputationChanged,
    };

    /// <summary>
    /// The last level-up effect that was started, kept so that a second isn't started while it
    /// still exists.
    /// </summary>
    private int levelUpFx;

    public override CityBaseAttrs CityBaseAttrs { get; }

    /// <summary>The parts of the fighting power.</summary>
    public int AttrFighting { get; private set; }

    public int SkillFighting { get; private set; }

    public int TalentFighting { get; private set; }

    public int PetFighting { get; private set; }

    /// <summary>
    /// The set is chosen anew on each read, so a caller that keeps the result across a change of
    /// IsInBattle holds the set of the other mode.
    /// </summary>
    protected override IDevelopBaseAttr DevelopAttrs => IsInBattle ? BattleBaseAttrs : CityBaseAttrs;

    protected override IClientBaseAttr RealSpeeds => IsInBattle ? BattleBaseAttrs : CityBaseAttrs;

    /// <summary>
    /// Also in a fight the town's numbers change only; the next fight has the new ones. All are there before the first listener
    /// hears of one, so that none is lost when a listener fails.
    /// </summary>
    protected override void UpdateAttr(short state, RoleAttrChangedNty? down)
    {
        // A missing message ends here too: its id is then null, which differs from ID.
        if (state != Status.SUCCESS || down?.id != ID)
        {
            return;
        }
        foreach (var pair in down.attrs)
        {
            CityBaseAttrs.SetValue((AttrType)pair.attrType, pair.attrValue);
        }
        // Old and new values aren't compared here: a kind that the message lists is announced even
        // if its number stayed the same.
        foreach (var pair in down.attrs)
        {
            BroadcastParticularCityAttrChanged((AttrType)pair.attrType);
        }
        // Sent once per accepted message, also when none of its kinds has an event of its own.
        EventDispatcher.Broadcast(EventNames.OnGetRoleAttrChangedNty);
    }

    protected override void OnChangeHp(long oldValue, long newValue)
    {
        base.OnChangeHp(oldValue, newValue);
        // The fight gets the role itself and not the two values, so base comes first and has
        // finished its own handling by then.
        InstanceManager.CurrentInstance.SelfHpChange(this);
    }

    protected override void OnChangeRealHpLmt(long oldValue, long newValue)
    {
        base.OnChangeRealHpLmt(oldValue, newValue);
        InstanceManager.CurrentInstance.SelfHpLmtChange(this);
    }

    protected override void OnChangeActPoint(long oldValue, long newValue)
    {
        base.OnChangeActPoint(oldValue, newValue);
        InstanceManager.CurrentInstance.SelfActPointChange(this);
    }

    protected override void OnChangeActPointLmt(long oldValue, long newValue)
    {
        base.OnChangeActPointLmt(oldValue, newValue);
        InstanceManager.CurrentInstance.SelfActPointLmtChange(this);
    }

    /// <summary>Gains are the town's only: what a fight takes over from it is none.</summary>
    private void OnCityAttrChanged(AttrType attrType, long oldValue, long newValue)
    {
        OnAttrChanged(attrType, oldValue, newValue);
        ShowAttrChange(attrType, oldValue, newValue);
        // With two levels gained in quick succession, the second starts no new effect while the
        // first is still there. Without an actor there is nothing to fasten it to.
        if (attrType == AttrType.Lv && Actor is { } actor && !FXManager.Instance.IsExist(levelUpFx))
        {
            levelUpFx = FXManager.Instance.PlayFX(SpecialConstFXID.CityEntitySelfLevelUp, actor.FixTransform, Vector3.Zero, Quaternion.Identity);
        }
    }

    private static void BroadcastParticularCityAttrChanged(AttrType type)
    {
        // Kinds that aren't in the table pass in silence; the general event still covers them.
        if (particularCityAttrChangedEvents.TryGetValue(type, out var name))
        {
            EventDispatcher.Broadcast(name);
        }
    }

    private void UpdateAllAttr(short state, AllAttrPush? down)
    {
        if (state != Status.SUCCESS || down?.info?.id != ID)
        {
            return;
        }
        // The old numbers must be noted before base overwrites them, or there would be nothing to
        // compare with. Only the kinds that have an event are noted.
        var before = particularCityAttrChangedEvents.Keys.ToDictionary(type => type, CityBaseAttrs.GetValue);
        base.SetDataByMapObjInfo(down.info, false);
        foreach (var (type, value) in before)
        {
            // The whole set arrives, so only real changes are announced: gold that goes from 100
            // to 150 is, gold that stays at 100 isn't.
            if (CityBaseAttrs.GetValue(type) != value)
            {
                BroadcastParticularCityAttrChanged(type);
            }
        }
        EventDispatcher.Broadcast(EventNames.OnGetRoleAttrChangedNty);
    }

    private void DisplayAttrChange(short state, DisplayAttrChangedNty? down)
    {
        if (state == Status.SUCCESS && down?.id == ID)
        {
            // Kinds and values go as two sequences in the same order, so the first value belongs
            // to the first kind. The stored numbers aren't touched.
            DisplayAttrManager.Instance.AddFloatText(down.attrs.Select(pair => pair.attrType), down.attrs.Select(pair => pair.attrValue));
        }
    }

    /// <summary>
    /// An old value of 0, or one equal to the new, ends it before any part is stored or shown.
    /// </summary>
    private void ChangeFighting(short state, FightingChangedNty? down)
    {
        if (state != Status.SUCCESS || down == null || down.oldFighting == 0 || down.oldFighting == down.newFighting)
        {
            return;
        }
        switch (down.fightingType)
        {
            // The panel's number is only shown and not stored. Without asTips it fits no case, and
            // nothing happens.
            case FightingChangedNty.FightingType.Panel when down.asTips:
                FightingUpUI.Open(down.oldFighting, down.newFighting);
                break;
            case FightingChangedNty.FightingType.RoleAttr:
                AttrFighting = down.newFighting;
                break;
            case FightingChangedNty.FightingType.RoleSkill:
                SkillFighting = down.newFighting;
                break;
            case FightingChangedNty.FightingType.RoleTalent:
                TalentFighting = down.newFighting;
                break;
            case FightingChangedNty.FightingType.PetInBattle:
                PetFighting = down.newFighting;
                break;
        }
    }

    /// <summary>What comes into the purse floats by. The first value after the login is no gain.</summary>
    private static void ShowAttrChange(AttrType type, long oldValue, long newValue)
    {
        // Gold that goes from 100 to 150 floats by with x50 at its end; from 150 to 100 nothing is
        // shown.
        if (type is AttrType.Exp or AttrType.Diamond or AttrType.Gold
            && oldValue != 0 && newValue > oldValue
            && FloatTextAddManager.IsItemTipOn)
        {
            FloatTextAddManager.Instance.AddFloatText($"{AttrUtility.GetAttrName(type)}x{newValue - oldValue}", Color.White);
        }
    }
}
