/*
 * Checks the records from which the client builds its own fights: monsters from their level rows,
 * the record of the player, the places where monsters appear and the random choice and order of
 * monsters. The first tests go through LocalFightStage.Instance and look at the entity or record
 * that results. The later ones call LocalSpawnPoints and LocalRandomMonsters directly. Where
 * chance plays a part, they check what holds for any draw and leave the rest open.
 */
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>The records of those who fight in an instance of the client, and what comes of them.</summary>
public sealed class LocalRecordTests : IDisposable
{
    private readonly LocalFightStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void AMonsterHasTheAttributesOfItsLevelMoreOrLess()
    {
        Tables.Fill(new Monster { id = 7, model = 1, AttributeTemplateID = 1, propId = 3, HpAmplificationRate = 500, AttAmplificationRate = -200, skill = { 91, 92 } });
        // Both rows share the id, and the level picks between them.
        Tables.Fill<MonsterAttr>(new() { id = 1, lv = 1 }, new() { id = 1, lv = 2, hp = 1000, atk = 100, attackSpeed = 900 });
        Tables.Fill(new Attrs { id = 3, attrs = { (int)AttrType.HpLmt, (int)AttrType.HpLmtMulAmend }, values = { 200, 250 } });
        LocalFightStage.Instance.SummonMonster(7, 2, 0, 3, new Vector3(12.345f, 0, -6.789f));

        var monster = EntityWorld.Instance.GetEntities<EntityMonster>().Values.Single();
        // The fixed 200 are added before the rate: (1000 + 200) * 1.5 = 1800. The 250 thousandths
        // then raise the real limit to 2250, and the monster starts with all of it. Attack is 100
        // less 200 thousandths, 80.
        Assert.Equal((2, 1800L, 2250L, 2250L, 80), (monster.Lv, monster.HpLmt, monster.RealHpLmt, monster.Hp, monster.Atk));
        Assert.Equal((500, 900, 3), (monster.MoveSpeed, monster.ActSpeed, monster.Camp));
        Assert.Equal((91, 92), (monster.GetSkillIDByIndex(1), monster.GetSkillIDByIndex(2)));
        // Places are cut to hundredths, not rounded: -678.9 becomes -678. Rounding here merely
        // removes the float error.
        Assert.Equal((1234, -678), (MathF.Round(monster.Pos.X * 100), MathF.Round(monster.Pos.Z * 100)));
    }

