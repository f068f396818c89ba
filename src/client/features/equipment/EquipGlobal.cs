using GameData;

namespace Game;

/// <summary>Questions about equipment that many views ask.</summary>
public static partial class EquipGlobal
{
    /// <summary>The positions that an enchantment can go on, by name.</summary>
    public static string GetCanEnchantmentPosDesc(int itemID) =>
        DataReader<FuMoDaoJuShuXing>.Contains(itemID)
            ? string.Join("、", DataReader<FuMoDaoJuShuXing>.Get(itemID).position.Where(position => position is >= 0 and <= 10).Select(PositionName))
            : "";

    private static string PositionName(int position) => GameDataUtils.GetChineseContent(position == 0 ? 530248 : 14000 + position);
}
