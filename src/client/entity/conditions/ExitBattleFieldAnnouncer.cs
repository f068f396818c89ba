namespace EntitySubSystem;

public static class ExitBattleFieldAnnouncer
{
    public static void Announce(EntityParent entity) =>
        new ConditionMessage { type = ConditionType.ExitBattleField, announcer = entity }.Broadcast();
}
