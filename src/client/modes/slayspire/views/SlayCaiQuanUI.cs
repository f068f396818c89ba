namespace Game;

/// <summary>Rock, paper, scissors against the door. <see cref="CaiquanChoose2Presenter"/> drives it.</summary>
public class SlayCaiQuanUI : UIBase<SlayCaiQuanUI>
{
    private const string Template = "SlayCaiQuan";

    /// <summary>By their numbers, from 1.</summary>
    private static readonly string[] Gestures = ["shitou", "jiandao", "bu"];

    private Transform m_SelectNode;
    private List<ToggleCustom> m_Toggles;

    public event Action? OnClickConfirm;

    /// <summary>The result is there: the button and a press beside the view close it.</summary>
    public bool IsAbleToClose { get; set; }

    public IPresenter? Presenter { get; private set; }

    /// <param name="action">sends the gesture</param>
    public static void OpenSlayCaiQuanUI(Action<int> action)
    {
        if (UIManagerControl.Instance.OpenUI(Template) is SlayCaiQuanUI view)
        {
            view.Begin(action);
        }
    }

    public static string GetGestureIcon(int type) => Gestures.ElementAtOrDefault(type - 1) ?? "";

    public void SetAllLock(bool islock) => m_Toggles.ForEach(toggle => toggle.Interactable = !islock);

    public void SetTips(int textId) => SetText("Tips", Words.Of(textId));

    public void SetTitleIcon(string name) => ResourceManager.SetIconSprite(FindComponent<Image>("TitleIcon"), name);

    public void SetItemIcon(int index, int type)
    {
        if (GetToggleItem<Transform>(index)?.Find("Icon")?.GetComponent<Image>() is { } image)
        {
            ResourceManager.SetIconSprite(image, GetGestureIcon(type));
        }
    }

    public void SetConfirmBtn(int strId) => SetText("ConfirmBtnText", Words.Of(strId));

    /// <summary>A component of a gesture's place; null beyond the last.</summary>
    public T? GetToggleItem<T>(int index) where T : class =>
        index >= 0 && index < m_SelectNode.ChildCount ? m_SelectNode.GetChild(index).GetComponent<T>() : null;

    /// <summary>The chosen one, from 1; -1 for none.</summary>
    public int GetGestureType() => m_Toggles.FindIndex(static toggle => toggle.IsOn) is >= 0 and var index ? index + 1 : -1;

    protected override void InitUI()
    {
        base.InitUI();
        m_SelectNode = FindTransform("SelectNode");
        m_Toggles = [.. m_SelectNode.Select(static item => item.GetComponent<ToggleCustom>()!)];
        OnSingle("ConfirmBtn", OnClickConfirmBtn);
    }

    protected override void OnDisable()
    {
        End();
        base.OnDisable();
    }

    /// <summary>Behind the result it is as good as the button.</summary>
    protected override void OnClickMaskAction()
    {
        if (IsAbleToClose)
        {
            OnClickConfirmBtn();
        }
        else
        {
            base.OnClickMaskAction();
        }
    }

    private void Begin(Action<int> action)
    {
        End();
        var presenter = new CaiquanChoose2Presenter(this);
        presenter.SetData(action);
        Presenter = presenter;
    }

    private void End()
    {
        Presenter?.ReleaseSelf();
        Presenter = null;
        OnClickConfirm = null;
        IsAbleToClose = false;
    }

    private void OnClickConfirmBtn()
    {
        var isOver = IsAbleToClose;
        OnClickConfirm?.Invoke();
        if (isOver)
        {
            Close();
        }
    }
}
