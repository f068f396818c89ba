using GameData;
using Package;

namespace Game;

/// <summary>Where a boss of the fields came into the world, in metres.</summary>
/// <param name="isBoss">fought by several</param>
public record WildBossData(bool isBoss, int lv, int nameID, int iconID, float positionX, float positionZ);

/// <summary>
/// The bosses that walk in the fields. Whoever comes near, or taps one, can challenge it; while others fight it one waits in
/// a queue.
/// </summary>
public partial class WildBossManager : BaseSubSystemManager
{
    private const int GoneText = 505161;

    /// <summary>What the server has said of a place that is still loading.</summary>
    private readonly List<Action> early = [];

    public static WildBossManager Instance { get; } = new();

    /// <summary>Those of the scene by the server's number.</summary>
    public XDict<int, WildBossData> BossData { get; } = new();

    /// <summary>The one that the role stands before, and its kind; 0 without one.</summary>
    public int BossEnterID { get; private set; }

    public int BossEnterMonsterDataID { get; private set; }

    public bool IsWaitForUI => BossEnterID >= 1 && BossEnterMonsterDataID > 0;

    public override void Init()
    {
        base.Init();
        BossData.Clear();
        InstanceManager.RegisterSecurityCheck(SingleSecurityCheck);
        InstanceManager.RegisterSecurityCheck(MultiSecurityCheck);
    }

    public override void Release()
    {
        early.Clear();
        BossData.Clear();
        (BossEnterID, BossEnterMonsterDataID) = (0, 0);
        (usedSingle, usedMulti, isCurrentSceneUseTimes) = (0, 0, true);
        ForgetQueue();
    }

    /// <summary>Where those with this name are now.</summary>
    public List<Vector3> PlacesOf(int nameID) =>
        [.. BossData.Keys.Where(id => BossData[id].nameID == nameID).Select(WildBossNPCManager.Instance.PlaceOf).OfType<Vector3>()];

    /// <summary>A boss has died.</summary>
    public void RemoveBossNPC(int id)
    {
        if (BossData.ContainsKey(id))
        {
            CheckHideChallengeUI(id);
            BossData.Remove(id);
            WildBossNPCManager.Instance.RemoveNPC(id);
            EventDispatcher.Broadcast(WildBossManagerEvent.RemoveBoss);
        }
    }

    public void CheckHideChallengeUI(int id)
    {
        if (id == BossEnterID)
        {
            HideChallengeUI();
        }
    }

    protected override void AddListener()
    {
        Answer<WildBossInfoNty>(down =>
        {
            early.Clear(); // of another place
            WhenThere(() => CreateBossNPC(down));
        });
        Answer<WildBossUpdateNty>(down => WhenThere(() => WildBossNPCManager.Instance.UpdateNPC(down.idx, down.updateValue)));
        Answer<WildBossMoveNty>(down => WhenThere(() => down.moveInfo.ForEach(static move => WildBossNPCManager.Instance.UpdateNPC(move.idx, move.pos))));
        Answer<WildBossCityDropNty>(down => WhenThere(() => CreateCityFakeDrop(down)));
        Listen<int>(SceneManagerEvent.LoadSceneEnd, LoadSceneEnd);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, ClearBossNPC);
        Listen<int, int>(WildBossNPCBehavior.OnEnterNPC, OnEnterBossNPC);
        Listen<int>(WildBossNPCBehavior.OnExitNPC, CheckHideChallengeUI);
        Listen<int, int>(WildBossNPCBehavior.OnSeleteNPC, ShowChallengeUI);
        AddChallengeListeners();
        AddQueueListeners();
        AddDropListeners();
    }

    private static string NameOf(int monster) => GameTables.Instance.Row<Monster>(monster) is { } row ? Words.Of(row.name) : "";

    private static int Setting(string key) => GameDataUtils.ToNumber(GameTables.Instance.Row<YeWaiBOSS>(key)?.value);

    private void WhenThere(Action tell)
    {
        if (MySceneManager.Instance.IsSceneExist)
        {
            tell();
        }
        else
        {
            early.Add(tell);
        }
    }

    private void LoadSceneEnd(int scene)
    {
        var told = early.ToList();
        early.Clear();
        if (MySceneManager.IsMainScene(scene))
        {
            told.ForEach(static tell => tell());
        }
    }

    /// <summary>Those that are known stay as they are.</summary>
    private void CreateBossNPC(WildBossInfoNty down)
    {
        isCurrentSceneUseTimes = down.rewardLmt;
        foreach (var boss in down.bossInfo)
        {
            if (!BossData.ContainsKey(boss.idx)
                && (int)boss.status != (int)BossNPCState.Die
                && GameTables.Instance.Row<Monster>(boss.bossCode) is { } monster
                && GameTables.Instance.Row<AvatarModel>(monster.model) is { } model
                && GameTables.Instance.Row<YeWaiBOSSXinXi>(boss.bossCfgId) is { } row)
            {
                BossData.Add(boss.idx, new WildBossData(boss.isGroupBoss, boss.bossLv, monster.name, model.icon, boss.pos.x * 0.01f, boss.pos.y * 0.01f));
                WildBossNPCManager.Instance.CreateNPC(boss, monster, row);
            }
        }
        EventDispatcher.Broadcast(WildBossManagerEvent.CreateBoss);
    }

    private void ClearBossNPC()
    {
        HideChallengeUI();
        BossData.Clear();
        EventDispatcher.Broadcast(WildBossManagerEvent.ClearBoss);
    }

    private void OnEnterBossNPC(int id, int monsterDataID)
    {
        if (!BossData.ContainsKey(id))
        {
            Toast.Show(GoneText);
            return;
        }
        (BossEnterID, BossEnterMonsterDataID) = (id, monsterDataID);
        TownUI.Instance?.ShowWildBossBubble(true, OnClickChallengeUI);
    }

    private void HideChallengeUI()
    {
        (BossEnterID, BossEnterMonsterDataID) = (0, 0);
        TownUI.Instance?.ShowWildBossBubble(false, null);
    }
}
