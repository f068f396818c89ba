namespace Game;

/// <summary>The buttons of the menus that open on other players.</summary>
public static partial class PopButtonTabsManager
{
    public const string BUTTON_COLOR = ButtonColorMgr.BTN.YELLOW;

    private const int KickLabel = 506062;
    private const int KickQuestion = 506053;
    private const int CancelLabel = 505113;

    public static ButtonInfoData GetButtonData2GuildKick(long roleId, string roleName)
    {
        var kick = GameDataUtils.GetChineseContent(KickLabel);
        return new ButtonInfoData
        {
            buttonName = kick,
            color = BUTTON_COLOR,
            onCall = () => DialogBoxUIViewModel.Instance.ShowAsOKCancel(
                kick,
                string.Format(GameDataUtils.GetChineseContent(KickQuestion), roleName),
                null,
                () => GuildManager.Instance.SendKickOffGuildMember(roleId),
                GameDataUtils.GetChineseContent(CancelLabel),
                kick),
        };
    }
}
