/*
 * Lets the player type a name, checks its length and passes it to RenameManager. InitUI finds the
 * input field, which UpdateDataUI and the OK button then use. The window closes right after
 * sending; the role's name changes when RenameManager gets the answer.
 */
namespace Game;

/// <summary>Asks for the role's new name. The server takes the card when it takes the name.</summary>
public class RenameUI : UIBase<RenameUI>
{
    private const int LongestName = 16;
    private const int NoName = 530220;
    private const int NameTooLong = 530223;
    private const int Explanation = 519001;

    private InputField m_InputField;

    public void SetItem(int itemId) =>
        FindComponent<Text>("Content").Content = Words.Of(Explanation, GameDataUtils.GetItemName(itemId));

    protected override void InitUI()
    {
        base.InitUI();
        m_InputField = FindComponent<InputField>("inputField");
        FindComponent<ButtonCustom>("BtnCancel").onClickCustom = _ => Close();
        FindComponent<ButtonCustom>("BtnOK").onClickCustom = _ => OnBtnOKClick();
    }

    protected override void UpdateDataUI()
    {
        m_InputField.Text = "";
        // The opener may leave the card's item ID as custom data under the window's name. Without
        // an int there, the explanation isn't written.
        if (UIBaseHelp.GetCustomData(prefabName) is int itemId)
        {
            SetItem(itemId);
        }
    }

    private static bool checkName(string roleName)
    {
        // 16 characters pass and 17 don't. Length counts UTF-16 units, so an emoji takes two or
        // more, and spaces count as well.
        var fault = roleName.Length switch
        {
            0 => NoName,
            > LongestName => NameTooLong,
            _ => 0,
        };
        if (fault > 0)
        {
            UIManagerControl.Instance.ShowToastText(Words.Of(fault), 2, 2);
        }
        return fault == 0;
    }

    private void OnBtnOKClick()
    {
        if (!checkName(m_InputField.Text))
        {
            // The window stays open with the typed text, ready to be corrected.
            m_InputField.Focus();
            return;
        }
        RenameManager.Instance.SendRoleReNameReq(m_InputField.Text);
        Close();
    }
}
