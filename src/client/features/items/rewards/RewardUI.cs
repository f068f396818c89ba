using Package;

namespace Game;

/// <summary>The window in which every feature shows what the player has received, or can receive.</summary>
public class RewardUI : UIBase<RewardUI>
{
    /// <summary>Two effects over the window, and what is to follow them when it closes. Scripts set them.</summary>
    public static int fx_zi_1;
    public static int fx_zi_2;
    public static bool action_taskopen;

    private const float MaskOpacity = 0.8f;
    private const int OneLine = 4;
    private const int SecondsToTake = 3;
    private const int UsualTitle = 530030;
    private const int TakeText = 330019;
    private const int TaskOpened = 1803;
    private const int TaskFinished = 804;
    private const int FXDepth = 14000;
    private const int zi_height = 220;

    private ListPool oneLine;
    private ListPool manyLines;
    private RectTransform background;
    private Text takeCaption;
    private Action? actionGet;
    private Action<bool>? doubleGet;
    private bool isHide;
    private bool isClickCallBack;

    /// <summary>A new level waits until the player has seen what he got.</summary>
    private IDisposable? queue;

    private uint countdown;
    private int secondsLeft;

    /// <summary>The player need not press anything.</summary>
    public bool CountToAutoOpen
    {
        set
        {
            TimerHeap.DelTimer(countdown);
            countdown = 0;
            if (value)
            {
                secondsLeft = SecondsToTake;
                countdown = TimerHeap.AddTimer(1000, 1000, CountDown);
            }
        }
    }

    /// <summary>Null when there is nothing to show. An empty title gives the usual one, no root a place over all that is open.</summary>
    /// <param name="bCountToAutoOpen">the window closes by itself</param>
    public static RewardUI? OpenRewardUI(List<ItemBriefInfo>? listItems, Transform? root = null, string title = "", bool bCountToAutoOpen = false)
    {
        var view = Open(root, title, listItems, item => (item.cfgId, item.count), item => item.uId);
        view?.CountToAutoOpen = bCountToAutoOpen;
        return view;
    }

    /// <param name="callback">told the window when there is one</param>
    public static RewardUI? OpenRewardUI(List<DropItem>? listItems, Transform? root = null, string title = "", Action<RewardUI>? callback = null)
    {
        var view = Open(root, title, listItems, item => (item.typeId, item.count), null);
        if (view != null)
        {
            callback?.Invoke(view);
        }
        return view;
    }

    public static RewardUI? OpenRewardUI(List<DownLoadItemInfo>? listItems, Transform? root = null, string title = "") =>
        Open(root, title, listItems, item => (item.itemID, item.itemNum), null);

    /// <summary>The end of a try: what it has brought, or only that it has failed.</summary>
    public static void OpenRewardUI(Transform? root, bool isfailed, List<DropItem>? listItems, string title = "")
    {
        if (!isfailed)
        {
            OpenRewardUI(listItems, root, title, view => view.FindTransform("Success").SceneObject.SetActive(true));
        }
        else if (OpenInFront(root) is { } view)
        {
            view.Begin(null, false, false);
            view.background.SceneObject.SetActive(false);
            view.FindTransform("Fail").SceneObject.SetActive(true);
        }
    }

    /// <param name="isClickBtnOn">the button closes the window</param>
    /// <param name="isClickMaskCallBack">a tap beside the window runs the action as well</param>
    /// <param name="goodsUids">of single pieces, to show how good they are</param>
    public void SetRewardItem(
        string title, List<int> goods, List<long> goodNums, bool isClickBtnOn, bool isClickMaskCallBack, Action? actionGet, List<long>? goodsUids = null) =>
        SetRewardItem(title, goods, goodNums, null, isClickBtnOn, isClickMaskCallBack, actionGet, goodsUids);

    public void SetRewardItem(
        string title, List<(int Item, long Count)>? rewardList, bool isClickBtnOn, bool isClickMaskCallBack, Action? actionGet, List<long>? goodsUids = null) =>
        SetRewardItem(
            title, rewardList?.ConvertAll(reward => reward.Item) ?? [], rewardList?.ConvertAll(reward => reward.Count) ?? [],
            isClickBtnOn, isClickMaskCallBack, actionGet, goodsUids);

    /// <param name="excellentNums">how many marks each piece has</param>
    public void SetRewardItem(
        string title,
        List<int> goods,
        List<long> goodNums,
        List<int>? excellentNums,
        bool isClickBtnOn,
        bool isClickMaskCallBack,
        Action? actionGet,
        List<long>? goodsUids = null)
    {
        Begin(actionGet, isClickBtnOn, isClickMaskCallBack);
        SetUITextContentIfExist(FindComponent<Text>("TitleName"), title);
        ImageColorMgr.SetImageColor(FindComponent<Image>("BtnGet"), !isClickBtnOn);
        ShowItems(goods, goodNums, goodsUids, excellentNums);
    }

    /// <summary>The player can pay to get it twice.</summary>
    /// <param name="doubleGet">told whether it was paid</param>
    /// <param name="leftText">on the button that is paid for</param>
    public void SetDoubleReward(string title, int price, List<int> goods, List<long> goodNums, Action<bool> doubleGet, string leftText, string rightText)
    {
        SetRewardItem(title, goods, goodNums, true, false, null);
        this.doubleGet = doubleGet;
        takeCaption.Content = rightText;
        SetUITextContentIfExist(FindComponent<Text>("BtnGetDoubleName"), leftText);
        SetUITextContentIfExist(FindComponent<Text>("txPrice"), "x" + price);
        FindTransform("BtnGetDouble").SceneObject.SetActive(true);
    }

