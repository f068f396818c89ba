using Package;

namespace Game.Tests;

public sealed class GlobalBattleNetworkTests : IDisposable
{
    private const long Other = 99;

    private readonly NetworkRig rig = new();
    private readonly GlobalBattleNetwork network = GlobalBattleNetwork.Instance;
    private readonly LocalBattle local = new();

    public void Dispose()
    {
        network.ResetData();
        Tables.Restore();
        network.LocalBattle = null;
        InstanceManager.CurrentCommunicationType = CommunicationType.None;
        rig.Dispose();
    }

    [Fact]
    public void EveryKindOfFightHasItsRoad()
    {
        rig.LogIn("ann");
        var self = EntityWorld.Instance.EntSelf.ID;
        var sent = new List<string>();
        rig.Server.Do(server => server.Answers.Asked += (_, request) => sent.AddRange(request switch
        {
            UseSkillReq up => [$"skill {up.skillId} at {up.pos.x},{up.pos.y}"],
            AddEffectReq up => [$"effect {up.effectId} by {up.casterId} on {up.targets[0].targetId}, {up.vector.x:0}"],
            ClientDrvBattleCalcActPointReq up => [$"points {up.skillId}"],
            ClientDrvBattleEffectDmgReportReq up => [$"report {up.effectId}"],
            ClientDrvBattleDeathNty up => [$"death {up.soldierId}"],
            _ => [],
        }));
        network.LocalBattle = local;

        Assert.Equal("", Fight(CommunicationType.None));
        Assert.Equal("local skill 1 True, local skill 2 True, local effect 3 False", Fight(CommunicationType.Client));
        Assert.Equal("local skill 1 True, local skill 2 True, local effect 3 True, report 4", Fight(CommunicationType.Mixed));
        Assert.Equal("local skill 1 True, local skill 2 True, local effect 3 True, death 99", Fight(CommunicationType.MixedEx));
        Assert.Equal("skill 1 at 100,300, points 1, effect 3 by 99 on 7, 1", Fight(CommunicationType.Server));

        string Fight(CommunicationType type)
        {
            InstanceManager.CurrentCommunicationType = type;
            network.SendUseSkill(self, 1, Other, false, new Vector3(1, 2, 3), Vector3.UnitZ);
            network.SendUseSkill(Other, 2, self, false, default, Vector3.UnitZ);
            var point = new XPoint { rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2) };
            network.SendAddEffect(Other, 2, 3, [new EffectTargetInfo { targetId = 7 }], 5, point, true);
            network.SendClientDriveBattleEffectDamage(self, Other, 1, 4, false, false, null, null, null, false);
            network.SendClientDrvBattleDeathNty(Other);
            rig.Expect<RoleMoveRes>(() => network.SendMove(0, 0));
            var all = string.Join(", ", [.. local.Heard, .. sent]);
            sent.Clear();
            local.Heard.Clear();
            return all;
        }
    }

    /// <summary>Two pets called at once: the second would be refused, for the points that the first has taken.</summary>
    [Fact]
    public void PointsAreSpentBeforeTheServerSaysSo()
    {
        var call = new GameData.Skill { id = 1, actionPoint = -30 };
        Tables.Fill(call);
        network.Init();
        rig.LogIn("ann");
        var self = EntityWorld.Instance.EntSelf;
        (self.ActPointLmt, self.ActPoint) = (100, 50);
        InstanceManager.CurrentCommunicationType = CommunicationType.Server;
        Assert.True(self.HasActPointFor(call));
        network.SendUseSkill(self.ID, 1, 0, false, default, Vector3.UnitZ);
        Assert.False(self.HasActPointFor(call));
        rig.Until(() => network.ActPointUnderWay == 0, "the answer");
    }

    private sealed class LocalBattle : ILocalBattle
    {
        public List<string> Heard { get; } = [];

        public void HandleUseSkill(long casterID, long targetID, int skillID, bool isCommunicateMix) =>
            Heard.Add($"local skill {skillID} {isCommunicateMix}");

        public void HandleCancelUseSkill(long casterID, int skillID) => Heard.Add("cancel");

        public void HandleAddEffect(
            long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint basePoint, int effectUniqueID, bool isCommunicateMix) =>
            Heard.Add($"local effect {effectID} {isCommunicateMix}");

        public void HandleUpdateEffect(
            long casterID, int skillID, int effectID, List<EffectTargetInfo> effectTargetInfos, XPoint basePoint, int effectUniqueID, bool isCommunicateMix) =>
            Heard.Add("again");
    }
}
