/*
 * Keeps what the server reports of the role's skills and answers questions about them from that
 * and the game's tables. The skill train messages fill SkillTrainDic, on which the checks for
 * learned, level and request number rest; the config messages fill the buttons, and
 * PassiveSkillPush the skills of weapons. Requests change none of this: they note the skill or
 * button, and the answer is broadcast with what was noted. New levels and buttons arrive in
 * messages of their own, so listeners read the changed state after the change broadcasts.
 */
using GameData;
using Package;

namespace Game;

/// <summary>What the role has learned, and which of it stands on the three buttons of a fight.</summary>
public class SkillUIManager : BaseSubSystemManager, ISkillExtender
{
    /// <summary>The buttons follow the one with this number.</summary>
    private const int BeginIndex = 10;

    /// <summary>
    /// Looked for in a row's deblockingType; its place there is also the place of the weapon in
    /// condition. With deblockingType [1, 2] and condition [20, 7] the weapon is 7. If the value is
    /// missing or condition is too short, GetSkillUnlockArtifactID gives -1.
    /// </summary>
    private const int ByArtifact = 2;
    /// <summary>
    /// The skillType of the rows whose effect entries GetSkillExtendIDs hands out. Each entry takes
    /// the level of its passive skill, but at least 1, so a skill at level 0 with two effects gives
    /// two extensions at level 1.
    /// </summary>
    private const int GivesExtensions = 2;
    private const int LockText = 518005;
    private const int UsualOpenLevel = 30;

    /// <summary>The only set of buttons that there is.</summary>
    private const int Config = 1;

    /// <summary>
    /// Holds active skills alone, since PassiveSkillPush drops those without State. To be in this
    /// list is therefore enough to count as unlocked.
    /// </summary>
    private readonly List<PassiveSkillInfo> passiveSkillInfoList = [];
    /// <summary>
    /// Kept because the handler of SkillConfigRes doesn't read the button from the answer. There is
    /// room for one value, so the broadcast names the button of the latest request.
    /// </summary>
    private int targetNotch;
    private int upgradeSkillID;

    public static SkillUIManager Instance { get; } = new();

    /// <summary>Skills can be raised from this level of the role on.</summary>
    public int SkillCanUpLevel { get; private set; }

    /// <summary>By skill.</summary>
    public Dictionary<int, SkillTrainInfo> SkillTrainDic { get; } = [];

    /// <summary>In the order in which the role learned them.</summary>
    public List<int> OpenSkillIDs { get; } = [];

    /// <summary>Learned or raised while nobody looked.</summary>
    public List<int> NewOpenSkillIDs { get; } = [];

    /// <summary>By button, from 1 to 3.</summary>
    public SortedDictionary<int, SkillNotchInfo> SkillNotchDic { get; } = [];

    public override void Init()
    {
        base.Init();
        // Zero or a negative number in the table falls back to 30; 25 stays 25.
        SkillCanUpLevel = (int)GlobalNumbers.Get("skillOpenLevel") is > 0 and var level ? level : UsualOpenLevel;
    }

    /// <summary>
    /// Empties all that belongs to the role. SkillCanUpLevel stays, as it comes from the global
    /// numbers and not from the server's messages.
    /// </summary>
    public override void Release()
    {
        SkillTrainDic.Clear();
        OpenSkillIDs.Clear();
        NewOpenSkillIDs.Clear();
        SkillNotchDic.Clear();
        passiveSkillInfoList.Clear();
    }

    public void SendSkillUpReq(int num, int upSkillID)
    {
        // Noted before sending, because OnSkillUpRes broadcasts this ID when the answer is a
        // success.
        upgradeSkillID = upSkillID;
        VitalSend(new SkillUpReq { sortNum = num });
    }

    /// <param name="targetNotchIndex">the button, from 1 to 3</param>
    public void SendSkillConfigReq(int skillSlotNum, int targetNotchIndex)
    {
        targetNotch = targetNotchIndex;
        VitalSend(new SkillConfigReq { sourceNum = skillSlotNum, index = targetNotchIndex, skillConfigNum = Config });
    }

    /// <summary>
    /// An entry in the dictionary is what makes a skill learned; its level plays no part.
    /// </summary>
    public bool CheckSkillIsUnLock(int skillID) => SkillTrainDic.ContainsKey(skillID);

    /// <summary>By which requests name it; -1 for a skill that the role hasn't.</summary>
    public int GetSkillSlotNumByID(int skillID) => SkillTrainDic.GetValueOrDefault(skillID)?.number ?? -1;