    /// <summary>A line below the items, until the next showing.</summary>
    public void SetTipsText(string text)
    {
        FindTransform("TextTips").SceneObject.SetActive(true);
        SetUITextContentIfExist(FindComponent<Text>("TextTips"), text);
    }

    public void ShowTaskFinishedFX() => FXSpineManager.Instance.PlaySpine(TaskFinished, FindTransform("fx_bg"), "RewardUI", FXDepth);

    protected override void InitUI()
    {
        base.InitUI();
        oneLine = FindComponent<ListPool>("Grid1");
        manyLines = FindComponent<ListPool>("GridList");
        background = (RectTransform)FindTransform("Background0");
        takeCaption = FindComponent<Text>("BtnGetName");
        FindComponent<ButtonCustom>("BtnGet").onClickCustom = _ => Take(false);
        FindComponent<ButtonCustom>("BtnGetDouble").onClickCustom = _ => Take(true);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        queue = UIQueueManager.Instance.Hold();
        FindTransform("TextTips").SceneObject.SetActive(false);
    }

    protected override void OnDisable()
    {
        queue?.Dispose(); // before anything can fail: nothing else would come any more
        base.OnDisable();
        oneLine.Clear();
        manyLines.Clear();
        CountToAutoOpen = false;
        ShowTaskOpened();
    }

    protected override void OnClickMaskAction()
    {
        base.OnClickMaskAction();
        if (isClickCallBack)
        {
            actionGet?.Invoke();
        }
    }

    private static RewardUI? Open<T>(Transform? root, string title, List<T>? items, Func<T, (int Item, long Count)> read, Converter<T, long>? uid)
    {
        if (items is not { Count: > 0 } || OpenInFront(root) is not { } view)
        {
            return null;
        }
        view.SetRewardItem(
            title.Length > 0 ? title : Words.Of(UsualTitle),
            items.ConvertAll(item => read(item)), true, false, null, uid == null ? null : items.ConvertAll(uid));
        return view;
    }

    private static RewardUI? OpenInFront(Transform? root)
    {
        var view = LinkNavigationManager.OpenRewardUI(root ?? UIManagerControl.Instance.RootInFront) as RewardUI;
        view?.SetAsLastSibling();
        return view;
    }

    /// <summary>Nothing is left of what the window showed before.</summary>
    private void Begin(Action? actionGet, bool isClickBtnOn, bool isClickMaskCallBack)
    {
        SetMask(MaskOpacity, true, true);
        CountToAutoOpen = false;
        (this.actionGet, doubleGet) = (actionGet, null);
        (isHide, isClickCallBack) = (isClickBtnOn, isClickMaskCallBack);
        takeCaption.Content = Words.Of(TakeText);
        background.SceneObject.SetActive(true);
        foreach (var part in (string[])["BtnGetDouble", "Success", "Fail"])
        {
            FindTransform(part).SceneObject.SetActive(false);
        }
    }

    private void ShowItems(List<int> goods, List<long> goodNums, List<long>? uids, List<int>? excellentNums)
    {
        var count = Math.Min(goods.Count, goodNums.Count);
        var isOneLine = count <= OneLine;
        background.SizeDelta = new Vector2(520, isOneLine ? 350 : 458);
        manyLines.Transform.Parent!.SceneObject.SetActive(!isOneLine);
        (isOneLine ? manyLines : oneLine).Clear();
        var list = isOneLine ? oneLine : manyLines;
        list.Create(count, i =>
        {
            var cell = list.GetItemComponent<RewardItem>(i);
            var uid = i < uids?.Count ? uids[i] : 0;
            if (excellentNums != null)
            {
                cell.SetRewardItemByExcellent(goods[i], goodNums[i], uid, excellentNums[i]);
            }
            else
            {
                cell.SetRewardItem(goods[i], goodNums[i], uid);
            }
        });
    }

    /// <summary>The window closes first: what is taken may fill it again.</summary>
    private void Take(bool isPaid)
    {
        var (take, takeDouble) = (actionGet, doubleGet);
        if (isHide)
        {
            Close();
        }
        if (takeDouble != null)
        {
            takeDouble(isPaid);
        }
        else
        {
            take?.Invoke();
        }
    }

    private void CountDown()
    {
        secondsLeft--;
        takeCaption.Content = $"{Words.Of(TakeText)}({secondsLeft})";
        if (secondsLeft < 1)
        {
            CountToAutoOpen = false;
            Take(false);
        }
    }

    private static void ShowTaskOpened()
    {
        if (!action_taskopen)
        {
            return;
        }
        action_taskopen = false;
        FXSpineManager.Instance.DeleteSpine(fx_zi_1, true);
        FXSpineManager.Instance.DeleteSpine(fx_zi_2, true);
        FXSpineManager.Instance.PlaySpine(TaskOpened, UINodesManager.TopUIRoot, "RewardUI", FXDepth, yOffset: zi_height);
    }
}
