namespace Game;

/// <summary>A piece that would help, with a tick on it when the role wears one as good.</summary>
public class GodWeaponEquipItem : BaseUIBehaviour
{
    public void SetItem(int itemId, bool isHave)
    {
        GetComponentInChildren<ItemCell>()!.Show(itemId);
        ShowPart("Have", isHave);
        On("Touch", () => ItemTipUIViewModel.ShowItem(itemId));
    }
}
