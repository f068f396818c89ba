using GameData;
using Package;

namespace Game;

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

    public static SpriteRenderer? GetRideItemFrame(ZuoQiDengJie grade) =>
        GameDataUtils.GetItemFrameByColor(GameTables.Instance.Row<TouXiangKuangYanSe>(grade.iconWord)?.framecolor ?? 1);

    public MountSkill? GetMountSkill(long skill_uuid) => m_listSkillInfo.Find(skill => skill.uuid == skill_uuid);

    public int GetMountSkillLevel(long skill_uuid) => GetMountSkill(skill_uuid)?.lv ?? 1;

    public bool IsSkillLearned(long skill_uuid) =>
        skill_uuid > 0 && m_listMountOwnSkill.Exists(mount => mount.skillSlot.Exists(slot => slot.uuid == skill_uuid));

    /// <summary>What the activated mount has learned, in the order of its slots.</summary>
    public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() =>
        from slot in m_listMountOwnSkill.Find(mount => mount.mountId == activationMountId)?.skillSlot ?? []
        let skill = GetMountSkill(slot.uuid)
        where skill != null
        select (skill.skillId, skill.lv);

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
            UIManagerControl.Instance.ShowToastText(string.Format(GameDataUtils.GetChineseContent(MissingText), number));
            return;
        }
        NetworkManager.Send(new LevelUpSkillReq { skillUuid = _skillUuid }, ServerType.Depend);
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
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Text(DecomposeTitle), Text(DecomposeQuestion), null, () => SendDecomposeSkill([good.GetLongId()]), Text(CancelText), Text(SureText));
    }

    /// <summary>The player ticks the qualities that are to go.</summary>
    public void DecomposeSkillAll()
    {
        var dialog = MultiCheckUIViewModel.Instance;
        dialog.ShowAsConfirm(
            Text(DecomposeAllTitle),
            [.. new[] { 5, 4, 3, 2 }.Select(quality => new MultiCheckUIViewModel.ItemData { id = quality, name = EqiupQualityLevelEnum.GetName(quality) })],
            () => SendDecomposeSkill([.. GetNoLearnSkills().Where(book => dialog.IsOn(book.LocalItem?.color ?? 0)).Select(book => book.GetLongId())]),
            Text(SureText));
    }

    private static int SkillItemId => DataReader<ZuoQiJiChuPeiZhi>.Get("skill") is { value: [_, ..] } row ? int.Parse(row.value[0]) : 0;

    /// <summary>What the next level takes; 0 after the last.</summary>
    private static int GetSkillLvNum(int quality, int lv) =>
        DataReader<JiNengPinZhiHeDengJi>.DataList.Find(row => row.quality == quality && row.lv == lv)?.up ?? 0;

    private static void SendDecomposeSkill(List<long> uids)
    {
        if (uids.Count > 0)
        {
            var ask = new DecomposeSkillReq();
            ask.skillUuids.AddRange(uids);
            NetworkManager.Send(ask, ServerType.Depend);
        }
    }

    private static string Text(int id) => GameDataUtils.GetChineseContent(id);

    private void AddSkillListeners()
    {
        Answer<MountOwnSkillNty>(down => Replace(m_listMountOwnSkill, down.mountOwnSkill));
        Answer<MountSkillNty>(down => Replace(m_listSkillInfo, down.mountSkill));
        Answer<MountOwnSkillChangeNty>(down => Keep(down.mountOwnSkill));
        Answer<GainMountSKillNty>(down => Keep(down.mountSkill));
        Answer<LevelUpSkillRes>(OnLevelUpSkillRes);
        Answer<DecomposeSkillRes>(OnDecomposeSkillRes);
    }

    private void OnLevelUpSkillRes(LevelUpSkillRes down)
    {
        Keep(down.mountSkill);
        EventDispatcher.Broadcast(EventNames.OnUpdateGoods);
    }

    private void OnDecomposeSkillRes(DecomposeSkillRes down)
    {
        m_listSkillInfo.RemoveAll(skill => down.skillUuids.Contains(skill.uuid));
        RewardUI.OpenRewardUI(down.items, UINodesManager.TopUIRoot);
    }

    private void Keep(MountSkill skill)
    {
        m_listSkillInfo.RemoveAll(old => old.uuid == skill.uuid);
        m_listSkillInfo.Add(skill);
    }

    private void Keep(MountOwnSkill mount)
    {
        m_listMountOwnSkill.RemoveAll(old => old.mountId == mount.mountId);
        m_listMountOwnSkill.Add(mount);
    }

    private static void Replace<T>(List<T> old, IEnumerable<T> now)
    {
        old.Clear();
        old.AddRange(now);
    }
}
