/*
 * Sends the wished name to the server and applies it to the own entity when the answer comes.
 */
using Package;

namespace Game;

/// <summary>Another name for the role.</summary>
public class RenameManager : BaseSubSystemManager
{
    public static RenameManager Instance { get; } = new();

    public void SendRoleReNameReq(string newName) => VitalSend(new RoleReNameReq { newName = newName });

    public override void Release()
    {
    }

    protected override void AddListener() => Answer<RoleReNameRes>(OnRoleReNameRes);

    private static void OnRoleReNameRes(RoleReNameRes down)
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            // The entity gets its name before the broadcast, so listeners that read it find the
            // new one.
            self.Name = down.newName;
            HeadInfoManager.Instance.SetName(self.ID, self.Lv, 0, down.newName);
            EventDispatcher.Broadcast(EventNames.OnGetRoleAttrChangedNty);
        }
    }
}
