/*
 * Opens the quit question and fills it with two buttons or one. The Show methods open the view
 * first, then set buttons and text through DialogViewModel. Awake stores the instance, which the
 * Instance getter relies on: when there is none, it opens the view and returns what Awake has
 * stored.
 */
namespace Game;

/// <summary>Asks before the game quits, above everything else.</summary>
public class DialogExitUIViewModel : DialogViewModel
{
    private const string ViewName = "DialogExitUI";

    public static DialogExitUIViewModel m_instance;

    public static DialogExitUIViewModel Instance
    {
        get
        {
            if (m_instance == null)
            {
                Open();
            }
            return m_instance!;
        }
    }

    /// <summary>
    /// The words with this number become the title when a caller passes an empty one.
    /// </summary>
    protected override int DefaultTitle => 530262;

    /// <summary>
    /// Without a root the box goes to T4RootOfSpecial.
    /// </summary>
    public static void Open(Transform? root = null) =>
        UIManagerControl.Instance.OpenUI(ViewName, root != null ? root : UINodesManager.T4RootOfSpecial);

    /// <summary>Moves the box, if there is one.</summary>
    public static void SetRoot(Transform root)
    {
        if (UIManagerControl.Instance.GetUIIfExist(ViewName) is { } view)
        {
            view.Transform.SetParent(root, false);
        }
    }

    public void ShowAsOKCancel(
        string title,
        string content,
        Action? actionL,
        Action? actionR,
        string nameL = "",
        string nameR = "",
        string btnL = Orange,
        string btnR = Orange,
        Transform? root = null)
    {
        Open(root);
        SetTwoButtons(actionL, actionR, nameL, nameR, btnL, btnR);
        SetText(title, content);
    }

    public void ShowAsConfirm(string title, string content, Action? actionC, string nameC = "", string btnC = Orange, Transform? root = null)
    {
        Open(root);
        SetConfirmButton(actionC, nameC, btnC);
        SetText(title, content);
    }

    /// <summary>
    /// The action runs before the box closes, the reverse of the base class. BtnRclose is read
    /// afterwards, so an action that sets it to false keeps the box up.
    /// </summary>
    public override void OnBtnRightUp() => RunThenClose(m_actionR);

    protected override void Awake()
    {
        m_instance = this;
        base.Awake();
    }
}
