/*
 * Feeds the FakePress events into the press handling inherited from RoleSkillManager.
 */
namespace EntitySubSystem;

/// <summary>Where this client plays another player's role, its mind presses buttons, too.</summary>
public class PlayerSkillManager : RoleSkillManager
{
    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<long, int, bool>(XInputManagerEvent.FakePressSkillKey, (id, index, isSameAsLast) =>
        {
            // Managers of this kind listen to the same event, so the id picks the entity that is
            // meant. Without it, one press would make all of them strike.
            if (id == owner.ID)
            {
                PressSkillKey(index, isSameAsLast);
            }
        });
        Listen<long, bool, bool>(XInputManagerEvent.FakePressSkillKeyWithCushionCheck, (id, isSameAsLast, isInBufferTime) =>
        {
            if (id == owner.ID)
            {
                ComboFramePressSkillKey(isSameAsLast, isInBufferTime);
            }
        });
    }
}
