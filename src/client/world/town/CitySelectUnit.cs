using GameData;

namespace Game;

/// <summary>A town on the map of the world.</summary>
public class CitySelectUnit : BaseUIBehaviour
{
    public void SetData(ZhuChengPeiZhi row, Action<int> onClick)
    {
        ResourceManager.SetSprite(FindComponent<Image>("CitySelectUnitIcon"), GameDataUtils.GetIcon(row.mainSenceIcon));
        FindComponent<Text>("CityName").Content = Words.Of(row.name);
        FindComponent<ButtonCustom>("CitySelectUnitBtn").onClickCustom = _ => onClick(row.scene);
    }

    public void SetCurrent(bool isCurrent) => FindTransform("CitySelectUnitCurrentFlag").SceneObject.SetActive(isCurrent);
}
