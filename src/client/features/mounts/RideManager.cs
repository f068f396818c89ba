using GameData;
using Package;

namespace Game;

/// <summary>The player's mounts and which of them carries the role.</summary>
public partial class RideManager : BaseSubSystemManager, ISkillExtender
{
    private readonly List<MountInfo> m_listMountInfo = [];
    private int lastRidingMountId;
    private int ridingMountId;

    /// <summary>The one whose skills count for the role, whether it is ridden or not.</summary>
    private int activationMountId;

    public static RideManager Instance { get; } = new();

    public bool IsRidingStatus() => ridingMountId > 0;

    public bool IsRideEntranceOn() => true;

    /// <summary>The quality that the mount's mark stands for.</summary>
    public static int GetRideItemFrameColor(ZuoQiDengJie row) => GameTables.Instance.Row<TouXiangKuangYanSe>(row.iconWord)?.framecolor ?? 1;

    /// <summary>Mounts the last one ridden, or the first there is. Who rides dismounts.</summary>
    public void OnButtonRideClick()
    {
        var mount = ridingMountId > 0 ? ridingMountId : lastRidingMountId > 0 ? lastRidingMountId : m_listMountInfo.FirstOrDefault()?.mountId ?? 0;
        if (mount > 0 && EntityWorld.Instance.EntSelf != null)
        {
            SendChangeMount(mount);
        }
    }

    /// <param name="_mountId">the one that is ridden asks to dismount</param>
    public void SendChangeMount(int _mountId) => NetworkManager.Send(new ChangeMountReq { mountId = _mountId }, ServerType.Depend);

    public override void Release()
    {
        m_listMountInfo.Clear();
        m_listSkillInfo.Clear();
        m_listMountOwnSkill.Clear();
        lastRidingMountId = ridingMountId = activationMountId = 0;
    }

    protected override void AddListener()
    {
        Answer<MountInfos>(OnMountInfos);
        Answer<ChangeMountRes>(OnChangeMountRes);
        Answer<ActivationRes>(down => activationMountId = down.mountId);
        AddSkillListeners();
    }

    private void OnMountInfos(MountInfos down)
    {
        m_listMountInfo.Clear();
        m_listMountInfo.AddRange(down.mountInfos);
        (ridingMountId, lastRidingMountId, activationMountId) = (down.rideId, down.lastRideId, down.activateId);
    }

    private void OnChangeMountRes(ChangeMountRes down)
    {
        ridingMountId = down.mountId;
        lastRidingMountId = ridingMountId > 0 ? ridingMountId : lastRidingMountId;
    }
}
