using Names = Game.AccessChannelUIViewModel.Names;

namespace Game;

public class AccessChannelUIView : UIBase<AccessChannelUIView>
{
    protected override void DataBinding()
    {
        Bind<ItemCellBinder>("Cell").ItemBinding.MemberName = Names.Attr_Item;
        BindText("ItemName", Names.Attr_ItemName);
        BindList("Channels", "AccessChannelUIItem", Names.Attr_AccessChannelUIItems);
    }

    /// <summary>However the player closes it, the one who opened it is told.</summary>
    protected override void OnClickMaskAction() => AccessChannelUIViewModel.Instance!.OnCloseBtnUp();
}

public class AccessChannelUIItem : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("ItemIcon", OOAccessChannelUIItem.Names.Attr_Icon);
        BindText("Title", OOAccessChannelUIItem.Names.Attr_Title);
        BindText("TitleDesc", OOAccessChannelUIItem.Names.Attr_TitleDesc);
    }

    protected override void EventsBinding() => BindClick(".", OOAccessChannelUIItem.Names.Event_OnChannelBtnUp);
}
