using GameData;

namespace Game;

/// <summary>The sheet of the month, with what many signs bring, and the gifts of a new server.</summary>
public class SignInUI : UIBase<SignInUI>
{
    private const int Month = 0;
    private const int Server = 1;
    private const int SignedText = 502216;
    private const int RepairText = 530505;
    private const int RepairTitle = 502212;
    private const int RepairQuestion = 502213;
    private const int Cancel = 505113;
    private const int Confirm = 505114;
    private const int DayText = 502208;
    private const int NotYetText = 502215;

    private TabRow tabs;
    private ListPool days;
    private ListPool totals;
    private ListPool gifts;
    private Action<MonthSign> signToday;

    private static SignInManager Manager => SignInManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        days = FindComponent<ListPool>("ListViewMonthSignIn");
        totals = FindComponent<ListPool>("SignList");
        gifts = FindComponent<ListPool>("ListViewServe");
        tabs = FindTabs("Tab_", ShowPage);
        signToday = Single<MonthSign>(static day => Manager.SendSignReq(0, day));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnGetSignChangedNty, () => ShowPage(tabs.Chosen));
        Listen(EventNames.OnGetMonthTotalChangeNty, () => ShowPage(tabs.Chosen));
    }

    protected override void UpdateDataUI() => tabs.Choose(UIBaseHelp.GetCustomData("SignInUI") as int? ?? Month);

    private void ShowPage(int page)
    {
        ShowPart("MonthSignIn", page == Month);
        ShowPart("Serve", page == Server);
        ShowPart("ServerBadge", Manager.HasServerGift);
        if (page == Month)
        {
            ShowMonth();
            ShowTotals();
        }
        else
        {
            StageItem.ShowAll(gifts, [.. DataReader<OpenServer>.DataList.Select(Describe)]);
        }
    }

    private void ShowMonth()
    {
        if (Manager.monthSignInfo is not { } signed)
        {
            return;
        }
        var month = SignRules.DaysOf(GameTables.Instance, signed.year, signed.month);
        var next = !signed.isSign ? MonthSignInChildItemState.CanSign : signed.repairNum > 0 ? MonthSignInChildItemState.CanResign : MonthSignInChildItemState.None;
        days.Create(month.Count, index =>
        {
            var state = index < signed.signDays ? MonthSignInChildItemState.HaveSign : index == signed.signDays ? next : MonthSignInChildItemState.None;
            days.GetItemComponent<MonthSignInChildItem>(index).SetUI(month[index], index + 1, state, () => Press(month[index], state));
        });
        SetText("TextSignNum", Words.Of(SignedText, $"<color=#EF7E0C> {signed.signDays} </color>"));
        SetText("TextRemainAddSignNum", Words.Of(RepairText, signed.repairNum));
    }

    private void Press(MonthSign day, MonthSignInChildItemState state)
    {
        switch (state)
        {
            case MonthSignInChildItemState.CanSign:
                signToday(day);
                break;
            case MonthSignInChildItemState.CanResign:
                var price = SignRules.PriceOf(GameTables.Instance, day, Manager.monthSignInfo?.repairUsedNum ?? 0);
                Dialog.Ask(
                    Words.Of(RepairQuestion).Replace("xx", $"{price}"),
                    () => Manager.SendSignReq(1, day),
                    yesButton: Confirm, noButton: Cancel, title: RepairTitle);
                break;
            default:
                ItemTipUIViewModel.ShowItem(day.itemId);
                break;
        }
    }

    /// <summary>The server counts them as the player sees them.</summary>
    private void ShowTotals()
    {
        var shown = (Manager.monthToalInfo ?? []).FindAll(static total => GameTables.Instance.Row<checkInReward>(total.id) != null);
        totals.Create(shown.Count, index => totals.GetItemComponent<AccumulateSignItem>(index).UpdateItem(
            index + 1, GameTables.Instance.Row<checkInReward>(shown[index].id)!, (StageState)shown[index].flag));
    }

    private static Stage Describe(OpenServer row, int index)
    {
        var state = Manager.monthSignInfo?.serialDays.ElementAtOrDefault(index) ?? 0;
        return new Stage(
            Words.Of(DayText).Replace("xx", $"{row.time}"),
            [.. row.itemId.Zip(row.num, static (item, count) => (item, (long)count))],
            state is 0 or 2 ? (StageState)state : StageState.ToBeClaimed,
            () => Manager.SendAcceptOpenAwardsReq(row.time, row))
        {
            Hint = Words.Of(NotYetText).Replace("xx", $"{row.time}"),
        };
    }
}
