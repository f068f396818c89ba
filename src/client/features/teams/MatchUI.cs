using System.Collections;

namespace Game;

/// <summary>Others to fight with are being looked for: a count of seconds, and up to two buttons.</summary>
public class MatchUI : UIBase<MatchUI>
{
    private const string ViewName = "MatchUI";
    private const string Digits = "fight_time_";
    private const string SearchingTip = "zhengzaipipei";
    private const float MaskAlpha = 0.87f;

    private const int TitleText = 513644;
    private const int CancelText = 50725;

    public Text Title;

    public Text ButtonText;

    public ButtonCustom Canle;

    public ButtonCustom OkBtn;

    /// <summary>The digits.</summary>
    public Transform TimeTran;

    public Image TipsImage;

    /// <summary>Seconds. Whoever raises it lets the window stay for longer.</summary>
    public int time = 30;

    /// <summary>Counts up.</summary>
    public bool orderAdd = true;

    private Routine? counting;

    public Action? CanlecallBack { get; set; }

    public Action? OkcallBack { get; set; }

    /// <summary>Nobody was found in time.</summary>
    public Action? EndBack { get; set; }

    /// <summary>Without buttons.</summary>
    public void SetData(int max, bool order, Action? End) => Begin(max, order, null, null, End, false, false);

    public void SetDataCanle(int max, bool order, Action? Close, Action? End)
    {
        Begin(max, order, Close, null, End, true, false);
        SetLabel(Canle, GameDataUtils.GetChineseContent(CancelText, "取消"));
    }

    public void SetDataOkAndCanle(int max, bool order, Action? Close, Action? Ok, Action? End, string OkName)
    {
        Begin(max, order, Close, Ok, End, true, true);
        SetLabel(OkBtn, OkName);
    }

    /// <param name="isEnd">the time is up</param>
    public void CallBack(bool isEnd)
    {
        if (isEnd)
        {
            EndBack?.Invoke();
        }
        CloseMatchUI();
    }

    public void CloseMatchUI() => UIManagerControl.Instance.UnLoadUIPrefab(ViewName);

    protected override void InitUI()
    {
        base.InitUI();
        Canle.onClickCustom = _ => OnClickCanle();
        OkBtn.onClickCustom = _ => OnClickOk();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    private void Begin(int max, bool order, Action? cancel, Action? confirm, Action? end, bool hasCancel, bool hasConfirm)
    {
        (time, orderAdd, CanlecallBack, OkcallBack, EndBack) = (max, order, cancel, confirm, end);
        Title.Content = Words.Of(TitleText);
        ResourceManager.SetIconSprite(TipsImage, SearchingTip);
        SetMask(MaskAlpha, true, false);
        Canle.SceneObject.SetActive(hasCancel);
        OkBtn.SceneObject.SetActive(hasConfirm);
        StopRoutine(counting);
        counting = StartRoutine(StartNum());
    }

    /// <summary>Every number stands for a whole second, the last one too.</summary>
    private IEnumerator StartNum()
    {
        for (var second = 1; second <= time; second++)
        {
            UIUtils.ShowImageText(TimeTran, orderAdd ? second : time - second, Digits);
            yield return new WaitSeconds(1);
        }
        CallBack(true);
    }

    /// <summary>The search goes on; its end changes nothing any more.</summary>
    private void OnClickOk()
    {
        OkcallBack?.Invoke();
        CanlecallBack = EndBack = null;
    }

    private void OnClickCanle()
    {
        CanlecallBack?.Invoke();
        OkcallBack = EndBack = null;
        CloseMatchUI();
    }

    private static void SetLabel(ButtonCustom button, string label) => button.Transform.Find("Text")!.GetComponent<Text>()!.Content = label;
}
