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
}
