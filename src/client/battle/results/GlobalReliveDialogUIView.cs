namespace Game;

public class GlobalReliveDialogUIView : DialogView<GlobalReliveDialogUIView>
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
