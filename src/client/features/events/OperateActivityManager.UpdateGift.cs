using GameData;
using Package;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace Game;

/// <summary>Rewards for extra packages that a player downloads during the game; one at a time.</summary>
public partial class OperateActivityManager
{
    private const int None = -1;

    private int mDownloadingAcId = None;
    private int mDownloadingPackId = None;

    /// <summary>As the server last reported them; null before it did.</summary>
    public List<UpdateAcInfo> ServerUpdateGiftInfos { get; private set; }

    /// <summary>Copies, entry for entry, whose status runs ahead of the server's while a package comes down.</summary>
    public List<UpdateAcInfo> LocalUpdateGiftInfos { get; private set; }

    public bool IsWifi => GameManager.IsWifiEnviron();

    /// <summary>The newest package that this client has, from 1 on.</summary>
    public int CurrentVersion => Math.Max(1, int.Parse(GameManager.Instance.GetLocalVersions()[2]));

    /// <summary>The activity, not the package, whose download is under way; -1 without one.</summary>
    public int DownloadPackID => mDownloadingAcId;

    public bool isForecUpdate => false;

    public bool IsNeedUpdatePack => false;

    public void SendUpdateAwardReq(int acId)
    {
        mDownloadingAcId = acId;
        VitalSend(new UpdateAwardReq { acId = acId });
    }

    public void SendDownLoadFinishReq(int acId)
    {
        mDownloadingAcId = None;
        VitalSend(new DownLoadFinishReq { acId = acId });
    }

    public void SendGetUpdateAwardReq(int acId) => VitalSend(new GetUpdateAwardReq { acId = acId });

    public void StartDownloadPackageById(int acId, bool isUsing4G)
    {
        if (DataReader<GengXinYouLi>.Get(acId) is not { } gift)
        {
            return;
        }
        SendUpdateAwardReq(acId);
        mDownloadingPackId = gift.FinishPar;
        DownloaderManager.Instance.DowanloadUpdatePackage(mDownloadingPackId, 0, UpdatePackageProgress, DownloadPackageFinish, true, true);
    }

    private void AddUpdateGiftListeners()
    {
        Answer<UpdateAwardPush>(OnUpdateAwardPush);
        Answer<UpdateAwardRes>(_ => EventDispatcher.Broadcast(EventNames.UpdateStartDownloadRes));
        Answer<DownLoadFinishRes>(_ => { });
        Answer<GetUpdateAwardRes>(_ =>
        {
            EventDispatcher.Broadcast(EventNames.GetUpdateRewardRes);
            EventDispatcher.Broadcast(EventNames.GetAllUpdateReward);
        });
    }

    internal void OnUpdateAwardPush(UpdateAwardPush push)
    {
        var isFirst = ServerUpdateGiftInfos == null;
        ServerUpdateGiftInfos ??= [];
        LocalUpdateGiftInfos ??= [];
        foreach (UpdateAcInfo info in push.ac)
        {
            Merge(ServerUpdateGiftInfos, info);
            Merge(LocalUpdateGiftInfos, info);
        }
        if (!isFirst)
        {
            EventDispatcher.Broadcast(EventNames.UpdateAwardPush);
        }
    }

    private static void Merge(List<UpdateAcInfo> infos, UpdateAcInfo news)
    {
        if (infos.Find(info => info.acId == news.acId) is { } known)
        {
            known.status = news.status;
        }
        else
        {
            infos.Add(new UpdateAcInfo { acId = news.acId, status = news.status });
        }
    }

    private void UpdatePackageProgress(float curSize, float allSize, string? fileName) =>
        EventDispatcher.Broadcast(EventNames.UpdateDownloadProgress, mDownloadingAcId, curSize, allSize);

    private void DownloadPackageFinish(bool isDone)
    {
        var isSuccessful = isDone && mDownloadingAcId > 0;
        if (LocalUpdateGiftInfos?.Find(info => info.acId == mDownloadingAcId) is { } info)
        {
            info.status = isSuccessful ? STEP.Finish : STEP.Ready;
        }

        if (isSuccessful)
        {
            // The next start takes the files into use.
            LocalStorage.SetInt(GameManager.FINISHED_UPDATE_BASE_ID, mDownloadingPackId);
            GameManager.Instance.UpdateClientVersionFileCfg(["-1", "-1", mDownloadingPackId.ToString(), "0"]);
            EventDispatcher.Broadcast(EventNames.UpdateDownloadFinish, mDownloadingAcId);
            SendDownLoadFinishReq(mDownloadingAcId);
        }
        else
        {
            mDownloadingAcId = None;
            Toast.Show(513156);
        }
        EventDispatcher.Broadcast(EventNames.UpdateAwardPush);
        EventDispatcher.Broadcast(EventNames.GetAllUpdateReward);
    }
}
