using GameData;

namespace Game;

// What shines on the model of a great piece.
public static partial class EquipGlobal
{
    public static bool CheckCanShowEquipModel(int cfgId) => BodyOf(cfgId) is not null;

    /// <summary>Such a model can shine in the quality of the piece.</summary>
    public static bool CheckCanShowEquipFX(int cfgId) => GlowsOf(cfgId, BodyOf(cfgId)?.specialEfficiency).Any();

    /// <summary>-1 for models that never shine, 0 for pieces that aren't good enough.</summary>
    public static int GetEquipModelFXID(int cfgId, int gogokNum) => GetGlow(cfgId, BodyOf(cfgId)?.specialEfficiency, gogokNum);

    /// <summary>Of the piece in the other hand.</summary>
    public static int GetEquipModelFXID2(int cfgId, int gogokNum) => GetGlow(cfgId, BodyOf(cfgId)?.specialEfficiency2, gogokNum);

    /// <summary>How many attributes must be as good as they can be before a piece of a quality shines.</summary>
    public static int GetShowEquipModelFXNeedGogok(int color) => color is >= 4 and <= 6 ? color - 3 : 0;

    private static EquipBody? BodyOf(int cfgId) => Row<EquipBody>(Row<zZhuangBeiPeiZhiBiao>(cfgId)?.model ?? 0);

    private static int GetGlow(int cfgId, string? effects, int gogokNum)
    {
        if (string.IsNullOrEmpty(effects))
        {
            return -1;
        }
        return gogokNum >= GetShowEquipModelFXNeedGogok(Row<Items>(cfgId)?.color ?? 0) ? GlowsOf(cfgId, effects).FirstOrDefault() : 0;
    }

    /// <param name="effects">for each quality one: "4,901;5,902"</param>
    private static IEnumerable<int> GlowsOf(int cfgId, string? effects) =>
        from pair in (effects ?? "").Split(';')
        let parts = pair.Split(',')
        where parts.Length > 1 && GameDataUtils.ToNumber(parts[0]) == Row<Items>(cfgId)?.color
        select GameDataUtils.ToNumber(parts[1]);
}
