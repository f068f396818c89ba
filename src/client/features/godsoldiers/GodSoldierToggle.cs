using GameData;
using Package;

namespace Game;

/// <summary>One of the divine arms, to choose.</summary>
public class GodSoldierToggle : BaseUIBehaviour, IChoice
{
    public bool Selected
    {
        set => ShowPart("Select", value);
    }

    public static string NameOf(GodWeaponInfo soldier) => Words.Of(GameTables.Instance.Row<SShenBingPeiZhi>(soldier.Type)?.name ?? 0);

    public void SetData(GodWeaponInfo data)
    {
        SetText("Text", NameOf(data));
        SetText("txLevel", "Lv" + data.gLevel);
        ResourceManager.SetSprite(FindComponent<Image>("Face"), ResourceManager.GetIconSprite("shenbing_" + data.Type));
        ShowPart("txLevel", data.isOpen);
        ShowPart("txLock", !data.isOpen);
        ShowPart("RedPoint", GodSoldierManager.Instance.CheckMaterialById(data.Type));
    }
}
