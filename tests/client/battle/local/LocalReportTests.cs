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
    private Callback<ConditionMessage> strikeBack = _ => { };

    public void Dispose()
    {
        EventDispatcher.RemoveListener(ConditionManagerEvent.CheckCondition, strikeBack);
        battle.ResetData();
        GlobalBattleNetwork.Instance.LocalBattle = null;
        InstanceManager.CurrentCommunicationType = CommunicationType.None;
        EntityWorld.Instance.ClearAllMapObjects();
        rig.Dispose();
        Tables.Restore();
    }

    /// <summary>It throws the same dice. Who strikes back in the middle of a blow has thrown later.</summary>
    [Fact]
    public void BlowsAreReportedInTheOrderOfTheirThrows()
    {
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
        strikeBack = message =>
        {
            if (message.type == ConditionType.UnderCrit && message.announcer == struck)
            {
                strikesBack = true;
                Strike(struck, striker, 31);
            }
        };
        EventDispatcher.AddListener(ConditionManagerEvent.CheckCondition, strikeBack);
        while (!strikesBack)
        {
            reports.Clear();
            rig.Expect<ClientDrvBattleEffectDmgReportRes>(() => Strike(striker, struck, 30));
        }
        rig.Until(() => reports.Count > 1, "both blows");
        Assert.Equal([30, 31], reports);
    }

    private static EntityMonster AddMonster(long id)
    {
        var monster = EntityWorld.Instance.CreateMonster(EntityStage.Fighter(MapObjectType.ENUM.Monster, id, 10_000), false, 0)!;
        monster.SetValue(AttrType.HitRatio, 1000);
        return monster;
    }

    private void Strike(EntityMonster caster, EntityMonster target, int effectID) =>
        battle.HandleAddEffect(caster.ID, 0, effectID, [new EffectTargetInfo { targetId = target.ID }], new XPoint(), 0, true);
}
