using GameData;
using Package;

namespace Game;

public static class RideManagerEventNames
{
    public const string SkillLevelUp = "RideManager.SkillLevelUp";
    public const string SkillLoad = "RideManager.SkillLoad";
}

/// <summary>The skills of mounts. Their books lie in the backpack under the same ids until a mount learns them.</summary>
public partial class RideManager
{
    private const int FineColor = 5;
    private const int MissingText = 530126;
    private const int DecomposeTitle = 530128;
    private const int DecomposeAllTitle = 530129;
    private const int DecomposeQuestion = 530123;
    private const int CancelText = 50742;
    private const int SureText = 621599;

    private readonly List<MountSkill> m_listSkillInfo = [];
    private readonly List<MountOwnSkill> m_listMountOwnSkill = [];

    public MountSkill? GetMountSkill(long skill_uuid) => m_listSkillInfo.Find(skill => skill.uuid == skill_uuid);

    /// <param name="loadPos">the place, from 0 on</param>
    public MountSkill? GetMountSkill(int mountId, int loadPos) => GetMountSkill(GetMountSkillId(mountId, loadPos));

    /// <summary>0 for a free place.</summary>
    public long GetMountSkillId(int mountId, int loadPos) => GetSkillSlotUUID(GetMountOwnSkill(mountId), loadPos);

    public int GetMountSkillLevel(long skill_uuid) => GetMountSkill(skill_uuid)?.lv ?? 1;

    public bool IsSkillLearned(long skill_uuid) =>
        skill_uuid > 0 && m_listMountOwnSkill.Exists(mount => mount.skillSlot.Exists(slot => slot.uuid == skill_uuid));

    public static string GetSkillName(MountSkill skill) => $"{GameDataUtils.GetItemName(skill.skillId, true)}（Lv.{skill.lv}）";

    public MountOwnSkill? GetMountOwnSkill(int mountId) => m_listMountOwnSkill.Find(mount => mount.mountId == mountId);

    public static long GetSkillSlotUUID(MountOwnSkill? mos, int pos_index) => mos?.skillSlot.Find(slot => slot.pos == pos_index)?.uuid ?? 0;

    /// <summary>The place of the first skill that a mount has; -1 without one.</summary>
    public int GetFirstLearnSkillIndex(MountInfo? mountInfo) =>
        mountInfo == null ? -1 : GetMountOwnSkill(mountInfo.mountId)?.skillSlot.FirstOrDefault(static slot => slot.uuid > 0)?.pos ?? -1;

    /// <summary>Places that a mount of this grade has in the end.</summary>
    public static int GetSkillSlotCount(ZuoQiDengJie? row) => GameTables.Instance.Row<TouXiangKuangYanSe>(row?.iconWord ?? 0)?.num ?? 0;

    /// <summary>The grade that opens a place.</summary>
    public static int GetSkillSlotUnlockUpgrade(int index) => MountGrowth.GradeOfPlace(GameTables.Instance, index);

    public static bool IsSkillSlotUnlock(int upgrade, int index) => upgrade >= GetSkillSlotUnlockUpgrade(index);

    /// <summary>What the activated mount has learned, in the order of its slots.</summary>
    public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() =>
        SkillsOf(activationMountId).Select(static skill => (skill.skillId, skill.lv));

    /// <summary>The books that no mount has learned, the finest first.</summary>
    public List<Goods> GetNoLearnSkills() =>
    [
        .. BackpackManager.Instance.AllGoods[GoodsTab.RideSkill].Where(book => !IsSkillLearned(book.GetLongId()))
            .OrderByDescending(book => book.LocalItem?.color)
            .ThenBy(book => GetMountSkill(book.GetLongId())?.skillId)
            .ThenByDescending(book => GetMountSkillLevel(book.GetLongId())),
    ];

    public void SendLevelUpSkill(long _skillUuid)
    {
        if (GetMountSkill(_skillUuid) is not { } skill)
        {
            return;
        }
        var missing = GetSkillLvNum(skill.quality, skill.lv) - BackpackManager.Instance.OnGetGoodCount(SkillItemId);
        if (missing > 0)
        {
            var number = TextColorMgr.GetColorByID(missing.ToString(), TextColorMgr.RGB.Red);
            Toast.Show(MissingText, number);
            return;
        }
        VitalSend(new LevelUpSkillReq { skillUuid = _skillUuid });
    }

