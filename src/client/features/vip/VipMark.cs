namespace Game;

/// <summary>Somebody's VIP level beside his name; nothing for who has none.</summary>
public class VipMark : BaseUIBehaviour
{
    public void Show(int level)
    {
        SceneObject.SetActive(level > 0);
        ShowPart("VIPLevel1", level > 9);
        ResourceManager.SetSprite(FindComponent<Image>("VIPLevel1"), GameDataUtils.GetNumIcon10(level, NumType.Yellow_light, false));
        ResourceManager.SetSprite(FindComponent<Image>("VIPLevel2"), GameDataUtils.GetNumIcon1(level, NumType.Yellow_light));
    }
}
