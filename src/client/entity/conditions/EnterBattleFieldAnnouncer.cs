namespace EntitySubSystem;

public static class EnterBattleFieldAnnouncer
{
    public static void Announce(EntityParent entity) =>
        new ConditionMessage { type = ConditionType.EnterBattleField, announcer = entity }.Broadcast();
}
