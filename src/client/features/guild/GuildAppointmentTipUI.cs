/*
 * Lets the player choose a new title for one guild member. Refresh has to name the member first;
 * until then the buttons do nothing. Each button goes through Appoint, which checks the player's
 * privilege, asks first if the chair is handed over, and then sends the request and closes.
 */
using Package;
using static Package.MemberTitleType;

namespace Game;

/// <summary>Gives a member another title.</summary>
public class GuildAppointmentTipUI : UIBase<GuildAppointmentTipUI>
{
    private const int NowText = 530301;
    private const int HandOverTitle = 530307;
    private const int HandOverQuestion = 530300;

    /// <summary>
    /// Ties each button to its label, the title it gives and the privilege it takes. Making
    /// somebody a normal member takes the same privilege as making a manager.
    /// </summary>
    private static readonly (string Button, string Label, MTT Title, GuildPrivilegeState Privilege)[] Titles =
    [
        ("GuildChairman", "ChairmanText", MTT.Chairman, GuildPrivilegeState.AppointmenOfChairman),
        ("GuildViceChairman", "ViceChairmanText", MTT.ViceChairman, GuildPrivilegeState.AppointmenOfViceChairman),
        ("GuildManager", "ManagerText", MTT.Manager, GuildPrivilegeState.AppointmenOfManager),
        ("GuildNormal", "NormalText", MTT.Normal, GuildPrivilegeState.AppointmenOfManager),
    ];

    private MemberInfo? memberInfo;

    public void Refresh(long roleID)
    {
        memberInfo = GuildManager.Instance.GetMember(roleID);
        // A member without a title can still be appointed, but the name line keeps its former
        // text. Of several titles the first is shown.
        if (memberInfo is { title: [var title, ..] } member)
        {
            SetText("name", $"[{member.name}]{Words.Of(NowText)}{GuildManager.GetTitleName(title)}");
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        foreach (var (button, label, title, privilege) in Titles)
        {
            SetText(label, GuildManager.GetTitleName(title));
            On(button, () => Appoint(title, privilege));
        }
    }

    protected override void AddListeners() => Listen(EventNames.OnDissolveGuildRes, Close);

    private void Appoint(MTT title, GuildPrivilegeState privilege)
    {
        if (memberInfo is not { } member)
        {
            return;
        }
        // Checked at the press and before the question, so nobody is asked to confirm what would
        // be turned down.
        if (!GuildManager.Instance.CheckMemberHasPrivilege(privilege))
        {
            Toast.Show(GuildManager.GetTipContentByKey("authority"));
        }
        else if (title == MTT.Chairman)
        {
            Dialog.Ask(Words.Of(HandOverQuestion, member.name.Plain()), Send, title: HandOverTitle);
        }
        else
        {
            Send();
        }

        // Keeps the member and title of the press, so a Refresh for somebody else while the
        // question is open doesn't change who is appointed. The view closes without waiting for
        // the reply.
        void Send()
        {
            GuildManager.Instance.SendAppointMemberReq(member.roleId, title);
            Close();
        }
    }
}
