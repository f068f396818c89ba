using GameData;

namespace Game;

/// <summary>A reward that waits for a deed of the day: how far the player is, and a chest that opens for him.</summary>
public class MultiPVPRewardItem : BaseUIBehaviour
{
    private const int OpenedIcon = 1603;
    private const int ClaimableFX = 610;
    private const int FXDepth = 2001;
    private const int HadText = 502214;
    private const int PreviewTitle = 513163;

    private Package.MultiPvpDailyRewardInfoNty.MultiPvpRewardInfo? m_rewardInfo;
    private bool m_isMultiPvp;
    private bool isCanGet;
    private int rewardIconFXID;

    /// <param name="isMultiPvp">on the battlefield; otherwise in the pyramid, which pays by its own rules</param>
    public void UpdateUIData(Package.MultiPvpDailyRewardInfoNty.MultiPvpRewardInfo rewardInfo, bool isMultiPvp)
    {
        (m_rewardInfo, m_isMultiPvp, isCanGet) = (rewardInfo, isMultiPvp, false);
        StopShining();
        if (FindRow(rewardInfo.rewardId) is not { } row)
        {
            return;
        }
        var target = row.completeTarget.ElementAtOrDefault(1);
        SetText("RewardTypeDesc", Words.Of(row.name));
        SetText("RewardTargetDesc", Words.Of(row.state, Math.Min(rewardInfo.process, target), target));
        isCanGet = isMultiPvp ? rewardInfo.process >= target : PyramidGangFightManager.Instance.CheckCanGetRewardByCfgID(row.id);
        ResourceManager.SetSprite(FindComponent<Image>("RewardIcon"), GameDataUtils.GetIcon(rewardInfo.getFlag ? OpenedIcon : row.icon));
        if (isCanGet && !rewardInfo.getFlag)
        {
            rewardIconFXID = FXSpineManager.Instance.ReplaySpine(rewardIconFXID, ClaimableFX, FindTransform("RewardIcon"), nameof(MultiPVPUI), FXDepth);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("RewardIcon", OnClickGetReward);
    }

    protected override void OnDestroy()
    {
        StopShining();
        base.OnDestroy();
    }

    private static PVPMeiRiJiangLi? FindRow(int id) => CrossTable<PVPMeiRiJiangLi, PVPMeiRiJiangLi_Cross, PVPMeiRiJiangLi_Local>.Row(id);

    private void StopShining()
    {
        FXSpineManager.Instance.DeleteSpine(rewardIconFXID, true);
        rewardIconFXID = 0;
    }

    /// <summary>What can't be had yet can be looked at.</summary>
    private void OnClickGetReward()
    {
        if (m_rewardInfo is not { } reward)
        {
            return;
        }
        if (reward.getFlag)
        {
            Toast.Show(HadText);
        }
        else if (FindRow(reward.rewardId) is not { } row)
        {
            return;
        }
        else if (!isCanGet)
        {
            var goods = row.rewardPreview.SelectMany(static rule => DropUtil.GetDropGoodsByDropID(rule)).ToList();
            if (goods.Count > 0)
            {
                (UIManagerControl.Instance.OpenUI("RewardUI", UINodesManager.MiddleUIRoot) as RewardUI)?.SetRewardItem(Words.Of(PreviewTitle), goods, true, false, null);
            }
        }
        else if (m_isMultiPvp)
        {
            MultiPVPManager.Instance.SendMultiPvpGetDailyRewardReq(row.type);
        }
        else
        {
            PyramidGangFightManager.Instance.SendOpenPyramidPvpScoreAwardReq(row.id);
        }
    }
}
