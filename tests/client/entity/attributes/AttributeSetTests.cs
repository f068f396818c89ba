using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Game.Tests;

public class AttributeSetTests
{
    private readonly List<(AttrType Type, long Old, long New)> changes = [];

    [Fact]
    public void WritesTakeBothWidthsAndTellOnlyOfChanges()
    {
        var set = Heard(new BattleBaseAttrs());

        set.HpLmt = 5_000_000_000;
        set.SetValue(AttrType.Atk, 4_294_967_301);
        set.SetValue(AttrType.Atk, 5);
        set.AddValue(AttrType.Atk, 0);
        set.AddValue(AttrType.Hp, 70);

        Assert.Equal(5_000_000_000, set.GetValue(AttrType.HpLmt));
        Assert.Equal([(AttrType.HpLmt, 0, 5_000_000_000), (AttrType.Atk, 0, 5), (AttrType.Hp, 0, 70)], changes);
    }

    [Fact]
    public void AmendsMultiplyAndAreTakenBackOneByOne()
    {
        var set = new BattleBaseAttrs();
        set.AddValue(AttrType.AtkMulAmend, 200);
        set.AddValue(AttrType.AtkMulAmend, 200);
        Assert.Equal(440, set.AtkMulAmend);

        set.RemoveValue(AttrType.AtkMulAmend, 200);
        set.RemoveValue(AttrType.AtkMulAmend, 150);
        Assert.Equal(200, set.AtkMulAmend);
        Assert.Equal(320, set.TryAddValue(AttrType.AtkMulAmend, 100));

        var skill = new XDict<AttrType, long>();
        skill.Add(AttrType.AtkMulAmend, 100);
        Assert.Equal((320, 0), (set.TryAddValue(AttrType.AtkMulAmend, skill), set.TryAddValue(AttrType.Atk, skill)));
        Assert.Equal(200, set.AtkMulAmend);
    }

    [Fact]
    public void AKindThatASetLacksIsReportedAndChangesNothing()
    {
        using var log = new LogRecorder();
        var set = Heard(new BattleBaseAttrs());

        set.AddValue(AttrType.Exp, 7);
        Assert.Equal(0, set.GetValue(AttrType.ExpAddRate));
        Assert.Equal(0, new CityBaseAttrs().GetValue(AttrType.Hp));

        Assert.Equal(["未找到属性值:Exp", "未找到属性值:ExpAddRate", "未找到属性值:Hp"], log.Errors);
        Assert.Empty(changes);
    }

    [Fact]
    public void TemplatesAreLaidOnAndTakenBack()
    {
        using var log = new LogRecorder();
        var row = new Attrs { id = 1 };
        row.attrs.AddRange([(int)AttrType.Atk, (int)AttrType.HpLmt, (int)AttrType.Lv]);
        row.values.AddRange([10, 200]);
        Tables.Fill(row);
        var set = new BattleBaseAttrs();

        set.AddValuesByTemplateID(1);
        set.AddValuesByTemplateID(1);
        set.RemoveValuesByTemplateID(1);
        Assert.Equal((10, 200, 1), (set.Atk, set.HpLmt, set.Lv));

        set.AddValuesByTemplateID(2);
        Assert.Contains("Could not found attr template config, templId: 2", log.Errors);
    }

    [Fact]
    public void ABattleStartsUnhurtFromTheTownsNumbers()
    {
        var town = new CityBaseAttrs { HpLmt = 999, HpLmtMulAmend = 333, VpLmt = 10, VpLmtMulAmend = 100, Atk = 70, WaterBuffAddProbAddAmend = 5 };
        var set = new BattleBaseAttrs { ActPoint = 3, WaterBuffAddProbAddAmend = 8 };

        set.AssignAllAttrs(town);

        Assert.Equal((1331, 11, 70), (set.Hp, set.Vp, set.Atk));
        Assert.Equal((10, 0, 0), (set.ActPointLmt, set.ActPoint, set.WaterBuffAddProbAddAmend));
    }

