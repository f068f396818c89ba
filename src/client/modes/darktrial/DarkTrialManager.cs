using Package;

namespace Game;

/// <summary>Timed fights that a team enters together.</summary>
public sealed class DarkTrialManager
{
    private DarkTrialManager()
    {
    }

    public static DarkTrialManager Instance { get; } = new();

    /// <summary>For who leads a team.</summary>
    public void StartDarkTrial(int instanceID)
    {
        if (TeamBasicManager.Instance.IsTeamLeader())
        {
            InstanceManager.SecurityCheck(
                InstanceType.DarkTrial, () => NetworkManager.Send(new EnterMultiPveReq { dungeonId = instanceID }, ServerType.Depend), null);
        }
    }
}
