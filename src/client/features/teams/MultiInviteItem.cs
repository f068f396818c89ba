using Package;

namespace Game;

/// <summary>Somebody who can be invited. Who has been asked is left alone for some seconds, which the button counts.</summary>
public class MultiInviteItem : BaseUIBehaviour
{
    private const int InviteText = 530377;
    private const int HelpsText = 296510102;
    private const int Millisecond = 1000;

    private Text caption;
    private InviteData role;
    private bool bOffLine;

    /// <summary>Seconds until the role can be asked again.</summary>
    private float rest;
    private int second;

    public void UpdateRow(InviteData row, bool OffLine)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        (role, bOffLine) = (row, OffLine);
        var member = row.role;
        ResourceManager.SetSprite(FindComponent<Image>("headIcon"), UIUtils.GetRoleSmallIcon((int)member.career));
        SetText("roleName", member.name);
        SetText("level", "Lv." + member.level);
        SetText("fightValue", member.fighting.ToString());
        SetText("friendshipValue", member.friendshipValue.ToString());
        FindComponent<VipMark>("Vip").Show(member.vipLv);
        SetText("inviteTimes", OffLine ? Words.Of(HelpsText, member.assistableCount) : "");
        InitCdTime(row.cdTime);
    }

    /// <param name="remainingTime">milliseconds</param>
    public void InitCdTime(int remainingTime)
    {
        rest = (float)remainingTime / Millisecond;
        Enable("InviteButton", rest <= 0);
        ShowRest();
    }

    protected override void InitUI()
    {
        base.InitUI();
        caption = FindComponent<Text>("InviteText");
        On("InviteButton", OnClickInvite);
    }

    protected override void AddListeners() => Listen<InviteRoleRes>(EventNames.MultiInviteItemUpdate, OnUpdteItemInvited);

    protected override void Update()
    {
        base.Update();
        if (rest <= 0)
        {
            return;
        }
        rest -= FrameClock.UnscaledDeltaTime;
        if (rest <= 0)
        {
            TeamBasicManager.Instance.RemoveRoleCd(role.role.roleId);
            InitCdTime(0);
        }
        else if ((int)Math.Ceiling(rest) != second)
        {
            ShowRest();
        }
    }

    private void OnClickInvite()
    {
        if (!TeamBasicManager.Instance.IsHaveTeam())
        {
            return;
        }
        if (bOffLine)
        {
            TeamBasicManager.Instance.SendInviteOffLinePartnerReq(role.role.roleId);
        }
        else
        {
            TeamBasicManager.Instance.SendInvitePartnerReq(role.role.roleId);
        }
    }

    private void OnUpdteItemInvited(InviteRoleRes Invite)
    {
        if (role.role?.roleId == Invite.roleId && rest <= 0)
        {
            TeamBasicManager.Instance.AddTime(Invite.roleId, Invite.cdTime * Millisecond);
            InitCdTime(Invite.cdTime * Millisecond);
        }
    }

    private void ShowRest()
    {
        second = (int)Math.Ceiling(rest);
        caption.Content = second < 1 ? Words.Of(InviteText) : second.ToString();
    }
}
