namespace Game;

/// <summary>A blessing of the whole fight, as a small sign with what can be done about it.</summary>
public class GlobalBuffUI : BaseUIBehaviour
{
    private Action? clickCallback;

    /// <param name="icon">as <paramref name="name"/>, by its number</param>
    public void SetData(int icon, string flagText, int name, Action? callback)
    {
        ResourceManager.SetSprite(FindComponent<Image>("GlobalBuffUIIconFG"), GameDataUtils.GetIcon(icon));
        FindComponent<Text>("GlobalBuffUIIconFlagText").Content = flagText;
        FindComponent<Text>("GlobalBuffUIName").Content = Words.Of(name);
        clickCallback = callback;
    }

    protected override void InitUI()
    {
        base.InitUI();
        FindComponent<ButtonCustom>("GlobalBuffUIIcon").onClickCustom = _ => clickCallback?.Invoke();
    }
}
