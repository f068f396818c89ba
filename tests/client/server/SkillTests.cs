/*
 * Plays one role, ann, through the unlocking of weapons and skills and the raising of skills for
 * points. The constructor fills small tables and only then lets her come, so the ids, levels and
 * prices that the tests rely on are set there. The tests change her role inside Server.Do, report
 * what she did through Did, and read the server's answers and pushes from client.
 */
using Game;
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>How roles come by skills and god weapons, and what both do for them in a fight.</summary>
public sealed class SkillTests : ServerTest
{
    private const int Sword = 1;
    private const int Lamp = 2;
    private const int Bell = 3;
    private const int SwordQuest = 200101;
    private const int BellFight = 10921;
    private const int OpenLevel = 8;

    private readonly WireClient client;

    public SkillTests()
    {
        Server.Content.Fill(new GlobalParams { key = "skillOpenLevel", value = $"{OpenLevel}" });
        // Places 1 to 3 hold skills 41 to 43 under type 1; place 4 holds skill 44 under type 2
        // with the sword as its condition, so it stays out of reach until she has the sword.
        Server.Content.Fill([.. Enumerable.Range(1, 4).Select(place => new JiNengJieSuoBiao
        {
            typeId = 4, sortNum = place, skillId = 40 + place, deblockingType = { place == 4 ? 2 : 1 }, condition = { place == 4 ? Sword : 1 },
        })]);
        // Two levels for each skill, so a single raise reaches the top. Both rows cost 3.
        Server.Content.Fill([.. Enumerable.Range(41, 4).SelectMany(skill => new[] { 1, 2 }.Select(level =>
            new JiNengShengJiBiao { skillId = skill, lv = level, itemNum = { 3 } }))]);
        Server.Content.Fill(
            new Artifact { id = Sword, lv = 5, activation = 1, activationParameter = SwordQuest },
            new Artifact { id = Lamp, lv = 6, activation = 4, activationParameter = Sword },
            new Artifact { id = Bell, lv = 7, activation = 2, activationParameter = 7, acquisitionMode = 1, battle = BellFight });
        // The lamp leads to its 20 ActPoint by ids: effect 9 names the skillExtend row, whose
        // ruleDetail "7" names the Attrs row.
        Server.Content.Fill(new ArtifactSkill { id = 1, skillType = 2, activation = Lamp, effect = { 9 } });
        Server.Content.Fill(new skillExtend { id = 9, type = 1, ruleDetail = "7" });
        Server.Content.Fill(new Attrs { id = 7, attrs = { (int)AttrType.ActPoint }, values = { 20 } });
        client = Come("ann");
    }

    private Player Ann => Server.Players[0];

    [Fact]
    public void AWeaponBringsItsSkillAndTheNextWeapon()
    {
        Put(4, 1);
        client.Expect<SkillConfigRes>(Status.NOT_HAD_THE_SKILL);
        // Level 6 is enough for the sword and the lamp, but keeps the bell, which wants 7, out of
        // the push below.
        Server.Do(() => Ann.Role.Level = 6);
        Server.Do(() =>
        {
            Ann.Role.Own<QuestLog>().Done.Add(SwordQuest);
            Ann.Did(DeedKind.SideTaskDone, SwordQuest);
        });
        // One deed brings both: the quest gives the sword, and having the sword gives the lamp.
        Assert.Equal([(Sword, 2), (Lamp, 2)], client.Expect<HolyWeaponPush>().weapon.Select(weapon => (weapon.Id, weapon.State)));
        Assert.Equal(44, client.Expect<SkillTrainChangeNty>().skills.Single().skillId);
        Assert.Equal(20, Server.Growth.SkillsOf(Ann.Role).InitActPoint);
        // A skill that already has a button changes places with the one it drives out: 42 put on
        // button 1 sends 44 to button 2.
        foreach (var (place, buttons) in new[] { (4, (44, 42, 43)), (2, (42, 44, 43)) })
        {
            Put(place, 1);
            var now = client.Expect<SkillConfigInfoChangeNty>().infos.Single();
            Assert.Equal(buttons, (now.notch1.skillId, now.notch2.skillId, now.notch3.skillId));
        }
    }

    [Fact]
    public void AGuardedWeaponWaitsForItsFight()
    {
        Server.Do(() => Ann.Role.Level = 7);
        Server.Do(() => Ann.Did(DeedKind.LevelReached, 7));
        // State 3 is a weapon whose fight is still to be won; the win turns it into 2.
        Assert.Equal((Bell, 3), client.Expect<HolyWeaponPush>().weapon.Select(weapon => (weapon.Id, weapon.State)).Single(weapon => weapon.Id == Bell));
        Server.Do(() => Ann.Did(DeedKind.StageWon, BellFight));
        Assert.Equal([(Bell, 2)], client.Expect<HolyWeaponPush>().weapon.Select(weapon => (weapon.Id, weapon.State)));
    }

    [Fact]
    public void SkillsAreRaisedForPointsUpToTheirHighestLevel()
    {
        Raise(1, Status.ROLE_LV_LIMIT);
        Server.Do(() => Ann.Role.Level = OpenLevel);
        Raise(1, Status.SKILL_POINT_NOT_ENOUGH);
        Server.Do(() => Ann.Role.Purse[Currency.SkillPoint] = 7);
        Raise(1);
        Raise(1, Status.SKILL_LV_MAX);
        Raise(4, Status.NOT_HAD_THE_SKILL);
        // One raise was paid for, 7 - 3 = 4; the refused ones cost nothing.
        Assert.Equal(4, Ann.Role.Has(Currency.SkillPoint));
    }

    private void Put(int place, int button) => client.Send(new SkillConfigReq { sourceNum = place, index = button, skillConfigNum = 1 });

    private void Raise(int place, int state = 0)
    {
        client.Send(new SkillUpReq { sortNum = place });
        client.Expect<SkillUpRes>(state);
    }
}
