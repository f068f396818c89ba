namespace Game;

/// <summary>A button of a menu as its view model holds it.</summary>
public class OOButtonInfo2MVVM : ObservableObject
{
    public Action OnCallback;

    public SpriteRenderer ButtonBg { get; set => Set(ref field, value); }

    public string ButtonName { get; set => Set(ref field, value); }

    public bool IsShowRedPoint { get; set => Set(ref field, value); }

    public void OnClick() => OnCallback?.Invoke();

    public static class Names
    {
        public const string Attr_ButtonBg = nameof(ButtonBg);
        public const string Attr_ButtonName = nameof(ButtonName);
        public const string Attr_IsShowRedPoint = nameof(IsShowRedPoint);
        public const string Event_OnClick = nameof(OnClick);
    }
}

/// <summary>Shows an <see cref="OOButtonInfo2MVVM"/>.</summary>
public class ButtonInfo2MVVM : BaseUIBehaviour
{
    protected override void Awake() => AwakeBase(BindingContext.BindingContextMode.MockBinding, false);

    protected override void DataBinding()
    {
        BindSprite("Bg", OOButtonInfo2MVVM.Names.Attr_ButtonBg);
        BindText("Text", OOButtonInfo2MVVM.Names.Attr_ButtonName);
        BindVisible("RedPoint", OOButtonInfo2MVVM.Names.Attr_IsShowRedPoint);
    }

    protected override void EventsBinding() => BindClick(".", OOButtonInfo2MVVM.Names.Event_OnClick);
}
