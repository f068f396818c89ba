namespace Game;

/// <summary>Beside a fight in the pyramid: how points are made and how many the player has, or who has how many.</summary>
public class PyramidBattleReportUI : UIBase<PyramidBattleReportUI>
{
    private const int FirstPayingBatch = 2;
    private const int PointsText = 530124;
    private const int ScoreText = 530162;

    private ListPool instanceTargetListPool;
    private ListPool battleTargetListPool;

    private static PyramidGangFightManager Manager => PyramidGangFightManager.Instance;

    public void ShowMyInstanceInfo(bool isShow)
    {
        ShowPart("InstanceTargetRoot", isShow);
        if (isShow)
        {
            UpdateInstanceDescList();
            UpdateMyInstanceScoreData();
            UpdateMyInstanceExpData();
        }
    }

    public void ShowBattleInfo(bool isShow)
    {
        ShowPart("BattleTargetRoot", isShow);
        if (isShow)
        {
            UpdateBattleRankingInfoList();
        }
    }

    public void UpdateMyInstanceScoreData() => SetText("MyCurrentScoreText", Manager.CurrentGetScores.ToString());

    public void UpdateMyInstanceExpData() => SetText("MyCurrentExpText", Utils.SwitchChineseValue(Manager.CurrentBattleGetExp));

    public void UpdateBattleRankingInfoList()
    {
        var ranking = Manager.PyramidBattleRankingInfoList;
        battleTargetListPool.Create(ranking.Count, index =>
        {
            if (index < ranking.Count)
            {
                var row = ranking[index];
                var name = row.game_id == 0 ? row.name : $"{row.name}({LoginManager.Instance.GetServerInfoNameByID(row.game_id, true)})";
                battleTargetListPool.GetItemComponent<PyramidReportItem>(index).Show(name, row.score + Words.Of(ScoreText), row.roleId == EntityWorld.Instance.EntSelf?.ID);
            }
        });
    }

    protected override void InitUI()
    {
        base.InitUI();
        instanceTargetListPool = FindComponent<ListPool>("InstanceTargetDescList");
        battleTargetListPool = FindComponent<ListPool>("BattleTargetList");
    }

    protected override void AddListeners() => Listen<int>(InstanceManagerEvent.BatchChanged, OnBatchChanged);

    private void UpdateInstanceDescList()
    {
        var ways = Manager.GetScoreWayList(Manager.CurrentStep);
        instanceTargetListPool.Create(ways.Count, index =>
            instanceTargetListPool.GetItemComponent<PyramidReportItem>(index).Show(Manager.GetScoreWayStr(ways[index].Way), ways[index].Points + Words.Of(PointsText), false));
    }

    private void OnBatchChanged(int currentBatch)
    {
        Manager.UpdateBattleGetExpByBatch(currentBatch < FirstPayingBatch ? 0 : currentBatch);
        UpdateMyInstanceExpData();
    }
}
