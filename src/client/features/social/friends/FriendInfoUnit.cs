using Names = Game.OOFriendInfoUnit.Names;

namespace Game;

public class FriendInfoUnit : LeavingRow
{
    protected override void DataBinding()
    {
        BindSprite("FriendIcon", Names.Attr_FriendIcon).HSVBinding.MemberName = Names.Attr_FriendIconHSV;
        BindVisible("Vip", Names.Attr_HasVip);
        BindSprite("VIPLevel1", Names.Attr_VIPLevel1).SetLayoutIgnoreWhenEmpty = true;
        BindSprite("VIPLevel2", Names.Attr_VIPLevel2);
        BindText("LevelValue", Names.Attr_Level);
        BindText("FriendName", Names.Attr_FriendName);
        BindText("BattlePowerValue", Names.Attr_BattlePower);
        BindVisible("CheckBtn", Names.Attr_BtnCheckVisibility);
        BindVisible("ChatBtn", Names.Attr_BtnChatVisibility);
        BindVisible("AgreeBtn", Names.Attr_BtnAgreeVisibility);
        BindVisible("RefuseBtn", Names.Attr_BtnRefuseVisibility);
        BindVisible("RemoveBtn", Names.Attr_BtnRemoveVisibility);
        Bind<UtilsBinder>("BtnTops").Set2ParentPositionBinding.MemberName = Names.Attr_BtnTopsTransform;
        BindLeaving(Names.Attr_CallAction);
    }

    protected override void EventsBinding()
    {
        BindClick("Row", Names.Event_OnBtnUp);
        BindClick("CheckBtn", Names.Event_OnBtnCheck);
        BindClick("ChatBtn", Names.Event_OnBtnChat).EnabledBinding.MemberName = Names.Attr_BtnChatEnable;
        BindClick("AgreeBtn", Names.Event_OnBtnAgree);
        BindClick("RefuseBtn", Names.Event_OnBtnRefuse);
        BindClick("RemoveBtn", Names.Event_OnBtnRemove);
    }
}
