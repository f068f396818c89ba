/*
 * Builds the menu buttons that remove a member from the guild or team or hand over the team's
 * lead. Each builder returns data with a click handler; the click only opens a question, and the
 * request goes out when the player confirms. The role's ID and name are fixed when the button is
 * built.
 */
namespace Game;

/// <summary>The buttons of the menus that open on other players.</summary>
public static partial class PopButtonTabsManager
{
    public const string BUTTON_COLOR = ButtonColorMgr.BTN.YELLOW;

    private const int KickLabel = 506062;
    /// <summary>
    /// Used as a format string in which {0} is the role's name, like the two other questions.
    /// </summary>
    private const int KickQuestion = 506053;
    private const int CancelLabel = 505113;
    private const int Title = 621264;
    private const int LeaderLabel = 530515;
    private const int LeaderQuestion = 516105;
    private const int OutLabel = 516112;
    private const int OutQuestion = 516104;

    public static ButtonInfoData GetButtonData2GuildKick(long roleId, string roleName)
    {
        // One text serves as the button's label, the dialog's title and the label of the
        // confirming button. That is why this button doesn't go through AskAbout, which uses the
        // common title and passes no labels.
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

    /// <summary>Another member leads the team.</summary>
    public static ButtonInfoData GetButtonData2ChangeLeader(long roleId, string roleName) =>
        AskAbout(LeaderLabel, LeaderQuestion, roleName, () => TeamBasicManager.Instance.SendTeamChangeLeaderReq(roleId));

    /// <summary>The member has to go.</summary>
    public static ButtonInfoData GetButtonData2LeaveTeam(long roleID, string roleName) =>
        AskAbout(OutLabel, OutQuestion, roleName, () => TeamBasicManager.Instance.SendKickoffMemberReq(roleID));

    /// <summary>
    /// The null before follow is the action for cancelling, so a refusal sends nothing. The label
    /// is looked up when the button is built, the question at the click.
    /// </summary>
    private static ButtonInfoData AskAbout(int label, int question, string roleName, Action follow) => new()
    {
        buttonName = GameDataUtils.GetChineseContent(label),
        color = BUTTON_COLOR,
        onCall = () => DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            GameDataUtils.GetChineseContent(Title), string.Format(GameDataUtils.GetChineseContent(question), roleName), null, follow),
    };
}
