using Package;

namespace Game;

/// <summary>Somebody who wants to join the team.</summary>
public class TeamApplicationItem : BaseUIBehaviour
{
    private MemberResume? memberInfo;

    public void RefreshUI(MemberResume? memberInfo)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        this.memberInfo = memberInfo;
        if (memberInfo is not { } member)
        {
            return;
        }
        FindComponent<Text>("level").Content = member.level.ToString();
        FindComponent<Text>("name").Content = member.name;
        FindComponent<Text>("fighting").Content = member.fighting.ToString();
        ResourceManager.SetSprite(FindComponent<Image>("ImageIcon"), UIUtils.GetRoleSmallIcon((int)member.career));
        FindComponent<VipMark>("Vip").Show(member.vipLv);
    }

    public void OnClickAccept() => Answer(true);

    public void OnClickRefuse() => Answer(false);

    protected override void InitUI()
    {
        base.InitUI();
        OnSingle("BtnAccept", OnClickAccept);
        OnSingle("BtnRefuse", OnClickRefuse);
    }

    /// <summary>It goes from the list when the server has heard.</summary>
    private void Answer(bool isAccepted)
    {
        if (memberInfo is { } member)
        {
            TeamBasicManager.Instance.SendLeaderProcessAppointReq(member.roleId, isAccepted);
        }
    }
}
