using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Game.Tests;

public class BattleCalculatorTests
{
    private readonly BattleBaseAttrs caster = new() { Atk = 1000 };
    private readonly BattleBaseAttrs target = new() { HpLmt = 5000, RealHpLmt = 5000 };

    public BattleCalculatorTests() => Tables.Fill(
        new BattleConstParams { key = "base_crt_dmg_addi", value = 1500 },
        new BattleConstParams { key = "base_parry_sub_dmg", value = 500 });

    [Fact]
    public void ASkillBringsItsOwnPower()
    {
        var skill = new XDict<AttrType, long>();
        skill.Add(AttrType.SkillNmlDmgScale, 2000);

        Assert.InRange(BattleCalculator.CalculateDamage(caster, target, true, false, skill).Damage, 1900, 2100);
        Assert.Equal(1, BattleCalculator.CalculateDamage(caster, target, true, false, null).Damage);
    }

    [Fact]
    public void BlowsAreWrittenDownForDevelopers()
    {
        using var log = new LogRecorder();
        using var folder = new GameFolder();
        ClientApp.isShowFightLog = true;
        BattleCalculator.CalculateDamage(caster, target, true, false, null);
        ClientApp.isShowFightLog = false;

        var text = File.ReadAllText(Path.Combine(PathSystem.PersistentDataPath, "BattleLog.txt"));
        Assert.Contains("FixFinalDamage: 1\n", text);
        Assert.Contains(text, log.Errors);
    }

    [Fact]
    public void DevelopersFindTheReportsOfAFightByTheirThrows()
    {
        var blow = new ClientDrvBattleBuffDmgReportReq { vertifyInfo = new BattleVertifyInfo { randIndex = { 3, 4, 0 } } };
        BattleCalculator.SetData(1, 0);
        BattleCalculator.RecordPacket(blow, blow.vertifyInfo);
        Assert.Empty(BattleCalculator.Packets);

        ClientApp.isShowFightLog = true;
        BattleCalculator.RecordPacket(blow, blow.vertifyInfo);
        BattleCalculator.RecordPacket(new ClientDrvBattleBuffDmgReportReq(), new BattleVertifyInfo());
        ClientApp.isShowFightLog = false;

        Assert.Equal(("3_4_0", blow), (Assert.Single(BattleCalculator.Packets).Key, Assert.Single(BattleCalculator.Packets["3_4_0"])));
        BattleCalculator.SetData(1, 0);
        Assert.Empty(BattleCalculator.Packets);
    }

    [Fact]
    public void WithoutItsRowsACriticalHitIsACommonOne()
    {
        using var log = new LogRecorder();
        Tables.Fill<BattleConstParams>();
        caster.CritRatio = 400;
        caster.SkillNmlDmgScale = 1000;
        BattleCalculator.SetData(2, 0);

        var result = BattleCalculator.CalculateDamage(caster, target, true, false, null);

        Assert.True(result.IsCrit);
        Assert.InRange(result.Damage, 950, 1050);
        Assert.Contains("BattleConstParams has no base_crt_dmg_addi", log.Errors);
    }
}
