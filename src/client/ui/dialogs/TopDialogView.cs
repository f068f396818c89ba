namespace Game;

/// <summary>The view of a question that stands above every other.</summary>
public abstract class TopDialogView<T> : DialogView<T> where T : TopDialogView<T>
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
