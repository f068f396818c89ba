using GameData;
using Package;

namespace Game.Tests;

public sealed class SkillDataManagerTests : IDisposable
{
    private readonly Runes runes = new();

    public SkillDataManagerTests()
    {
        Tables.Fill<skillExtend>(
            new() { id = 1, type = 2, ruleDetail = "41,42" }, new() { id = 2, type = 4, ruleDetail = "5,+200" }, new() { id = 3, type = 4, ruleDetail = "5,-50" },
            new() { id = 4, type = 10, ruleDetail = "99.0" }, new() { id = 5, type = 1, ruleDetail = "7.0" });
        Tables.Fill(new damageIncrease { id = 1, targetSkill = 42, attrType = 501, Value1 = 100 });
        Tables.Fill(new Attrs { id = 7, attrs = { 106 }, values = { 30 } });
        SkillUIManager.Instance.Release(); // skills that another test has learnt
        BaseSubSystemManager.ListManager.Add(runes);
        SkillDataManager.Instance.SetFixedSkill([new() { skillId = 41, skillIdx = 1 }]);
    }

    public void Dispose()
    {
        BaseSubSystemManager.ListManager.Remove(runes);
        SkillDataManager.Instance.Release();
        Tables.Restore();
    }

    [Fact]
    public void ProgressChangesTheSkillsOfEachFightAnew()
    {
        Assert.Equal(30, SkillDataManager.Instance.GetSkillProInitActPoint());
        for (var fight = 0; fight < 2; fight++)
        {
            var (skills, extends) = (new List<BattleSkillInfo>(), new List<BattleSkillExtend>());
            SkillDataManager.Instance.ConstructBattleSkillInfo(skills, null, extends);
            Assert.Equal([(42, 1, 1), (99, 0, 3)], skills.Select(skill => (skill.skillId, skill.skillIdx, skill.skillLv)));
            Assert.Equal(100, Assert.Single(skills[0].attrAdd).multiAdd);
            Assert.Equal((5, 150), (extends.Single().skillType, extends.Single().cdOffset));
        }
    }

    private sealed class Runes : BaseSubSystemManager, ISkillExtender
    {
        public IEnumerable<(int ID, int Level)> GetSkillExtendIDs() => [(1, 1), (2, 1), (3, 1), (4, 3), (5, 1)];

        public IEnumerable<int> GetDamageIncreaseIDs() => [1];

        public override void Release()
        {
        }

        protected override void AddListener()
        {
        }
    }
}
