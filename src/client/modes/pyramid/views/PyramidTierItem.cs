using GameData;

namespace Game;

/// <summary>What one of the first places brings; a press shows it.</summary>
public class PyramidTierItem : BaseUIBehaviour
{
    public void Show(LuanDouPaiMingJiangLi row, Action press)
    {
        ResourceManager.SetSprite(FindComponent<Image>("RewardIcon"), GameDataUtils.GetIcon(row.icon));
        SetText("RewardTypeDesc", Words.Of(row.name));
        FindComponent<ButtonCustom>("Tier").onClickCustom = _ => press();
    }
}
