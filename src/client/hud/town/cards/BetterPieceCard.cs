using GameData;
using Package;

namespace Game;

/// <summary>The card that proposes the first of the better pieces to wear.</summary>
public class BetterPieceCard(ListPool equipRecommendRootListPool)
{
    private const int OrangeQuality = 4;

    public void Show()
    {
        Clear();
        if (EquipmentManager.Instance is { ShowRecommendTip: true, RecommendDic.Count: > 0 } manager)
        {
            var (position, equipId) = manager.RecommendDic.First();
            equipRecommendRootListPool.Create(1, _ => Fill(position, equipId));
        }
    }

    public void Clear() => equipRecommendRootListPool.Clear();

    private void Fill(int position, long equipId)
    {
        if (equipRecommendRootListPool.GetItemComponent<EquipRecommendItem>(0) is not { } card
            || EquipmentManager.Instance.dicEquips.GetValueOrDefault(equipId) is not { } piece
            || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row)
        {
            return;
        }
        card.SceneObject.Name = "Equip_" + position;
        var isLooked = IsWorthALook(position, piece.cfgId, row);
        card.UpdateUIData(
            piece.cfgId,
            Words.Of(530249),
            Words.Of(isLooked ? 530111 : 530250),
            isLooked ? () => LookAtEquip(position) : () => Wear(piece, row),
            false,
            null,
            EquipRecommendItem.UsualDepth);
        card.FightingContent = $"{EquipmentManager.Instance.GetEquipFightingByEquipID(equipId)}";
        card.SetExcellentCount(EquipGlobal.GetExcellentAttrsCountByColor(equipId, 1));
        card.SetEquipBinding(piece.binding);
    }

    /// <summary>
    /// Where a good piece would break up others that count together, the player chooses in the role's view. At an empty
    /// place there is nothing to break.
    /// </summary>
    private static bool IsWorthALook(int position, int itemId, zZhuangBeiPeiZhiBiao row)
    {
        var wornId = EquipGlobal.GetEquipCfgIDByPos((EquipLibType.ELT)position);
        if (EntityWorld.Instance.EntSelf?.Lv < Setting("checkLv")
            || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(wornId) is not { } worn
            || GameTables.Instance.Row<Items>(itemId) is not { } item || GameTables.Instance.Row<Items>(wornId) is not { } wornItem)
        {
            return false;
        }
        var isFine = row.step > worn.step ? item.color >= OrangeQuality : row.step == worn.step && item.color >= Math.Max(wornItem.color, OrangeQuality);
        return isFine
            && (EquipGlobal.GetWearingEquipNumByMinColor(item.color) < Setting("checkNum" + item.color)
                || EquipGlobal.GetWearingEquipNumByMinStep(row.step) < Setting("rankNum"));
    }

    private static int Setting(string key) =>
        GameDataUtils.ToNumber(GameTables.Instance.Row<zZhuangBeiSheZhi>(key)?.value);

    private static void LookAtEquip(int position) => LinkNavigationManager.OpenActorUI(() =>
    {
        UIBaseHelp.AddCustomData("EquipDetailedPopUI", (EquipLibType.ELT)position);
        LinkNavigationManager.OpenInFrontOfTown("EquipDetailedPopUI");
    });

    private static void Wear(EquipSimpleInfo piece, zZhuangBeiPeiZhiBiao row)
    {
        if (EntityWorld.Instance.EntSelf?.Lv < row.level)
        {
            Toast.Show(Words.Of(510113).Replace("{s1}", $"{row.level}"));
            return;
        }
        EquipmentManager.Instance.SendPutOnEquipmentReq(row.position, piece.equipId, piece.cfgId);
    }
}
