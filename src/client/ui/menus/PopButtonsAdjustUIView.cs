/*
 * Draws the rows of ButtonInfos and takes its background height from PopButtonsAdjustUIViewModel,
 * which sits on the same object. Each enabling puts it last among its siblings, and an event of
 * UIManagerControl can hide it.
 */
namespace Game;

/// <summary>A menu of buttons beside what was touched, as high as its buttons.</summary>
public class PopButtonsAdjustUIView : UIBase<PopButtonsAdjustUIView>
{
    public void SetBackgroundHeight(float height) => FindComponent<RectTransform>("PrivatesScrollBg").SetSize(1, height);

    public void HidePopButtonsAdjustUI() => Show(false);

    protected override void DataBinding() => BindList("Privates", "ButtonInfo2Adjust", PopButtonsViewModel.Names.Attr_ButtonInfos);

    protected override void OnEnable()
    {
        base.OnEnable();
        SetAsLastSibling();
    }

    protected override void AddListeners() => Listen(UIManagerControl.EventNames.HidePopButtonsAdjustUI, HidePopButtonsAdjustUI);
}
