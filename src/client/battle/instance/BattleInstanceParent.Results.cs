namespace Game;

/// <summary>How modes ask before the player leaves a fight, and show what came of it.</summary>
public partial class BattleInstanceParent<TResult>
{
    // Notices.
    private const int QuitTitle = 100;
    private const int QuitText = 101;
    private const int HitsCountText = 784108;
    private const int QuitButton = 102;
    private const int StayButton = 103;

    /// <summary>Milliseconds.</summary>
    private const int DefeatTime = 2000;

    /// <summary>The player has given up, so there is no defeat to explain.</summary>
    protected bool HasQuit { get; private set; }

    /// <summary>Gives up a fight that is undecided, when the player has been asked; null where there is no way out.</summary>
    protected virtual Action? QuitAction => null;

    /// <summary>What the player is asked before that.</summary>
    protected virtual (string Title, string Text) QuitQuestion => (GameDataUtils.GetNoticeText(QuitTitle), GameDataUtils.GetNoticeText(QuitText));

    /// <summary>The same where whoever has struck is rewarded by letter, however he has left.</summary>
    protected static (string Title, string Text) QuestionWhereHitsCount => (GameDataUtils.GetNoticeText(QuitTitle), Words.Of(HitsCountText));

    /// <summary>The fight goes on under the question.</summary>
    private void AskToQuit(Action quit)
    {
        var (title, text) = QuitQuestion;
        GlobalBattleDialogUIViewModel.Instance.ShowAsOKCancel(
            title,
            text,
            null,
            () =>
            {
                HasQuit = true;
                quit();
            },
            GameDataUtils.GetNoticeText(StayButton),
            GameDataUtils.GetNoticeText(QuitButton));
        GlobalBattleDialogUIView.Instance!.isClick = false;
    }

    /// <summary>The result window with nothing but its way out; the mode fills in what the fight has brought.</summary>
    /// <param name="leave">asks the server; it is also done when the window can't be shown</param>
    /// <param name="countDown">seconds until it leaves by itself; 0 to wait for the player</param>
    protected static CommonBattlePassUI? OpenPassUI(InstanceResultType type, Action leave, int countDown = 0)
    {
        UIManagerControl.Instance.HideUI("BattleUI");
        if (LinkNavigationManager.OpenCommonBattlePassUI() is not { } view)
        {
            leave();
            return null;
        }
        view.PlayAnimation(type);
        view.BtnStatictisVisibity = view.BtnAgainVisibility = view.BtnMultipleVisibility = view.BtnTipTextVisibility = false;
        view.ExitCallback = leave;
        if (countDown > 0)
        {
            view.BtnTipTextVisibility = true;
            view.OnCountDownToExit(countDown, () =>
            {
                view.Close();
                leave();
            });
        }
        return view;
    }

    /// <summary>The lose window, when the player has seen the defeat. Who has given up leaves at once.</summary>
    /// <param name="leave">asks the server; it is also done when the window can't be shown</param>
    /// <param name="countDown">seconds until it leaves by itself; 0 to wait for the player</param>
    /// <param name="isMeasured">the player can see who has done how much</param>
    /// <param name="again">begins the fight anew; null where that isn't offered</param>
    protected void OpenLoseUI(Action leave, int countDown = 0, bool isMeasured = false, Action? again = null)
    {
        if (HasQuit)
        {
            leave();
            return;
        }
        InstanceManager.After(DefeatTime, () =>
        {
            if (LinkNavigationManager.OpenBattleLoseUI() is not { } view)
            {
                leave();
                return;
            }
            view.BtnAgainAction = again;
            view.ShowBtnAgainBtn(again != null);
            view.ShowBtnDamageCal(isMeasured);
            view.ShowRecommendPower(false, 0);
            view.BtnExitAction = leave;
            if (countDown > 0)
            {
                view.OnCountDown(countDown, leave);
            }
        });
    }
}
