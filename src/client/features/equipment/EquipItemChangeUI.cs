using Package;

namespace Game;

/// <summary>A piece of the guild's storage, and what it takes to have it. Who opens the view says what the exchange does.</summary>
public class EquipItemChangeUI : UIBase<EquipItemChangeUI>
{
    private const int TipDepth = 3000;
    private const int StoragePoints = 19;

    public Action? ActionClickBtnCB { private get; set; }

    /// <param name="hasMaxMoney">the points that the player has</param>
    public void SetEquipItemData(EquipSimpleInfo? piece, int hasMaxMoney)
    {
        if (piece is null || GameTables.Instance.Row<GameData.zZhuangBeiPeiZhiBiao>(piece.cfgId) is null)
        {
            return;
        }
        EquipItemTipUI.In(FindTransform("Piece")).RefreshUIByPiece(piece, TipDepth);
        var price = GuildStorageManager.Instance.GetEquipsTotalPoint([piece.cfgId], false);
        SetText("CostNum", ItemCost.RedWhenShort($"x{price}", hasMaxMoney, price));
        ResourceManager.SetSprite(FindComponent<Image>("CostIcon"), GameDataUtils.GetItemIcon(StoragePoints));
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnChange", () =>
        {
            ActionClickBtnCB?.Invoke();
            Close();
        });
    }
}
