namespace Game;

public class EntityMonster : EntityParent
{
    public override bool IsEntityMonsterType => true;
}