    /// <summary>Asks first before a fine one goes.</summary>
    public void DecomposeSkillOne(Goods? good)
    {
        if (good == null)
        {
            return;
        }
        if (good.LocalItem?.color < FineColor)
        {
            SendDecomposeSkill([good.GetLongId()]);
            return;
        }
        Dialog.Ask(DecomposeQuestion, () => SendDecomposeSkill([good.GetLongId()]), yesButton: SureText, noButton: CancelText, title: DecomposeTitle);
    }

    /// <summary>The player ticks the qualities that are to go.</summary>
    public void DecomposeSkillAll()
    {
        var dialog = MultiCheckUIViewModel.Instance;
        dialog.ShowAsConfirm(
            Words.Of(DecomposeAllTitle),
            [.. new[] { 5, 4, 3, 2 }.Select(quality => new MultiCheckUIViewModel.ItemData { id = quality, name = EqiupQualityLevelEnum.GetName(quality) })],
            () => SendDecomposeSkill([.. GetNoLearnSkills().Where(book => dialog.IsOn(book.LocalItem?.color ?? 0)).Select(book => book.GetLongId())]),
            Words.Of(SureText));
    }

    /// <summary>What the next level takes; 0 after the last.</summary>
    public static int GetSkillLvNum(int quality, int lv) =>
        GameTables.Instance.All<JiNengPinZhiHeDengJi>().FirstOrDefault(row => row.quality == quality && row.lv == lv)?.up ?? 0;

    /// <param name="_optType">false takes it out of its place</param>
    public void SendLoadSkill(int _mountId, long _skillUuid, int _loadPos, bool _optType) =>
        VitalSend(new LoadSkillReq { mountId = _mountId, skillUuid = _skillUuid, loadPos = _loadPos, optType = _optType });

    public void AddOrUpdateMountSkill(MountSkill skill)
    {
        m_listSkillInfo.RemoveAll(old => old.uuid == skill.uuid);
        m_listSkillInfo.Add(skill);
        RefreshAllUI();
    }

    public void AddOrUpdateMountOwnSkill(MountOwnSkill mount)
    {
        m_listMountOwnSkill.RemoveAll(old => old.mountId == mount.mountId);
        m_listMountOwnSkill.Add(mount);
        RefreshAllUI();
    }

    private IEnumerable<MountSkill> SkillsOf(int mountId) => (GetMountOwnSkill(mountId)?.skillSlot ?? []).Select(slot => GetMountSkill(slot.uuid)).OfType<MountSkill>();

    private static void SendDecomposeSkill(List<long> uids)
    {
        if (uids.Count > 0)
        {
            VitalSend(new DecomposeSkillReq { skillUuids = { uids } });
        }
    }

    private void AddSkillListeners()
    {
        Answer<MountOwnSkillNty>(down => Replace(m_listMountOwnSkill, down.mountOwnSkill));
        Answer<MountSkillNty>(down => Replace(m_listSkillInfo, down.mountSkill));
        Answer<MountOwnSkillChangeNty>(down => AddOrUpdateMountOwnSkill(down.mountOwnSkill));
        Answer<GainMountSKillNty>(down => AddOrUpdateMountSkill(down.mountSkill));
        Answer<LevelUpSkillRes>(OnLevelUpSkillRes);
        Answer<LoadSkillRes>(OnLoadSkillRes);
        Answer<DecomposeSkillRes>(OnDecomposeSkillRes);
    }

    private void OnLevelUpSkillRes(LevelUpSkillRes down)
    {
        AddOrUpdateMountSkill(down.mountSkill);
        EventDispatcher.Broadcast(EventNames.OnUpdateGoods);
        EventDispatcher.Broadcast(RideManagerEventNames.SkillLevelUp);
    }

    private void OnLoadSkillRes(LoadSkillRes down)
    {
        UIManagerControl.Instance.HideUI("RideSkillLearnUI");
        AddOrUpdateMountOwnSkill(down.mountOwnSkill);
        EventDispatcher.Broadcast(RideManagerEventNames.SkillLoad);
    }

    private void OnDecomposeSkillRes(DecomposeSkillRes down)
    {
        m_listSkillInfo.RemoveAll(skill => down.skillUuids.Contains(skill.uuid));
        RefreshAllUI();
        RewardUI.OpenRewardUI(down.items, UINodesManager.TopUIRoot);
    }

    private static void Replace<T>(List<T> old, IEnumerable<T> now)
    {
        old.Clear();
        old.AddRange(now);
    }
}
