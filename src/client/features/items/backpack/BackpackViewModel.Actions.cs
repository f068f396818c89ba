/*
 * Answers the buttons beside the grid by sending requests to the managers; the goods are not
 * changed here, and the grid is filled again when OnUpdateGoods arrives. Handlers such as OnUse
 * look the chosen stack up through Selected, leave when there is none, then send at once or ask in
 * a dialog first. The choice may move before a dialog is answered, so what waits works with a copy
 * of selectId. OnDecomposeEquipRes is run by its event and not by a button.
 */
using GameData;
using Package;

namespace Game;

/// <summary>The buttons beside the chosen thing. What comes of them the server tells.</summary>
public partial class BackpackViewModel
{
    private const int FineQuality = 5;

    private const int SellQuestion = 530174;
    private const int ChooseNumber = 530175;
    private const int SellNumber = 530136;
    private const int DecomposeTitle = 530171;
    private const int DecomposeQuestion = 530172;
    private const int DecomposedTitle = 530170;
    private const int NotNow = 330034;

    /// <summary>
    /// Looked up anew at each read, so two reads can differ once the choice or the goods have
    /// changed.
    /// </summary>
    private Goods? Selected => BackpackManager.Instance.OnGetGood(selectId);

    public void OnUse()
    {
        if (Selected?.LocalItem is not { } item || BackpackManager.Instance.ShowBackpackFull())
        {
            return;
        }
        // Copied because UseOne may run much later, when PayTreasureUI calls it back after the
        // player's OK.
        var id = selectId;
        switch (item)
        {
            // The first case that fits wins: a treasure map goes to its own manager whatever its
            // function or second type says.
            case { tab: GoodsTab.TreasureMap }:
                TreasureMapManager.Instance.SendGetTreasureMap(id, 1);
                break;
            case var _ when item.id == VipTasteCardManager.Instance.CheckId:
                VipTasteCardManager.Instance.isHaveShow = true;
                VipTasteCardManager.Instance.SendUseCard(item.id);
                break;
            case { function: GoodFunction.OfflineEXPCard }:
                UseOfflineCard(item.id);
                break;
            case { function: GoodFunction.RenameCard }:
                LinkNavigationManager.OpenRenameUI(item.id);
                break;
            case { secondType: PaidTreasure }:
                PayTreasureUI.Open(item.id, UseOne);
                break;
            default:
                UseOne();
                break;
        }

        void UseOne() => BackpackManager.Instance.SendUseGood(id, 1, item.promptWay);
    }

    public void OnUseBatch()
    {
        if (Selected?.LocalItem is { } item && !BackpackManager.Instance.ShowBackpackFull())
        {
            AskNumber(ChooseNumber, (id, count) => BackpackManager.Instance.SendUseGood(id, count, item.promptWay));
        }
    }

    public void OnBtnSell()
    {
        if (Selected?.LocalItem is { } item && IsSold(item))
        {
            // The question stays open while the grid can refresh and choose a neighbour; with
            // selectId read in the callback, the wrong stack would be sold.
            var id = selectId;
            Dialog.Ask(SellQuestion, () => BackpackManager.Instance.SendSellGood(id, 1));
        }
    }

    public void OnBtnSellBatch()
    {
        if (Selected?.LocalItem is { } item && !BackpackManager.Instance.ShowBackpackFull())
        {
            AskNumber(item.secondType == PetFragment ? ChooseNumber : SellNumber, BackpackManager.Instance.SendSellGood);
        }
    }

    /// <summary>
    /// Compose calls just one of the three, by the kind of the chosen item.
    /// </summary>
    public void OnBtnComposeOne() => Compose(GemGlobal.ComposeGemOne, MagicGemGlobal.ComposeGemOne, EquipGlobal.SendComposeOne);

    public void OnBtnComposeAll() => Compose(GemGlobal.ComposeGemAll, MagicGemGlobal.ComposeGemAll, EquipGlobal.SendComposeAll);

