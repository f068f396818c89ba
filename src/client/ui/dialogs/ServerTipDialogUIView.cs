namespace Game;

public class ServerTipDialogUIView : DialogView<ServerTipDialogUIView>
{
    protected override void DataBinding()
    {
        base.DataBinding();
        BindItem();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        WaitUI.CloseUI(0);
    }
}
