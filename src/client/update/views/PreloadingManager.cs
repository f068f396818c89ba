using Package;

namespace Game;

/// <summary>Keeps what the server gives for downloading the resources, and shows it.</summary>
public class PreloadingManager : BaseSubSystemManager
{
    private PushDownLoadReward mDownloadRewardPush;

    public static PreloadingManager Instance { get; } = new();

    public override void Release()
    {
    }

    public void UpdateData(PushDownLoadReward push) => mDownloadRewardPush = push;

    /// <summary>Null until the server has sent it.</summary>
    public PushDownLoadReward getPushDownLoadReward() => mDownloadRewardPush;

    /// <summary>Null when there is nothing to show.</summary>
    public RewardUI? OpenRewardUI(PushDownLoadReward push) => RewardUI.OpenRewardUI(push.ItemInfo, UINodesManager.T4RootOfSpecial, "");

    protected override void AddListener() => Answer<PushDownLoadReward>(UpdateData);
}
