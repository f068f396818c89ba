/*
 * Tests how an entity stores and derives its fighting values, with one monster that has number 5
 * and 100 of 100 hit points. Values arrive in three ways: through properties and SetValue, in
 * server notices sent by News.Hear, and in whole map records given to SetDataByMapObjInfo. The
 * assertions then read the limits, amended values, condition messages, skills and position that
 * result. The player's role is created before the monster.
 */
using EntitySubSystem;
using Package;
using Play;
using Rules;
using static Package.MapObjectType.ENUM;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>What an entity makes of the numbers, skills and blows that it gets.</summary>
public sealed class FighterTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly EntityMonster monster;

    public FighterTests()
    {
        EntityStage.CreateSelf();
        monster = EntityWorld.Instance.CreateMonster(EntityStage.Fighter(Monster, 5), false, 0)!;
    }

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// The limit is 100, so 500 is cut to it, and -5 becomes 0, which means dead.
    /// </summary>
    [Theory]
    [InlineData(-5, 0, true)]
    [InlineData(40, 40, false)]
    [InlineData(500, 100, false)]
    public void HitPointsKeepWithinTheirLimits(long written, long kept, bool isDead)
    {
        monster.Hp = written;
        Assert.Equal((kept, isDead), (monster.Hp, monster.IsDead));
    }

    [Fact]
    public void TheDeadLoseWhatHeldThemAndTheRevivedFightAgain()
    {
        (monster.IsFixed, monster.IsDizzy) = (true, true);
        monster.Hp = 0;
        // Reaching 0 hit points frees the monster from being fixed or dizzy and takes it out of
        // the fight.
        Assert.False(monster.IsFighting || monster.IsFixed || monster.IsDizzy);
        // A single hit point is enough to revive it, and no separate call is needed to resume the
        // fight.
        monster.Hp = 1;
        Assert.True(monster is { IsDead: false, IsFighting: true });
    }

    /// <summary>Per mille, cut off.</summary>
    [Fact]
    public void AmendsChangeTheRealValues()
    {
        monster.SetValue(AttrType.MoveSpeed, 333);
        monster.SetValue(AttrType.BuffMoveSpeedMulPosAmend, 500);
        monster.SetValue(AttrType.HpLmt, 10000);
        monster.SetValue(AttrType.HpLmtMulAmend, 250);
        // 333 * 1500 / 1000 is 499.5 and loses its half; 10000 * 1250 / 1000 is 12500.
        Assert.Equal((499, 12500L), (monster.RealMoveSpeed, monster.RealHpLmt));
    }

    [Fact]
    public void WhoWaitsForANumberHearsItsShareOfTheLimit()
    {
        var heard = new List<(AttrType, double, double)>();
        Callback<ConditionMessage> hear = message =>
        {
            if (message is AttrChangeConditionMessage change)
            {
                heard.Add((change.attrType, change.oldPercentage, change.curPercentage));
            }
        };
        monster.SetValue(AttrType.VpLmt, 100);
        monster.SetValue(AttrType.Vp, 40);
        // Added after the starting values are set, so those changes aren't heard.
        EventDispatcher.AddListener(ConditionManagerEvent.CheckCondition, hear);
        monster.Hp = 25;
        monster.Vp = 60;
        EventDispatcher.RemoveListener(ConditionManagerEvent.CheckCondition, hear);
        // Shares are taken of the limit: Hp goes from 100 / 100 to 25 / 100, Vp from 40 / 100 to
        // 60 / 100.
        Assert.Equal([(AttrType.Hp, 1, 0.25), (AttrType.Vp, 0.4, 0.6)], heard);
    }

    [Fact]
    public void OnlyGoodNoticesForItselfCount()
    {
        var notice = new RoleAttrChangedNty { id = 5, attrs = { new RoleAttrChangedNty.AttrPair { attrType = (int)AttrType.Atk, attrValue = 7 } } };
        // A notice with an error status is dropped, and so is one for number 6; either would have
        // raised Atk.
        News.Hear(notice, Status.ROLE_NAME_HAS_EXIST);
        News.Hear(new RoleAttrChangedNty { id = 6, attrs = { notice.attrs[0] } });
        Assert.Equal(0, monster.Atk);
        News.Hear(notice);
        Assert.Equal(7, monster.Atk);
    }

    /// <summary>A record that comes twice must not count twice.</summary>
    [Fact]
    public void SkillsKeepTheirSlotsLevelsAndSums()
    {
        var info = EntityStage.Fighter(Monster, 5);
        info.battleInfo.skills.Add(new BattleSkillInfo
        {
            skillId = 1102,
            skillIdx = 2,
            skillLv = 3,
            attrAdd = { new BattleSkillAttrAdd { attrType = 201, addiAdd = 5 }, new BattleSkillAttrAdd { attrType = 201, addiAdd = 6, multiAdd = 1 } },
        });
        info.battleInfo.skills.Add(new BattleSkillInfo { skillId = 1101, skillLv = 0 });
        info.battleInfo.skillExs.Add(new BattleSkillExtend { skillType = 2, cdOffset = -500 });
        info.battleInfo.skillExs.Add(new BattleSkillExtend { skillType = 3, cdOffset = -200 });
        info.battleInfo.skillExs.Add(new BattleSkillExtend { skillType = 2, cdOffset = -300 });

        monster.SetDataByMapObjInfo(info, false);
        // The second call must replace the skills and sums of the first; adding them up would
        // double 11 and -800.
        monster.SetDataByMapObjInfo(info, false);

        Assert.Equal([1102, 1101], monster.GetSkillAllValue());
        Assert.Equal((1102, 2, 0), (monster.GetSkillIDByIndex(2), monster.GetSkillIndexByID(1102), monster.GetSkillIndexByID(1101)));
        // A level of 0 in the record counts as 1.
        Assert.Equal((3, 1), (monster.GetSkillLevelByID(1102), monster.GetSkillLevelByID(1101)));
        var sum = monster.GetSkillAttrChangeByID(1102)![AttrType.Atk];
        // Two entries for the same attribute are summed, 5 + 6 and 0 + 1.
        Assert.Equal((11, 1), (sum.addiAdd, sum.multiAdd));
        // Entries of type 2 add up, -500 and -300; the -200 belongs to type 3 and stays out.
        Assert.Equal(-800, monster.GetSkillCDVariationByType(2));
    }

    /// <summary>Whoever comes back to life stays where the fight put it.</summary>
    [Fact]
    public void ARecordWithoutAPlaceMovesNobody()
    {
        var info = EntityStage.Fighter(Monster, 5);
        (info.pos, info.mapLayer, info.holeNum) = (new Pos { x = 250, y = -1200 }, 3, 29);
        monster.SetDataByMapObjInfo(info, false);
        // The record counts in hundredths, so 250 becomes 2.5 and -1200 becomes -12. The height of
        // 90 comes from map layer 3, and 29 holes are read as star 2.
        Assert.Equal((new Vector3(2.5f, 90, -12), 2), (monster.Pos, monster.WakenStar));
        info.pos = null;
        // Without a position in the record the old one stands; falling back to zero would throw
        // the monster to the map's origin.
        monster.SetDataByMapObjInfoOnRelive(info, false);
        Assert.Equal(new Vector3(2.5f, 90, -12), monster.Pos);
    }
}
