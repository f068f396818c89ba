using GameData;
using Package;
using STATUS = Package.WorldBossStatus.STATUS;
using Table = Game.CrossTable<GameData.ShiJieBOSSXinXi, GameData.ShiJieBOSSXinXi_Cross, GameData.ShiJieBOSSXinXi_Local>;

namespace Game;

/// <summary>
/// The bosses that a whole server fights together. Those of the player's own server walk in its towns and fields; those that
/// several servers share are only listed, and entered from the list.
/// </summary>
public partial class WorldBossManager : BaseSubSystemManager
{
    private const int GoneText = 7000036;
    private const int LevelText = 650086;

    private readonly XDict<int, STATUS> bossData = new();
    private readonly XDict<int, STATUS> bossData_kuafu = new();
    private readonly Dictionary<int, Pos> bossPos = [];

    public static WorldBossManager Instance { get; } = new();

    /// <summary>The one that the role stands before; 0 without one.</summary>
    public int BossEnterID { get; private set; }

    public bool IsWaitForUI => BossEnterID > 0;

    private static WorldBossUI? OpenView => UIManagerControl.Instance.IsOpen("WorldBossUI") ? WorldBossUI.Instance : null;

    public static ShiJieBOSSXinXi? GetShiJieBossXinXiByID(int id) => Table.Row(id);

    /// <summary>Its fight is over.</summary>
    public void RemoveBossNPC(int dataID)
    {
        if (bossData.ContainsKey(dataID))
        {
            CheckHideChallengeUI(dataID);
            WorldBossNPCManager.Instance.RemoveNPC(dataID);
        }
    }

    public void ShowChallengeBubble(int dataID)
    {
        BossEnterID = dataID;
        TownUI.Instance?.ShowWorldBossBubble(true, OnClickChallengeUI);
    }

    public void HideChallengeUI()
    {
        BossEnterID = 0;
        TownUI.Instance?.ShowWorldBossBubble(false, null);
    }

    public void OnClickChallengeUI() => EnterWorldBoss(BossEnterID);

    public void EnterWorldBoss(int id)
    {
        if (EntityWorld.Instance.EntSelf is not { } self || GetShiJieBossXinXiByID(id) is not { } row)
        {
            return;
        }
        if (self.Lv < row.Lv)
        {
            Toast.Show(LevelText, row.Lv);
            return;
        }
        SendEntry(new EnterWorldBossBattleReq { bossId = id });
    }

    /// <summary>False where it can't be walked to.</summary>
    public bool NavToBoss(int dataID)
    {
        if (EntityWorld.Instance.EntSelf is not { } self
            || !bossData.ContainsKey(dataID)
            || GetShiJieBossXinXiByID(dataID) is not { } row
            || !MapDataManager.Instance.GetPoint(row.Scene, row.Point, out var point))
        {
            return false;
        }
        MainTaskManager.Instance.LetTravel();
        self.NavigateToPoint(row.Scene, new Vector3(point.X, 0, point.Y) * 0.01f, BossNPCBehavior.ReachOf(row.ModelId), BossBookManager.Instance.StopNavToBoss);
        return true;
    }

    public void ShowWorldBossUI()
    {
        if (WorldBossUI.OpenView() is { } view)
        {
            view.SetData(KuaFuActivityManager.Instance.IsInKuaFu ? bossData_kuafu : bossData);
        }
    }

    public void GetBossDetailInfo(int id) => Ask(new GetWorldBossHurtRankReq { bossId = id });

    public void ExitWorldBoss() => VitalSend(new LeaveWorldBossBattleReq());

    public void BuyBuff() => VitalSend(new BuyWorldBossBuffReq());

    public override void Release()
    {
        bossData.Clear();
        bossData_kuafu.Clear();
        bossPos.Clear();
        BossEnterID = 0;
    }

