namespace Game;

/// <summary>A tab of the strip at the upper left of a view.</summary>
public class TopLeftTab : BaseUIBehaviour
{
    private Text TopLeftTabsImageName;
    private SceneObject TopLeftTabsImageFG;
    private int i = -1;
    private Action<int> clickCallback;
    private Action<bool> actionCallback;

    /// <param name="theActionCallback">told whether the tab is the chosen one now</param>
    public void SetData(int index, string name, Action<int> theClickCallback, Action<bool> theActionCallback)
    {
        AwakeSelf();
        i = index;
        TopLeftTabsImageName.Content = name;
        clickCallback = theClickCallback;
        actionCallback = theActionCallback;
    }

    public void SetClickState(bool isClick)
    {
        AwakeSelf();
        Utils.SetTransformZOn(TopLeftTabsImageFG.Transform, isClick);
        actionCallback?.Invoke(isClick);
    }

    protected override void Awake() => AwakeSelf();

    protected override void InitUI()
    {
        base.InitUI();
        TopLeftTabsImageName = FindComponent<Text>("TopLeftTabImageName");
        TopLeftTabsImageFG = FindTransform("TopLeftTabImageFG").SceneObject;
        FindComponent<ButtonCustom>("TopLeftTabImage").onClickCustom = OnClickBtn;
    }

    /// <summary>Views fill tabs that have never been shown.</summary>
    private void AwakeSelf() => AwakeBase(BindingContext.BindingContextMode.None, false);

    private void OnClickBtn(SceneObject go) => clickCallback?.Invoke(i);
}
