/*
 * Lets the client reckon a fight against a test server and compares the reports that arrive there.
 * Both tests fill the tables, log in, listen to the server's requests, switch to Mixed
 * communication and only then start the local battle and add monsters. Strike sends one effect
 * from caster to target, and the damage, healing or revival it causes comes back as a report. The
 * reports arrive apart from the test's own flow, so they are gathered in concurrent queues and
 * waited for with the rig.
 */
using System.Collections.Concurrent;
using EntitySubSystem;
using GameData;
using Package;
using Rules;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>What the server hears of a fight that the client reckons for it.</summary>
public sealed class LocalReportTests : IDisposable
{
    private readonly NetworkRig rig = new();
    private readonly LocalBattleHandler battle = LocalBattleHandler.Instance;
    /// <summary>
    /// Kept in a field because Dispose must remove the very delegate that was added. Until a test
    /// sets it, it does nothing.
    /// </summary>
    private Callback<ConditionMessage> strikeBack = _ => { };

    public void Dispose()
    {
        EventDispatcher.RemoveListener(ConditionManagerEvent.CheckCondition, strikeBack);
        battle.ResetData();
        GlobalBattleNetwork.Instance.LocalBattle = null;
        // The mode is shared, and later tests must not find it still Mixed.
        InstanceManager.CurrentCommunicationType = CommunicationType.None;
        EntityWorld.Instance.ClearAllMapObjects();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>It throws the same dice. Who strikes back in the middle of a blow has thrown later.</summary>
    [Fact]
    public void BlowsAreReportedInTheOrderOfTheirThrows()
    {
        // The same kind of blow under two ids, so that the reports tell the first blow from the
        // answer to it.
        Tables.Fill<Effect>(new() { id = 30, type1 = 1 }, new Effect { id = 31, type1 = 1 });
        Tables.Fill<BattleConstParams>(new() { key = "base_crt_dmg_addi", value = 1500 }, new BattleConstParams { key = "base_parry_sub_dmg", value = 500 });
        rig.LogIn("ann");
        var (reports, strikesBack) = (new ConcurrentQueue<int>(), false);
        rig.Server.Do(server => server.Answers.Asked += (_, request) =>
        {
            if (request is ClientDrvBattleEffectDmgReportReq up)
            {
                reports.Enqueue(up.effectId);
            }
        });
        InstanceManager.CurrentCommunicationType = CommunicationType.Mixed;
        battle.Init();
        var (striker, struck) = (AddMonster(1), AddMonster(2));
        striker.SetValue(AttrType.CritRatio, 1000);
        // Called while the first blow is still being reckoned, so the answer begins and may end
        // inside it.
        strikeBack = message =>
        {
            // Asking for the announcer keeps the answering blow from setting off another answer.
            if (message.type == ConditionType.UnderCrit && message.announcer == struck)
            {
                strikesBack = true;
                Strike(struck, striker, 31);
            }
        };
        EventDispatcher.AddListener(ConditionManagerEvent.CheckCondition, strikeBack);
        // Not each try brings a critical hit, so it strikes until one has been answered.
        while (!strikesBack)
        {
            // Expect has waited for the reply to the previous blow, so its report is already in
            // the queue and is cleared here. Only the blows of the last try remain.
            reports.Clear();
            rig.Expect<ClientDrvBattleEffectDmgReportRes>(() => Strike(striker, struck, 30));
        }
        rig.Until(() => reports.Count > 1, "both blows");
        // The answer was struck inside the first blow, yet its report must come second, as its
        // dice were thrown second.
        Assert.Equal([30, 31], reports);
    }

    /// <summary>Whoever reckons the fight again can compare.</summary>
    [Fact]
    public void ReportsTellHowTheClientCameToThem()
    {
        // Effect 30 also lays on buff 8, which hurts at once, so three strikes make four reports.
        Tables.Fill<Effect>(
            new() { id = 30, type1 = (int)EffectKind.Damage, propId = 1, addBuff = { 8 } },
            new() { id = 31, type1 = (int)EffectKind.Treat, propId = 1 },
            new Effect { id = 32, type1 = (int)EffectKind.Relive });
        Tables.Fill(new Buff { id = 8, type = (int)BuffType.Damage, buffProp = 1000, time = 1000, immediateEffect = 1, propId = 1 });
        Tables.Fill(new Attrs
        {
            id = 1,
            attrs = { (int)AttrType.SkillNmlDmgScale, (int)AttrType.SkillNmlDmgAddAmend, (int)AttrType.SkillIgnoreDefenceHurt, (int)AttrType.SkillTreatScaleBOHpLmt },
            values = { 1000, 7, 20, 100 },
        });
        rig.LogIn("ann");
        var reports = new ConcurrentQueue<string>();
        rig.Server.Do(server => server.Answers.Asked += (_, request) =>
        {
            switch (request)
            {
                case ClientDrvBattleEffectDmgReportReq up:
                    reports.Enqueue($"{up.vertifyInfo}{up.roleFightInfo.Split("  ")[0]}"); // all numbers of the own role
                    break;
                case ClientDrvBattleBuffDmgReportReq up:
                    reports.Enqueue(up.vertifyInfo.ToString());
                    break;
            }
        });
        InstanceManager.CurrentCommunicationType = CommunicationType.Mixed;
        battle.Init();
        var (self, striker, struck) = (EntityWorld.Instance.EntSelf, AddMonster(1), AddMonster(2));
        striker.SetValue(AttrType.Atk, 1000);
        striker.SetValue(AttrType.SuckBloodScale, 100);
        // Only 50 below the limit, so that the blood sucked from the blow, a tenth of 1006,
        // reaches the limit and is cut off at 10000.
        striker.Hp = 9950;
        struck.SetValue(AttrType.DefMulAmend, 50);
        // With 5 the index of the throws runs from 0 to 4 and starts again: the blow uses 0, 1, 2
        // and the buff 3, 4, 0.
        BattleCalculator.SetData(1, 5);
        Strike(striker, struck, 30);
        Strike(striker, struck, 31);
        // Cast by the own role, and so the one report that carries its numbers after the brackets.
        Strike(self, struck, 32);
        rig.Until(() => reports.Count == 4, "the reports");
        // The struck one's health runs through the lines: 10000 - 1006 = 8994, less 975 from the
        // buff is 8019, and healing by 100 thousandths of its limit, 1000, makes 9019. Healing and
        // revival throw no dice.
        Assert.Equal(
            [
                "[randIndex:(0,1,2) casterHp: 10000 targetHp: 8994 testStr: 13_1000_7_50_20_9950_100_1006]",
                "[randIndex:(3,4,0) casterHp: 10000 targetHp: 8019 testStr: 14_1000_7_50_20_975]",
                "[randIndex:() casterHp: 10000 targetHp: 9019 testStr: 13_0_100_20_1000]",
                $"[randIndex:() casterHp: 0 targetHp: 0 testStr: 13__0]ID:{self.ID}",
            ],
            reports);
    }

    private static EntityMonster AddMonster(long id)
    {
        var monster = EntityWorld.Instance.CreateMonster(EntityStage.Fighter(MapObjectType.ENUM.Monster, id, 10_000), false, 0)!;
        monster.SetValue(AttrType.HitRatio, 1000);
        return monster;
    }

    /// <summary>
    /// The skill is 0 throughout, so a blow is known by its effect.
    /// </summary>
    private void Strike(EntityParent caster, EntityParent target, int effectID) =>
        battle.HandleAddEffect(caster.ID, 0, effectID, [new EffectTargetInfo { targetId = target.ID }], new XPoint(), 0, true);
}