    protected override void AddListener()
    {
        Answer<WorldBossStatusNty>(OnBossDataNty);
        Answer<WorldBossStatusNty>(OnBossDataNty_KuaFu, server: ServerType.KuaFu);
        Answer<WorldBossMoveNty>(OnBossMove);
        Answer<GetWorldBossHurtRankRes>(static down => OpenView?.UpdateBossDetailInfo(
            down.bossInfo.bossId, down.bossInfo.Status, down.bossHp, down.bossHpLmt, down.rankList, down.rankListByGameId, down.ownerRank));
        Answer<EnterWorldBossBattleRes>(OnEnterWorldBossRes);
        Answer<LeaveWorldBossBattleRes>(static _ => { }, InstanceManager.OnExitRefused);
        Answer<WorldBossCloseNty>(static down => WorldBossInstance.Instance.GetInstanceResult(down));
        NetworkManager.AddListenEvent<BuyWorldBossBuffRes>(OnBuyBuffRes, ServerType.Data);
        Listen(SceneManagerEvent.ClearSceneDependentLogic, HideChallengeUI);
        Listen<int>(SceneManagerEvent.LoadSceneEnd, _ => UpdateBossNPC());
        Listen<int>(WorldBossNPCBehavior.OnEnterNPC, OnEnterBossNPC);
        Listen<int>(WorldBossNPCBehavior.OnExitNPC, CheckHideChallengeUI);
        Listen<int>(WorldBossNPCBehavior.OnSeleteNPC, EnterWorldBoss);
    }

    private void OnBossDataNty(WorldBossStatusNty down)
    {
        foreach (var boss in down.bossList)
        {
            bossData[boss.bossId] = boss.Status;
            bossPos[boss.bossId] = boss.pos;
        }
        UpdateBossNPC();
    }

    private void OnBossDataNty_KuaFu(WorldBossStatusNty down)
    {
        down.bossList.ForEach(boss => bossData_kuafu[boss.bossId] = boss.Status);
        OpenView?.SetData(bossData_kuafu);
    }

    private void OnBossMove(WorldBossMoveNty down)
    {
        bossPos[down.bossId] = down.pos;
        WorldBossNPCManager.Instance.UpdateNPC(down.bossId, down.pos);
    }

    /// <summary>Those whose fight is over go; those that are out and live in this scene come.</summary>
    private void UpdateBossNPC()
    {
        var npcs = WorldBossNPCManager.Instance;
        foreach (var (id, status) in bossData.Keys.Zip(bossData.Values).ToList())
        {
            if (npcs.ContainsNPC(id))
            {
                if (status is STATUS.BeKill or STATUS.NotBeKill)
                {
                    npcs.UpdateNPC(id, WorldBossNPCBehavior.Dead);
                }
            }
            else if (status == STATUS.Appear
                && MySceneManager.Instance.IsSceneExist
                && GetShiJieBossXinXiByID(id) is { } row
                && row.Scene == MySceneManager.Instance.CurSceneID)
            {
                npcs.CreateNPC(id, row.ModelId, bossPos[id], WorldBossNPCBehavior.Alive);
            }
        }
    }

    private void OnEnterBossNPC(int id)
    {
        if (bossData.ContainsKey(id))
        {
            ShowChallengeBubble(id);
        }
        else
        {
            Toast.Show(GoneText);
        }
    }

    private void CheckHideChallengeUI(int id)
    {
        if (id == BossEnterID)
        {
            HideChallengeUI();
        }
    }

    /// <summary>The fight itself begins when the server takes the role there.</summary>
    private static void OnEnterWorldBossRes(EnterWorldBossBattleRes down)
    {
        WorldBossInstance.Instance.SetCurBuffRank(down.buffCount);
        OpenView?.Hide();
    }

    /// <summary>A refusal names the step, and so the money that is short.</summary>
    private static void OnBuyBuffRes(short state, BuyWorldBossBuffRes? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, GameTables.Instance.Row<GuWuPeiZhi>(down?.buffCount ?? 0)?.coinType ?? 0);
        }
        else if (down != null)
        {
            WorldBossInstance.Instance.SetCurBuffRank(down.buffCount);
        }
    }
}
