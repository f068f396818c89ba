using Package;

namespace Game;

/// <summary>A hole of a piece of equipment with its gem, or with what opens it.</summary>
public class GemHole : Behaviour
{
    private const int OpensText = 621001;

    public Image frame;
    public Image icon;
    public Text caption;
    public SceneObject badge;

    public void Show(EquipLibType.ELT part, int hole)
    {
        var gem = GemGlobal.GetGemInfo(part, hole);
        ResourceManager.SetSprite(frame, GemGlobal.GetGemItemFrameSprite(part, hole));
        ResourceManager.SetSprite(icon, gem switch
        {
            null => ResourceManager.GetIconSprite("jewel_box_suo"),
            { typeId: < 1 } => ResourceManagerBase.GetNullSprite(),
            _ => GameDataUtils.GetItemIcon(BackpackManager.Instance.GetItem(gem.typeId)),
        });
        caption.Content = gem switch
        {
            null => LockText(part, hole),
            { typeId: < 1 } => "",
            _ => GameDataUtils.GetItemName(gem.typeId),
        };
        badge.SetActive(GemGlobal.IsCanWearGem(part, hole));
    }

    public static string LockText(EquipLibType.ELT part, int hole) =>
        Words.Of(OpensText, GemGlobal.GetSlotUnlockRequireBatchLv(part, hole));
}
