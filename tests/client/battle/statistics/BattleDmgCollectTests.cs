/*
 * Follows what fighters do to each other into the statistics shown after a fight. One test fights
 * on the local stage and settles what BattleDmgCollectManager has collected by itself; the other
 * hands it records made by Fighter. SetDmgCalByChallengeResult turns such records into totals and
 * sorted lists for both sides, once for what was done and once for what was suffered. The manager
 * is shared, so it is cleared before and after each test.
 */
using GameData;
using Package;
using SoldierSettleInfo = Package.ChallengeResult.SoldierSettleInfo;

namespace Game.Tests;

public sealed class BattleDmgCollectTests : IDisposable
{
    private const int Beast = 2001;
    private const int Cut = 10;

    private readonly LocalFightStage stage = new();
    private readonly BattleDmgCollectManager statistics = BattleDmgCollectManager.Instance;

    public BattleDmgCollectTests()
    {
        // The beast has damageCollect set and monster 7 doesn't; both are struck below, to show
        // the difference.
        Tables.Fill(new Monster { id = Beast, AttributeTemplateID = 1, damageCollect = 1 }, new Monster { id = 7, AttributeTemplateID = 1 });
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 1000, hit = 1000 });
        Tables.Fill(new Skill { id = Cut, icon = 5 });
        Tables.Fill(new Pet { id = 30, fuseNeedSkill = 7001 });
        statistics.ClearData();
    }

    public void Dispose()
    {
        statistics.ClearData();
        stage.Dispose();
    }

    [Fact]
    public void CollectsWhatIsDoneInAFightOfTheClient()
    {
        foreach (var type in (int[])[Beast, Beast, 7])
        {
            LocalFightStage.Instance.CreateGMMonster(type, 1, 3, 0, false);
        }
        var monsters = EntityWorld.Instance.GetEntities<EntityMonster>().Values;
        Strike(LocalFightStage.Blow, [.. monsters.Select(monster => monster.ID)]);
        Strike(LocalFightStage.Blow, monsters[0].ID);
        // Lowered first, since healing at full health would leave nothing to count.
        LocalFightStage.Instance.SetSpiritCurHp(stage.Self, 500);
        Strike(LocalFightStage.Cure, LocalFightStage.SelfID);
        // Counted from the health that is left, independently of the statistics. Monster 7 is left
        // out although the first blow hits it too.
        var lost = monsters.Where(monster => monster.TypeID == Beast).Sum(monster => 1000 - LocalFightStage.Instance.GetSpiritCurHp(monster));
        var healed = LocalFightStage.Instance.GetSpiritCurHp(stage.Self) - 500;
        Assert.True(lost > 0 && healed > 0);

        // A fight may be settled twice.
        statistics.SetDmgCalByChallengeResult(statistics.localSoldierSettleInfos);
        statistics.SetDmgCalByChallengeResult(statistics.localSoldierSettleInfos);
        // Healing counts as something done, just like damage. The second settling must replace the
        // first, or the sums would be doubled.
        Assert.Equal((lost + healed, 0), (statistics.campSelfTotalActive, statistics.campEnemyTotalActive));
        Assert.Equal((healed, lost), (statistics.campSelfTotalInActive, statistics.campEnemyTotalInActive));
        var self = Assert.Single(statistics.listActiveModeDataCampSelf);
        Assert.Equal((lost, healed), (self.damage, self.heal));
        // Blow and cure were cast with the same skill and so share one entry.
        var cut = Assert.Single(self.listChildren);
        Assert.Equal((Cut, 5, 2), (cut.id, cut.iconId, cut.listChildren.Count));
        Assert.Empty(statistics.listActiveModeDataCampEnemy);
        // Monsters of a kind are taken together: two beasts make one entry with the damage of
        // both.
        var beasts = Assert.Single(statistics.listInActiveModeDataCampEnemy);
        Assert.Equal((Beast, 2, lost), (beasts.id, beasts.amount, beasts.total));
        Assert.Equal(Cut, beasts.listChildren.Single().listChildren.Single().id);
    }

    [Fact]
    public void ShowsTheGreatestFirstAndWhatAFusedRoleDoesAsItsPets()
    {
        // Skills 11 and 12 were used while fused with pet 30. Target 99 is not among the fighters,
        // and its 1000 must not be counted.
        var self = Fighter(LocalFightStage.SelfID, (8, Cut, 0, 5), (8, 11, 30, 3), (8, 12, 30, 4), (99, Cut, 0, 1000));
        var mate = Fighter(6, (8, Cut, 0, 20));
        var idler = Fighter(9);
        var enemy = Fighter(8);
        enemy.camp = CampType.ENUM.PlayerRight;
        statistics.SetDmgCalByChallengeResult([self, idler, mate, enemy]);
        // The mate did 20, the player 5 + 3 + 4 = 12. Who did nothing isn't listed.
        Assert.Equal([6, LocalFightStage.SelfID], statistics.listActiveModeDataCampSelf.Select(model => model.id));
        // What was done while fused is summed under the pet's fuse skill, 3 + 4 = 7, and so stands
        // before the 5 of the own skill.
        Assert.Equal([(7001, 7), (Cut, 5)], statistics.listActiveModeDataCampSelf[1].listChildren.Select(model => (model.id, model.total)));

        // Without the player among them there is no side to take.
        statistics.SetDmgCalByChallengeResult([mate]);
        // The call changes nothing, and the 20 + 12 of the settling before remain.
        Assert.Equal(32, statistics.campSelfTotalActive);
    }

    private static SoldierSettleInfo Fighter(long id, params (long Target, int Skill, int FitPet, long Value)[] deeds)
    {
        var info = new SoldierSettleInfo { wrapType = MapObjectType.ENUM.Role, camp = CampType.ENUM.PlayerLeft, soldierId = id, dmgTreatRcds = new() };
        // Fills in what the fighter did; what the others suffered has to follow from it.
        info.dmgTreatRcds.actives.AddRange(deeds.Select(deed =>
            new BattleDmgTreatRcd { targetId = deed.Target, skillId = deed.Skill, fitPetTypeId = deed.FitPet, val = deed.Value }));
        return info;
    }

    /// <summary>
    /// Struck by the own role with skill Cut, whatever the effect.
    /// </summary>
    private static void Strike(int effect, params long[] targets) => LocalFightStage.Battle.HandleAddEffect(
        LocalFightStage.SelfID, Cut, effect, [.. targets.Select(id => new EffectTargetInfo { targetId = id })], new XPoint(), 0, false);
}
