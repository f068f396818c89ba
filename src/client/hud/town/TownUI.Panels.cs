namespace Game;

/// <summary>The panels of other features that have their place here.</summary>
public partial class TownUI
{
    private SceneObject? m_LoginGiftProgressUI;
    private SceneObject? m_goMainTaskRootUI;
    private SceneObject? m_goSystemOpenProgressUI;
    private SceneObject? m_teamTownUI;
    private SceneObject? m_goMiniMap;

    public Transform m_ChatTipUIRoot;

    /// <summary>Where scripts let effects stand.</summary>
    public Transform FXGodWeaponProgressUI;

    public void ShowMainTaskUI(bool isShow) => m_goMainTaskRootUI?.SetActive(isShow);

    public void ShowSystemOpenProgressUI(bool isShow) => m_goSystemOpenProgressUI?.SetActive(isShow);

    public void ShowTeamUI(bool isShow) => m_teamTownUI?.SetActive(isShow);

    public void ShowMiniMap(bool isShow) => m_goMiniMap?.SetActive(isShow);

    /// <param name="isForce">false hides it; true shows it while there is a gift to come</param>
    public void ShowLoginGiftProgressUI(bool isForce)
    {
        var isShown = isForce && SystemOpenManager.IsSystemOn(SystemID.LoginGiftUI) && LoginGiftManager.Instance.ShowLoginGiftEntrance();
        m_LoginGiftProgressUI?.SetActive(isShown);
        if (isShown)
        {
            m_LoginGiftProgressUI?.GetComponent<LoginGiftProgressUI>()?.SetCurrenShowLevelGift(LoginGiftManager.Instance.GetCurrentShowBagID());
        }
    }

    public void OnLoginGiftProgressTip() => ShowLoginGiftProgressUI(true);

    /// <param name="isUp">the row of buttons leaves it its room</param>
    public void ShowChatTipUI(bool isShow, bool isUp)
    {
        if (isShow)
        {
            ChatTipUIViewModel.Open(m_ChatTipUIRoot, isUp);
        }
        else
        {
            ChatTipUIViewModel.Close();
        }
    }

    private void BindPanels()
    {
        m_LoginGiftProgressUI = AddPanel("LoginGiftProgressUI", "LoginGiftProgressUIRoot", false);
        m_goMainTaskRootUI = AddPanel("MainTaskUI", "MainTaskUIRoot", true);
        m_goSystemOpenProgressUI = AddPanel("SystemOpenProgressUI", "SystemOpenProgressUIRoot", true);
        m_teamTownUI = AddPanel("TeamTownUI", "TeamTownUIRoot", true);
        m_goMiniMap = AddPanel("RadarMinimapUI", "RadarMinimapUIRoot", true);
        m_ChatTipUIRoot = FindTransform("ChatTipUIRoot");
        FXGodWeaponProgressUI = FindTransform("FXGodWeaponProgressUI");
    }

    private SceneObject? AddPanel(string template, string root, bool forceShow)
    {
        if (ResourceManager.GetInstantiate2Prefab(template) is not { } panel)
        {
            return null;
        }
        ViewTools.SetParent(FindTransform(root), panel, forceShow);
        ((RectTransform)panel.Transform).AnchoredPosition = Vector2.Zero;
        return panel;
    }

    private void ShowPanels()
    {
        ShowLoginGiftProgressUI(true);
        ShowMainTaskUI(true);
        ShowSystemOpenProgressUI(true);
        ShowTeamUI(true);
        ShowChatTipUI(true, !bottomRight.IsOpen);
        fastTravel.Reset();
    }

    private void HidePanels()
    {
        ShowLoginGiftProgressUI(false);
        ShowMainTaskUI(false);
        ShowSystemOpenProgressUI(false);
        ShowTeamUI(false);
        ShowChatTipUI(false, true);
        ShowMiniMap(false);
    }
}
