using Package;

namespace Game;

/// <summary>The view of development, as far as a wash needs it.</summary>
public interface IWashView
{
    /// <summary>Nothing that was washed waits for the player's word.</summary>
    bool IsFirstWash { get; }

    EquipLibType.ELT currentSelectPos { get; }
}

// Making parts and pieces better: levels, advancing, washing, stars and enchantments.
public partial class EquipmentManager
{
    private const int WashMaterial = 7;
    private const int StarMaterial = 8;
    private const int WashWaits = 530044;
    private const int WashIsLost = 651056;

    private int currentWashPos = -1;
    private int refineEquipPart;
    private long refineEquipID;

    /// <summary>Of the part that was strengthened last, before that.</summary>
    public int LastLv { get; private set; }

    /// <summary>The worn piece that had something washed at the login; 0 for none.</summary>
    public long LastRefineEquipID { get; private set; }

    public int LastRefineEquipPart { get; private set; }

    /// <summary>The stone of the last star.</summary>
    public int CurrentStarToMaterial { get; private set; }

    /// <param name="sources">pieces that it takes in</param>
    public void SendEquipAdvancedReq(int position, long target, List<long> sources)
    {
        VitalSend(new EquipAdvancedReq { position = position, targetEquipId = target, sourceEquipIds = { sources } });
    }

    public void SendIntensifyPositionReq(int position, int stone) => VitalSend(new IntensifyPositionReq { position = position, intensifyStoneId = stone });

    public void SendAutoIntensifyPositionReq(int position) => VitalSend(new AutoIntensifyPositionReq { position = position });

    /// <summary>One at a time: the next would cost what the last has brought.</summary>
    /// <param name="slot">which of its attributes is rolled anew</param>
    public void SendRefineEquipReq(int position, int slot, long equipId)
    {
        if (IsUnderWay<RefineEquipReq>())
        {
            return;
        }
        (refineEquipPart, refineEquipID, currentWashPos) = (position, equipId, slot);
        VitalSend(new RefineEquipReq { libPosition = position, position = slot, equipId = equipId });
    }

    /// <summary>Keeps what was rolled.</summary>
    public void SendRefineEquipResultAckReq(int position, int attrId, long equipId, int slot)
    {
        (refineEquipPart, refineEquipID, currentWashPos) = (position, equipId, slot);
        VitalSend(new RefineEquipResultAckReq { libPosition = position, attrId = attrId, equipId = equipId, position = slot });
    }

    /// <summary>Keeps the old attribute.</summary>
    public void SendCancelRefineDataReq(int position, long equipId)
    {
        (refineEquipPart, refineEquipID) = (position, equipId);
        ClearEquipNoteData();
        VitalSend(new CancelRefineDataReq { libPosition = position, equipId = equipId });
    }

    public void SendEnhanceEquipStarReq(int position, int material, long equipId)
    {
        CurrentStarToMaterial = material;
        VitalSend(new EnhanceEquipStarReq { libPosition = position, starMaterialId = material, equipId = equipId });
    }

    public void SendResetEquipStarReq(int position, long equipId) => VitalSend(new ResetEquipStarReq { libPosition = position, equipId = equipId });

    public void SendEnchantEquipReq(int position, int slot, int item, long equipId) =>
        VitalSend(new EnchantEquipReq { libPosition = position, position = slot, enchantId = item, equipId = equipId });

    public void SendEnchantEquipResultAckReq(int position, long equipId, ExcellentAttr attr) =>
        VitalSend(new EnchantEquipResultAckReq { libPosition = position, equipId = equipId, excellentAttr = attr });

    /// <summary>Forgets what was washed last and not decided on.</summary>
    public void ClearEquipNoteData()
    {
        if (dicEquips.GetValueOrDefault(refineEquipID) is { } piece)
        {
            piece.refineData = null;
        }
    }

