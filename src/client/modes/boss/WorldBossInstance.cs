using GameData;
using Package;

namespace Game;

/// <summary>Everybody against one boss: who has done how much, and what one can buy to do more.</summary>
public sealed class WorldBossInstance : BattleInstanceParent<WorldBossCloseNty>
{
    private const int LastStepText = 502323;
    private const int ExitTime = 5; // seconds
    private const int Unknown = -1;

    private readonly List<DamageRanking3Message> rankInfoCache = [];
    private readonly List<DamageRanking3Message> rankInfoCache_gameId = [];
    private BattleUI? battleUI;
    private int myRank = Unknown;
    private long myDamage = Unknown;

    /// <summary>As the server reckons it.</summary>
    private float myDamagePercentage = Unknown;

    /// <summary>Steps bought in this fight.</summary>
    private int curBuffRank = Unknown;

    private WorldBossInstance() => Type = InstanceType.WorldBoss;

    public static WorldBossInstance Instance { get; } = new();

    public List<DamageRanking3Message> CurRankInfo => battleUI is { bDamageRanking3UIIsByGameID: true } ? rankInfoCache_gameId : rankInfoCache;

    protected override Action QuitAction => ExitWorldBossInstance;

    protected override (string Title, string Text) QuitQuestion => QuestionWhereHitsCount;

    public override void AddInstanceListeners()
    {
        Answer<WorldBossHurtRankNty>(OnRankInfoNty);
        Answer<WorldBossRoleMakeHurtNty>(down => SetMine(down.rank, down.roleMakeHurt, myDamagePercentage));
        Answer<WorldBossOwnerHurtNty>(down =>
        {
            if (down.ownerRank is { } own)
            {
                SetMine(own.rank, own.hurt, own.percentage);
            }
        });
    }

    public override void ReleaseData()
    {
        base.ReleaseData();
        rankInfoCache.Clear();
        rankInfoCache_gameId.Clear();
        (myRank, myDamage, myDamagePercentage, curBuffRank) = (Unknown, Unknown, Unknown, Unknown);
        battleUI = null;
    }

    public override void GetInstanceResult(WorldBossCloseNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        UIManagerControl.Instance.HideUI("BattleGlobalBuyBuffUI");
        UIManagerControl.Instance.HideUI("GoldBuyUI"); // who was short of gold for it
        if (result.bossBeKill)
        {
            InstanceManager.InstanceWin();
        }
        else
        {
            InstanceManager.InstanceLose();
        }
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        ShowResult(InstanceResultType.Win);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        ShowResult(InstanceResultType.Lose);
    }

    public void TryUpdateRankInfo()
    {
        if (battleUI != null && CurRankInfo.Count > 0 && EntityWorld.Instance.EntSelf is { } self)
        {
            battleUI.ShowDamageRanking3UI(true, CurRankInfo, new DamageRanking3Message(myRank, self.Name, myDamage, self.ServerID, 0));
        }
    }

    /// <param name="buffRank">steps bought so far</param>
    public void SetCurBuffRank(int buffRank)
    {
        curBuffRank = buffRank;
        TryUpdateBuffRank();
    }

    protected override void ShowPanels(BattleUI view)
    {
        battleUI = view;
        view.ShowBattleTimeUI(true);
        TryUpdateRankInfo();
        TryUpdateBuffRank();
    }

    private static void ExitWorldBossInstance() => WorldBossManager.Instance.ExitWorldBoss();

    /// <summary>The next step, or the last one where there is none.</summary>
    private void TryUpdateBuffRank()
    {
        var next = GameTables.Instance.Row<GuWuPeiZhi>(curBuffRank + 1);
        if ((next ?? GameTables.Instance.Row<GuWuPeiZhi>(curBuffRank)) is not { } row)
        {
            return;
        }
        var offer = next == null ? null : new BuffOffer(AttrUtility.GetAllStandardDesc(next.templateId).FirstOrDefault() ?? "", next.descId, next.coinType, next.price, WorldBossManager.Instance.BuyBuff);
        if (!KuaFuActivityManager.Instance.IsInKuaFu)
        {
            battleUI?.ShowBuffUI(true, row.icon, curBuffRank.ToString(), row.buffName, offer, Refuse);
        }
        if (UIManagerControl.Instance.IsOpen("BattleGlobalBuyBuffUI"))
        {
            BattleGlobalBuyBuffUI.Instance?.SetData(row.icon, curBuffRank.ToString(), row.buffName, offer, Refuse);
        }

        static void Refuse() => Toast.Show(LastStepText);
    }

    private void OnRankInfoNty(WorldBossHurtRankNty down)
    {
        Fill(rankInfoCache, down.rankHurtList);
        Fill(rankInfoCache_gameId, down.rankListByGameId);
        TryUpdateRankInfo();

        static void Fill(List<DamageRanking3Message> cache, List<WorldBossHurtRankNty.RankHurtInfo> list)
        {
            cache.Clear();
            cache.AddRange(list.Select(static (info, place) => new DamageRanking3Message(place + 1, info.name, info.hurt, info.game_id, 0)));
        }
    }

    private void SetMine(int rank, long damage, float percentage)
    {
        (myRank, myDamage, myDamagePercentage) = (rank, damage, percentage);
        TryUpdateRankInfo();
    }

    private void ShowResult(InstanceResultType type) =>
        OpenPassUI(type, ExitWorldBossInstance, ExitTime)?.UpdateWorldBossUI(InstanceResult?.rankList, myRank, myDamage, myDamagePercentage);
}
