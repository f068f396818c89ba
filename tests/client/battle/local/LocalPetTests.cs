/*
 * Plays two pets of the own role through the local battle: called, gone, dead, fused with their
 * owner and shown on the skill buttons. The constructor fills the tables, gives PetManager both
 * pets and turns battle events into short sentences. Cast then sends an effect as the own role,
 * and stage.TakeHeard returns the sentences since the last time and empties them, so a test checks
 * what happened and also in which order. Time passes only through stage.Pass.
 */
using GameData;
using Package;
using static Game.Tests.LocalFightStage;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>Two pets that share the field. The first makes its owner stronger, and more so beside the other.</summary>
public sealed class LocalPetTests : IDisposable
{
    private const int Call = 50;
    private const int Change = 51;

    private readonly LocalFightStage stage = new();

    public LocalPetTests()
    {
        Tables.Fill<Effect>(new() { id = Call, type1 = 8 }, new Effect { id = Change, type1 = 7 });
        // The first pet stays 2 s, short enough to run out within a test, the second 60 s. Each
        // row ties a summonSkill to the fuseNeedSkill that is granted while the pet is out.
        Tables.Fill<Pet>(
            new() { id = 3, summonSkill = 301, fuseNeedSkill = 311, keepTime = { 2 }, model = { 1 }, fuseModle = 1, fuseNormalSkill = 321 },
            new() { id = 4, summonSkill = 401, fuseNeedSkill = 411, keepTime = { 60 }, model = { 1 } });
        // Talent 31 gives 10 Defence through row 1_1. Talent 32 looks for talent 41, which the
        // second pet has, and then gives 5 more through row 2_1.
        Tables.Fill<ChongWuTianFu>(
            new() { id = 31, effect = 12, parameter = { 1 } }, new() { id = 32, effect = 13, parameter = { 41 }, parameter2 = { 2 } }, new() { id = 41 });
        Tables.Fill<TianFuShuXing>(new() { id = "1_1", attributeTemplateID = 1 }, new TianFuShuXing { id = "2_1", attributeTemplateID = 2 });
        Tables.Fill<Attrs>(
            new() { id = 1, attrs = { (int)AttrType.Defence }, values = { 10 } }, new() { id = 2, attrs = { (int)AttrType.Defence }, values = { 5 } });
        var pets = PetManager.Instance;
        // The key is the id of the pet and also that of its entity in the field; the 3 is its row
        // in the table.
        pets.MaplistPet[1003] = MakePet(1003, 3, 31, 32);
        pets.MaplistPet[1004] = MakePet(1004, 4, 41);
        pets.Formation.Add(new PetFormation
        {
            formationId = 1,
            petFormationArr = new Int64ArrayMsg { Int64Array = { new Int64IndexValue { value = 1003 }, new Int64IndexValue { value = 1004 } } },
        });
        ActorStage.Add<ActorSelf, EntitySelf>(stage.Self);
        LocalFightStage.Instance.SetData(new FuBenJiChuPeiZhi { id = 1, scene = 1 }, 0);
        // Seconds here, but milliseconds for the fusion below.
        stage.Hear<BattleAction_PetEnterField>(BattleActionEvent.PetEnterBattleField, data => $"{data.petId} comes for {data.exitTime} s");
        stage.Hear<BattleAction_PetLeaveField>(BattleActionEvent.PetLeaveBattleField, data => $"{data.petId} goes");
        stage.Hear<BattleAction_AddSkill>(BattleActionEvent.AddSkill, data => $"skill {data.skillInfo.skillId}");
        stage.Hear<BattleAction_RemoveSkill>(BattleActionEvent.RemoveSkill, data => $"no skill {data.skillId}");
        stage.Hear<BattleAction_Fit>(BattleActionEvent.Fit, data => $"{data.roleId} is {data.fitPetId} for {data.durationTime} ms");
        stage.Hear<BattleAction_ExitFit>(BattleActionEvent.ExitFit, data => $"{data.roleId} has {string.Join(" and ", data.roleSkills.Select(skill => skill.skillId))} again");
    }

    public void Dispose()
    {
        // The manager is shared, and the constructor adds a formation to it; without the release
        // the next test would start with two.
        PetManager.Instance.Release();
        stage.Dispose();
    }

    [Fact]
    public void APetComesGoesAndComesAgain()
    {
        Cast(Call, 301);
        Assert.Equal("1003 comes for 2 s, skill 311", stage.TakeHeard());
        // Just over the 2 s of its keepTime. The fuse skill goes before the pet does.
        stage.Pass(2.1);
        Assert.Equal("no skill 311, 1003 goes", stage.TakeHeard());
        Cast(Call, 301);
        Assert.Equal("1003 comes for 2 s, skill 311", stage.TakeHeard());
        // Death costs more than leaving: the summon skill goes as well, which is why the last cast
        // calls nobody.
        LocalFightStage.Instance.SetSpiritCurHp(EntityWorld.Instance.GetEntityByID(1003)!, 0);
        Assert.Equal("no skill 301, no skill 311", stage.TakeHeard());
        Cast(Call, 301);
        Assert.Equal("", stage.TakeHeard());
    }

