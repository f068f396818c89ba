/*
 * Lists other players' carts on the chosen road and starts a robbery when one is pressed.
 * UpdateDataUI only asks the manager for the carts; the rows are built when OpenTramcarLootList
 * arrives. The same refresh sets the count of today's robberies and restarts the countdown to the
 * next one. Presses go through the shared rob delegate to OnClickLoot.
 */
using GameData;

namespace Game;

/// <summary>The carts on the chosen road that one can be after.</summary>
public class TramcarLootUI : UIBase<TramcarLootUI>
{
    /// <summary>Seconds after which a cart is too near to its goal.</summary>
    private const int TooLate = 241;

    // Words.
    private const int TimesText = 530559;
    private const int WaitText = 513678;
    private const int BarredText = 530558;
    private const int TooLateText = 513675;

    /// <summary>
    /// A field initializer can't use instance members, so OnClickLoot has to stay static as long as
    /// the delegate is built here.
    /// </summary>
    private readonly Action<TramcarLootItem> rob = Single<TramcarLootItem>(OnClickLoot);
    private ListPool mLootPanel;
    private TimeCountDown? mLootTimeCountDown;

    private static TramcarManager Manager => TramcarManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        mLootPanel = FindComponent<ListPool>("Grid");
        On("BtnRefresh", static () => Manager.SendOpenGrabPanelReq(TramcarUI.LastSelectMapId));
    }

    protected override void AddListeners() => Listen(EventNames.OpenTramcarLootList, RefreshLootList);

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        if (GameTables.Instance.Row<KuangCheDiTuPeiZhi>(TramcarUI.LastSelectMapId) is { } road)
        {
            SetText("txMapName", Words.Of(road.name));
        }
        if (Manager.TramcarLootInfos == null)
        {
            mLootPanel.Clear(); // another role may have seen them
        }
        // The manager drops this while LootRefreshLock is set, for 5 seconds after the last
        // request; the rows already there then stay.
        Manager.SendOpenGrabPanelReq(TramcarUI.LastSelectMapId);
    }

    protected override void OnDestroy()
    {
        RemoveLootCountDown();
        base.OnDestroy();
    }

    /// <summary>The plainest first.</summary>
    private void RefreshLootList()
    {
        var tick = TimeManager.Instance.PreciseServerSecond;
        var road = GameTables.Instance.Row<KuangCheDiTuPeiZhi>(TramcarUI.LastSelectMapId);
        var carts = Manager.TramcarLootInfos ?? [];
        // Sorts the manager's own list in place. The sort isn't stable, so carts of equal quality
        // may change places.
        carts.Sort(static (a, b) => a.quality.CompareTo(b.quality));
        ShowPart("NoCarts", carts.Count == 0);
        mLootPanel.Create(carts.Count, index =>
        {
            var item = mLootPanel.GetItemComponent<TramcarLootItem>(index);
            item.SetData(carts[index], road?.minLv ?? 0, road?.maxLv ?? 0, tick);
            item.EventHandler = rob;
        });
        SetText("txLootTimes", $"{Words.Of(TimesText)}{Manager.FightInfo?.todayGrabTimes ?? 0}");
        // All three are in seconds: a robbery at 1000 with a limit of 60 leaves 15 at tick 1045.
        // Before the first robbery LootCountDown is 0, the result is far below zero and no
        // countdown starts.
        AddLootCountDown(Manager.LootCountDown + Manager.LootTimeLimit - tick);
    }

    private void AddLootCountDown(int remianTime)
    {
        RemoveLootCountDown();
        ShowWait(remianTime);
        if (remianTime > 0)
        {
            mLootTimeCountDown = new TimeCountDown(remianTime, TimeFormat.SECOND, () => ShowWait(mLootTimeCountDown!.GetSeconds()), () => ShowWait(0), true);
        }
    }

    private void RemoveLootCountDown()
    {
        // Disposed of before the field is emptied, because the countdown's tick reads the field
        // without a null check.
        mLootTimeCountDown?.Dispose();
        mLootTimeCountDown = null;
    }

    private void ShowWait(int seconds) =>
        SetText("txCountDown", Words.Of(WaitText) + (seconds < 1 ? "00:00" : TimeConverter.GetTime(seconds, TimeFormat.MMSS)));

    /// <summary>
    /// The cart's age is the one at the last refresh: set out at 1000, it passes with a tick of
    /// 1240 and is refused with 1241.
    /// </summary>
    private static void OnClickLoot(TramcarLootItem item)
    {
        if (!item.CanLoot)
        {
            Toast.Show(BarredText);
        }
        else if (item.Now >= TooLate)
        {
            Toast.Show(TooLateText);
        }
        else
        {
            Manager.SendEnterGrabReq(TramcarUI.LastSelectMapId, item.Info!.roleId, item.Info.quality);
        }
    }
}
