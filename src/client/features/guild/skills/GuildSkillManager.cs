using GameData;
using Package;

namespace Game;

/// <summary>What the player has learnt in his guild.</summary>
public class GuildSkillManager : BaseSubSystemManager
{
    private const int TenThousandsText = 14;

    private GetGuildSkillRes? skillData;

    public static GuildSkillManager Instance { get; } = new();

    /// <summary>Null until the server has been asked.</summary>
    public GetGuildSkillRes? GetSkillData() => skillData;

    public void SendGetGuildSkillReq() => Ask(new GetGuildSkillReq());

    public void SendUpGuildSkillReq(int skillId) => VitalSend(new UpGuildSkillReq { skillId = skillId });

    public override void Release() => skillData = null;

    /// <summary>Null before the first level and beyond the last.</summary>
    internal static LegionSkill? RowOf(int skill, int level) => GuildTraining.Row(DataReader<LegionSkill>.DataList, skill, level);

    /// <summary>Its attribute, which is also the text of its name, and how much of it; null for a row that gives nothing.</summary>
    internal static (int Type, string Amount)? GainOf(LegionSkill? row) =>
        row != null && GameTables.Instance.Row<Attrs>(row.attrs) is { attrs: [var type, ..], values: [var value, ..] } ? (type, NumChange(row.percentage, value)) : null;

    /// <param name="types">not 0: the value is in tenths of a percent</param>
    internal static string NumChange(int types, int values) =>
        types != 0 ? $"{values / 10.0:F1}%"
        : values < 10000 ? $"{values}"
        : Words.Of(TenThousandsText, values % 10000 == 0 ? $"{values / 10000}" : $"{values / 10000.0:F2}");

    protected override void AddListener()
    {
        Answer<GetGuildSkillRes>(down =>
        {
            skillData = down;
            GuildSkillUI.Instance?.RefreshUI();
            EventDispatcher.Broadcast(EventNames.UpdateGuildSkillInfo);
        });
        Answer<UpGuildSkillRes>(down =>
        {
            skillData?.skillInfo.FindAll(skill => skill.skillId == down.skillId).ForEach(skill => skill.skillLv = down.skillLv);
            GuildSkillUI.Instance?.RefreshUIById(down.skillId);
            EventDispatcher.Broadcast(EventNames.UpdateGuildSkillInfo);
        });
    }
}
