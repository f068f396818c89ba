using GameData;

namespace Game;

/// <summary>The frames of pets, by what they have grown to.</summary>
public partial class PetManager
{
    public static SpriteRenderer? GetPetFrame01(int upgrade_level) => GameTables.Instance.Row<PetConversion>(upgrade_level) is { } row
        ? GameDataUtils.GetItemFrameByColor(row.frameQY)
        : ResourceManagerBase.GetNullSprite();

    /// <summary>What lies around the first.</summary>
    public static SpriteRenderer? GetPetFrame02(int upgrade_level) => GameTables.Instance.Row<PetConversion>(upgrade_level) is { } row
        ? GameDataUtils.GetIcon(row.frameID)
        : ResourceManagerBase.GetNullSprite();
}