    public void OnDecomposeEquipment()
    {
        if (Selected is not { } goods || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(goods.GetItemId()) is not { } row)
        {
            return;
        }
        // Built before the question, so a later yes still breaks up the piece that was chosen at
        // the click.
        var piece = new DecomposeEquipInfo { position = row.position, equipIds = { selectId } };
        // Quality 4 is broken up at once, quality 5 and above only after a yes.
        if (row.quality < FineQuality)
        {
            Decompose();
        }
        else
        {
            Dialog.Ask(DecomposeQuestion, Decompose, title: DecomposeTitle);
        }

        void Decompose() => EquipmentManager.Instance.SendDecomposeEquipReq([piece]);
    }

    public void OnAutoDecomposeEquipment() => LinkNavigationManager.OpenEquipDecomposeUI();

    public void OnDetailBtnDecomposeAll() => RideManager.Instance.DecomposeSkillAll();

    public void OnDetailBtnDecomposeOne() => RideManager.Instance.DecomposeSkillOne(Selected);

    public void OnDetailBtnLevel() => RideManager.Instance.SendLevelUpSkill(selectId);

    private static void UseOfflineCard(int itemId)
    {
        if (OffHookManager.Instance.IsOnLegalCheckHookTime())
        {
            OffHookManager.Instance.SendBuyPlanReq(itemId);
        }
        else
        {
            Toast.Show(NotNow);
        }
    }

    /// <summary>Up to what the stack holds. The choice in the grid may change meanwhile.</summary>
    private void AskNumber(int title, Action<long, int> confirmed)
    {
        // The callback gets this copy together with the number, while the limit is Held as it was
        // when the dialog opened.
        var id = selectId;
        var dialog = FindTaskUI.OpenView();
        dialog?.OnOpen(
            Words.Of(title), Held, 0, "", false, _ => dialog.SetDetailUseBatch(), count => confirmed(id, count));
    }

    private void Compose(Action<int> gem, Action<int> magicGem, Action<int, EquipComposeType> material)
    {
        switch (Selected?.LocalItem)
        {
            case { tab: GoodsTab.Gem, firstType: Gem } item:
                gem(item.id);
                break;
            case { tab: GoodsTab.Gem, firstType: MagicGem } item:
                magicGem(item.id);
                break;
            // Gems of other first types get here too, but ComposeTypeOf gives null for their tab
            // and nothing is sent. Elsewhere ids 8 to 10 give StarCompose, so 9 is composed and 11
            // is not, unless it lies under the enchantment tab.
            case { } item when ComposeTypeOf(item) is { } type:
                material(item.id, type);
                break;
        }
    }

    /// <summary>Of what enchants or gives stars.</summary>
    private static EquipComposeType? ComposeTypeOf(Items item) => item switch
    {
        { tab: GoodsTab.Enchantment } => EquipComposeType.EnchantmentCompose,
        { tab: not (GoodsTab.Gem or GoodsTab.RideSkill or GoodsTab.TreasureMap), id: >= 8 and <= 10 } => EquipComposeType.StarCompose,
        _ => null,
    };

    /// <summary>Of every piece that is broken up, here or elsewhere.</summary>
    private static void OnDecomposeEquipRes(List<DecomposeItem> items)
    {
        // The count is tested first, so an empty result opens no reward window.
        if (items.Count > 0 && LinkNavigationManager.OpenRewardUI(UINodesManager.MiddleUIRoot) is RewardUI view)
        {
            view.SetAsLastSibling();
            view.SetRewardItem(
                Words.Of(DecomposedTitle), items.ConvertAll(item => (item.itemId, (long)item.num)), true, false, null);
        }
        // Outside the condition, so listeners hear of an empty result as well.
        EventDispatcher.Broadcast(EventNames.OnDecomposeEquipResTrig);
    }
}
