/*
 * Makes an entity a monster by giving it a battle attribute set and its own list of subsystems.
 * The set reports each change to OnAttrChanged, which the parent class implements.
 */
using Package;

namespace Game;

public class EntityMonster : EntityParent
{
    public EntityMonster()
    {
        BattleBaseAttrs = new BattleBaseAttrs { AttrChangedDelegate = OnAttrChanged };
    }

    public override BattleBaseAttrs BattleBaseAttrs { get; }

    public override bool IsEntityMonsterType => true;

    public override int LayerEntityNumber => 3;

    protected override ISubSystem[] CreateSubSystems() =>
        [new MonsterAIManager(), new MonsterBattleManager(), new BuffManager(), new ConditionManager(), new MonsterSkillManager(), new WarningManager()];

    /// <summary>The monster that it is a part of; 0 for a whole one.</summary>
    public long NoumenonID { get; private set; }

    public void OnCreate(MapObjInfo info, bool isClient, long noumenonID)
    {
        // Set first, so that whatever the shared creation calls can already read it.
        NoumenonID = noumenonID;
        OnCreate(info, isClient);
    }
}
