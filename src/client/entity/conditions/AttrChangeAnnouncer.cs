/*
 * Broadcasts the old and new share and value of one attribute together, so that a receiver can
 * tell entering a range from staying in it.
 */
namespace EntitySubSystem;

public static class AttrChangeAnnouncer
{
    public static void Announce(EntityParent entity, AttrType attrType, double oldPercentage, double curPercentage, long oldValue, long curValue) =>
        new AttrChangeConditionMessage
        {
            type = ConditionType.AttrChange,
            announcer = entity,
            attrType = attrType,
            oldPercentage = oldPercentage,
            curPercentage = curPercentage,
            oldValue = oldValue,
            curValue = curValue,
        }.Broadcast();
}