    /// <summary>
    /// A skill that isn't learned counts as level 1, so the table lookups below can describe it
    /// before the role has it.
    /// </summary>
    public int GetSkillLvByID(int skillID) => SkillTrainDic.GetValueOrDefault(skillID)?.skillLv ?? 1;

    /// <summary>All that the career can learn.</summary>
    public static List<JiNengJieSuoBiao> GetSkillUnlockCfgData() => OfCareer(DataReader<JiNengJieSuoBiao>.DataList, row => row.typeId);

    /// <summary>The weapon that brings the skill; -1 for one that comes otherwise.</summary>
    public static int GetSkillUnlockArtifactID(int skillID) =>
        DataReader<JiNengJieSuoBiao>.DataList.Find(row => row.skillId == skillID) is { } row
        && row.deblockingType.IndexOf(ByArtifact) is >= 0 and var place
        && place < row.condition.Count
            ? row.condition[place]
            : -1;

    public JiNengShengJiBiao? GetSkillUpgradeCfgDataByID(int skillID) => GetLevel(skillID, GetSkillLvByID(skillID));

    /// <summary>
    /// Null means that the table ends at the present level: a skill at level 4 needs a row with lv
    /// 5. CheckSkillIsCanUpgrade relies on this.
    /// </summary>
    public JiNengShengJiBiao? GetSkillNextLvCfgDataByID(int skillID) => GetLevel(skillID, GetSkillLvByID(skillID) + 1);

    /// <summary>There is a higher level.</summary>
    public bool CheckSkillIsCanUpgrade(int skillID) => CheckSkillIsUnLock(skillID) && GetSkillNextLvCfgDataByID(skillID) != null;

    /// <summary>It can be raised now.</summary>
    public bool CheckSkillUpgradeCanShowRedPointTip(int skillID) =>
        EntityWorld.Instance.EntSelf is { } self
        && self.Lv >= SkillCanUpLevel
        && CheckSkillIsUnLock(skillID)
        && GetSkillNextLvCfgDataByID(skillID) is { itemNum: [var price, ..] }
        && self.SkillPoint >= price;

    /// <summary>
    /// One skill that can be raised is enough. The price is the first entry of itemNum in the row
    /// of the next level, and exactly enough points will do: price 3 with 3 points passes. Without
    /// an own entity the list of rows is empty and the answer is false.
    /// </summary>
    public bool CheckRoleSkillsCanUpgrade() => GetSkillUnlockCfgData().Exists(row => CheckSkillUpgradeCanShowRedPointTip(row.skillId));

    /// <summary>
    /// Works because buttons count from 1: when no button has the skill, FirstOrDefault gives an
    /// empty pair whose key is 0.
    /// </summary>
    public bool CheckSkillIsEmbedNotch(int skillID) => GetSkillNotchNumber(skillID) > 0;

    /// <summary>0 for a skill without a button.</summary>
    public int GetSkillNotchNumber(int skillID) => SkillNotchDic.FirstOrDefault(notch => notch.Value.skillId == skillID).Key;

    /// <summary>For fights that the client runs.</summary>
    public List<BattleSkillInfo> GetBattleSkillData() =>
    [
        .. SkillNotchDic.Where(notch => notch.Value.skillId > 0).Select(notch => new BattleSkillInfo
        {
            skillIdx = notch.Key + BeginIndex,
            skillId = notch.Value.skillId,
            skillLv = GetSkillLvByID(notch.Value.skillId),
        }),
    ];

    /// <summary>Those that work by themselves.</summary>
    public static List<ArtifactSkill> GetAllArtifactSkillCfgData() => OfCareer(DataReader<ArtifactSkill>.DataList, row => row.job);

    public bool CheckArtifactSkillIsUnlock(int id) => passiveSkillInfoList.Exists(skill => skill.Id == id);

    /// <summary>Which weapon would bring it.</summary>
    public static string GetArtifactNameLockTipByID(int id) => GameTables.Instance.Row<ArtifactSkill>(id) is { activation: > 0 and var weapon }
        ? Words.Of(LockText, Words.Of(GameTables.Instance.Row<Artifact>(weapon)?.name ?? 0))
        : "";

    /// <summary>Those of the weapons.</summary>
    public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() =>
        from skill in passiveSkillInfoList
        let row = GameTables.Instance.Row<ArtifactSkill>(skill.Id)
        where row is { skillType: GivesExtensions }
        from extension in row.effect
        select (extension, Math.Max(1, skill.Lv));

