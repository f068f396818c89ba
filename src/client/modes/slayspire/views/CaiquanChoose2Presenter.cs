using Package;

namespace Game;

/// <summary>One game of rock, paper, scissors: the player's choice, then both hands and the prize.</summary>
public sealed class CaiquanChoose2Presenter : IPresenter
{
    public const string E_OnCaiquanResult = "CaiquanChoose2Presenter.E_OnCaiquanResult";

    private const string CAIQUAN_ICON = "caiquan";
    private const string FAIL_ICON = "ss_fail";
    private const string SUCCESS_ICON = "ss_success";

    private const int ConfirmText = 50741;
    private const int ChooseText = 205000023;
    private const int LostText = 205000006;
    private const int WonText = 205000007;
    private const int PrizeTitle = 513164;

    // The places of the gestures. The player's hand ends at the left, the other one at the right.
    private const int Left = 0;
    private const int Middle = 1;
    private const int Right = 2;

    private const int Lost = 1;
    private const int Won = 2;

    private readonly Subscriptions subscriptions = new();
    private readonly SlayCaiQuanUI m_SlayCaiquan;
    private Action<int>? m_OnClickConfirmBtn;

    public CaiquanChoose2Presenter(SlayCaiQuanUI view)
    {
        m_SlayCaiquan = view;
        subscriptions.Add<KillingTowerStoneRes>(E_OnCaiquanResult, OnCaiquanResultUpdate);
        view.OnClickConfirm += OnClickConfirmBtn;
        InitUI();
    }

    public void SetData(Action<int> action)
    {
        m_OnClickConfirmBtn = action;
        m_SlayCaiquan.SetAllLock(false);
    }

    public void ReleaseSelf() => subscriptions.End();

    private void InitUI()
    {
        m_SlayCaiquan.SetConfirmBtn(ConfirmText);
        m_SlayCaiquan.SetTips(ChooseText);
        m_SlayCaiquan.SetTitleIcon(CAIQUAN_ICON);
        m_SlayCaiquan.GetToggleItem<CanvasGroup>(Middle)!.Alpha = 1;
        for (var i = Left; i <= Right; i++)
        {
            m_SlayCaiquan.SetItemIcon(i, i + 1);
        }
    }

    private void OnClickConfirmBtn()
    {
        if (m_SlayCaiquan.GetGestureType() is > 0 and var gesture)
        {
            m_OnClickConfirmBtn?.Invoke(gesture);
        }
    }

    private void OnCaiquanResultUpdate(KillingTowerStoneRes resInfo)
    {
        m_SlayCaiquan.SetAllLock(true);
        m_SlayCaiquan.SetItemIcon(Left, resInfo.info1);
        m_SlayCaiquan.SetItemIcon(Right, resInfo.info2);
        m_SlayCaiquan.GetToggleItem<CanvasGroup>(Middle)!.Alpha = 0;
        m_SlayCaiquan.GetToggleItem<Animator>(Right)!.Play("CaiQuan");
        switch (resInfo.result)
        {
            case Lost:
                Show(LostText, FAIL_ICON, Right, null);
                break;
            case Won:
                Show(WonText, SUCCESS_ICON, Left, _ => RewardUI.OpenRewardUI(resInfo.prize, title: Words.Of(PrizeTitle)));
                break;
        }
        m_SlayCaiquan.IsAbleToClose = true;
    }

    private void Show(int tip, string title, int winner, Action<int>? then)
    {
        m_SlayCaiquan.SetTips(tip);
        m_SlayCaiquan.SetTitleIcon(title);
        m_SlayCaiquan.GetToggleItem<ToggleCustom>(winner)!.IsOn = true;
        m_OnClickConfirmBtn = then;
    }
}
