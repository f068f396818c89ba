/*
 * Shows what a try costs, what the player owns and the chance, and runs the caller's action on
 * consent. OpenDialogConsumeUI opens the view and hands the values to SetData, which fills the
 * widgets that InitUI has found, so InitUI must come before it. The left button runs the action
 * and closes; the right one just closes.
 */
namespace Game;

/// <summary>Asks whether an item may be spent on a try with a known chance. Whether the player has enough is for the caller to find out.</summary>
public class DialogConsumeBoxUI : UIBase
{
    private Text m_Label1;
    private Text m_Label2;
    private Text m_LabelValue;
    private Text m_Label4;
    private Image m_ItemFrame;
    private Image m_ItemIcon;
    private ButtonCustom m_BtnLeft;
    private ButtonCustom m_BtnRight;
    private Action? m_actionL;

    /// <param name="percent">the chance</param>
    /// <param name="action">what the player agrees to</param>
    public static void OpenDialogConsumeUI(int percent, int itemid, int itemCusNum, Action? action)
    {
        if (UIManagerControl.Instance.OpenUI("DialogConsumeBoxUI", UINodesManager.MiddleUIRoot) is DialogConsumeBoxUI view)
        {
            view.SetData(percent, itemid, itemCusNum, action);
        }
    }

    /// <summary>
    /// An unknown item leaves its name empty in the texts. The action replaces the one from an
    /// earlier opening.
    /// </summary>
    public void SetData(int percent, int itemid, int itemCusNum, Action? action1)
    {
        var name = BackpackManager.Instance.GetItem(itemid) is { } item ? Words.Of(item.name) : "";
        m_actionL = action1;
        SetNum(itemCusNum, itemid);
        SetLabel(itemCusNum, name, Words.Of(205000009, name), Words.Of(205000010, percent));
        SetIconWithFrame(itemid);
    }

    /// <summary>Needed and owned; too few are red.</summary>
    public void SetNum(int consNum, int itemid)
    {
        // The int picks the overload that counts an item over its stacks, and money too; the one
        // for long would take the number for the id of a single stack.
        var owned = BackpackManager.Instance.OnGetGoodCount(itemid);
        // Needing 3 and owning 2 gives 3/2 with the 2 in red; owning exactly 3 leaves it plain.
        // The colour is just a hint, as the left button works either way.
        m_LabelValue.Content = string.Format(owned < consNum ? "{0}/<color=red>{1}</color>" : "{0}/{1}", consNum, owned);
    }

    public void SetLabel(int cusumeNum, string itemname, string desc1, string desc2)
    {
        m_Label1.Content = desc1;
        m_Label2.Content = Words.Of(205000008, itemname, cusumeNum);
        m_Label4.Content = desc2;
    }

    public void SetIconWithFrame(int itemid)
    {
        ResourceManager.SetSprite(m_ItemIcon, GameDataUtils.GetItemIcon(itemid));
        ResourceManager.SetSprite(m_ItemFrame, GameDataUtils.GetItemFrame(itemid));
    }

    protected override void Preprocessing()
    {
        isMask = true;
        alpha = DEFAULT_MASK_A;
        isClick = true;
        isInterruptStick = false;
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_ItemFrame = FindComponent<Image>("ItemFrame");
        m_ItemIcon = FindComponent<Image>("ItemIcon");
        m_Label1 = FindComponent<Text>("Label1");
        m_Label2 = FindComponent<Text>("Label2");
        m_LabelValue = FindComponent<Text>("LabelValue");
        m_Label4 = FindComponent<Text>("Label4");
        SetUITextContentIfExist("titleName", 513253);
        SetUITextContentIfExist("BtnLeftText", 50741);
        SetUITextContentIfExist("BtnRightText", 50742);
        m_BtnLeft = FindComponent<ButtonCustom>("BtnLeft");
        m_BtnRight = FindComponent<ButtonCustom>("BtnRight");
        m_BtnLeft.onClickCustom = OnClickBtnLeft;
        m_BtnRight.onClickCustom = OnClickCloseBtn;
    }

    /// <summary>
    /// Both buttons end here, the left one by a direct call after its action.
    /// </summary>
    protected override void OnClickCloseBtn(SceneObject go)
    {
        base.OnClickCloseBtn(go);
        ReleaseSelf(true);
    }

    private void OnClickBtnLeft(SceneObject go)
    {
        // The action runs before the view is closed and released; without one, the button merely
        // closes.
        m_actionL?.Invoke();
        OnClickCloseBtn(go);
    }
}
