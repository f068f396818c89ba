using GameData;
using Package;

namespace Game;

/// <summary>The player's mounts: the ridden one carries the role, the activated one makes it stronger.</summary>
public partial class RideManager : BaseSubSystemManager, ISkillExtender
{
    private const int InheritedText = 530127;

    private readonly List<MountInfo> m_listMountInfo = [];
    private int lastRidingMountId;
    private int ridingMountId;

    /// <summary>The one whose attributes and skills count for the role, whether it is ridden or not; 0 for none.</summary>
    public int activationMountId;

    public static RideManager Instance { get; } = new();

    /// <summary>What leads to the next grade.</summary>
    public int UpgradeItemId => GetZQConfigToInt("qualityup");

    /// <summary>Their food.</summary>
    public int LevelItemId => GetZQConfigToInt("lvup");

    public int BreakItemAtkId => GetZQConfigToInt("atkmaterial");

    public int BreakItemHpId => GetZQConfigToInt("hpmaterial");

    public int SkillItemId => GetZQConfigToInt("skill");

    /// <summary>A mount's level from which on it can break its limits.</summary>
    public int BreakLockLevel => GetZQConfigToInt("lvlimit");

    /// <summary>The role's level at which mounts learn skills.</summary>
    public int SkillLvLimit => SystemOpenManager.GetSystemOpenLv(SystemID.RideSkill);

    /// <summary>The role's level at which they break their limits.</summary>
    public int BreakLvLimit => SystemOpenManager.GetSystemOpenLv(SystemID.RideBreak);

    public int MaxLevel => field > 0 ? field : field = GameTables.Instance.All<ZuoQiDengJi>().Max(static row => row.lv);

    public MountInfo? GetMountInfoByMountId(int mountId) => m_listMountInfo.Find(mount => mount.mountId == mountId);

    /// <param name="cfgId">of the grade that it has now</param>
    public MountInfo? GetMountInfoByCfgId(int cfgId) => m_listMountInfo.Find(mount => mount.cfgId == cfgId);

    public bool IsExistWithMountId(int mountId) => GetMountInfoByMountId(mountId) != null;

    public bool IsExistWithCfgId(int cfgId) => GetMountInfoByCfgId(cfgId) != null;

    public int GetMountInfoNum() => m_listMountInfo.Count;

    /// <summary>The row that the player's mount of this kind has come to; 0 without one.</summary>
    /// <param name="cfgId">any grade of it</param>
    public int GetMountNewUpgradeId(int cfgId) =>
        Grade(cfgId) is { } row && m_listMountInfo.Find(mount => Grade(mount.cfgId)?.type == row.type) is { } own ? own.cfgId : 0;

    /// <param name="cfgId">any grade of it</param>
    public int GetMountIdByCfgId(int cfgId) => (GetMountInfoByCfgId(cfgId) ?? GetMountInfoByCfgId(GetMountNewUpgradeId(cfgId)))?.mountId ?? 0;

    public bool IsMaxLevel(MountInfo? mountInfo) => mountInfo?.lv >= MaxLevel;

    /// <summary>Some mount has broken both limits.</summary>
    public bool IsBreakDo() => m_listMountInfo.Exists(static mount => mount is { atk: > 0, hp: > 0 });

    public bool IsRiding(int mountId) => mountId == ridingMountId;

    public bool IsActivation(int mountId) => mountId == activationMountId;

    public bool IsRidingStatus() => ridingMountId > 0;

    public bool IsRideEntranceOn() => true;

    /// <summary>The activated one first, then the ridden one, then the rarest.</summary>
    public List<MountInfo> GetMountInfosInList() => [.. GetMountInfosInBag().OrderByDescending(mount => IsActivation(mount.mountId)).ThenByDescending(mount => IsRiding(mount.mountId))];

    public List<MountInfo> GetMountInfosInBag() =>
        [.. m_listMountInfo.OrderByDescending(static mount => GetRideItemFrameColor(mount.cfgId)).ThenBy(static mount => mount.cfgId).ThenBy(static mount => mount.fighting)];

    /// <summary>All kinds that there are, in their first grade.</summary>
    public List<ZuoQiDengJie> GetBooks() =>
        [.. GameTables.Instance.All<ZuoQiDengJie>().Where(static row => row.quality == 1).OrderByDescending(GetRideItemFrameColor).ThenBy(static row => row.id)];

    /// <summary>The colour that goes with how rare it is.</summary>
    public static int GetRideItemFrameColor(ZuoQiDengJie? row) => GameTables.Instance.Row<TouXiangKuangYanSe>(row?.iconWord ?? 0)?.framecolor ?? 1;

    public static int GetRideItemFrameColor(int cfgId) => GetRideItemFrameColor(Grade(cfgId));

    public static SpriteRenderer? GetRideItemFrame(ZuoQiDengJie grade) => GameDataUtils.GetItemFrameByColor(GetRideItemFrameColor(grade));

    public static SpriteRenderer? GetRideItemIcon(ZuoQiDengJie row)
    {
        if (GameTables.Instance.Row<AvatarModel>(row.model) is { } model)
        {
            return GameDataUtils.GetIcon(model.icon);
        }
        Log.Error($"GameData.AvatarModel no exist, model = {row.model}, GameData.ZuoQiDengJie id = {row.id}");
        return ResourceManagerBase.GetNullSprite();
    }