    [Fact]
    public void WhoIsRevivedLosesItsBuffsButNotItsWounds()
    {
        var record = Fighter(atk: 500);
        var backup = new BackUpBattleBaseAttrs();
        backup.AssignAllAttrs(record);
        var set = new BattleBaseAttrs();
        set.AssignAllAttrs(record);
        set.AddValue(AttrType.Atk, 150);
        set.AddValue(AttrType.AtkMulAmend, 200);
        set.Hp = 1;
        Heard(set);

        set.AssignAllAttrs(backup);

        Assert.Equal([(AttrType.Atk, 650, 500), (AttrType.AtkMulAmend, 320, 100)], changes);
        Assert.Equal(1, set.Hp);
    }

    [Fact]
    public void ARecordWithoutAPartLeavesWhatIsKnown()
    {
        var set = new BattleBaseAttrs { Lv = 7, ActPoint = 30 };
        set.AssignAllAttrs(new BattleBaseInfo { publicBaseInfo = new PublicBaseInfo { Atk = 12 } });
        Assert.Equal((7, 30, 12), (set.Lv, set.ActPoint, set.Atk));
    }

    [Fact]
    public void TheTownsPurseIsNotTakenFromTheSharedServer()
    {
        var set = Heard(new CityBaseAttrs());
        var record = new CityBaseInfo { Gold = 5, CrossCompetitiveCurrency = 9, baseInfo = new PublicBaseInfo() };
        KuaFuActivityManager.Instance.IsInKuaFu = true;
        set.AssignAllAttrs(record);
        KuaFuActivityManager.Instance.IsInKuaFu = false;
        Assert.Equal(0, set.KuaFuCompetitiveCurrency);

        changes.Clear();
        set.AssignAllAttrs(record);
        set.AssignAllAttrs(record);
        Assert.Equal([(AttrType.KuaFuCompetitiveCurrency, 0, 9)], changes);
    }

    [Fact]
    public void AResetTellsNobody()
    {
        var fighter = Heard(new BattleBaseAttrs { Atk = 4, AtkMulAmend = 100 });
        var town = Heard(new CityBaseAttrs());
        town.SetValue(AttrType.Reputation, 6);
        changes.Clear();

        fighter.ResetAllAttrs();
        town.ResetAllAttrs();

        Assert.Equal((0, 0, 1000, 1), (fighter.Atk, fighter.AtkMulAmend, fighter.MoveSpeed, fighter.RealHpLmt));
        Assert.Equal((1, 6), (town.MoveSpeed, town.Reputation));
        Assert.Empty(changes);
    }

    [Fact]
    public void ElementsHaveTheirOwnBuffAmends()
    {
        var set = new BattleBaseAttrs();
        set.SetBuffCtrlAttrs(new BuffCtrlAttrs(2) { AddProbAddAmend = 30, DurTimeAddAmend = 400 });
        set.SetBuffCtrlAttrs(new BuffCtrlAttrs(3) { AddProbAddAmend = 99 });

        Assert.Equal((30, 400), (set.ThunderBuffAddProbAddAmend, set.GetBuffCtrlAttrs(2).DurTimeAddAmend));
        Assert.Equal((0, 0), (set.GetBuffCtrlAttrs(1).AddProbAddAmend, set.GetBuffCtrlAttrs(3).AddProbAddAmend));
    }

    private static BattleBaseInfo Fighter(int atk) => new()
    {
        publicBaseInfo = new PublicBaseInfo { simpleInfo = new SimpleBaseInfo { Lv = 3 }, Atk = atk, AtkMulAmend = 100 },
        battleBaseAttr = new BattleBaseAttr { Hp = 900 },
    };

    private T Heard<T>(T set) where T : SimpleBaseAttrExtend
    {
        set.AttrChangedDelegate = (type, old, now) => changes.Add((type, old, now));
        return set;
    }
}
