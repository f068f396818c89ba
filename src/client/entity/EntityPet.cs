namespace Game;

public class EntityPet : EntityParent
{
    public EntityPet()
    {
        BattleBaseAttrs = new BattleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override BattleBaseAttrs BattleBaseAttrs { get; }

    public override BackUpBattleBaseAttrs BackUpBattleBaseAttrs { get; } = new();

    public override bool IsEntityPetType => true;

    public override int LayerEntityNumber => 2;

    /// <summary>Seconds for which its owner can change into it.</summary>
    public float FuseTime => Affinity * 120 / (Lv + 180);

    /// <summary>Seconds that it stays in the field.</summary>
    public float ExistTime { get; set; }

    protected override ISubSystem[] CreateSubSystems() =>
        [new PetAIManager(), new BattleManager(), new BuffManager(), new ConditionManager(), new PetSkillManager(), new WarningManager()];
}
