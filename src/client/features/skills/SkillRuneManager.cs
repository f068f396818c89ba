using GameData;
using Package;

namespace Game;

/// <summary>The runes of the role's skills. A skill has up to four groups of stones, of which one is embedded at a time.</summary>
public class SkillRuneManager : BaseSubSystemManager, ISkillExtender
{
    public const int RuneGroupNumPerSkill = 4;

    private const int RaisedText = 719811;
    private const int FailedText = 719812;
    private const int LevelText = 530506;
    private const int BeforeText = 518003;

    public static SkillRuneManager Instance { get; } = new();

    /// <summary>By skill.</summary>
    public OrderedDictionary<int, RunedStoneInfo> SkillRuneInfoDic { get; } = [];

    /// <summary>Stones that have come and were not looked at, by skill.</summary>
    public OrderedDictionary<int, List<int>> NewOpenRuneStones { get; } = [];

    private IEnumerable<RunedStone> UnLockRuneStoneList => SkillRuneInfoDic.Values.SelectMany(skill => skill.runedStones);

    private IEnumerable<RunedStone> EmbeddedStones => SkillRuneInfoDic.Values.SelectMany(GetEmbedded);

    public override void Release()
    {
        SkillRuneInfoDic.Clear();
        NewOpenRuneStones.Clear();
    }

    /// <summary>Embeds the group of the stone.</summary>
    public void SendEmbedRunedStoneReq(int skillID, int runeStoneID)
    {
        if (GetRunesBasicCfgData(runeStoneID) is { } row && GetSkillEmbedGroupIndex(skillID) != row.runesGroup)
        {
            VitalSend(new RunedStoneEmbedReq { skillId = skillID, groupId = row.runesGroup });
        }
    }

    /// <param name="protectID">an item that makes a success likelier; 0 for none</param>
    public void SendUpgradeRunedStoneReq(int skillID, int runeStoneID, int protectID) => VitalSend(
        new RunedStoneUpgradeReq { skillId = skillID, runedStoneCfgId = runeStoneID, protectedStoneCfgId = protectID });

    public bool CheckRuneStoneIsUnLock(int runeStoneID) => Find(runeStoneID) != null;

    /// <summary>There is a higher level.</summary>
    public bool CheckRuneStoneCanUpgrade(int runeStoneID) => Find(runeStoneID) is { } stone && GetLevel(runeStoneID, stone.lv + 1) != null;

    public bool CheckRuneStoneIDIsEmbed(int runeStoneID, int skillID) =>
        GetRunesBasicCfgData(runeStoneID) is { } row && GetSkillEmbedGroupIndex(skillID) == row.runesGroup;

    /// <summary>All that the skill could have, group by group.</summary>
    public static List<Runes_basic> GetRuneInfoDataBySkillID(int skillID) =>
        [.. DataReader<Runes_basic>.DataList.Where(row => row.skillId == skillID && row.runesGroup is >= 1 and <= RuneGroupNumPerSkill).OrderBy(row => row.runesGroup)];

    public int GetRuneStoneLV(int runeStoneID) => Find(runeStoneID)?.lv ?? 1;

    public static Runes_basic? GetRunesBasicCfgData(int runeStoneID) => GameTables.Instance.Row<Runes_basic>(runeStoneID);

    /// <summary>What the role lacks for the stone.</summary>
    public static string GetLockTip(Runes_basic row) =>
        EntityWorld.Instance.EntSelf?.Lv >= row.unlockLv && row.condition is [var before, ..]
            ? Words.Of(BeforeText, Words.Of(GetRunesBasicCfgData(before.key)?.name ?? 0), before.value)
            : Words.Of(LevelText, row.unlockLv);

    /// <summary>At its level; at the first for a stone that the role hasn't.</summary>
    public Runes? GetRunesCfgData(int runeStoneID) => GetLevel(runeStoneID, GetRuneStoneLV(runeStoneID));

    public Runes? GetNextRunesCfgData(int runeStoneID) => GetLevel(runeStoneID, GetRuneStoneLV(runeStoneID) + 1);

    /// <summary>-1 for a skill without runes.</summary>
    public int GetSkillEmbedGroupIndex(int skillID) => SkillRuneInfoDic.TryGetValue(skillID, out var info) ? info.embedGroupId : -1;

