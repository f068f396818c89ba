namespace Game;

/// <summary>Asks for the name of the account, where no publisher keeps accounts.</summary>
public class AccountUI : UIBase<AccountUI>
{
    private InputField account;

    /// <summary>Into the game, for who was asked on his way there.</summary>
    public Action? GoOn { private get; set; }

    protected override void InitUI()
    {
        base.InitUI();
        account = FindComponent<InputField>("User");
        FindComponent<ButtonCustom>("Sure").onClickCustom = _ => OnClickSure();
        SetUITextContentIfExist("UserTitle", 530800);
        SetUITextContentIfExist("SureName", 621599);
    }

    protected override void Start()
    {
        account.Text = LoginManager.Instance.CurrentAccountName;
        account.Focus();
    }

    protected override void OnClickMaskAction() => Leave();

    private void OnClickSure()
    {
        if (string.IsNullOrWhiteSpace(account.Text))
        {
            Toast.Show(530364);
            account.Focus();
            return;
        }
        LoginManager.Instance.SetAccount(account.Text);
        Leave();
        GoOn?.Invoke();
    }

    /// <summary>The next one begins anew, ready for letters.</summary>
    private static void Leave()
    {
        UIManagerControl.Instance.UnLoadUIPrefab("AccountUI");
        LoginPanel.Instance?.OpenFXMeshRender();
    }
}