    /// <summary>Reminds of a wash that waits since the last visit. One of a piece that was laid aside waits until it is worn again.</summary>
    public void ShowIfGoOnWashOperate()
    {
        if (GetLib((EquipLibType.ELT)LastRefineEquipPart)?.wearingId == LastRefineEquipID && dicEquips.GetValueOrDefault(LastRefineEquipID)?.refineData is { attrId: > 0 })
        {
            Dialog.Ask(
                WashWaits,
                () => LinkNavigationManager.OpenEquipWashUI((EquipLibType.ELT)LastRefineEquipPart, null),
                () => SendCancelRefineDataReq(LastRefineEquipPart, LastRefineEquipID));
        }
    }

    private static IWashView? WashView => UIManagerControl.Instance.GetUIIfExist("EquipDetailedUI") as IWashView;

    private void AddDevelopmentListeners()
    {
        Answer<EquipAdvancedRes>(OnGetEquipAdvancedRes);
        AnswerPaid<IntensifyPositionRes>(OnGetIntensifyPositionRes, down => down?.itemId ?? 0, TellShort, Status.ITEM_NOT_ENOUGH_COUNT);
        AnswerPaid<AutoIntensifyPositionRes>(OnAutoIntensifyPositionRes, down => down?.itemId ?? 0, TellShort, Status.ITEM_NOT_ENOUGH_COUNT);
        AnswerPaid<RefineEquipRes>(OnRefineEquipRes, _ => WashMaterial, TellWashShort, Status.LESS_REFINE_MATERIAL, Status.ITEM_NOT_ENOUGH_COUNT);
        Answer<RefineEquipResultAckRes>(OnRefineEquipResultAckRes);
        Answer<CancelRefineDataRes>(OnCancelRefineDataRes);
        AnswerPaid<EnhanceEquipStarRes>(
            OnEnhanceEquipStarRes,
            _ => StarMaterial,
            item => LinkNavigationManager.ItemNotEnoughToLink(item, false, null, true),
            Status.ITEM_NOT_ENOUGH_COUNT,
            Status.LESS_ENCHANCE_STAR_MATERIAL);
        Answer<ResetEquipStarRes>(OnResetEquipStarRes);
        Answer<EnchantEquipRes>(OnEnchantEquipRes);
        Answer<EnchantEquipResultAckRes>(OnEnchantEquipResultAckRes);
    }

    /// <summary>On the way to the market a result that still waits would be lost, so that is asked first.</summary>
    private void TellWashShort(int item)
    {
        var view = WashView;
        var isFree = view is null or { IsFirstWash: true } || !UIManagerControl.Instance.IsOpen("EquipDetailedUI");
        LinkNavigationManager.ItemNotEnoughToLink(item, true, isFree ? GoToMarket : AskWhetherToLose, isFree);

        void AskWhetherToLose() => Dialog.Ask(
            WashIsLost,
            () =>
            {
                if (GetLib(view!.currentSelectPos) is { } part)
                {
                    SendCancelRefineDataReq((int)part.type, part.wearingId);
                }
                GoToMarket();
            });
    }

    private static void GoToMarket()
    {
        LinkNavigationManager.OpenXMarketUI2();
        UIManagerControl.Instance.HideUI("DialogBoxUI");
    }

    private void OnGetEquipAdvancedRes(EquipAdvancedRes down)
    {
        if (down.equip is not { } piece)
        {
            return;
        }
        var isOther = dicEquips.GetValueOrDefault(piece.equipId)?.cfgId != piece.cfgId;
        Replace(piece);
        dicEquips[piece.equipId] = piece;
        foreach (var id in down.sourceEquipIds)
        {
            dicEquips.Remove(id);
            equipmentData?.equipLibs.ForEach(part => part.equips.RemoveAll(source => source.equipId == id));
        }
        ResetWearingIDs();
        EventDispatcher.Broadcast(EventNames.OnGetEquipAdvancedRes, isOther);
    }

    private void OnGetIntensifyPositionRes(IntensifyPositionRes down) => Strengthen(down.intensifyInfo, down.isSuccess);

    private void OnAutoIntensifyPositionRes(AutoIntensifyPositionRes down) => Strengthen(down.intensifyInfo, true);

