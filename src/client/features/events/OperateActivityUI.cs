/*
 * Keeps a row of tabs and one page in step with Manager.CurrentOpenTypeId, which is shared state
 * that other code may set before the window opens. OnRefreshActivityInfo collects the type ids
 * into shown and builds a tab for each; OpenActivityUI then settles which type is valid and
 * ShowPage marks its tab and opens its page. The list has to be rebuilt before a page is opened,
 * because both later steps look only at shown.
 */
namespace Game;

/// <summary>The window of all operating activities: a tab for each, and the page of the chosen one.</summary>
public class OperateActivityUI : UIBase<OperateActivityUI>
{
    private const int Title = 110034;
    private const int DateText = 530392;
    private const int NothingRuns = 530187;

    private ListPool m_listTab;
    /// <summary>
    /// Tab i belongs to shown[i]: first the open activities, then the tabs of RechargeManager.
    /// </summary>
    private List<int> shown = [];

    private static OperateActivityManager Manager => OperateActivityManager.Instance;

    /// <summary>The page that a link leads to, or the first one.</summary>
    public void OpenActivityUI()
    {
        if (shown.Count == 0)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(NothingRuns), 2, 2);
            return;
        }
        // A type set beforehand is kept as long as it has a tab; otherwise the first tab takes
        // over.
        if (!shown.Contains(Manager.CurrentOpenTypeId))
        {
            Manager.CurrentOpenTypeId = shown[0];
        }
        ShowPage();
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_listTab = FindComponent<ListPool>("ListTabs");
    }

    protected override void AddListeners()
    {
        Listen(EventNames.RefreshActivityInfo, () =>
        {
            // Comes before the test, so that Contains looks at the new list and not at the one
            // with the ended activity.
            OnRefreshActivityInfo();
            if (!shown.Contains(Manager.CurrentOpenTypeId))
            {
                OpenActivityUI(); // the shown one is over
            }
        });
        Listen<int>(EventNames.OperateActivityTipsUpdate, UpdateTagItemTips);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, ShowDate);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        Manager.SortedInfoList(true);
        ShowDate();
        OnRefreshActivityInfo();
        OpenActivityUI();
    }

    private void ShowDate()
    {
        var today = TimeManager.Instance.PreciseServerTime;
        SetText("TimeText", Words.Of(DateText, today.Year, today.Month, today.Day));
    }

    private void OnRefreshActivityInfo()
    {
        var activities = Manager.GetOpenActivitys();
        var others = RechargeManager.Instance.ActivityTabs;
        shown = [.. activities.Select(static activity => activity.typeId), .. others.Select(static tab => tab.Type)];
        m_listTab.Create(shown.Count, index =>
        {
            var tab = m_listTab.GetItemComponent<OperateActivityTagItem>(index);
            // With 3 activities and 2 others, index 3 reads others[0] and index 4 others[1]. An
            // activity is new until its firstOpen is set in ShowPage, while TakeMark clears its
            // flag by being read, so the next rebuild shows that tab as no longer new.
            tab.Show(shown[index], index < activities.Count ? !activities[index].firstOpen : TakeMark(others[index - activities.Count].Mark));
            tab.SetSelected(shown[index] == Manager.CurrentOpenTypeId);
            tab.GetComponent<ButtonCustom>()!.onClickCustom = _ =>
            {
                Manager.CurrentOpenTypeId = shown[index];
                ShowPage();
            };
        });
    }

    /// <summary>They are new only once.</summary>
    private static bool TakeMark(int mark)
    {
        var isNew = RechargeManager.Instance.bNewActFirstOpen[mark];
        RechargeManager.Instance.bNewActFirstOpen[mark] = false;
        return isNew;
    }

    private void ShowPage()
    {
        var type = Manager.CurrentOpenTypeId;
        for (var i = 0; i < shown.Count; i++)
        {
            m_listTab.GetItemComponent<OperateActivityTagItem>(i)?.SetSelected(shown[i] == type);
        }
        OpenPage(OperateActivityTypeID.GetUI(type), "Content");
        // Setting firstOpen here, before any answer, keeps a second visit from sending the request
        // again. Types without an activity info are passed over.
        if (Manager.GetActivityInfo(type) is { firstOpen: false } activity)
        {
            activity.firstOpen = true;
            Manager.SendFirstOpenReq(type);
        }
    }

    /// <summary>
    /// IndexOf gives -1 for a type that has no tab.
    /// </summary>
    private void UpdateTagItemTips(int TypeId) => m_listTab.GetItemComponent<OperateActivityTagItem>(shown.IndexOf(TypeId))?.UpdateTips(TypeId);
}
