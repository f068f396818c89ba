/*
 * Shows what a won fight has brought, in the order that the opening clip sets. The opener hands
 * over experience, coins and items first; they are only stored, and anim_Items draws them once, so
 * values set after that step don't appear. Before it anim_WinPop plays the sign, and anim_End lets
 * the queue of waiting windows go on. InitUI builds the sign, the rows and the countdown on which
 * the other methods rely. Only the exit button closes the window from here; the next button and
 * the end of the countdown just run their callbacks.
 */
using Package;

namespace Game;

/// <summary>A fight of several players is won. Its opening clip calls the steps in which all appears; who opens it says what it brought.</summary>
public class MultiBattlePassUIView : UIBase<MultiBattlePassUIView>
{
    private const int PassTimeText = 501004;
    private const int SignDepth = 2001;

    private ResultSign sign;
    private RewardRows items;
    private ExitCountDown countDown;
    private List<(int Id, long Count)> things = [];

    public Action? exitCallback { get; set; }

    public Action? againCallback { get; set; }

    public long ObtainCoins { get; set; }

    public long ObtainExps { get; set; }

    public bool ShowBtnStatistics { set => FindTransform("BtnStatistics").SceneObject.SetActive(value); }

    public bool ShowBtnNext { set => FindTransform("BtnNext").SceneObject.SetActive(value); }

    public bool ShowCountDownText { set => FindTransform("countDownText").SceneObject.SetActive(value); }

    public void SetRewardItems(PassUICommonDrop commonDrop)
    {
        (ObtainExps, ObtainCoins) = (commonDrop.exp, commonDrop.gold);
        SetRewardItem(commonDrop.item);
    }

    /// <summary>
    /// Replaces the former list, and null empties it. Drops whose id BackpackManager doesn't know
    /// are left out, so fewer may be shown than were given. The order stays, and an id that comes
    /// twice keeps two entries.
    /// </summary>
    public void SetRewardItem(List<KeyValuePair<int, long>>? item) => things =
        [.. from drop in item ?? [] where BackpackManager.Instance.GetItem(drop.Key) != null select (drop.Key, drop.Value)];

    public void SetRewardItem(List<DropItem>? itemList) => SetRewardItem(itemList?.ConvertAll(static drop => KeyValuePair.Create(drop.typeId, drop.count)));

    /// <summary>What the boss has left besides.</summary>
    public void SetBossRewardItems(Dictionary<int, int> itemIdNum)
    {
        // Nothing is touched for an empty dictionary: the boss's region keeps its state and its
        // former items.
        if (itemIdNum.Count == 0)
        {
            return;
        }
        FindTransform("RewardBgsBoss").SceneObject.SetActive(true);
        var row = FindTransform("BossRewardItems");
        // The copy lets the loop destroy children without changing the sequence that it walks.
        foreach (var old in row.ToArray())
        {
            EngineObject.Destroy(old.SceneObject);
        }
        foreach (var (id, count) in itemIdNum)
        {
            ItemShow.ShowItem(row, id, count);
        }
    }

    /// <summary>The window stays.</summary>
    /// <param name="countTime">seconds</param>
    public void OnCountDown(int countTime, Action? countDownEndAction) => countDown.Start(countTime, countDownEndAction);

    public void StopCountDown() => countDown.Stop();

    // The steps of the opening clip.

    public void anim_WinPop() => sign.Play(InstanceResultType.Win);

    public void anim_Items()
    {
        Roll("Exp", ObtainExps);
        // Both totals are read here, at the clip's step, so SetRewardItems must have been called
        // by then.
        Roll("Gold", ObtainCoins);
        FindTransform("ItemsRegion").SceneObject.SetActive(true);
        items.Show(things);
    }

    /// <summary>What has waited for the end of all this may open.</summary>
    public void anim_End() => UIQueueManager.Instance.CheckQueue(PopCondition.BattlePassUI_EndAnim);

    protected override void InitUI()
    {
        base.InitUI();
        sign = new ResultSign(FindTransform("WinFlag"), nameof(MultiBattlePassUIView), SignDepth);
        items = new RewardRows(FindComponent<ListPool>("Items"), FindComponent<ListPool>("Item2s"));
        countDown = new ExitCountDown(FindComponent<Text>("countDownText"));
        FindComponent<ButtonCustom>("BtnExit").onClickCustom = _ => OnBtnExitUp();
        // No Close here, unlike at the exit button: againCallback has to close the window if it
        // should go.
        FindComponent<ButtonCustom>("BtnNext").onClickCustom = _ => againCallback?.Invoke();
        FindComponent<ButtonCustom>("BtnStatistics").onClickCustom = _ => countDown.OpenStatistics();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Utils.WinSetting(true);
        FindComponent<Text>("PassTimeNum").Content =
            $"{Words.Of(PassTimeText)} {TimeConverter.GetTime(BattleTimeManager.Instance.UsedTime, TimeFormat.HHMMSS)}";
    }

    protected override void OnDisable()
    {
        // Takes back what OnEnable switched on; the two calls must stay a pair.
        Utils.WinSetting(false);
        countDown.Stop();
        sign.Clear();
        base.OnDisable();
    }

    private void Roll(string group, long amount)
    {
        // An amount of 0 hides the whole group, though its number is still set, running from 0 to
        // 0.
        FindTransform(group).SceneObject.SetActive(amount != 0);
        var text = FindComponent<Text>(group + "Num");
        XUtility.AddMissingComponent<ChangeNumAnim>(text.SceneObject).ShowChangeNumAnim(ChangeNumAnim.AnimType.Normal, text, 0, amount);
    }

    private void OnBtnExitUp()
    {
        // Taken before Close, so that the callback still runs if closing the window clears the
        // property. The loading view opens before the window goes, and the callback comes last.
        var leave = exitCallback;
        LoadingUIView.Open(false);
        Close();
        leave?.Invoke();
    }
}