    /// <summary>A failure brings the next success nearer.</summary>
    private void Strengthen(IntensifyInfo info, bool isSuccess)
    {
        if (GetLib((EquipLibType.ELT)info.position) is { } part)
        {
            LastLv = part.lv;
            part.lv = isSuccess ? Math.Max(part.lv, info.lv) : part.lv;
            (part.blessRatio, part.blessValue) = (info.blessRatio, info.blessValue);
        }
        EventDispatcher.Broadcast(EventNames.OnIntensifyPosSuccessOrFailed, isSuccess);
        CheckCanShowEquipStrengthenPromoteWay();
    }

    /// <summary>It waits with the piece, which the player may have left meanwhile.</summary>
    private void OnRefineEquipRes(RefineEquipRes down)
    {
        var rolled = down.excellentAttrs;
        dicEquips.GetValueOrDefault(down.equipId)?.refineData =
            new NoteData { attrId = rolled.attrId, value = rolled.value, color = rolled.color, position = currentWashPos };
        EventDispatcher.Broadcast(EventNames.OnRefineEquipRes, rolled);
    }

    private void OnRefineEquipResultAckRes(RefineEquipResultAckRes down)
    {
        if (dicEquips.GetValueOrDefault(down.equipId) is { } piece)
        {
            piece.position = currentWashPos;
            piece.refineData = null;
            if (currentWashPos >= 0 && currentWashPos < piece.excellentAttrs.Count)
            {
                piece.excellentAttrs[currentWashPos] = down.excellentAttrs;
            }
        }
        EventDispatcher.Broadcast(EventNames.OnRefineEquipResultAckRes, refineEquipPart);
    }

    private void OnCancelRefineDataRes(CancelRefineDataRes down)
    {
        ClearEquipNoteData();
        EventDispatcher.Broadcast(EventNames.OnCancelRefineDataRes);
    }

    private void OnEnhanceEquipStarRes(EnhanceEquipStarRes down)
    {
        var isChanged = false;
        if (dicEquips.GetValueOrDefault(down.equipId) is { } piece && piece.star != down.currentStar)
        {
            isChanged = true;
            piece.star = down.currentStar;
            piece.starAttrs.Clear();
            piece.starAttrs.AddRange(down.excellentAttrs);
            if (down.currentStar > 0)
            {
                piece.starToMaterial.Add(CurrentStarToMaterial);
            }
        }
        EventDispatcher.Broadcast(EventNames.OnStarUpRes, isChanged, down.currentStar);
    }

    private void OnResetEquipStarRes(ResetEquipStarRes down)
    {
        if (dicEquips.GetValueOrDefault(down.equipId) is { } piece)
        {
            piece.star = down.currentStar;
            piece.starAttrs.Clear();
            piece.starToMaterial.Clear();
        }
        EventDispatcher.Broadcast(EventNames.OnResetEquipStar);
    }

    /// <summary>Into an empty slot it goes at once. The player may have closed the window since.</summary>
    private void OnEnchantEquipRes(EnchantEquipRes down)
    {
        if (equipmentData?.equipLibs.Find(part => part.wearingId == down.equipId) is not { } part)
        {
            return;
        }
        if (down.oldEnchantAttr is { attrId: > 0 } old)
        {
            EquipEnchantmentUI.OnEnchantmentEquipRes(part, old, down.newEnchantAttr);
        }
        else
        {
            SendEnchantEquipResultAckReq((int)part.type, part.wearingId, down.newEnchantAttr);
        }
    }

    private void OnEnchantEquipResultAckRes(EnchantEquipResultAckRes down)
    {
        if (dicEquips.GetValueOrDefault(down.equipId) is { } piece && down.position >= 0)
        {
            while (piece.enchantAttrs.Count <= down.position)
            {
                piece.enchantAttrs.Add(new ExcellentAttr());
            }
            piece.enchantAttrs[down.position] = down.excellentAttr;
        }
        EventDispatcher.Broadcast(EventNames.OnEnchantEquipResultAckRes, down.position);
    }
}
