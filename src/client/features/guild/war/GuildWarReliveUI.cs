/*
 * Counts down the seconds until a role may get up, then calls back and closes itself. RefreshUI
 * sets the callback and the start value, and the second tick of TimeManagerEvent lowers it through
 * SetCountDown. The buy button asks for confirmation before it sends the request to revive.
 */
namespace Game;

/// <summary>Seconds until a role gets up again. In the guilds' war they can be paid for.</summary>
public class GuildWarReliveUI : UIBase<GuildWarReliveUI>
{
    private const int QuestionTitle = 515070;
    private const int QuestionText = 515071;
    private const int CancelText = 621272;
    private const int PayText = 621271;

    private ReliveDigits digits;
    private int restSecond;
    private Action? cdEndCallBack;

    public void SetCountDown(int second)
    {
        restSecond = second;
        digits.Show(second);
        // A start value of 0 or less ends the wait at once, without a tick.
        if (second < 1)
        {
            End();
        }
    }

    /// <param name="cdEndCallBck">when the role may get up</param>
    public void RefreshUI(int second, Action cdEndCallBck, bool showBuyBtn)
    {
        // Stored before SetCountDown, which may already call it when second is below 1.
        cdEndCallBack = cdEndCallBck;
        ShowPart("GuildWarReliveUIBuyBtn", showBuyBtn);
        SetCountDown(second);
    }

    protected override void InitUI()
    {
        base.InitUI();
        digits = new ReliveDigits(this, nameof(GuildWarReliveUI));
        On("GuildWarReliveUIBuyBtn", AskToPay);
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);

    protected override void OnDisable()
    {
        // Lets go of the caller's callback, so a closed view cannot call it later.
        cdEndCallBack = null;
        base.OnDisable();
    }

    private static void AskToPay()
    {
        var price = GuildWarManager.ReadSetting("ResurrectionDiamond");
        Dialog.Ask(
            Words.Of(QuestionText, price),
            GuildWarManager.Instance.SendReliveInGuildWarReq,
            yesButton: PayText, noButton: CancelText, canTapAway: false, title: QuestionTitle);
    }

    private void OnSecondPast()
    {
        // At 0 the ticks are ignored, so End is not run again by them. From 2 it goes to 1, then
        // to 0 and End.
        if (SceneObject.ActiveInHierarchy && restSecond > 0)
        {
            SetCountDown(restSecond - 1);
        }
    }

    private void End()
    {
        // Called before Close, because OnDisable clears the field.
        var end = cdEndCallBack;
        end?.Invoke();
        Close();
    }
}
