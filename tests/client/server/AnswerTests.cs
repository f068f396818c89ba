/*
 * Tests skills that the server casts by itself once something has happened in a fight. The test
 * plays the client's part: it reads the casts out of the battle frames, reports whom each effect
 * touches, and ends the foe's skills. Begin sets up a wounded ann against one strong foe, after
 * which the tests step the server by 0.2 seconds and answer what Heard returns. The fighters, the
 * client and the effect counter are shared between Begin, the loops and the helpers, so Begin has
 * to come first.
 */
using GameData;
using Package;
using Records;
using AttrType = GameData.AttrType;

namespace Practice.Tests;

/// <summary>Skills that wait for something, in a fight that the server decides: it casts them, and the client finds whom they touch.</summary>
public sealed class AnswerTests : ServerTest
{
    /// <summary>
    /// The id of a stage that Begin adds to the content.
    /// </summary>
    private const int Empty = 1;
    private const int Biter = 31001;
    private const int Blow = 4101;

    private WireClient client;
    private Fight fight;
    private Fighter ann;
    private Fighter foe;
    /// <summary>
    /// Numbers the reported effects, so that each has its own uniqueId. While it is 0 nothing has
    /// been touched yet, which the theory uses to let her cast a special skill just once.
    /// </summary>
    private long effects;

    /// <summary>She is badly wounded, among biters, and uses a skill of her own.</summary>
    [Theory]
    [InlineData(9210, 0, 0)] // the beginning
    [InlineData(9221, 0, 0)]
    [InlineData(9209, 0, 0)] // little health
    [InlineData(9223, 0, 0)]
    [InlineData(9306, 0, 0)] // she suffers a critical hit
    [InlineData(9207, 0, 0)] // or parries
    [InlineData(9206, Blow, Blow)] // hers is critical
    [InlineData(9222, Blow, Blow)]
    [InlineData(9212, 4111, 4111)]
    [InlineData(9208, 4113, 4113)]
    [InlineData(9211, 50011, 50010)] // calls her pet
    [InlineData(4135, 4115, 4145)] // has waited for the bite
    [InlineData(41251, 41151, 411519)]
    public void ItComesByItself(int awaited, int own, int ownEffect)
    {
        Begin(awaited, own);
        // A hundred steps of 0.2 give the awaited skill 20 seconds to come.
        for (var i = 0; i < 100; i++)
        {
            Server.Step(0.2);
            foreach (var cast in Heard())
            {
                if (cast.skillId == awaited && cast.casterId == ann.Id)
                {
                    // The cast alone is not enough: once its effects are reported, health, action
                    // points or buffs must differ. The reports travel over the wire, so Settle
                    // comes before the second look.
                    var before = State();
                    // A skill whose row lists no effects is reported with its own id as the
                    // effect.
                    Server.Content.Row<Skill>(awaited)!.effect.DefaultIfEmpty(awaited).ToList().ForEach(effect => Touch(ann, awaited, effect));
                    client.Settle();
                    Assert.NotEqual(before, State());
                    return;
                }
                if (cast.casterId == foe.Id)
                {
                    // She acts when the foe does. The plain blow is repeated at each of its casts,
                    // because a critical hit may take several tries, while any other skill is used
                    // at the first cast only.
                    if (own == Blow || (own != 0 && effects == 0))
                    {
                        client.Send(new UseSkillReq { skillId = own, targetId = foe.Id, pos = Place(ann), vector = new Package.Vector2 { x = 1 } });
                        Touch(ann, own, ownEffect);
                    }
                    Touch(foe, cast.skillId, cast.skillId);
                    // The cast's own mgrSn goes back with the end, so that the server can tell
                    // which skill is over.
                    client.Send(new EndSkillManageReq { managedId = foe.Id, mgrSn = cast.mgrSn, pos = Place(foe), vector = new Package.Vector2 { x = -1 } });
                }
            }
        }
        Assert.Fail("it never came");
    }

