/*
 * Holds the state of one level button and ties it to the screen: the properties of OOVipBtn notify
 * the controls that VipBtn binds to them, and a click comes back through OnButtonClick to the
 * callback.
 */
namespace Game;

/// <summary>A level to look at; the others are grey.</summary>
public partial class OOVipBtn : ObservableObject
{
    public string BtnName { get; set => Set(ref field, value); } = "";

    public bool ImageGreyVisibility { get; set => Set(ref field, value); }

    /// <summary>A box of the level waits.</summary>
    public bool HasNews { get; set => Set(ref field, value); }

    public Action? callback { get; set; }

    /// <summary>
    /// Does nothing while no callback is set.
    /// </summary>
    public void OnButtonClick() => callback?.Invoke();
}

public class VipBtn : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindText("BtnText", OOVipBtn.Names.Attr_BtnName);
        BindVisible("ImageGrey", OOVipBtn.Names.Attr_ImageGreyVisibility);
        BindVisible("News", OOVipBtn.Names.Attr_HasNews);
    }

    protected override void EventsBinding() => BindClick(".", OOVipBtn.Names.Event_OnButtonClick);
}
