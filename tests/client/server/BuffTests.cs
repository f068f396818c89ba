/*
 * Checks two lasting effects in a fight: a storm that goes on hurting whoever is near, and a wound
 * that can't be healed for a while. The test adds its own fight and skill effect to the content,
 * begins the fight on the server and lets the client report the loaded map. The client then uses
 * the skill, and the server's clock is stepped to see what the effects do over time.
 */
using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>What stays on people in fights that the server decides.</summary>
public sealed class BuffTests : ServerTest
{
    private const int Empty = 1;
    private const int Roll = 4180;
    private const int Storm = 37312;
    private const int SandInWound = 37111;

    [Fact]
    public void AStormStrikesWhoIsNearAndSandKeepsAWoundOpen()
    {
        // Passes the existing rows along with the new one, so the rest of the table stays
        // available.
        Server.Content.Fill([.. Server.Content.All<FuBenJiChuPeiZhi>(), new FuBenJiChuPeiZhi { id = Empty, scene = 10198, pointId = 1 }]);
        // The old row with this id is left out, so the effect exists once and puts both buffs on
        // its target.
        Server.Content.Fill([
            .. Server.Content.All<Effect>().Where(static effect => effect.id != Roll),
            new Effect { id = Roll, targetType = 3, range = { 1, 50, 360 }, addBuff = { Storm, SandInWound } },
        ]);
        var client = Come("ann");
        Server.Do(() => Server.Feature<Fights>().Begin(new FightPlan(Empty) { IsOpen = true, Ended = static (_, _) => { } }, [Find("ann")]));
        client.Expect<SwitchMapRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1);
        var (fight, ann) = (FightOf("ann"), FightOf("ann").Find(RoleOf("ann").Id));
        Fighter near = null, far = null;
        // One monster stands 100 away and the other 5000, so only the first should be struck.
        Server.Do(() => (near, far) = (fight.Summon(31001, 30, Fight.MonsterCamp, (ann.X + 100, ann.Y)), fight.Summon(31001, 30, Fight.MonsterCamp, (ann.X + 5000, ann.Y))));
        // Set very high so that a miss doesn't spoil the comparison of health.
        ann.Attributes[AttrType.HitRatio] = 100000;

        client.Send(new UseSkillReq { skillId = Roll, targetId = ann.Id, pos = new Pos { x = ann.X, y = ann.Y }, vector = new Package.Vector2() });
        client.Expect<UseSkillRes>();
        // Aimed at ann herself: she carries the storm, and the monster beside her loses health
        // because of it.
        client.Send(new AddEffectReq { casterId = ann.Id, skillId = Roll, effectId = Roll, uniqueId = 1, pos = new Pos { x = ann.X, y = ann.Y }, vector = new Package.Vector2(), targets = { new EffectTargetInfo { targetId = ann.Id } } });
        client.Expect<AddEffectRes>();
        var afterFirst = near.Hp;
        Server.Step(1.4);
        // Health fell at once and fell again within 1.4 seconds, so the storm strikes more than
        // once.
        Assert.True(afterFirst < near.HpLimit && near.Hp < afterFirst);
        Assert.Equal(far.HpLimit, far.Hp);

        // She must be hurt first, or healing would have nothing to restore and the test would
        // prove nothing.
        Server.Do(() => fight.Hurt(near, ann, 100));
        var wounded = ann.Hp;
        Server.Do(() => fight.Heal(ann, ann, 50));
        Assert.Equal(wounded, ann.Hp);
        Server.Step(6);
        // Read again, since her health may have changed in the six seconds before healing works.
        wounded = ann.Hp;
        Server.Do(() => fight.Heal(ann, ann, 50));
        Assert.Equal(wounded + 50, ann.Hp);
    }
}
