/*
 * Lists the downloadable packages and leads the player from download to reward. Rows are built
 * hidden from the table and kept by id; RefreshList then copies each status from the manager's
 * entries onto its row and shows it. Clicks become requests to the manager, and events bring back
 * refreshes, progress and results. The reward is remembered at the click, because the result event
 * does not say which one it answers.
 */
using GameData;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace Game;

/// <summary>Packages that can be downloaded during the game, one after another, each with a reward.</summary>
public class UpdateGiftUI : UIBase
{
    private readonly Dictionary<int, UpdateGiftItem> mItems = [];

    /// <summary>Packages that were here already; they are reported as finished once the server knows of their start.</summary>
    private readonly List<int> reqIds = [];

    private bool mIsCheck;

    /// <summary>The activity whose reward is shown next.</summary>
    private GengXinYouLi? mLastReward;

    internal UpdateDialogs Dialogs { get; set; } = new();

    private static OperateActivityManager Manager => OperateActivityManager.Instance;

    public UpdateGiftItem? GetItemById(int acId) => mItems.GetValueOrDefault(acId);

    public void RefreshList()
    {
        var canStart = true;
        foreach (var info in Manager.LocalUpdateGiftInfos ?? [])
        {
            if (GetItemById(info.acId) is not { } row)
            {
                continue;
            }
            // A package counts as lost when it is finished or closed although the version is still
            // below its FinishPar: at version 4, a finished one with FinishPar 5 goes back to
            // Ready. This writes to the manager's entry, and only on the first pass, so later
            // refreshes leave such a status alone.
            var isLost = info.status is STEP.Finish or STEP.Close && row.Data.FinishPar > Manager.CurrentVersion;
            if (!mIsCheck && isLost)
            {
                info.status = STEP.Ready;
            }
            row.Status = info.status;
            row.SceneObject.SetActive(true);
            // A row in Start blocks the rows after it but not itself, since canStart falls only
            // afterwards: Finish, Start, Ready give on, on, off. A negative size also disables the
            // button.
            row.BtnStart.Interactable = canStart && row.Size >= 0;
            canStart &= row.Status != STEP.Start;
        }
        mIsCheck = true;
    }

    protected override void InitUI()
    {
        base.InitUI();
        CreateItemList(DataReader<GengXinYouLi>.DataList);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsFirstSibling();
        RefreshList();
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateAwardPush, RefreshList);
        Listen<int, float, float>(EventNames.UpdateDownloadProgress, RefreshProgress);
        Listen(EventNames.UpdateStartDownloadRes, OnStartDownloadResult);
        Listen(EventNames.GetUpdateRewardRes, GetRewardResult);
    }

    protected override void OnClickMaskAction()
    {
        if (Manager.isForecUpdate)
        {
            Toast.Show(513160);
        }
        else
        {
            base.OnClickMaskAction();
        }
    }

    private void CreateItemList(List<GengXinYouLi> rows)
    {
        if (rows.Count == 0)
        {
            Log.Error("<color=red>Error:</color>[更新有礼]说好的配置表呢???");
            return;
        }
        foreach (var row in rows)
        {
            var made = ResourceManager.GetInstantiate2Prefab("UpdateGiftItem")!;
            ViewTools.SetParent(FindTransform("Grid"), made, true);
            var item = made.GetComponent<UpdateGiftItem>()!;
            item.UpdateItem(row);
            item.EventHandler = OnClickButton;
            made.SetActive(false);
            // Only items that hold data are kept, so other methods read row.Data unchecked. Ids
            // must be unique, as Add throws on a repeated one.
            if (item.Data != null)
            {
                mItems.Add(row.Id, item);
            }
        }
        // Must follow the loop, because it looks the rows up in mItems.
        ReportPresentPackages();
    }

    private void ReportPresentPackages()
    {
        foreach (var info in Manager.LocalUpdateGiftInfos ?? [])
        {
            if (info.status == STEP.Ready && GetItemById(info.acId) is { } row && Manager.CurrentVersion >= row.Data.FinishPar)
            {
                reqIds.Add(info.acId);
                Manager.SendUpdateAwardReq(info.acId);
            }
        }
    }

    private void OnStartDownloadResult()
    {
        // The event carries no id, so the first answer reports the whole list; clearing it keeps
        // the next answer from reporting again.
        reqIds.ForEach(Manager.SendDownLoadFinishReq);
        reqIds.Clear();
    }

    private void RefreshProgress(int acId, float curSize, float allSize) => GetItemById(acId)?.SetProgressAndSpeed(curSize, allSize);

    private void OnClickButton(string kind, UpdateGiftItem row)
    {
        if (kind == UpdateGiftItem.CLICK_REWARD)
        {
            mLastReward = row.Data;
            RewardPreView(true);
        }
        else if (row.Status == STEP.Finish)
        {
            mLastReward = row.Data;
            Manager.SendGetUpdateAwardReq(row.Data.Id);
        }
        else if (row.Status == STEP.Ready)
        {
            AskForDownload(row);
        }
    }

    private void AskForDownload(UpdateGiftItem row)
    {
        if (Manager.DownloadPackID > 0)
        {
            Toast.Show(513154);
        }
        else if (Manager.CurrentVersion < row.Data.FinishPar - 1)
        {
            Toast.Show(513155);
        }
        else if (Manager.IsWifi)
        {
            StartDownload(row, false);
        }
        else
        {
            var question = Words.Of(513148, row.Size);
            Dialogs.GiftOnMobileData(question, () => StartDownload(row, true));
        }
    }

    private static void StartDownload(UpdateGiftItem row, bool isUsing4G)
    {
        Manager.StartDownloadPackageById(row.Data.Id, isUsing4G);
        // Shows the start at once; the next RefreshList overwrites it with the manager's status.
        row.Status = STEP.Start;
    }

    private void GetRewardResult() => RewardPreView(false);

    private void RewardPreView(bool isPreview)
    {
        if (mLastReward == null || RewardUI.OpenView() is not { } view)
        {
            return;
        }
        // The drop id selects rules, their groups select the items, and the set keeps a group
        // named by two rules from mattering twice. Ids and amounts are passed as parallel lists,
        // so both must come from the same items in the same order.
        var groups = DataReader<DiaoLuoGuiZe>.DataList.Where(rule => rule.ruleId == mLastReward.DropId).Select(rule => rule.groupId).ToHashSet();
        var items = DataReader<DiaoLuoZu>.DataList.FindAll(item => groups.Contains(item.groupId));
        var title = Words.Of(isPreview ? 513163 : 513164);
        view.SetRewardItem(title, items.ConvertAll(item => item.itemId), items.ConvertAll(item => (long)item.minNum), true, false, null);
    }
}