    public static string GetNameWithColor(ZuoQiDengJie row) => TextColorMgr.GetColorByQuality(Words.Of(row.name), GetRideItemFrameColor(row));

    /// <summary>Mounts the last one ridden, or the first there is. Who rides dismounts.</summary>
    public void OnButtonRideClick()
    {
        var mount = ridingMountId > 0 ? ridingMountId : lastRidingMountId > 0 ? lastRidingMountId : m_listMountInfo.FirstOrDefault()?.mountId ?? 0;
        if (mount > 0 && EntityWorld.Instance.EntSelf != null)
        {
            SendChangeMount(mount);
        }
    }

    public void SetRide(bool isRide)
    {
        if (isRide != IsRidingStatus())
        {
            OnButtonRideClick();
        }
    }

    /// <param name="_mountId">the one that is ridden asks to dismount</param>
    public void SendChangeMount(int _mountId) => VitalSend(new ChangeMountReq { mountId = _mountId });

    public void SendActivation(int _mountId) => VitalSend(new ActivationReq { mountId = _mountId });

    /// <param name="_useUp">as far as its owner is, instead of one level</param>
    public void SendMountLevelUp(int _mountId, int _itemId, bool _useUp) => VitalSend(new MountLevelUpReq { mountId = _mountId, itemId = _itemId, useUp = _useUp });

    public void SendAdvance(int _mountId, int _itemId) => VitalSend(new AdvanceReq { mountId = _mountId, itemId = _itemId });

    public void SendBreak(int _mountId, int _itemId, int _breakTimes) => VitalSend(new BreakReq { mountId = _mountId, itemId = _itemId, breakTimes = _breakTimes });

    /// <param name="_leftMountId">takes over</param>
    /// <param name="_rightMountId">gives, and begins anew</param>
    public void SendInherit(int _leftMountId, int _rightMountId) => VitalSend(new InheritReq { leftId = _leftMountId, rightId = _rightMountId });

    public void AddOrUpdateMountInfo(MountInfo? mountInfo)
    {
        if (mountInfo == null)
        {
            return;
        }
        if (m_listMountInfo.FindIndex(mount => mount.mountId == mountInfo.mountId) is >= 0 and var place)
        {
            m_listMountInfo[place] = mountInfo;
        }
        else
        {
            m_listMountInfo.Add(mountInfo);
        }
        RefreshAllUI();
    }

    public override void Init()
    {
        base.Init();
        RideSoulManager.Instance.Init();
    }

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
        Answer<GetMountNty>(OnGetMountNty);
        Answer<ChangeMountRes>(OnChangeMountRes);
        Answer<ActivationRes>(down =>
        {
            activationMountId = down.mountId;
            RefreshAllUI();
        });
        Answer<MountLevelUpRes>(down =>
        {
            AddOrUpdateMountInfo(down.mountInfo);
            RideUIView.Instance?.AnimSuccessOfLevelUp();
        });
        Answer<AdvanceRes>(down =>
        {
            AddOrUpdateMountInfo(down.mountInfo);
            RideUIView.Instance?.AnimSuccessOfUpgradeUp();
        });
        Answer<BreakRes>(down => AddOrUpdateMountInfo(down.mountInfo));
        Answer<InheritRes>(OnInheritRes);
        AddSkillListeners();
    }

    internal static ZuoQiDengJie? Grade(int cfgId) => GameTables.Instance.Row<ZuoQiDengJie>(cfgId);

    private static int GetZQConfigToInt(string key) => MountGrowth.Setting(GameTables.Instance, key);

    public static void RefreshAllUI()
    {
        TownUI.Instance?.RefreshRideEntrance();
        RideUIViewModel.Instance?.RefreshUI();
    }

    private void OnMountInfos(MountInfos down)
    {
        m_listMountInfo.Clear();
        m_listMountInfo.AddRange(down.mountInfos);
        (ridingMountId, lastRidingMountId, activationMountId) = (down.rideId, down.lastRideId, down.activateId);
    }

    /// <summary>Without a record it has become other things: the player had one already.</summary>
    private void OnGetMountNty(GetMountNty down)
    {
        var isBreakDo = IsBreakDo();
        AddOrUpdateMountInfo(down.mountInfo);
        UIQueueManager.Instance.WhenInTown(EntityWorld.Instance.EntSelf is { IsInBattle: true }, () =>
        {
            RideObtainUIView.Open(down.cfgId, down.mountInfo == null, isBreakDo);
            if (down.mountInfo != null)
            {
                TownUI.Instance?.SetNewRideRecommend(down.mountInfo);
            }
        });
    }

    private void OnChangeMountRes(ChangeMountRes down)
    {
        ridingMountId = down.mountId;
        lastRidingMountId = ridingMountId > 0 ? ridingMountId : lastRidingMountId;
        RefreshAllUI();
    }

    private void OnInheritRes(InheritRes down)
    {
        AddOrUpdateMountInfo(down.lMountInfo);
        AddOrUpdateMountInfo(down.rMountInfo);
        Toast.Show(InheritedText);
        UIManagerControl.Instance.HideUI("RideInheritUI");
        RewardUI.OpenRewardUI(down.items, UINodesManager.TopUIRoot);
    }
}
