using Package;

namespace Game;

/// <summary>Somebody who is away, and what he has learnt since.</summary>
public class PlunderContentItem : BaseUIBehaviour
{
    private const string GRAY_BTN = "button_gray_1";
    private const string YELLOW_BTN = "new_button_01";

    private const int RobText = 530556;
    private const int DoneText = 100000066;
    private const int AwayText = 330020;
    private const int LearntText = 100000067;
    private const int LevelText = 330025;

    private CanGrabInfo? m_info;
    private Action<CanGrabInfo>? m_action;

    /// <param name="action">what the button does with him</param>
    public void SetItem(CanGrabInfo info, Action<CanGrabInfo> action)
    {
        (m_info, m_action) = (info, action);
        ResourceManager.SetSprite(FindComponent<Image>("HeadIcon"), UIUtils.GetRoleSmallIcon(info.roleType));
        SetText("Name", info.roleName);
        SetText("Level", Words.Of(LevelText, info.roleLv));
        if (info.offlineTime >= 0)
        {
            SetText("TimespanValue", TimeConverter.GetTime(info.offlineTime, TimeFormat.HHMMSS));
            SetText("ExpValue", AttrUtility.GetAttrValueDisplay(GameData.AttrType.Exp, info.offlineExp));
        }
        OnStateUpdate(info.grabFlag);
    }

    public void OnStateUpdate(bool isplundered)
    {
        m_info?.grabFlag = isplundered;
        SetText("BtnName", Words.Of(isplundered ? DoneText : RobText));
        Enable("PlunderBtn", !isplundered);
        ResourceManager.SetIconSprite(FindComponent<Image>("PlunderBtn"), isplundered ? GRAY_BTN : YELLOW_BTN);
    }

    protected override void InitUI()
    {
        base.InitUI();
        SetText("TimespanLabel", Words.Of(AwayText));
        SetText("ExpLabel", Words.Of(LearntText));
        On("PlunderBtn", () => m_action?.Invoke(m_info!));
        On("HeadFrame", () => FriendManager.Instance.SendFindBuddy(m_info!.roleId));
    }
}
