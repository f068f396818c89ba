/*
 * Shows a question with two buttons, a notice with one, or a bare prompt, without a view model:
 * texts and actions are written straight into the controls. Each static method opens the view and,
 * if that gives one, calls the matching Set method. Those use the controls that InitUI has looked
 * up, so InitUI must have run before. OnlyPromptSet is the common first step, and the other two
 * add their buttons to it.
 */
namespace Game;

/// <summary>The questions of start-up and update. They stand above everything, and only a button closes them.</summary>
public class NewContinueUI : UIBase<NewContinueUI>
{
    private ButtonCustom btnOKMid;
    private ButtonCustom btnOK;
    private ButtonCustom btnCancel;
    /// <summary>
    /// Shared by btnOK and btnOKMid, of which a question shows one at most.
    /// </summary>
    private Action? okAction;
    private Action? cancelAction;
    private Text okName;
    private Text cancelName;
    private Text title;
    private Text content;

    public static void OpenAsNormal(
        string title,
        string content,
        Action? ok_action,
        Action? cancel_action,
        string okName = "",
        string cancelName = "") => Open()?.NormalSet(title, content, ok_action, cancel_action, okName, cancelName);

    public static void OpenAsOnlyConfilrm(string title, string content, Action? ok_action, string okName = "") =>
        Open()?.OnlyConfilrmSet(title, content, ok_action, okName);

    /// <summary>Without a button: who opens it hides it.</summary>
    public static void OpenAsOnlyPrompt(string title, string content) => Open()?.OnlyPromptSet(title, content);

    public void NormalSet(string title, string content, Action? ok_action, Action? cancel_action, string okName, string cancelName)
    {
        // Hides all three buttons first, so that none is left over from the question before.
        OnlyPromptSet(title, content);
        okAction = ok_action;
        cancelAction = cancel_action;
        // The parameters have the same names as the fields, so "this." is needed to reach the
        // controls. An empty name falls back to the numbers that DialogViewModel uses for confirm
        // and cancel.
        this.okName.Content = string.IsNullOrEmpty(okName) ? Words.Of(330019) : okName;
        this.cancelName.Content = string.IsNullOrEmpty(cancelName) ? Words.Of(500012) : cancelName;
        btnOK.SceneObject.SetActive(true);
        btnCancel.SceneObject.SetActive(true);
    }

    public void OnlyConfilrmSet(string title, string content, Action? ok_action, string okName)
    {
        OnlyPromptSet(title, content);
        // cancelAction keeps its old value, which does no harm while btnCancel is hidden.
        okAction = ok_action;
        FindComponent<Text>("OKMid").Content = string.IsNullOrEmpty(okName) ? Words.Of(330019) : okName;
        btnOKMid.SceneObject.SetActive(true);
    }

    /// <summary>
    /// Leaves both actions as they were; with the buttons inactive, no click reaches them.
    /// </summary>
    public void OnlyPromptSet(string title, string content)
    {
        this.title.Content = title;
        this.content.Content = content;
        btnOKMid.SceneObject.SetActive(false);
        btnOK.SceneObject.SetActive(false);
        btnCancel.SceneObject.SetActive(false);
    }

    protected override void InitUI()
    {
        base.InitUI();
        btnOKMid = FindComponent<ButtonCustom>("BtnOKMid");
        btnOK = FindComponent<ButtonCustom>("BtnOK");
        btnCancel = FindComponent<ButtonCustom>("BtnCancel");
        okName = FindComponent<Text>("OK");
        cancelName = FindComponent<Text>("Cancel");
        title = FindComponent<Text>("Title");
        content = FindComponent<Text>("Content");
        // Both OK buttons run the same handler, so okAction works in either layout.
        btnOKMid.onClickCustom = OnClickOK;
        btnOK.onClickCustom = OnClickOK;
        btnCancel.onClickCustom = OnClickCancel;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        // Brings the question in front of its siblings each time it is enabled.
        SetAsLastSibling();
    }

    private static NewContinueUI? Open() =>
        OpenView();

    private void OnClickOK(SceneObject go)
    {
        // Hides before the action runs, so an action can open the next question in this same view
        // without having it hidden again.
        Show(false);
        okAction?.Invoke();
    }

    private void OnClickCancel(SceneObject go)
    {
        // Same order as for OK; a null action just closes the question.
        Show(false);
        cancelAction?.Invoke();
    }
}
