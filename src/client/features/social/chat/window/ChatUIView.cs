using static Game.ChatUIViewModel;

namespace Game;

/// <summary>The chat at the left edge, a tab and a list for each channel. The small chat gives way to it.</summary>
public class ChatUIView : UIBase<ChatUIView>
{
    private static readonly (string Tab, string List, string Member)[] Channels =
    [
        ("ChannelAll", "CCV2World", Names.Attr_ChannelWorldOn),
        ("ChannelGuild", "CCV2Guild", Names.Attr_ChannelGuildOn),
        ("ChannelPrivate", "CCV2Private", Names.Attr_ChannelPrivateOn),
        ("ChannelSystem", "CCV2System", Names.Attr_ChannelSystemOn),
        ("ChannelTeam", "CCV2Team", Names.Attr_ChannelTeamOn),
        ("ChannelTeamOrg", "CCV2TeamOrg", Names.Attr_ChannelTeamOrgOn),
    ];

    protected override void DataBinding()
    {
        foreach (var (tab, list, member) in Channels)
        {
            BindToggle(tab, member).OffWhenDisable = false;
            BindVisible(list, member);
        }
        BindSwitch("BulletCurtainOn", Names.Attr_BulletCurtainOn, Names.Attr_BulletCurtainOnShow);
        BindSwitch("ChannelTipOn", Names.Attr_ChannelTipOn, Names.Attr_ChannelTipOnShow);
        BindSwitch("ChannelMaskOn", Names.Attr_ChannelMaskOn, Names.Attr_ChannelMaskOnShow);
        BindVisible("ChannelPrivateBadge", Names.Attr_ChannelPrivateBadge);
        BindVisible("ChatSend", Names.Attr_ChatSendOn);
        BindVisible("RegionSendSay", Names.Attr_IsSayOn);
        BindSprite("BtnSayBg", Names.Attr_BtnSayBg);
        BindInput("ChatSendInput", Names.Attr_SendContent);
        BindText("Placeholder", Names.Attr_ChatSendPlaceholder);
        BindText("ChatNoSendTip", Names.Attr_ChatNoSendTip);
        BindList("Items2Show", nameof(Item2Show), Names.Attr_ItemShows);
        BindVisible("Shown", Names.Attr_HasItemShows);
    }

    protected override void EventsBinding()
    {
        BindClick("BtnSend", Names.Event_OnBtnSendUp);
        BindClick("BtnSay", Names.Event_OnClickBtnSay);
        BindClick("BtnFriend", Names.Event_OnBtnFriendUp);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnClose", Close);
        On("BtnFace", () => OpenChoice("FaceUI"));
        On("BtnShow", () => OpenChoice("RevealPackUI"));
        FindComponent<InputField>("ChatSendInput").KeepsFocus = true;
        EventTriggerListener.Get(FindTransform("RegionSendSay").SceneObject).onDown = static _ => Speak();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
        UIManagerControl.Instance.HideUI("TaskDescUI");
        ChatTipUIViewModel.Show(false);
        if (MainTaskManager.Instance.AutoTaskId > 0)
        {
            MainTaskManager.Instance.StopToNPC(true);
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        ChatTipUIViewModel.Show(true);
    }

    private static void Speak()
    {
        if (NativeCallManager.Native_CheckPermissionRecordAudio())
        {
            UIManagerControl.Instance.OpenUI("ChatTalkTipUI", UINodesManager.MiddleUIRoot);
        }
    }

    private void OpenChoice(string view) => UIManagerControl.Instance.OpenUI(view, FindTransform("Choices"));

    private void BindSwitch(string widget, string member, string isThere)
    {
        BindToggle(widget, member).OffWhenDisable = false;
        BindVisible(widget, isThere);
    }
}
