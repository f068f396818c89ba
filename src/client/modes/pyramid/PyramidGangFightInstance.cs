using System.Globalization;
using Package;

namespace Game;

/// <summary>
/// A fight of all against all in the pyramid. However it ends, it ends with what it has brought: nobody has won or lost.
/// </summary>
public sealed class PyramidGangFightInstance : CrowdInstance<SettlementAwardsNty>
{
    private const float UsualCollectTime = 3; // seconds

    /// <summary>The result doesn't count waves.</summary>
    private const int NoWave = 2;

    private const int OwnTab = 503218;
    private const int RankingTab = 503219;

    private readonly LootBag bag = new();
    private readonly float currentCollectDropTime = UsualCollectTime;

    private PyramidGangFightInstance()
    {
        Type = InstanceType.PyramidGangFight;
        if (GameTables.Instance.Row<GameData.GlobalParams>("acquisition_Time") is { value.Length: > 0 } row)
        {
            currentCollectDropTime = float.Parse(row.value, CultureInfo.InvariantCulture) / 1000;
        }
    }

    public static PyramidGangFightInstance Instance { get; } = new();

    public override float CurrentCollectDropTime => currentCollectDropTime;

    protected override Action QuitAction => PyramidGangFightManager.Instance.SendLeavePyramidPvpBattleReq;

    public override void GiveUpRelive() => PyramidGangFightManager.Instance.SendLeavePyramidPvpBattleReq();

    // None of the others is a mate.

    public override void PlayerInitEnd(EntityPlayer player)
    {
    }

    public override void PlayerHpChange(EntityPlayer player)
    {
    }

    public override void PlayerHpLmtChange(EntityPlayer player)
    {
    }

    public override void ReleaseData()
    {
        base.ReleaseData();
        bag.Clear();
    }

    public override void GetNewRealTimeDrop(XDict<int, long> newRealTimeDrop) => bag.Add(newRealTimeDrop);

    public override void UpdateRealTimeDrop(XDict<int, long> realTimeDrop) => bag.Fill(realTimeDrop);

    public override void GetInstanceResult(SettlementAwardsNty result)
    {
        if (InstanceManager.CurrentInstanceType == Type)
        {
            base.GetInstanceResult(result);
            InstanceManager.StopAllClientAI(true);
            InstanceManager.InstanceWin();
        }
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        OpenPassUI(InstanceResultType.Result, PyramidGangFightManager.Instance.SendLeavePyramidPvpBattleReq)?.UpdatePyramidReward(InstanceResult?.awards, NoWave, bag.Open);
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        var slot = view.FindTransform("PyramidBattleReportUISlot");
        if (UIManagerControl.Instance.OpenUI("PyramidBattleReportUI", slot) is PyramidBattleReportUI report)
        {
            view.ShowTopLeftTabs(
                true,
                new TopLeftTabData(Words.Of(OwnTab), report.ShowMyInstanceInfo, slot.SceneObject),
                new TopLeftTabData(Words.Of(RankingTab), report.ShowBattleInfo, slot.SceneObject));
        }
        view.ShowBackpackBtn(true);
    }
}