    [Fact]
    public void AMonsterOfAnUnknownLevelComesAndIsTold()
    {
        Tables.Fill(new Monster { id = 7, AttributeTemplateID = 1 });
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 100 });
        LocalFightStage.Instance.SummonMonster(7, 9, 0, 3, Vector3.Zero);
        // A missing level neither stops the summons nor yields a corpse: the monster comes with 1
        // Hp, and the log names the level and the template.
        Assert.Equal(1, EntityWorld.Instance.GetEntities<EntityMonster>().Values.Single().Hp);
        Assert.Contains("MonsterAttr has no level 9 of 1", stage.Log.Errors);
    }

    [Fact]
    public void ThePlayerBringsItsSkillsAndActionPointsButNoMoreThanTheLimit()
    {
        SkillDataManager.Instance.SetFixedSkill([new() { skillId = 41, skillIdx = 1 }, new() { skillId = 42, skillIdx = 11 }]);
        // The first instance grants 80 action points, below the limit of 100, the second 130,
        // above it.
        Tables.Fill<FuBenJiChuPeiZhi>(new() { id = 1, scene = 1, actionPoint = 80, beginSkill = { 43 } }, new FuBenJiChuPeiZhi { id = 2, scene = 1, actionPoint = 130 });
        stage.Self.Decorations = new MapObjDecorations { career = 4, equipIds = { 1, 2 } };
        var info = LocalFightStage.Instance.CreateSelfInfo(1)!;
        Assert.Equal((80, 100, 1000L), (info.battleInfo.battleBaseAttr.ActPoint, info.battleInfo.battleBaseAttr.ActPointLmt, info.battleInfo.battleBaseAttr.Hp));
        // The skill lent by the instance comes first, with index 0; the player's own keep theirs.
        Assert.Equal([(43, 0), (41, 1), (42, 11)], info.battleInfo.skills.Select(skill => (skill.skillId, skill.skillIdx)));
        Assert.Equal((0f, 1f), (info.vector.x, info.vector.y));
        Assert.Equal(100, LocalFightStage.Instance.CreateSelfInfo(2)!.battleInfo.battleBaseAttr.ActPoint);

        // The record is loaded back into the entity it was made from, and the equipment has to
        // survive that.
        stage.Self.SetDataByMapObjInfo(info, false);
        Assert.Equal([1, 2], stage.Self.Decorations.equipIds);
    }

    [Fact]
    public void ThePlayerWearsItsTitleAlsoInAFight()
    {
        stage.Self.TitleID = 3;
        // Loading the own record also sets the current title of TitleManager, so a record without
        // the title would take it off.
        stage.Self.SetDataByMapObjInfo(LocalFightStage.Instance.CreateSelfInfo(1), false);
        Assert.Equal(3, TitleManager.Instance.OwnCurrId);
        // The manager is shared, and title 3 would otherwise stay with it.
        TitleManager.Instance.Release();
    }

    [Fact]
    public void PlacesOfAGroupAreUsedInTurn()
    {
        // Places are given in hundredths: 100 in the table is 1 in the world.
        var places = new LocalSpawnPoints(
        [
            new() { point = 11, child_point = [new() { point = 1, x = 100 }, new() { point = 2, x = 200 }] },
            new() { point = 12, child_point = [new() { point = 1, x = 300 }] },
        ]);
        Assert.Equal([1, 2], Order(places.Take(11), places.Take(11)));
        // Both places of group 11 have been used once, so the unused one of group 12 is next.
        Assert.Equal(3, places.Take(11, 12).X);
        // Now all three are level, and three more draws must use each once. Order sorts them,
        // since the sequence within a round is left open.
        Assert.Equal([1, 2, 3], Order(places.Take(11, 12), places.Take(11, 12), places.Take(11, 12)));
        // A group that doesn't exist yields the origin and no exception.
        Assert.Equal(Vector3.Zero, places.Take(13));

        static IEnumerable<float> Order(params Vector3[] taken) => taken.Select(place => place.X).Order();
    }

    /// <summary>
    /// The first number is how often kind 0 comes. Seven with two others still fit into three runs
    /// of at most 3. A longestRun of 0 sets no limit, so all 4 may stand together.
    /// </summary>
    [Theory]
    [InlineData("6 2 1", 3, 3)]
    [InlineData("7 2", 3, 3)]
    [InlineData("4 1", 0, 4)]
    public void TheCommonestKindDoesNotComeTooOftenInARow(string counts, int longestRun, int longestAllowed)
    {
        // The place in the text is the kind: 6 2 1 means six of 0, two of 1 and one of 2.
        var kinds = counts.Split(' ').Select((count, kind) => (kind, int.Parse(count))).ToDictionary();
        // The order is drawn by chance, so one good draw would prove little.
        for (var i = 0; i < 50; i++)
        {
            var order = LocalRandomMonsters.Arrange(kinds, longestRun);
            Assert.Equal(kinds, order.CountBy(kind => kind).ToDictionary());
            // Cutting at the other kinds leaves the runs of 0: 0010002 gives 00, 000 and an empty
            // one, so the longest is 3.
            Assert.True(string.Concat(order).Split(['1', '2']).Max(run => run.Length) <= longestAllowed);
        }
    }

    [Fact]
    public void DrawnMonstersComeEvenlyAndTheAppointedInGroups()
    {
        Tables.Fill<MonsterLibrary>(new() { id = 1, librariesId = 5, monsterID = 7 }, new() { id = 2, librariesId = 5, monsterID = 8 });
        var row = new MonsterRandom
        {
            librariesId = { 5 },
            randomTypeNum = { 2 },
            num = { 2, 1 },
            inteval = 500,
            appointedId = 9,
            appointedNum = 3,
            appointedNumRange = { 2 },
            appointedDelay = 100,
            appointedInterval = 1000,
        };
        var orders = LocalRandomMonsters.Choose(row).ToList();
        // The numbers 2 and 1 make three drawn monsters, 500 ms apart. The three appointed come in
        // groups of 2, the first after 100 ms and the next 1000 ms later: 100, 100, 1100.
        Assert.Equal([0, 500, 1000, 100, 100, 1100], orders.Select(order => order.Time));
        Assert.Equal([9, 9, 9], orders.Skip(3).Select(order => order.TypeID));
        // Which kind comes twice is left to chance, but both must appear.
        Assert.Equal([7, 8], orders.Take(3).Select(order => order.TypeID).Distinct().Order());
    }
}
