using GameData;
using Package;

namespace Game;

/// <summary>Lies over a name within a text and underlines it. A press follows the link.</summary>
public class Button2Touch : Behaviour
{
    /// <summary>A row of links that invites into a team.</summary>
    private const int Invitation = 2;

    private Image m_underline;
    private DetailInfo? m_detailInfo;
    private ChatManager.ChatInfo? m_chatInfo;
    private Action? m_action2Click;

    /// <param name="chatInfo">where the link stands; null outside of the chat</param>
    /// <param name="callback">in place of the link</param>
    public void SetButton2Touch(ChatManager.ChatInfo? chatInfo, Transform parent, DetailInfo? detailInfo, Action? callback)
    {
        (m_chatInfo, m_detailInfo, m_action2Click) = (chatInfo, detailInfo, callback);
        ViewTools.ResetTransform(SceneObject, parent);
    }

    /// <param name="showItemColor">a thing is underlined in the colour of its quality</param>
    public void Underline(float button_width, float button_height, bool showItemColor)
    {
        ((RectTransform)Transform).SizeDelta = new Vector2(button_width, button_height);
        var color = m_detailInfo switch
        {
            { type: DetailType.DT.Interface } => TextColorMgr.RGB.A5,
            { type: DetailType.DT.Equipment } thing when showItemColor && GameTables.Instance.Row<Items>(thing.cfgId) is { } item => item.color,
            _ => TextColorMgr.RGB.A2,
        };
        m_underline.Color = TextColorMgr.RGB.GetColor(color);
    }

    protected override void Awake()
    {
        m_underline = Transform.Find("Line")!.GetComponent<Image>()!;
        GetComponent<ButtonCustom>()!.onClickCustom = _ => OnButtonClick();
    }

    private void OnButtonClick()
    {
        if (m_action2Click != null)
        {
            m_action2Click();
        }
        else if (m_detailInfo != null)
        {
            OnClickLink(m_detailInfo);
        }
    }

    private void OnClickLink(DetailInfo detailInfo)
    {
        switch (detailInfo.type)
        {
            case DetailType.DT.Equipment:
                ItemTipUIViewModel.ShowItem(detailInfo.cfgId);
                break;
            case DetailType.DT.Role:
                ChatManager.Instance.OnClickRole(detailInfo.id, detailInfo.label, Transform);
                break;
            case DetailType.DT.UI when LinkNavigationManager.BroadcastLink(detailInfo.cfgId):
                UIManagerControl.Instance.HideUI("ChatUI");
                break;
            case DetailType.DT.Interface when GameTables.Instance.Row<GuangBoLianJie>(detailInfo.cfgId) is { @interface: Invitation }:
                WorldInviteInterface(detailInfo);
                break;
        }
    }

    /// <summary>Somebody has called for members: the answer goes to the one who stands in the same message.</summary>
    private void WorldInviteInterface(DetailInfo detailInfo)
    {
        if (m_chatInfo != null && SystemOpenManager.IsSystemClickOpen(SystemID.TownTeam, 0, true))
        {
            var caller = m_chatInfo.items.Find(static item => item.type == DetailType.DT.Role);
            TeamBasicManager.Instance.HandleWorldInvite(caller?.id ?? detailInfo.id, caller?.label ?? "", (int)detailInfo.num, detailInfo.label);
        }
    }
}
