namespace Game;

/// <summary>One of the player's own numbers has changed; the new one is at <see cref="EntitySelf"/>.</summary>
public static class ParticularCityAttrChangedEvent
{
    public const string AnyChanged = "ParticularCityAttrChangedEvent.AnyChanged";
    public const string LvChanged = "ParticularCityAttrChangedEvent.LvChanged";
    public const string FightingChanged = "ParticularCityAttrChangedEvent.FightingChanged";
    public const string VipLvChanged = "ParticularCityAttrChangedEvent.VipLvChanged";
    public const string EnergyChanged = "ParticularCityAttrChangedEvent.EnergyChanged";
    public const string DiamondChanged = "ParticularCityAttrChangedEvent.DiamondChanged";
    public const string GoldChanged = "ParticularCityAttrChangedEvent.GoldChanged";
    public const string RechargeDiamondChanged = "ParticularCityAttrChangedEvent.RechargeDiamondChanged";
    public const string CompetitiveCurrencyChanged = "ParticularCityAttrChangedEvent.CompetitiveCurrencyChanged";
    public const string KuaFuCompetitiveCurrencyChanged = "ParticularCityAttrChangedEvent.KuaFuCompetitiveCurrencyChanged";
    public const string FriendshipPointChanged = "ParticularCityAttrChangedEvent.FriendshipPointChanged";
    public const string SkillPointChanged = "ParticularCityAttrChangedEvent.SkillPointChanged";
    public const string ReputationChanged = "ParticularCityAttrChangedEvent.ReputationChanged";
}
