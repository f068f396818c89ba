namespace Game;

/// <summary>The player's role with certain wings, their name, and what can be done with them.</summary>
public class WingPreviewCell : BaseUIBehaviour
{
    private const int WingFashion = 3;

    public void Show(int wingModelId, string name, string condition = "")
    {
        if (EntityWorld.Instance.EntSelf is not { } self)
        {
            return;
        }
        var look = self.ExteriorUnit.Copy();
        look.WrapSetData(() =>
        {
            (look.WingID, look.IsHideWing) = (wingModelId, false);
            look.FashionIDs = look.FashionIDs.FindAll(static id => GameTables.Instance.Row<GameData.ShiZhuangXiTong>(id)?.kind != WingFashion);
        });
        FindComponent<DressedModel>("rawImage").Show(look);
        SetText("txtName", name);
        SetText("txtCondition", condition);
        ShowButton("btnGet", null);
        ShowButton("btnWear", null);
        ShowButton("btnUndress", null);
    }

    /// <param name="press">null hides it</param>
    public void ShowButton(string button, Action? press)
    {
        ShowPart(button, press != null);
        FindComponent<ButtonCustom>(button).onClickCustom = _ => press!();
    }
}
