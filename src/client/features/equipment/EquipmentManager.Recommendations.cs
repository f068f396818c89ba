using GameData;
using Package;

namespace Game;

// Better pieces than those worn, for the town to propose.
public partial class EquipmentManager
{
    /// <summary>The town may propose them.</summary>
    public bool ShowRecommendTip { get; set; }

    /// <summary>For each part that wears something weaker, the best piece that the role could wear.</summary>
    public Dictionary<int, long> RecommendDic { get; } = [];

    public static bool CanWear(zZhuangBeiPeiZhiBiao row) =>
        EntityWorld.Instance.EntSelf is { } self
        && self.Lv >= row.level
        && (row.occupation == 0 || row.occupation == self.TypeID)
        && RankUpChangeManager.Instance.CurRank >= row.advancedStep;

    public void CheckRecommend() => Recommend([.. Enumerable.Range(1, EquipAllPosNum)]);

    public void CheckCanRecommendByPos(EquipLibType.ELT position) => Recommend((int)position);

    /// <summary>Whether a better piece could be worn there.</summary>
    public bool CheckCanChangeEquip(EquipLibType.ELT position) => FindBetter(position) is not null;

    public bool CheckCanChangeEquipAllPos() => AnyPart(CheckCanChangeEquip);

    public void CheckCanShowPromoteWay() => StrongerManager.Instance.UpdatePromoteWayDic((int)PromoteWayType.EquipCanChange, CheckCanChangeEquipAllPos());

    /// <summary>The town's card is laid once for all of them.</summary>
    private void Recommend(params ReadOnlySpan<int> positions)
    {
        if (!SystemOpenManager.IsSystemOn(SystemID.EquipRecommend))
        {
            return;
        }
        foreach (var position in positions)
        {
            if (FindBetter((EquipLibType.ELT)position) is not { } better)
            {
                RecommendDic.Remove(position);
            }
            else if (RecommendDic.GetValueOrDefault(position) != better.equipId)
            {
                RecommendDic[position] = better.equipId;
                ShowRecommendTip = true;
            }
        }
        if (ShowRecommendTip)
        {
            EventDispatcher.Broadcast(EventNames.UpdateEquipRecommend);
        }
    }

    /// <summary>The strongest of those that are stronger than what is worn. Null where nothing is worn.</summary>
    private EquipSimpleInfo? FindBetter(EquipLibType.ELT position)
    {
        if (GetLib(position) is not { } part || GetWorn(part) is not { } worn)
        {
            return null;
        }
        EquipSimpleInfo? best = null;
        var most = GetEquipFightingByEquipID(worn.equipId);
        foreach (var piece in part.equips)
        {
            if (GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is { } row && CanWear(row)
                && GetEquipFightingByEquipID(piece.equipId) is var power && power > most)
            {
                (best, most) = (piece, power);
            }
        }
        return best;
    }

    private static bool AnyPart(Func<EquipLibType.ELT, bool> check) => Enumerable.Range(1, EquipAllPosNum).Any(part => check((EquipLibType.ELT)part));

    private void OnRoleLevelUp()
    {
        if (SystemOpenManager.IsSystemOn(SystemID.EquipRecommend))
        {
            CheckRecommend();
        }
        else
        {
            RecommendDic.Clear();
            ShowRecommendTip = false;
        }
    }

    private void OnRoleChangeCarrer() => OnRoleLevelUp();

    private void OnRoleGoldChanged() => CheckCanShowEquipStrengthenPromoteWay();
}
