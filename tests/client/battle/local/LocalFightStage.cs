using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Game.Tests;

/// <summary>A fight that the client runs itself, with the player's role and whoever a test adds.</summary>
public sealed class LocalFightStage : IDisposable
{
    public const int Blow = 30;
    public const int Cure = 31;
    public const long SelfID = 5_000_000_000;

    private readonly EntityStage stage = new();
    private readonly List<Action> endings = [];

    public LocalFightStage()
    {
        Tables.Fill<Effect>(new() { id = Blow, type1 = 1, propId = 1 }, new() { id = Cure, type1 = 2, propId = 2 });
        // A tenth of the attack, and a tenth of the target's limit.
        Tables.Fill<Attrs>(
            new() { id = 1, attrs = { (int)AttrType.SkillNmlDmgScale }, values = { 100 } },
            new() { id = 2, attrs = { (int)AttrType.SkillTreatScaleBOHpLmt }, values = { 100 } });
        Tables.Fill<BattleConstParams>(new() { key = "base_crt_dmg_addi", value = 1500 }, new BattleConstParams { key = "base_parry_sub_dmg", value = 500 });
        Tables.Fill<FuBenJiChuPeiZhi>(new FuBenJiChuPeiZhi { id = 1, type = 198, scene = 1, time = 300 });
        Tables.Fill(new GlobalParams { key = "actionpoint_limit_i", value = "100" });
        Tables.Fill(new GameData.Scene { id = 1, LockLookPoint = "0;0;3" });
        InstanceManager.CurrentCommunicationType = CommunicationType.Client;
        LocalAgent.Intergrate(Instance, Battle);
        SkillUIManager.Instance.Release(); // skills that another test has learnt
        Instance.Init();
        Battle.Init();
        Self = EntityStage.CreateSelf(SelfID);
        Self.CityBaseAttrs.SetValue(AttrType.Atk, 1000);
        Self.CityBaseAttrs.SetValue(AttrType.HitRatio, 1000);
        Self.CityBaseAttrs.SetValue(AttrType.HpLmt, 1000);
        Self.IsInBattle = true;
        Self.SetDataByMapObjInfo(Instance.CreateSelfInfo(1), false);

        Hear<BattleAction_Bleed>(BattleActionEvent.Bleed, data => $"{data.bleedSoldierId} bleeds to {data.hp}");
        Hear<BattleAction_Treat>(BattleActionEvent.Treat, data => $"{data.beTreatedSoldierId} heals to {data.hp}");
        Hear<BattleAction_AddBuff>(BattleActionEvent.AddBuff, data => $"{data.targetId} has {data.buffId}");
        Hear<BattleAction_RemoveBuff>(BattleActionEvent.RemoveBuff, data => $"{data.targetId} loses {data.buffId}");
    }

    public static LocalInstanceHandler Instance => LocalInstanceHandler.Instance;

    public static LocalBattleHandler Battle => LocalBattleHandler.Instance;

    public EntitySelf Self { get; }

    public LogRecorder Log => stage.Log;

    /// <summary>What all have been told since the last time that a test asked.</summary>
    public List<string> Heard { get; } = [];

    public string TakeHeard()
    {
        var all = string.Join(", ", Heard);
        Heard.Clear();
        return all;
    }

    public void Hear<T>(string name, Func<T, string> describe)
    {
        void listener(T data, bool isServerData) => Heard.Add(describe(data));
        EventDispatcher.AddListener<T, bool>(name, listener);
        endings.Add(() => EventDispatcher.RemoveListener<T, bool>(name, listener));
    }

    public void Hear(string name, Action handler)
    {
        var listener = new Callback(handler);
        EventDispatcher.AddListener(name, listener);
        endings.Add(() => EventDispatcher.RemoveListener(name, listener));
    }

    public void Listen<T>(string name, Callback<T> listener)
    {
        EventDispatcher.AddListener(name, listener);
        endings.Add(() => EventDispatcher.RemoveListener(name, listener));
    }

    /// <summary>The role's effect touches them for the first time.</summary>
    public void Strike(int effectID, params long[] targets) => Strike(SelfID, effectID, targets);

    public static void Strike(long caster, int effectID, params long[] targets) => Battle.HandleAddEffect(
        caster, 0, effectID, [.. targets.Select(id => new EffectTargetInfo { targetId = id })], new XPoint(), 0, false);

    /// <summary>Lets so much time pass for clock, buffs and timers.</summary>
    public void Pass(double seconds) => stage.Pass(seconds, LocalAgent.Update);

    public void Dispose()
    {
        endings.ForEach(end => end());
        Instance.ResetData();
        Battle.ResetData();
        SkillDataManager.Instance.Release();
        LocalAgent.Intergrate(null, null);
        GlobalBattleNetwork.Instance.LocalBattle = null;
        InstanceManager.CurrentCommunicationType = CommunicationType.None;
        stage.Dispose();
    }
}