    protected override void AddListener()
    {
        Answer<SkillTrainLoginPush>(OnSkillTrainLoginPush);
        Answer<SkillTrainChangeNty>(OnSkillTrainChangeNty);
        // Fills the buttons without a broadcast, unlike the change message below, which also tells
        // the listeners.
        Answer<SkillConfigInfoLoginPush>(down => SetNotches(down.infos));
        Answer<SkillConfigInfoChangeNty>(down =>
        {
            SetNotches(down.infos);
            EventDispatcher.Broadcast(EventNames.OnSkillConfigInfoChangeNty);
        });
        Answer<PassiveSkillPush>(down =>
        {
            // Each push replaces the whole list, so a skill that is missing from it, or comes
            // without State, is locked again.
            passiveSkillInfoList.Clear();
            passiveSkillInfoList.AddRange(down.skill.Where(skill => skill.State));
        });
        Answer<SkillConfigRes>(_ => EventDispatcher.Broadcast(EventNames.OnSkillConfigRes, targetNotch));
        // Registered directly because OnSkillUpRes needs the state code to tell apart the kinds of
        // failure; the handlers given to Answer here receive the message alone.
        NetworkManager.AddListenEvent<SkillUpRes>(OnSkillUpRes, ServerType.Data);
    }

    /// <summary>
    /// Career 0 in a row stands for all careers: a role with TypeID 3 gets the rows with 0 and 3,
    /// not those with 2. The result is empty as long as there is no own entity.
    /// </summary>
    private static List<T> OfCareer<T>(List<T> rows, Func<T, int> career) =>
        EntityWorld.Instance.EntSelf is { } self ? rows.FindAll(row => career(row) == 0 || career(row) == self.TypeID) : [];

    private static JiNengShengJiBiao? GetLevel(int skillID, int level) =>
        DataReader<JiNengShengJiBiao>.DataList.Find(row => row.skillId == skillID && row.lv == level);

    /// <summary>All that the role has, also after a change of its career.</summary>
    private void OnSkillTrainLoginPush(SkillTrainLoginPush down)
    {
        // Both are emptied first, or skills of the former career would still count as learned.
        SkillTrainDic.Clear();
        OpenSkillIDs.Clear();
        foreach (var skill in down.skills)
        {
            SkillTrainDic[skill.skillId] = skill;
            OpenSkillIDs.Add(skill.skillId);
        }
    }

    private void OnSkillTrainChangeNty(SkillTrainChangeNty down)
    {
        var isSeen = UIManagerControl.Instance.IsOpen("SkillUI");
        foreach (var skill in down.skills)
        {
            SkillTrainDic[skill.skillId] = skill;
            // A raised skill comes through here too. It is in the list already and keeps its
            // place, which preserves the order of learning.
            AddOnce(OpenSkillIDs, skill.skillId);
            if (!isSeen)
            {
                // Gathered while the skill window is closed; a skill raised twice in that time
                // stands here once.
                AddOnce(NewOpenSkillIDs, skill.skillId);
            }
        }
        // Sent once after the loop, so listeners find all skills of the message in place.
        EventDispatcher.Broadcast(EventNames.OnSkillTrainChangeNty);
    }

    private static void AddOnce(List<int> list, int id)
    {
        if (!list.Contains(id))
        {
            list.Add(id);
        }
    }

    private void SetNotches(List<SkillConfigInfo> infos)
    {
        // The last set counts, and an empty list leaves the buttons as they are. A missing notch
        // becomes an empty SkillNotchInfo, so after the first set all three keys exist and readers
        // of skillId meet no null.
        if (infos is [.., var config])
        {
            (SkillNotchDic[1], SkillNotchDic[2], SkillNotchDic[3]) = (config.notch1 ?? new(), config.notch2 ?? new(), config.notch3 ?? new());
        }
    }

    private void OnSkillUpRes(short state, SkillUpRes down)
    {
        // Lack of points gets its own branch, which leads the player to a source of them instead
        // of showing the plain state text. Success writes no level here; OnSkillTrainChangeNty
        // does that.
        if (state == Status.SKILL_POINT_NOT_ENOUGH)
        {
            LinkNavigationManager.ItemNotEnoughToLink(SpecialItem.SkillPoint, true, null, true);
        }
        else if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else
        {
            EventDispatcher.Broadcast(EventNames.OnSkillUpgradeRes, upgradeSkillID);
        }
    }
}
