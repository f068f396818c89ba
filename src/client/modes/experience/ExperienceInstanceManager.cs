using Package;

namespace Game;

/// <summary>Leads a new role into its first fight.</summary>
public sealed class ExperienceInstanceManager : BaseSubSystemManager
{
    private ExperienceInstanceManager()
    {
    }

    public static ExperienceInstanceManager Instance { get; } = new();

    public override void Release()
    {
    }

    /// <summary>At a role's first login.</summary>
    public void EnterExperienceInstance()
    {
        InstanceManager.ChangeInstanceManager(ExperienceInstance.Instance, false);
        EventDispatcher.Broadcast(ExperienceInstanceManagerEvent.ExperienceInstanceEnd);
    }

    public void SendExperienceBattleFinish() => VitalSend(new FirstBattleEndReq());

    protected override void AddListener()
    {
        Answer<FirstBattleEndRes>(_ => { });
        Listen<bool>(LocalInstanceEvent.LocalInstanceFinish, ExperienceInstanceFinish);
    }

    /// <summary>A lesson can't be lost.</summary>
    private void ExperienceInstanceFinish(bool isWin)
    {
        if (InstanceManager.CurrentInstanceType == InstanceType.Experience)
        {
            InstanceManager.InstanceWin();
        }
    }
}