    [Fact]
    public void PetsMakeTheirOwnerStrongerAsLongAsTheyLive()
    {
        Cast(Call, 301);
        Assert.Equal(10, stage.Self.Defence);
        Cast(Call, 401);
        Assert.Equal(15, stage.Self.Defence);
        // The first pet loses its partner, so the extra 5 go and its own 10 stay.
        LocalFightStage.Instance.SetSpiritCurHp(EntityWorld.Instance.GetEntityByID(1004)!, 0);
        Assert.Equal(10, stage.Self.Defence);

        // Skills may bring a pet back. It dies again, but what it gave is gone already.
        var pet = EntityWorld.Instance.GetEntityByID(1003)!;
        LocalFightStage.Instance.SetSpiritCurHp(pet, 0);
        LocalFightStage.Instance.SetSpiritCurHp(pet, 100);
        // Were the gift taken back at each death, Defence would end at -10 and not at 0.
        LocalFightStage.Instance.SetSpiritCurHp(pet, 0);
        Assert.Equal(0, stage.Self.Defence);
    }

    [Fact]
    public void TheRoleIsItsPetForAWhileAndCanBeItAgain()
    {
        DataReader<Pet>.Get(3).fuseSkill.Add(new Pet.FuseskillPair { key = stage.Self.TypeID, value = 331 });
        // Level, added attack and the odd speed of 777 are there to be recognised when the role
        // gets its own shape back.
        stage.Self.AddSkill(1, 41, 3, [new BattleSkillAttrAdd { attrType = (int)AttrType.Atk, multiAdd = 50 }]);
        stage.Self.MoveSpeed = 777;
        // Lasts 60 s, far longer than the fusion, so it is the change that ends it and not its own
        // time.
        Tables.Fill(new Buff { id = 9, type = (int)Rules.BuffType.ChangeAttrs, time = 60_000, buffProp = 1000, tempSkill = 61 });
        // The second round shows that the first left nothing behind that hinders another call or
        // change.
        for (var time = 0; time < 2; time++)
        {
            Cast(Call, 301);
            var pet = (EntityPet)EntityWorld.Instance.GetEntityByID(1003)!;
            (pet.Affinity, pet.IsFighting) = (4, true);
            Battle.AppAddBuff(9, stage.Self, SelfID, 0, 0, false);
            // Drops what the call and the buff told, so that the next check sees the change alone.
            stage.TakeHeard();
            Cast(Change, 311);
            // What the role had is stripped before the change is told: the fuse skill, the skill
            // lent by the buff, then the buff. The 2000 ms match the pet's keepTime of 2 s.
            Assert.Equal($"no skill 311, no skill 61, {SelfID} loses 9, {SelfID} is 1003 for 2000 ms", stage.TakeHeard());
            stage.Pass(1.9);
            // Emptied 0.1 s before the end, so the return of skill 41 must be heard in the last
            // stretch and not earlier.
            stage.TakeHeard();
            stage.Pass(0.2);
            Assert.Contains($"{SelfID} has 41 again", stage.Heard);
            Assert.Equal((3, 50, 777), (stage.Self.GetSkillLevelByID(41), stage.Self.GetSkillAttrChangeByID(41)![AttrType.Atk].multiAdd, stage.Self.MoveSpeed));
        }
    }

    [Fact]
    public void ThePetsThatAreOutShareASlotAndEachButtonKnowsItsOwn()
    {
        stage.Self.AddSkill(21, 301, 1, null);
        stage.Self.AddSkill(22, 401, 1, null);
        Assert.Equal((301, 401), Buttons());
        // Both fuse skills go into slot 101, so the slot can't tell whose they are. The Pet rows
        // do: 311 belongs with 301 on button 21, 411 with 401 on button 22.
        stage.Self.AddSkill(101, 311, 1, null);
        stage.Self.AddSkill(101, 411, 1, null);
        Assert.Equal((311, 411), Buttons());
        // Button 22 falls back to its summon skill, while button 21 keeps the fuse skill in the
        // shared slot.
        stage.Self.RemoveSkill(411);
        Assert.Equal((311, 401), Buttons());
        Assert.True(stage.Self.IsSecondPress(21));
        // Nothing but time passes here, and after 1.1 s the second press has lapsed.
        stage.Pass(1.1);
        Assert.False(stage.Self.IsSecondPress(21));

        (int, int) Buttons() => (stage.Self.GetSkillOfButton(21), stage.Self.GetSkillOfButton(22));
    }

    private static PetInfo MakePet(long id, int petID, params int[] talents)
    {
        var pet = new PetInfo { id = id, petId = petID, name = "", star = 1, publicBaseInfo = new PublicBaseInfo { simpleInfo = new SimpleBaseInfo { Lv = 1 }, HpLmt = 100 } };
        // The talents are of level 1.
        pet.petTalents.AddRange(talents.Select(talent => new PetTalent { talentId = talent, talentLv = 1 }));
        return pet;
    }

    /// <summary>
    /// Without targets and at the default point: who is called or fused follows from the skill.
    /// </summary>
    private static void Cast(int effectID, int skillID) => Battle.HandleAddEffect(SelfID, skillID, effectID, [], new XPoint(), 0, false);
}
