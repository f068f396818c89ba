namespace Game;

/// <summary>Somebody's place before a boss of the whole server.</summary>
public class WorldBossUIRankUnit : BaseUIBehaviour
{
    private const int RankText = 7000008;
    private const int DamageText = 7000009;
    private const int ShareText = 7000028;

    public void SetData(int rank, string name, long damage, int percentage)
    {
        SetText("WorldBossUIRankUnitRank", Words.Of(RankText, rank));
        SetText("WorldBossUIRankUnitName", name);
        SetText("WorldBossUIRankUnitDamage", Words.Of(DamageText, AttrUtility.GetAttrValueDisplay(AttrType.Hp, damage)));
        SetText("WorldBossUIRankUnitDamagePercentage", Words.Of(ShareText, Math.Clamp(percentage, 0, 100)));
    }
}
