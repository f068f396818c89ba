using GameData;

namespace Game;

public class BossBookPageBtn : BaseUIBehaviour
{
    private static readonly (Color Text, Color Edge) Lit = (Color.FromBytes(255, 250, 193), Color.FromBytes(150, 87, 0));
    private static readonly (Color Text, Color Edge) Unlit = (Color.FromBytes(107, 189, 233), Color.FromBytes(20, 40, 56));

    public void InitBtn(int page, Action clickCallback)
    {
        if (GameTables.Instance.Row<BMuLuFenYe>(page) is { } row)
        {
            SetText("BtnName", Words.Of(row.name));
        }
        FindComponent<ButtonCustom>("BtnPage").onClickCustom = _ => clickCallback();
    }

    public void SetSelect(bool isSelect)
    {
        FindComponent<ButtonCustom>("BtnPage").Enabled = !isSelect;
        ResourceManager.SetSprite(FindComponent<Image>("BtnPage"), ResourceManager.GetIconSprite(isSelect ? "bt_fenleianniu_1" : "bt_fenleianniu_2"));
        var name = FindComponent<Text>("BtnName");
        (name.Color, name.GetComponent<Outline>()!.EffectColor) = isSelect ? Lit : Unlit;
    }
}