    /// <summary>It has two, and its blow alone is ready again as soon.</summary>
    [Fact]
    public void ABiterPausesBetweenItsSkills()
    {
        Begin(Blow, 0);
        var casts = new List<(int Skill, double At)>();
        for (var at = 0.0; at < 15; at += 0.2)
        {
            Server.Step(0.2);
            foreach (var cast in Heard().Where(cast => cast.casterId == foe.Id))
            {
                casts.Add((cast.skillId, at));
                client.Send(new EndSkillManageReq { managedId = foe.Id, mgrSn = cast.mgrSn, pos = Place(foe), vector = new Package.Vector2 { x = -1 } });
            }
        }
        Assert.Equal(2, casts.DistinctBy(static cast => cast.Skill).Count());
        // Each cast is paired with the one after it, whichever skill it was, so the pause must
        // hold between different skills too. Times are read in steps of 0.2.
        Assert.All(casts.Zip(casts.Skip(1)), static pair => Assert.True(pair.Second.At - pair.First.At > 2.3, $"{pair}"));
    }

    private void Begin(int awaited, int own)
    {
        Server.Content.Fill([.. Server.Content.All<FuBenJiChuPeiZhi>(), new FuBenJiChuPeiZhi { id = Empty, scene = 10198, pointId = 1, actionPoint = 60 }]);
        var row = Server.Content.Row<FuBenJiChuPeiZhi>(Empty)!;
        // In the two excepted cases she gets just her own skill, and the awaited one has to follow
        // from it. For 4135 and 4115 the list holds 4115 alone; for 9210 and 0 it holds both
        // numbers.
        row.beginSkill.AddRange(own is 4115 or 41151 ? [own] : [awaited, own]);
        // The pet has to be hers before the fight begins, for the case in which she calls it.
        client = Come("ann", 20, player => Server.Feature<Pets>().Add(player.Role, 5001, 1));
        Server.Do(() => fight = Server.Feature<Fights>().Begin(new FightPlan(Empty) { IsOpen = true, Ended = static (_, _) => { } }, [Find("ann")]));
        client.Expect<SwitchMapRes>();
        ann = fight.Find(RoleOf("ann").Id);
        ann.Harden(50);
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(0.1);
        Server.Do(() =>
        {
            foe = fight.Summon(Biter, 20, Fight.MonsterCamp, (ann.X + 100, ann.Y));
            // With so much health the foe outlasts her blows, and the fight does not end before
            // the awaited skill has come.
            foe.Attributes[AttrType.Hp] = foe.Attributes[AttrType.RealHpLmt] = 1_000_000;
            foreach (var luck in (AttrType[])[AttrType.HitRatio, AttrType.CritRatio, AttrType.ParryRatio])
            {
                // Some cases wait for a critical hit or a parry. Both fighters get these ratios so
                // that such luck turns up within the time limit.
                ann.Attributes[luck] = foe.Attributes[luck] = 5000;
            }
            // Of 1000 health this takes 850, which the cases of little health need. The product
            // comes first, since 85 / 100 alone would be 0 in whole numbers.
            fight.Hurt(foe, ann, ann.HpLimit * 85 / 100);
        });
    }

    private IEnumerable<BattleAction_UseSkill> Heard()
    {
        var frames = client.ReadAll();
        // A refused request would otherwise go unnoticed and look like a skill that did not come.
        // The frames are read and checked at the call itself; just the decoding waits for the
        // caller's loop.
        Assert.DoesNotContain(frames, static frame => frame.State != 0);
        return frames.Where(static frame => frame.OpCode == BattleNty.OP)
            .SelectMany(static frame => ((BattleNty)frame.Decode(typeof(BattleNty))).actions)
            .Where(static action => action.actType == (int)BattleActionType.ENUM.UseSkill)
            .Select(static action => RecordCodec.Decode<BattleAction_UseSkill>(action.argBuf.AsMemory(4)));
    }

    /// <summary>Effects find whom they are meant for, of both.</summary>
    private void Touch(Fighter caster, int skill, int effect) => client.Send(new AddEffectReq
    {
        casterId = caster.Id,
        skillId = skill,
        effectId = effect,
        uniqueId = ++effects,
        pos = Place(caster),
        vector = new Package.Vector2 { x = 1 },
        targets = { new EffectTargetInfo { targetId = ann.Id }, new EffectTargetInfo { targetId = foe.Id } },
    });

    private static Pos Place(Fighter fighter) => new() { x = fighter.X, y = fighter.Y };

    /// <summary>
    /// Sums up what an effect may change in one text that is easy to compare. Her buffs are found
    /// by asking for each id in the content.
    /// </summary>
    private string State() => $"{ann.Hp} {ann.Attributes[AttrType.ActPoint]} {foe.Hp} {string.Join(' ', Server.Content.All<Buff>().Where(buff => ann.HasBuff(buff.id)).Select(buff => buff.id))}";
}