    /// <summary>Per mille that the embedded stones add to the skill.</summary>
    public int GetEmbedRuneStoneAddAttrToSkill(int skillID) =>
        SkillRuneInfoDic.TryGetValue(skillID, out var info) ? GetEmbedded(info).Sum(stone => GetAddAttr(GetLevel(stone.cfgId, stone.lv))) : 0;

    /// <summary>The same for one level of a stone.</summary>
    public static int GetAddAttr(Runes? level) => TemplatesOf(level).SelectMany(row => row.damageIncreaseId).Sum(id => GameTables.Instance.Row<damageIncrease>(id)?.Value1 ?? 0);

    public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() =>
        from stone in EmbeddedStones
        from template in TemplatesOf(GetLevel(stone.cfgId, stone.lv))
        where template.skillExtendId > 0
        select (template.skillExtendId, stone.lv);

    public IEnumerable<int> GetDamageIncreaseIDs() =>
        EmbeddedStones.SelectMany(stone => TemplatesOf(GetLevel(stone.cfgId, stone.lv))).SelectMany(template => template.damageIncreaseId);

    protected override void AddListener()
    {
        Answer<RunedStoneLoginPush>(down => down.stoneInfos.ForEach(Set));
        Answer<RunedStoneChangedNty>(OnRuneStoneChangedNty);
        Answer<RunedStoneEmbedRes>(OnRunedStoneEmbedRes);
        Answer<RunedStoneUpgradeRes>(OnRunedStoneUpgradeRes);
        Listen(ChangeCareerManager.RoleSelfProfessionReadyChange, SkillRuneInfoDic.Clear);
    }

    private static IEnumerable<RunedStone> GetEmbedded(RunedStoneInfo info) =>
        info.embedGroupId > 0 ? info.runedStones.Where(stone => stone.groupId == info.embedGroupId) : [];

    private static Runes? GetLevel(int runeStoneID, int level) => DataReader<Runes>.DataList.Find(row => row.id == runeStoneID && row.lv == level);

    private static IEnumerable<Runes_template> TemplatesOf(Runes? level) =>
        (level?.templateId ?? []).Select(id => GameTables.Instance.Row<Runes_template>(id)).OfType<Runes_template>();

    private RunedStone? Find(int runeStoneID) => UnLockRuneStoneList.FirstOrDefault(stone => stone.cfgId == runeStoneID);

    private void Set(RunedStoneInfo info) => SkillRuneInfoDic[info.skillId] = info;

    private void OnRuneStoneChangedNty(RunedStoneChangedNty down)
    {
        foreach (var info in down.stoneInfos)
        {
            if (down.changeType == RunedStoneChangedNty.ChangeType.Add)
            {
                var news = NewOpenRuneStones.TryGetValue(info.skillId, out var known) ? known : NewOpenRuneStones[info.skillId] = [];
                news.AddRange(info.runedStones.Select(stone => stone.cfgId).Where(id => !CheckRuneStoneIsUnLock(id)).Except(news));
                Set(info);
            }
            else if (SkillRuneInfoDic.ContainsKey(info.skillId))
            {
                Set(info);
            }
        }
        EventDispatcher.Broadcast(EventNames.OnRuneStoneChangedNty);
    }

    private void OnRunedStoneEmbedRes(RunedStoneEmbedRes down)
    {
        if (SkillRuneInfoDic.TryGetValue(down.skillId, out var info))
        {
            info.embedGroupId = down.groupId;
            EventDispatcher.Broadcast(EventNames.OnRuneStoneEmbedRes, down.skillId);
        }
    }

    /// <summary>A try that fails leaves the level as it was.</summary>
    private void OnRunedStoneUpgradeRes(RunedStoneUpgradeRes down)
    {
        if (Find(down.runedStoneCfgId) is { } stone)
        {
            var isBetter = down.runedStoneLv > stone.lv;
            stone.lv = down.runedStoneLv;
            Toast.Show(isBetter ? RaisedText : FailedText);
            EventDispatcher.Broadcast(EventNames.OnRunedStoneUpgradeRes, down.runedStoneCfgId);
        }
    }
}
