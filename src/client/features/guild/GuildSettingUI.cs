using Package;

namespace Game;

/// <summary>Who may come into the guild, and what it says of itself. Its chairman can end it here.</summary>
public class GuildSettingUI : UIBase<GuildSettingUI>
{
    private const int NothingChangedText = 530309;
    private const int ForbiddenWordText = 515026;
    private const int LevelWord = 530284;

    private InputField inputField;
    private Dropdown lowestLevel;
    private List<int> joinLvMinList;

    /// <summary>Whoever fits comes in without being looked at.</summary>
    private bool isSelected;

    private static GuildManager Guild => GuildManager.Instance;

    protected override void InitUI()
    {
        base.InitUI();
        joinLvMinList = GuildManager.NumbersOf("Level Limits");
        inputField = FindComponent<InputField>("InputField");
        inputField.LineType = Engine.LineType.MultiLineSubmit;
        inputField.CharacterLimit = GuildManager.NumberOf("manifesto");
        lowestLevel = FindComponent<Dropdown>("LowestLevel");
        On("BtnSettingInvite", () => ShowPart("BtnSettingSelect", isSelected = !isSelected));
        On("sureBtn", OnClickSure);
        On("quitBtn", OnClickQuit);
    }

    protected override void AddListeners() => Listen(EventNames.OnDissolveGuildRes, Close);

    protected override void UpdateDataUI()
    {
        if (Guild.MyGuildInviteSetting is not { } setting || Guild.MyGuildnfo is not { } guild)
        {
            return;
        }
        ShowPart("BtnSettingSelect", isSelected = !setting.verify);
        lowestLevel.SetOptions([.. joinLvMinList.Select(static level => level + Words.Of(LevelWord))]);
        lowestLevel.Value = Math.Max(0, joinLvMinList.IndexOf(setting.roleMinLv));
        inputField.Text = guild.notice;
        ShowPart("quitBtn", Guild.CheckMemberHasPrivilege(GuildPrivilegeState.DissolveGuild));
    }

    private void OnClickSure()
    {
        if (Guild.MyGuildInviteSetting is not { } setting)
        {
            return;
        }
        var (level, notice) = (joinLvMinList[lowestLevel.Value], inputField.Text);
        if (isSelected != setting.verify && level == setting.roleMinLv && notice == Guild.MyGuildnfo?.notice)
        {
            Toast.Show(NothingChangedText);
        }
        else if (WordFilter.filter(notice, out _, true))
        {
            Toast.Show(ForbiddenWordText);
        }
        else
        {
            Guild.SendInviteSettingReq(level, !isSelected, notice);
            Close();
        }
    }

    private void OnClickQuit()
    {
        if (Guild.MyMemberInfo is { title: [MemberTitleType.MTT.Chairman, ..] })
        {
            Dialog.Ask(GuildManager.GetTipContentByKey("disband"), Guild.SendDissolveGuildReq);
        }
    }
}
