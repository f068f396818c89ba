using GameData;

namespace Game;

/// <summary>The player's role with certain wings, their name, and what can be done with them.</summary>
public class WingPreviewCell : BaseUIBehaviour
{
    public void Show(int wingModelId, string name, string condition = "")
    {
        if (EntityWorld.Instance.EntSelf is { } self)
        {
            FindComponent<DressedModel>("rawImage").Show(self.ExteriorUnit.WithWing(wingModelId));
        }
        SetText("txtName", name);
        SetText("txtCondition", condition);
        ShowButton("btnGet", null);
        ShowButton("btnWear", null);
        ShowButton("btnUndress", null);
    }

    /// <summary>Leads to where the fragments are. Wings that are only lent have none.</summary>
    public void ShowWay(wings row) => ShowButton(
        "btnGet",
        row.activation.Count == 0 ? null : () => LinkNavigationManager.ItemNotEnoughToLink(row.activation[0].key, true, null, true));

    /// <param name="press">null hides it</param>
    public void ShowButton(string button, Action? press)
    {
        ShowPart(button, press != null);
        FindComponent<ButtonCustom>(button).onClickCustom = _ => press!();
    }
}
