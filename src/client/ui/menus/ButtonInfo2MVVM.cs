/*
 * Pairs the state of one menu row with the behaviour that draws it: the bound properties feed the
 * background, label and red dot, and a click on the row's own object reaches OnCallback through
 * OnClick.
 */
using Names = Game.OOButtonInfo2MVVM.Names;

namespace Game;

/// <summary>An entry of a pop-up menu, as the menu shows it.</summary>
public partial class OOButtonInfo2MVVM : ObservableObject
{
    /// <summary>
    /// Read at the moment of the click, so it may be replaced at any time without a notification.
    /// </summary>
    public Action OnCallback;

    public SpriteRenderer? ButtonBg { get; set => Set(ref field, value); }

    public string ButtonName { get; set => Set(ref field, value); }

    public bool IsShowRedPoint { get; set => Set(ref field, value); }

    public void OnClick() => OnCallback?.Invoke();
}

public class ButtonInfo2MVVM : BaseUIBehaviour
{
    protected override void DataBinding()
    {
        BindSprite("Bg", Names.Attr_ButtonBg);
        BindText("Text", Names.Attr_ButtonName);
        BindVisible("RedPoint", Names.Attr_IsShowRedPoint);
    }

    protected override void EventsBinding() => BindClick(Name, Names.Event_OnClick);
}
