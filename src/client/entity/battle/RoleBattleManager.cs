/*
 * Passes the fusion messages addressed by roleId on to the EntityPlayer, which does the work;
 * subclasses override Fit to add steps around it, and owner must be an EntityPlayer or the cast
 * throws.
 */
using Package;

namespace EntitySubSystem;

/// <summary>Of those who can change into one of their pets.</summary>
public abstract class RoleBattleManager : BattleManager
{
    protected EntityPlayer Role => (EntityPlayer)owner;

    protected override void AddListeners()
    {
        base.AddListeners();
        Hear<BattleAction_Fit>(BattleActionEvent.Fit, data => data.roleId, Fit);
        Hear<BattleAction_ExitFit>(BattleActionEvent.ExitFit, data => data.roleId, ExitFit);
    }

    protected virtual void Fit(BattleAction_Fit data) => Role.Fuse(data.fitPetId, data.fitModelId, data.fitSkills);

    private void ExitFit(BattleAction_ExitFit data) => Role.Defuse(data.roleSkills);
}
