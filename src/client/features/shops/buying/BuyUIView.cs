using Names = Game.BuyUIViewModel.Names;

namespace Game;

public class BuyUIView : UIBase<BuyUIView>
{
    protected override void DataBinding()
    {
        BindText("titleName", Names.Attr_TitleName);
        BindText("ItemName", Names.Attr_ItemName);
        BindText("ItemDesc", Names.Attr_ItemDesc);
        BindText("BuyCount", Names.Attr_BuyCount);
        BindText("ItemNum", Names.Attr_ItemNumName);
        BindText("ItemOwn", Names.Attr_ItemOwn);
        BindText("ItemProfessionName", Names.Attr_ItemProfessionName);
        BindText("ItemProfession", Names.Attr_ItemProfession);
        BindText("ItemFightingName", Names.Attr_ItemFightingName);
        BindText("ItemFighting", Names.Attr_ItemFighting);
        BindText("attackTxtNum", Names.Attr_AttackTxtNum);
        BindText("sanbiTxtNum", Names.Attr_DodgeTxtNum);
        BindText("defendTxtNum", Names.Attr_DefenceTxtNum);
        BindText("CostNum", Names.Attr_CostNum);
        BindText("BtnOKName", Names.Attr_BtnOKName);
        BindSprite("ItemFrame", Names.Attr_ItemFrame);
        BindSprite("ItemIcon", Names.Attr_ItemIcon);
        BindSprite("CostIcon", Names.Attr_CostIcon);
        BindVisible("AttrTxt", Names.Attr_AttrTxtVisible);
        BindVisible("attackTxtNum", Names.Attr_AttackVisible);
        BindVisible("sanbiTxtNum", Names.Attr_DodgeVisible);
        BindVisible("defendTxtNum", Names.Attr_DefenceVisible);
        BindVisible("InputFieldRegion", Names.Attr_BuyNumberAdjustOn);
        BindInput("InputField", Names.Attr_Input).SetContentType(ContentType.IntegerNumber);
    }

    protected override void EventsBinding()
    {
        BindClick("BtnAdd", Names.Event_OnBtnAddClick).EnabledBinding.MemberName = Names.Attr_BtnAddEnable;
        BindClick("BtnMinuse", Names.Event_OnBtnMinuseClick).EnabledBinding.MemberName = Names.Attr_BtnMinuseEnable;
        BindClick("BtnOK", Names.Event_OnBtnOKClick);
    }
}
