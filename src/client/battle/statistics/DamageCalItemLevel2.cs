namespace Game;

/// <summary>A line with others below it, which a press shows and hides.</summary>
public class DamageCalItemLevel2 : DamageCalItemLevel3
{
    private SceneObject ImageOpen;
    private SceneObject ImageClose;

    /// <summary>Unfolds or folds it.</summary>
    public ButtonCustom BtnOpen { get; private set; }

    public override void SetUI(DamageCalModel model, float total)
    {
        base.SetUI(model, total);
        ImageOpen.SetActive(model.listChildren.Count > 0 && !model.open);
        ImageClose.SetActive(model.listChildren.Count > 0 && model.open);
    }

    protected override void InitUI()
    {
        base.InitUI();
        ImageOpen = FindTransform("ImageOpen").SceneObject;
        ImageClose = FindTransform("ImageClose").SceneObject;
        BtnOpen = FindComponent<ButtonCustom>("BtnOpen");
    }
}
