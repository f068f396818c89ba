/*
 * Shows one GengXinYouLi row as a list item with its package, progress and buttons, and reports
 * clicks through EventHandler without acting on them itself. InitUI must run first, because it
 * finds the buttons, and then UpdateItem, because the Status and Size setters read Data. After
 * that the owner moves the row on through Status and SetProgressAndSpeed.
 */
using GameData;
using STEP = Package.UpdateAcInfo.AcStep.STEP;

namespace Game;

/// <summary>A package that can be downloaded during the game, with the reward for it.</summary>
public class UpdateGiftItem : BaseUIBehaviour
{
    public const string CLICK_BUTTON = "ClickButton";
    public const string CLICK_REWARD = "ClickReward";

    /// <summary>One of the two kinds of click, and this row.</summary>
    public Action<string, UpdateGiftItem> EventHandler;

    private STEP mStatus = STEP.Ready;

    /// <summary>The package has come down in this game; the server has yet to confirm it.</summary>
    private bool IsOnlyLocalDownload;

    private float mAllSize;

    public GengXinYouLi Data { get; private set; }

    public ResourceSplit Pack { get; private set; }

    public ButtonCustom BtnStart { get; private set; }

    public STEP Status
    {
        get => mStatus;
        set
        {
            // A Finish known only locally is not shown until the server lists this row. Without an
            // entry the old status stays; with one, the server's status replaces Finish, so a
            // reward already taken shows as Close at once.
            if (value == STEP.Finish && IsOnlyLocalDownload)
            {
                var confirmed = OperateActivityManager.Instance.ServerUpdateGiftInfos?.Find(info => info.acId == Data.Id);
                if (confirmed == null)
                {
                    return;
                }
                IsOnlyLocalDownload = false;
                value = confirmed.status;
            }
            mStatus = value;
            ShowStatus();
        }
    }

    /// <summary>In megabytes. A package without size has nothing to download; one with a negative size can't be.</summary>
    public float Size
    {
        get => mAllSize;
        set
        {
            mAllSize = value;
            if (value < 0)
            {
                BtnStart.Interactable = false;
            }
            else if (value == 0)
            {
                // Nothing will be downloaded that could report the end later, so the request goes
                // out as soon as the size is set.
                OperateActivityManager.Instance.SendDownLoadFinishReq(Data.Id);
            }
        }
    }

    public void UpdateItem(GengXinYouLi row)
    {
        // ItemId and ItemNum are parallel lists, so unequal lengths make the row unusable. This
        // check and the next return before Data and Pack change.
        if (row == null || row.ItemId.Count != row.ItemNum.Count)
        {
            Log.Error("<color=red>Error:</color>[有礼更新]GengXinYouLi配置数据异常");
            return;
        }
        // The package before this one must exist too, since title and level limit come from it:
        // FinishPar 3 needs rows 3 and 2.
        if (GameTables.Instance.Row<ResourceSplit>(row.FinishPar) is not { } pack
            || GameTables.Instance.Row<ResourceSplit>(row.FinishPar - 1) is not { } lastPack)
        {
            Log.Error("<color=red>Error:</color>[有礼更新]ResourceSplit配置数据异常");
            return;
        }
        Data = row;
        Pack = pack;
        SetText("txTitle", Words.Of(513143, Utils.SwitchChineseNumber(lastPack.ID)));
        SetText("txMaxLv", Words.Of(513144, lastPack.LvLimit));

        var manager = OperateActivityManager.Instance;
        if (manager.LocalUpdateGiftInfos?.Find(info => info.acId == row.Id) is { } local)
        {
            // True for a package that was at least started locally and lies beyond the current
            // version, such as FinishPar 3 at version 2.
            IsOnlyLocalDownload = local.status != STEP.Ready && row.FinishPar > manager.CurrentVersion;
        }
        // The order matters: setting Status prints mAllSize in the progress text, so the field is
        // filled first. Size is set last for its effects, disabling the button or reporting an
        // empty package, and the report needs Data.
        mAllSize = Pack.SizeMbit;
        Status = STEP.Ready;
        Size = Pack.SizeMbit;
    }

    /// <summary>In kilobytes.</summary>
    public void SetProgressAndSpeed(float curSize, float allSize)
    {
        // allSize only decides whether there is anything to download; bar and text measure against
        // mAllSize. With curSize 5120 and mAllSize 20, the bar is at 0.25 and the text reads
        // 5.00MB/20.00MB.
        if (allSize <= 0)
        {
            ShowProgress(1, "100%");
            return;
        }
        var megabytes = curSize / 1024;
        ShowProgress(megabytes / mAllSize, $"{megabytes:0.00}MB/{mAllSize:0.00}MB");
    }

    protected override void InitUI()
    {
        base.InitUI();
        BtnStart = FindComponent<ButtonCustom>("BtnStart");
        BtnStart.onClickCustom = OnClickButton;
        // Start and get raise the same CLICK_BUTTON, so the handler has to tell them apart by
        // Status.
        FindComponent<ButtonCustom>("BtnGet").onClickCustom = OnClickButton;
        // EventHandler is read at the click, so it may be assigned after InitUI; until then clicks
        // do nothing.
        FindComponent<ButtonCustom>("btnGift").onClickCustom = _ => EventHandler?.Invoke(CLICK_REWARD, this);
        SetText("txDownloading", Words.Of(513147));
        SetText("txProgressName", Words.Of(513145));
        SetText("txStart", Words.Of(513146));
        SetText("txGet", Words.Of(513157));
    }

    private void OnClickButton(SceneObject go) => EventHandler?.Invoke(CLICK_BUTTON, this);

    private void ShowStatus()
    {
        var isDone = mStatus is STEP.Finish or STEP.Close;
        ShowPart("txDone", isDone);
        ShowPart("Progress", !isDone);
        ShowPart("BtnGet", mStatus == STEP.Finish);
        ShowPart("imgAlreadyGet", mStatus == STEP.Close);
        ShowPart("BtnStart", mStatus == STEP.Ready);
        ShowPart("txDownloading", mStatus == STEP.Start);
        if (!isDone)
        {
            // Setting Ready or Start, even again, puts the bar back to zero until the next
            // SetProgressAndSpeed.
            ShowProgress(0, $"0.00MB/{mAllSize:0.00}MB");
        }
    }

    private void ShowProgress(float part, string text)
    {
        FindComponent<Image>("Fill").FillAmount = part;
        SetText("txProgress", text);
    }
}
