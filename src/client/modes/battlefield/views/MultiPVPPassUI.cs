using Package;

namespace Game;

/// <summary>The end of a battlefield: both camps with what everybody has done, and what it has brought.</summary>
public class MultiPVPPassUI : UIBase<MultiPVPPassUI>
{
    private const int SlotCount = 3;
    private const int SignDepth = 3001;
    private const int PassTimeText = 501004;

    private ListPool myMultiPvpRoleInfoListPool;
    private ListPool enemyMultiPvpRoleInfoListPool;
    private ExitCountDown countDown;
    private ResultSign sign;

    /// <summary>Asks the server to let the player out.</summary>
    public Action? ExitCallBack { get; set; }

    public void PlayAnimation(InstanceResultType type) => sign.Play(type);

    public void RefreshResultUI(MultiPvpSettleNty? result)
    {
        if (result == null)
        {
            return;
        }
        SetText("BattleTimeText", $"{Words.Of(PassTimeText)} {TimeConverter.GetTime(BattleTimeManager.Instance.UsedTime, TimeFormat.HHMMSS)}");
        RefrshRewardItems(result.rewards);
        ShowCamp(myMultiPvpRoleInfoListPool, "MyTotalKillNumText", result.infoList, true);
        ShowCamp(enemyMultiPvpRoleInfoListPool, "EnemyTotalKillNumText", result.infoList, false);
    }

    /// <param name="countTime">seconds until it leaves by itself</param>
    public void OnCountDownToExit(int countTime, Action countDownEndAction) => countDown.Start(countTime, () =>
    {
        Close();
        countDownEndAction();
    });

    protected override void InitUI()
    {
        base.InitUI();
        myMultiPvpRoleInfoListPool = FindComponent<ListPool>("MyMultiPvpRoleInfoList");
        enemyMultiPvpRoleInfoListPool = FindComponent<ListPool>("EnemyMultiPvpRoleInfoList");
        countDown = new ExitCountDown(FindComponent<Text>("BattleExitCDText"));
        sign = new ResultSign(FindTransform("FXRoot"), nameof(MultiPVPPassUI), SignDepth);
        On("BtnExit", OnClickExitBtn);
    }

    protected override void OnDisable()
    {
        sign.Clear();
        countDown.Stop();
        base.OnDisable();
    }

    private void OnClickExitBtn()
    {
        var leave = ExitCallBack;
        Close();
        leave?.Invoke();
    }

    private void RefrshRewardItems(List<DropItem> rewardItems)
    {
        for (var i = 0; i < SlotCount; i++)
        {
            ShowPart($"Reward{i + 1}", i < rewardItems.Count);
            if (i < rewardItems.Count)
            {
                SetText($"TextReward{i + 1}", Utils.SwitchChineseValue(rewardItems[i].count));
                ResourceManager.SetSprite(FindComponent<Image>($"ImageReward{i + 1}"), GameDataUtils.GetItemIcon(rewardItems[i].typeId));
            }
        }
    }

    private void ShowCamp(ListPool list, string total, List<MultiPvpRoleInfo> everybody, bool isMyTeam)
    {
        var camp = MultiPVPManager.Instance.GetMultiPvpRoleInfoListByCamp(everybody, isMyTeam);
        SetText(total, MultiPVPManager.Instance.GetMulitPvpTotalKillNum(everybody, isMyTeam).ToString());
        list.Create(camp.Count, index => list.GetItemComponent<MultiPVPRoleItem>(index).Show(camp[index]));
    }
}
