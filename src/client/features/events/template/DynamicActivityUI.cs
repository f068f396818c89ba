using Package;

namespace Game;

/// <summary>The event of the season: a tab for each of its pages.</summary>
public class DynamicActivityUI : UIBase<DynamicActivityUI>
{
    private const int PlainTitle = 131002;
    private const int FeastTitle = 131001;
    private const int DateText = 530392;

    private ListPool tabs = null!;

    private static UtilityActManager Manager => UtilityActManager.Instance;

    /// <summary>The event is over.</summary>
    public void Leave()
    {
        if (isVisible)
        {
            CloseAsOver();
        }
        else
        {
            UIStackManager.Instance.Leave(prefabName); // it may wait below another view
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        tabs = FindComponent<ListPool>("ListTabs");
    }

    protected override void AddListeners()
    {
        Listen(UtilityActManager.EventNames.GetActTemplateInfoRes, Refresh);
        Listen(UtilityActManager.EventNames.ActTemplateRedDotsHintPush, RefreshPage);
        ListenWhileShown(TimeManagerEvent.ZeroPointTrigger, () =>
        {
            ShowDate();
            Manager.AskAnew();
        });
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Manager.IsShowHolidayEffect() ? FeastTitle : PlainTitle);
        ShowDate();
        Refresh();
        if (!Manager.IsAwaited)
        {
            Manager.AskAnew(); // back from where one recharges
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Manager.IsAwaited = false;
        UIManagerControl.Instance.HideUI("StageRewardUI"); // the fair may end behind it
    }

    private void ShowDate()
    {
        var today = TimeManager.Instance.PreciseServerTime;
        SetText("TimeText", Words.Of(DateText, today.Year, today.Month, today.Day));
    }

    /// <summary>What the player has done counts on the open page, too.</summary>
    private void RefreshPage()
    {
        if (isVisible)
        {
            Refresh();
            Manager.AskAnew();
        }
    }

    private void Refresh()
    {
        if (!isVisible || Manager.GetActTemplateInfoRes is not { } info)
        {
            return;
        }
        tabs.Create(info.tabs.Count, index => tabs.GetItemComponent<DynamicActivityTagItem>(index).UpdateItem(info.tabs[index]));
        if (info.tabs.Find(static tab => tab.is_active) is { } active && UtilityActManager.GetUI(active.name) is { Length: > 0 } page)
        {
            OpenPage(page, "Content");
        }
    }
}

/// <summary>A tab of the event, with a dot where something waits.</summary>
public class DynamicActivityTagItem : BaseUIBehaviour
{
    public void UpdateItem(ActTemplateTabs info)
    {
        SetText("SelectText", Words.Of(info.title));
        SetText("UnselectText", Words.Of(info.title));
        ShowPart("Select", info.is_active);
        ShowPart("Unselect", !info.is_active);
        ShowPart("Tips", UtilityActManager.Instance.M_dicActTemplateRedDotsHintPush.GetValueOrDefault(info.name) is { red_dots_hint: true });
        GetComponentInChildren<ButtonCustom>()!.onClickCustom = _ => UtilityActManager.Instance.SendGetActTemplateInfoReq(info.name);
    }
}
