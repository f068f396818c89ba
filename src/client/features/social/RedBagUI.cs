/*
 * Plays the opening of a red packet, then shows its text and a button that counts down.
 * UpdateDataUI starts the effects and ShowInfo follows the opening one. A click or the end of the
 * countdown runs OnClickMaskAction, which closes the window and lets RedBagManager show the
 * rewards. OnDisable clears away the countdown and the effects.
 */
using GameData;

namespace Game;

/// <summary>A red packet opens and says what it is for. What was in it comes when the window closes, at the latest after some seconds.</summary>
public class RedBagUI : UIBase<RedBagUI>
{
    private const int CloseText = 530532;
    private const int Burst = 4501;
    private const int Opening = 4503;
    private const int Light = 4504;
    private const uint LongestOpening = 2500; // milliseconds
    private const int AbovePicture = 3003;
    private const int BelowPicture = 3001;

    /// <summary>
    /// The effects started through Play, kept so that OnDisable can delete them.
    /// </summary>
    private readonly List<int> effects = [];
    private TimeCountDown? m_timeCountDown;

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnEnsure", OnClickMaskAction);
    }

    protected override void UpdateDataUI()
    {
        // Hidden until ShowInfo, so a window that opens again doesn't show the text of the packet
        // before.
        ShowPart("BackGround1", false);
        Play(Burst, "Fx", AbovePicture);
        PlayThen(Opening, FindTransform("Fx2"), AbovePicture, LongestOpening, ShowInfo);
    }

    protected override void OnClickMaskAction()
    {
        Close();
        RedBagManager.Instance.ShowGift();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Otherwise the countdown could run out after the window has closed and show the rewards a
        // second time. It is null if the window closes before ShowInfo has run.
        m_timeCountDown?.Dispose();
        effects.ForEach(static effect => FXSpineManager.Instance.DeleteSpine(effect, true));
        effects.Clear();
    }

    private void ShowInfo()
    {
        ShowPart("BackGround1", true);
        Play(Light, "Fx", BelowPicture);
        // Without a stored packet or a table row for its taskId the text stays as it was, but the
        // countdown starts all the same.
        if (RedBagManager.Instance.GetPanelData() is { } packet && GameTables.Instance.Row<HongBaoShiJie>(packet.taskId) is { } row)
        {
            SetText("TextInfoStr", Words.Of(row.Chinese, [.. packet.parameter.Select(static value => value.Plain())]));
        }
        var seconds = (int)GlobalNumbers.Get("hongbao_Time");
        // Writes the full number at once instead of leaving the button's text to the first tick.
        ShowLeft(seconds);
        // The tick handler reads the field, which is set only after the constructor returns, so a
        // tick must not come from within it.
        m_timeCountDown = new TimeCountDown(seconds, TimeFormat.SECOND, () => ShowLeft(m_timeCountDown!.GetSeconds()), OnClickMaskAction, true);
    }

    private void ShowLeft(int seconds) => SetText("TextBtnEnsureName", Words.Of(CloseText, seconds));

    private void Play(int effect, string place, int depth) =>
        effects.Add(FXSpineManager.Instance.PlaySpine(effect, FindTransform(place), prefabName, depth));
}
