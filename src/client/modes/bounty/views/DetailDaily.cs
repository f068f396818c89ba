using GameData;

namespace Game;

/// <summary>The task of the day. It can be exchanged for a better one.</summary>
public class DetailDaily : BountyDetail
{
    private const int BestQuality = 5;

    // Words.
    private const int FreeAgainText = 513606;
    private const int FreeText = 513651;
    private const int BestText = 513652;
    private const int ExchangeTitle = 513628;
    private const int ExchangeText = 513627;
    private const int ClaimedText = 513630;

    // Notices.
    private const int ConfirmText = 102;
    private const int CancelText = 103;

    private int FxUid;

    /// <summary>A press shows what the box holds.</summary>
    private bool isTipsRewardBosx;

    public void UpdateUI()
    {
        var info = Manager.Info!;
        ShowTask(info.taskId);
        var needed = DataReader<ShengLiBaoXiang>.Get(Manager.rewardBoxId)?.star ?? 0;
        SetText("StarText", $"{info.hasStar}/{needed}");
        FindComponent<Image>("StarProgress").FillAmount = needed > 0 ? (float)info.hasStar / needed : 0;
        ShowBox(info.hasStar >= needed);
        OnSecondPass();
    }

    public void OnSecondPass()
    {
        var left = Manager.Countdown - Now;
        var isFree = quality != BestQuality && left <= TimeSpan.Zero;
        ShowPart("ButtonRefresh", quality != BestQuality);
        ShowPart("Tips", isFree);
        SetText("TextTips", quality == BestQuality ? Words.Of(BestText) : isFree ? Words.Of(FreeText) : Words.Of(FreeAgainText, Write(left)));
    }

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("ButtonRefresh", Exchange);
        On("ButtonChest", OnClickBox);
        FindTransformByParent("StarBoxHasGot", "Image")!.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickBox();
    }

    private static string Write(TimeSpan time) => time.Days > 0 ? $"{time.Days * 24 + time.Hours}:{time.Minutes:00}" : $"{time:hh\\:mm}";

    private void ShowBox(bool isReached)
    {
        FXSpineManager.Instance.DeleteSpine(FxUid, true);
        FxUid = 0;
        var isClaimed = Manager.HasGotRewardDaily;
        ShowPart("StarBoxHasGot", isClaimed);
        ShowPart("StarBoxCanGet", !isClaimed);
        ImageColorMgr.SetImageColor(FindTransformByParent("StarBoxHasGot", "Image")!.GetComponent<Image>(), true);
        ImageColorMgr.SetImageColor(FindComponent<Image>("ButtonChest"), !isReached);
        isTipsRewardBosx = !isClaimed && !isReached;
        if (!isClaimed && isReached)
        {
            FxUid = FXSpineManager.Instance.PlaySpine(ReadyFX, FindTransform("FxTransform"), Owner, ReadyDepth);
        }
    }

    private void Exchange()
    {
        if (Manager.Countdown <= Now)
        {
            Manager.SendRefreshTask();
            return;
        }
        var price = DataReader<XuanShangRenWuPeiZhi>.Get(Manager.Info!.taskId)?.upgradeCost ?? 0;
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(ExchangeTitle),
            Words.Of(ExchangeText, price, quality switch { 0 => "D", 1 => "C", 2 => "B", 3 => "A", 4 => "S", _ => "A" }),
            null,
            Manager.SendRefreshTask,
            GameDataUtils.GetNoticeText(CancelText),
            GameDataUtils.GetNoticeText(ConfirmText));
    }

    private void OnClickBox()
    {
        if (isTipsRewardBosx)
        {
            if (DataReader<ShengLiBaoXiang>.Get(Manager.rewardBoxId) is { } row)
            {
                ShowRewards(BountyRules.ContentsOf(row), row.word);
            }
        }
        else if (Manager.HasGotRewardDaily)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(ClaimedText), 1, 2);
        }
        else if (CanClaim())
        {
            Manager.SendGetStarBox(0);
        }
    }
}
