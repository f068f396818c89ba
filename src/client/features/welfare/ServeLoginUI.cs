namespace Game;

/// <summary>The rewards of the first logins as a list.</summary>
public class ServeLoginUI : UIBase<ServeLoginUI>
{
    private const int DayText = 502208;
    private const int NotYetText = 502215;

    private ListPool list;

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("ListViewServe");
    }

    protected override void AddListeners() => Listen(EventNames.OnLoginWelfareUpdate, UpdateDataUI);

    protected override void UpdateDataUI() => StageItem.ShowAll(list,
    [
        .. SignInManager.Instance.loginWelfareList.Select(static day => new Stage(
            Words.Of(DayText).Replace("xx", $"{day.loginDays}"),
            day.rewardItem == null ? [] : [(day.rewardItem.itemId, day.rewardItem.count)],
            (StageState)day.status,
            () => SignInManager.Instance.SendGetLoginWelfareReq(day.loginDays))
        {
            Hint = Words.Of(NotYetText).Replace("xx", $"{day.loginDays}"),
        }),
    ]);
}
