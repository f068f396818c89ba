namespace Game;

public partial class ChangeCareerSuccessUIViewModel : RollingRowsViewModel
{
    public SpriteRenderer? CareerName { get; set => Set(ref field, value); }

    /// <summary>Opens the view for the career that the role has now.</summary>
    public static void ShowChangeCareer(List<LevelUpUnitData> units)
    {
        if (UIManagerControl.Instance.OpenUI("ChangeCareerSuccessUI", UINodesManager.TopUIRoot) is { } view)
        {
            var model = view.GetComponent<ChangeCareerSuccessUIViewModel>()!;
            model.CareerName = UIUtils.GetRoleSelfName();
            model.SetUpgradeUnits(units);
        }
    }
}
