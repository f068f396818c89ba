using Package;

namespace Game;

/// <summary>The defence of the zero city.</summary>
public sealed class DefendZeroManager
{
    private DefendZeroManager()
    {
    }

    public static DefendZeroManager Instance { get; } = new();

    /// <summary>For a team that is set to one of its dungeons.</summary>
    public void SendEnterZeroCityReq(int dungeonID)
    {
        if (dungeonID > 0)
        {
            InstanceManager.SecurityCheck(
                InstanceType.DefendZero, () => NetworkManager.Send(new EnterZerocityReq { dungeonId = dungeonID }, ServerType.Depend), null);
        }
    }
}
