using Package;

namespace Game;

/// <summary>The hours in which a role learns while its player is away. Cards add some.</summary>
public partial class OffHookManager : BaseSubSystemManager
{
    private const int MostSeconds = 8 * 3600;

    public static OffHookManager Instance { get; } = new();

    /// <summary>As the server last told; null before the login.</summary>
    public OffLineLoginPush? Info { get; private set; }

    /// <summary>There is room for more hours.</summary>
    public bool IsOnLegalCheckHookTime() => Info == null || Info.hasTime < MostSeconds;

    public void SendBuyPlanReq(int itemId) => NetworkManager.Send(new OffLineReq { itemId = itemId }, ServerType.Depend);

    public override void Release() => Info = null;

    protected override void AddListener()
    {
        Answer<OffLineLoginPush>(down => Info = down);
        Answer<OffLineRes>(down => (Info ??= new()).hasTime = down.hasTime);
    }
}
