using Package;

namespace Game;

/// <summary>The slots of an ornament for magic gems, and what all of them give.</summary>
public class MagicGemUI : BaseUIBehaviour
{
    private const int kEquipSlot = 4;
    private const int ChangedFX = 1142;
    private const int EffectDepth = 2001;
    private const int OpensByRole = 1;
    private const int HelpTitle = 295500212;
    private const int HelpText = 295500213;

    private static MagicInlayStoneInfoRes? Info => OrnamentMgrManager.Instance.StoneInfo;

    protected override void InitUI()
    {
        base.InitUI();
        for (var slot = 0; slot < kEquipSlot; slot++)
        {
            var pressed = slot;
            On("slot" + slot, () => OnClickBtnSlot(pressed));
        }
        On("Btn_help", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, HelpTitle, HelpText));
    }

    protected override void AddListeners()
    {
        Listen<int>(OrnamentMgrManager.EventNames.MagicInlayStoneInfoRes, slot =>
        {
            Refresh();
            if (slot >= 0 && IsActiveAndEnabled)
            {
                FXSpineManager.Instance.PlaySpine(ChangedFX, FindTransform("slot" + slot), "", EffectDepth);
            }
        });
        Listen(OrnamentMgrManager.EventNames.Changed, Refresh);
        Listen(EventNames.OnUpdateGoods, Refresh);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    private static string LockText(MagicStoneOpenCondition condition, int byRole, int byOrnament) =>
        Words.Of(condition.type == OpensByRole ? byRole : byOrnament, condition.value);

    private void Refresh()
    {
        var isHad = OrnamentMgrManager.Instance.IsCurMagicHad;
        var info = isHad ? Info : null;
        ShowPart("nomagic", !isHad);
        ShowPart("Slots", info != null);
        SetText("TextAttr", string.Join('\n', (info?.tatolAttr ?? []).Select(static gain => AttrUtility.GetStandardAddDesc(gain.attrType, gain.attrValue))));
        for (var slot = 0; slot < Math.Min(kEquipSlot, info?.stoneInfo.Count ?? 0); slot++)
        {
            ShowSlot(slot, info!.stoneInfo[slot]);
        }
    }

    private void ShowSlot(int slot, MagicStoneInfo stone)
    {
        ResourceManager.SetSprite(FindComponent<Image>("item" + slot), !stone.isOpen ? ResourceManager.GetIconSprite("jewel_box_suo")
            : stone.itemId > 0 ? GameDataUtils.GetItemIcon(BackpackManager.Instance.GetItem(stone.itemId))
            : ResourceManagerBase.GetNullSprite());
        SetText("texLv" + slot, !stone.isOpen ? LockText(stone.condition, 295500209, 295500210) : stone.itemId > 0 ? GameDataUtils.GetItemName(stone.itemId) : "");
        ShowPart("notice" + slot, stone is { isOpen: true, itemId: < 1 } && OrnamentMgrManager.Instance.CheckBadge());
    }

    private void OnClickBtnSlot(int slot)
    {
        if (Info?.stoneInfo.ElementAtOrDefault(slot) is not { } stone)
        {
            return;
        }
        if (!stone.isOpen)
        {
            UIManagerControl.Instance.ShowToastText(LockText(stone.condition, 295200001, 295200002), 2, 2);
        }
        else if (stone.itemId > 0)
        {
            MagicGemSingleUI.Open(Info.magicId, slot, stone.itemId);
        }
        else
        {
            MagicGemSelectUI.Open(Info.magicId, slot, Info.canInlayType);
        }
    }
}
