namespace Game;

/// <summary>A list of buttons in a frame, such as the private chats.</summary>
public class PopButtonsUIView : UIBase<PopButtonsUIView>
{
    protected override void DataBinding() => BindList("Privates", "ButtonInfo2Privates", PopButtonsViewModel.Names.Attr_ButtonInfos);
}
