using GameData;

namespace Game;

/// <summary>The urgent task, which can be had at some hours only, and three boxes for its stars.</summary>
public class DetailUrgent : BountyDetail
{
    private const int BeginsText = 513611;
    private const int EndsText = 513612;
    private const string Closed = "dailytask_icon_bag7";
    private const string Opened = "dailytask_icon_bag8";

    private readonly List<int> FxUidList = [];

    public void UpdateUI()
    {
        var info = Manager.Info!;
        ShowTask(info.urgentTaskId);
        FxUidList.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, true));
        FxUidList.Clear();
        for (var box = 1; box <= BountyManager.UrgentBoxes; box++)
        {
            ShowBox(box, info.hasStarUrgent);
        }
        var most = RowOf(BountyManager.UrgentBoxes)?.star ?? 0;
        FindComponent<Image>("StarProgress").FillAmount = most > 0 ? (float)info.hasStarUrgent / most : 0;
        SetText("StarNum", "x" + info.hasStarUrgent);
        OnSecondPass();
    }

    public void OnSecondPass()
    {
        var now = Now;
        var windows = DataReader<JinJiKaiFangShiJian>.DataList;
        foreach (var window in windows)
        {
            var (start, end) = BountyManager.GetWindow(window, now);
            if (now < end)
            {
                SetText("TextTips", now < start ? Words.Of(BeginsText, $"{start:HH:mm}", "") : Words.Of(EndsText, $"{end:HH:mm}", ""));
                return;
            }
        }
        if (windows is [var first, ..])
        {
            SetText("TextTips", Words.Of(BeginsText, $"{BountyManager.GetWindow(first, now).Start:H:mm}", ""));
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        for (var box = 1; box <= BountyManager.UrgentBoxes; box++)
        {
            var number = box;
            On("ButtonBox" + box, () => OnClickBox(number));
        }
    }

    private static JinJiShengLiBaoXiang? RowOf(int box) => DataReader<JinJiShengLiBaoXiang>.Get(box);

    private void ShowBox(int box, int stars)
    {
        if (RowOf(box) is not { } row)
        {
            return;
        }
        var isReached = stars >= row.star;
        var isReady = Manager.IsUrgentBoxReady(box);
        var image = FindComponent<Image>("ButtonBox" + box);
        ResourceManager.SetIconSprite(image, isReached && !isReady ? Opened : Closed);
        ImageColorMgr.SetImageColor(image, !isReached);
        if (isReady)
        {
            FxUidList.Add(FXSpineManager.Instance.PlaySpine(ReadyFX, FindTransform("FxTransform" + box), Owner, ReadyDepth));
        }
        SetText("StarNums" + box, "x" + row.star);
        FindComponent<Text>("StarNums" + box).Color = isReached ? Color.Yellow : Color.White;
    }

    private void OnClickBox(int box)
    {
        if (RowOf(box) is not { } row)
        {
            return;
        }
        if (!Manager.IsUrgentBoxReady(box))
        {
            ShowRewards(BountyRules.ContentsOf(row), row.word);
        }
        else if (CanClaim())
        {
            Manager.SendGetStarBox(box);
        }
    }
}
