namespace Game;

public partial class LevelUpUIViewModel : RollingRowsViewModel
{
    public SpriteRenderer? FunctionName { get; set => Set(ref field, value); }

    /// <summary>Opens the view.</summary>
    public static void ShowActorUpgrade(List<LevelUpUnitData> units)
    {
        if (UIManagerControl.Instance.OpenUI("LevelUpUI", UINodesManager.TopUIRoot) is { } view)
        {
            var model = view.GetComponent<LevelUpUIViewModel>()!;
            model.FunctionName = ResourceManager.GetIconSprite("font_gongxishengji");
            model.SetUpgradeUnits(units);
        }
    }
}
