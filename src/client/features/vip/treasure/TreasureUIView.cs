/*
 * Binds the chest window to TreasureUIViewModel: texts, cost, level digits and the list of
 * contents, with a press on the open region going to OnClickOK.
 */
using Names = Game.TreasureUIViewModel.Names;

namespace Game;

/// <summary>The chest of a VIP level, before it is opened.</summary>
public class TreasureUIView : UIBase<TreasureUIView>
{
    protected override void DataBinding()
    {
        BindText("BtnOKText", Names.Attr_BtnOKText);
        BindText("ConsumeNum", Names.Attr_ConsumeNum);
        BindText("SpecialItemText", Names.Attr_SpecialItemText);
        BindSprite("ConsumeIcon", Names.Attr_ConsumeIcon);
        // The level is drawn as two pictures, tens and units.
        BindSprite("VIPLevel10", Names.Attr_VIPLevel10);
        BindSprite("VIPLevel1", Names.Attr_VIPLevel1);
        BindVisible("Consume", Names.Attr_ConsumeOn);
        BindList("ItemList", nameof(Item2Draw), Names.Attr_ObatinItems);
    }

    protected override void EventsBinding() => BindClick("OpenRegion", Names.Event_OnClickOK);
}
