using Package;

namespace Game;

/// <summary>A place for somebody who comes along: empty it leads to the list of who could.</summary>
public class AssistCombatUnit : BaseUIBehaviour
{
    private const int InviteText = 19052615;
    private const int LevelText = 19052616;

    private int m_Index;

    /// <summary>The place that the last invitation was for.</summary>
    public static int CurrentIndex { get; private set; } = -1;

    public bool IsEmpty => Partner == null;

    /// <summary>Who has taken the place.</summary>
    public MemberResume? Partner { get; private set; }

    public void SetUnit(int index)
    {
        m_Index = index;
        SetHeadInfo(null);
    }

    /// <param name="member">null makes the place free</param>
    public void SetHeadInfo(MemberResume? member)
    {
        Partner = member;
        FindComponent<ButtonCustom>("HeadIcon").Enabled = IsEmpty;
        ShowPart("Mark", !IsEmpty);
        ShowPart("NameRoot", !IsEmpty);
        var face = FindComponent<Image>("Face");
        if (member == null)
        {
            SetText("LvLabel", Words.Of(InviteText));
            ResourceManager.SetIconSprite(face, "d_bgadd_01");
            return;
        }
        SetText("Name", member.name);
        SetText("LvLabel", Words.Of(LevelText, member.level, member.fighting));
        ResourceManager.SetSprite(face, UIUtils.GetRoleSmallIcon((int)member.career));
        FindComponent<VipMark>("Vip").Show(member.vipLv);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("HeadIcon", OnClickBtn);
    }

    private void OnClickBtn()
    {
        CurrentIndex = m_Index;
        MultiInviteListUI.Open();
    }
}
