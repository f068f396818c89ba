using Package;

namespace EntitySubSystem;

public class SelfBattleManager : RoleBattleManager
{
    /// <summary>The server waits until the role has its new skills.</summary>
    protected override void Fit(BattleAction_Fit data)
    {
        owner.IsFusing = true;
        base.Fit(data);
        owner.IsFusing = false;
        GlobalBattleNetwork.Instance.SendEndFusing(owner.ID);
        EventDispatcher.Broadcast(EventNames.FuseTime, (float)data.durationTime);
    }

    /// <summary>Others are friends now, or no longer.</summary>
    protected override void ChangeCamp(BattleAction_ChangeCamp data)
    {
        base.ChangeCamp(data);
        InstanceManager.ResetCameraEvent();
    }
}
