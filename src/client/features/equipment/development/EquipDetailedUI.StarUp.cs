/*
 * Shows the stars of the worn piece and sends the requests to add one or to take them off.
 * RefreshRightStarUp draws what there is and the list of materials; choosing a material calls
 * ShowNextStar for its bonus and chance. The index of a material in boostStarMaterial also picks
 * its entry in boostStarAttr and in ChanceKeys, so the three must keep the same order. The answer
 * to a try ends in OnStarUpFailOrSuccess.
 */
using GameData;

namespace Game;

// Stars of the piece. What they are made of says how likely they are, and what they add.
public partial class EquipDetailedUI
{
    private const int NextStarText = 530237;
    private const int PartTooWeakText = 20004;
    private const int ResetTitle = 20000;
    private const int ResetText = 20001;
    private const int NoStarFX = 152;
    private const int StarFX = 151;
    private const int NewStarFX = 153;

    /// <summary>Of copper, silver and gold, in per cent by the stars that there are.</summary>
    private static readonly string[] ChanceKeys = ["copper", "silver", "gold"];

    private ChoiceList<PetID, int> starMaterials;

    private static List<int> StarMaterials => Setting("boostStarMaterial");

    /// <summary>
    /// A key without a row gives an empty list, so callers must check the count or read with a
    /// default.
    /// </summary>
    private static List<int> Setting(string key) => GameTables.Instance.Row<ShengXingJiChuPeiZhi>(key)?.value ?? [];

    private static bool CanHaveStars(zZhuangBeiPeiZhiBiao row) => row.starNum > 0 && row.level >= EquipGlobal.GetCanStarUpMinLv();

    private void InitStarUp()
    {
        starMaterials = new(FindComponent<ListPool>("StarStoneItemRegion"), static (cell, item) => cell.SetItemData(item), _ => ShowNextStar());
        OnSingle("BtnStarUp", OnClickStarUp);
        On("BtnResetStar", OnClickResetStar);
    }

    private void SelectFirstStarMaterial() => starMaterials.Show(StarMaterials);

    private void RefreshRightStarUp()
    {
        if (Worn is not { } piece || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row)
        {
            return;
        }
        var canHave = CanHaveStars(row);
        ShowPart("CanNotStarUpText", !canHave);
        ShowPart("StarUpContent", canHave);
        ShowPart("NotStarUpFull", piece.star < row.starNum);
        ShowPart("StarUpFull", piece.star >= row.starNum);
        FindComponent<StarRow>("StarList").Show(canHave ? row.starNum : 0, piece.starToMaterial);
        var bonus = piece.starAttrs.FirstOrDefault();
        // The kind of attribute comes from the bonus that the stars give already. Without one it
        // is taken from the first entry of boostStarAttr, so the text can show the attribute with
        // 0; if that fails too, the type is 0 and the text stays empty.
        var type = bonus?.attrId ?? GameTables.Instance.Row<Attrs>(row.boostStarAttr.FirstOrDefault())?.attrs.FirstOrDefault() ?? 0;
        SetText("CurrentStarUpExtraAttrText", canHave && type > 0
            ? $"{Words.Of(EquipChineseID.AllChineseID)} {AttrUtility.GetAttrName(type)} {Words.Of(EquipChineseID.AddChineseID)}：{AttrUtility.GetAttrValueDisplay(type, bonus?.value ?? 0)}"
            : "");
        // Passes on the index of the material chosen before, so a refresh doesn't change the
        // player's choice.
        starMaterials.Show(StarMaterials, StarMaterials.IndexOf(starMaterials.Chosen));
    }

    /// <summary>What the chosen material promises.</summary>
    private void ShowNextStar()
    {
        if (Worn is not { } piece || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row)
        {
            return;
        }
        var material = StarMaterials.IndexOf(starMaterials.Chosen);
        var bonus = GameTables.Instance.Row<Attrs>(row.boostStarAttr.ElementAtOrDefault(material));
        SetText("starAttrTitleDown", Words.Of(NextStarText));
        SetText("NextStarUpExtraAttrText", bonus is null ? "" : AttrUtility.GetStandardAddDesc(bonus.attrs[0], bonus.values[0], TextColorMgr.RGB.COC_Orange));
        // The chance of the next star stands at the index of the present count: with the second
        // material and 2 stars it is the third entry of "silver". Past the end it reads 0%.
        SetText("SuccessStarUpRatioTxt", $"{Setting(ChanceKeys.ElementAtOrDefault(material) ?? "").ElementAtOrDefault(piece.star)}%");
    }

    private void OnClickStarUp()
    {
        var material = starMaterials.Chosen;
        if (!ItemCost.CanPay((material, 1)))
        {
            return;
        }
        // The last condition names the list and compares in one go: with as many stars as the list
        // has entries there is no next star, and reading on would go out of range.
        if (Worn is not { } piece || Manager.GetLib(currentSelectPos) is not { } part || Setting("boostStarLevel") is var levels && piece.star >= levels.Count)
        {
            return;
        }
        // The entry at the present count is the level that the part needs. With levels 10 and 20
        // and one star it must have 20; at 15 the player is told 20 and nothing is sent.
        if (part.lv < levels[piece.star])
        {
            Toast.Show(PartTooWeakText, levels[piece.star]);
        }
        else
        {
            Manager.SendEnhanceEquipStarReq((int)currentSelectPos, material, piece.equipId);
        }
    }

    private void OnClickResetStar()
    {
        if (Worn is not { star: > 0 } piece)
        {
            Toast.Show(EquipChineseID.NoStarUpChineseID);
            return;
        }
        var coin = GameTables.Instance.Row<ShengXingJiChuPeiZhi>("resetCoinType")?.num ?? 0;
        // The price goes by the stars to be lost, and the list starts with one star: 3 stars cost
        // the third entry.
        var price = $"{Setting("resetPrice").ElementAtOrDefault(piece.star - 1)} {GameDataUtils.GetItemName(coin, false)}";
        Dialog.Ask(Words.Of(ResetText, price), () => Manager.SendResetEquipStarReq((int)currentSelectPos, piece.equipId), title: ResetTitle);
    }

    private void OnStarUpFailOrSuccess(bool isChanged, int star)
    {
        // Comes before the check of the state, because the piece has changed whichever page is
        // open.
        RefreshPiece();
        if (currentEquipDetailedUIState != EquipDetailedUIState.EquipStarUp)
        {
            return;
        }
        Play(isChanged ? StarFX : NoStarFX, "CenterFX");
        // Stars count from 1 and children from 0, so the third star is child 2.
        if (isChanged && FindTransform("StarList").GetChild(star - 1) is { } place)
        {
            FXSpineManager.Instance.PlaySpine(NewStarFX, place, prefabName, EffectDepth);
        }
    }
}
