using Package;

namespace Game;

/// <summary>The gems in the role's equipment: each part has four holes, which the server opens.</summary>
public partial class GemManager : BaseSubSystemManager
{
    public const int EQUIP_COUNT = 10;
    public const int SLOT_COUNT = 4;

    private const int ComposedText = 505157;

    /// <summary>The hole that waits for the gem that is being composed.</summary>
    private (EquipLibType.ELT Part, int Hole)? raised;

    public static GemManager Instance { get; } = new();

    /// <summary>By part and hole, each less one. Null for a closed hole; without a gem its item is 0.</summary>
    public GemEmbedInfo?[,] equipSlots { get; private set; } = new GemEmbedInfo?[EQUIP_COUNT, SLOT_COUNT];

    /// <summary>Opened, and not yet shown to the player.</summary>
    public bool[,] newOpeningSlots { get; private set; } = new bool[EQUIP_COUNT, SLOT_COUNT];

    public void SendGemSysEmbedReq(EquipLibType.ELT _type, int _hole, long _gemId) =>
        VitalSend(new GemSysEmbedReq { type = _type, hole = _hole, gemId = _gemId });

    public void SendGemSysTakeoffReq(EquipLibType.ELT _type, int _hole) =>
        VitalSend(new GemSysTakeoffReq { type = _type, hole = _hole });

    /// <summary>One at a time.</summary>
    /// <param name="_typeId">the gem to be made</param>
    /// <param name="_method">1 for one, -1 for as many as possible, 2 for one of smaller gems of any level</param>
    public void SendGemSysCompositeReq(int _typeId, int _method)
    {
        if (!IsUnderWay<GemSysCompositeReq>())
        {
            VitalSend(new GemSysCompositeReq { typeId = _typeId, method = _method });
        }
    }

    /// <summary>Composes a greater gem for a hole. The request for composing names none, and takes only what is in the bag.</summary>
    /// <param name="isMaterial">the inlaid gem is needed for it</param>
    public void Raise(EquipLibType.ELT part, int hole, int typeId, int method, bool isMaterial)
    {
        if (IsUnderWay<GemSysCompositeReq>())
        {
            return;
        }
        raised = (part, hole);
        if (isMaterial)
        {
            SendGemSysTakeoffReq(part, hole);
        }
        SendGemSysCompositeReq(typeId, method);
    }

    /// <summary>A gem of the bag fits an empty hole.</summary>
    public bool IsCanWearGem() => Enumerable.Range(1, EQUIP_COUNT).Any(part => IsCanWearGem((EquipLibType.ELT)part));

    public bool IsCanWearGem(EquipLibType.ELT pos) => SystemOpenManager.IsSystemOn(SystemID.Gem) && GemGlobal.CheckCanShowTip(pos);

    public void CheckCanShowWearingGemPromoteWay() =>
        StrongerManager.Instance.UpdatePromoteWayDic((int)PromoteWayType.GemCanWear, IsCanWearGem());

    public override void Release() => CloseAll();

    protected override void AddListener()
    {
        Answer<GemBaseInfoNty>(NoticeGemBaseInfoNty);
        Answer<GemSlotOpenNty>(NoticeGemSlotOpenNty);
        Answer<GemSysEmbedRes>(down => ChangeGem(down.type, down.hole, down.newGemId, down.newGemTypeId, "GemSelectUI"));
        Answer<GemSysTakeoffRes>(down => ChangeGem(down.type, down.hole, 0, 0, "GemSingleUI"));
        Answer<GemSysCompositeRes>(RecvGemSysCompositeRes, _ => raised = null);
        Listen(EventNames.OnUpdateGoods, CheckCanShowWearingGemPromoteWay);
        Listen(ChangeCareerManager.RoleSelfProfessionReadyChange, CloseAll);
    }

    private void CloseAll()
    {
        raised = null;
        equipSlots = new GemEmbedInfo?[EQUIP_COUNT, SLOT_COUNT];
        newOpeningSlots = new bool[EQUIP_COUNT, SLOT_COUNT];
    }

    private static bool IsHole(EquipLibType.ELT part, int hole) => (int)part is >= 1 and <= EQUIP_COUNT && hole is >= 1 and <= SLOT_COUNT;

    private void NoticeGemBaseInfoNty(GemBaseInfoNty down)
    {
        foreach (var part in down.gemPartInfos)
        {
            foreach (var gem in part.gemEmbedInfo.Where(gem => IsHole(part.type, gem.hole)))
            {
                equipSlots[(int)part.type - 1, gem.hole - 1] = gem;
            }
        }
        CheckCanShowWearingGemPromoteWay();
    }

    private void NoticeGemSlotOpenNty(GemSlotOpenNty down)
    {
        foreach (var opened in down.slotOpen.Where(opened => IsHole(opened.type, opened.hole)))
        {
            equipSlots[(int)opened.type - 1, opened.hole - 1] = new GemEmbedInfo { hole = opened.hole };
            newOpeningSlots[(int)opened.type - 1, opened.hole - 1] = true;
        }
        CheckCanShowWearingGemPromoteWay();
    }

    /// <param name="view">where the player has asked for it</param>
    private void ChangeGem(EquipLibType.ELT part, int hole, long id, int item, string view)
    {
        if (!IsHole(part, hole) || GemGlobal.GetGemInfo(part, hole) is not { } gem)
        {
            return;
        }
        (gem.id, gem.typeId) = (id, item);
        GemUI.Instance?.RefreshEquipSlot(part, hole);
        UIManagerControl.Instance.HideUI(view);
        EventDispatcher.Broadcast(EventNames.UpdateEquipPosGemData, (int)part);
        EventDispatcher.Broadcast(EventNames.EquipDetailedShouldCheckBadge);
        CheckCanShowWearingGemPromoteWay();
    }

    private void RecvGemSysCompositeRes(GemSysCompositeRes down)
    {
        if (raised is var (part, hole))
        {
            raised = null;
            SendGemSysEmbedReq(part, hole, BackpackManager.Instance.OnGetGoodLongId(down.typeId));
        }
        GemSelectUI.Instance?.Refresh();
        UIManagerControl.Instance.ShowToastText(
            Words.Of(ComposedText, down.count, GameDataUtils.GetItemName(down.typeId)), 2, 2);
        EventDispatcher.Broadcast(EventNames.EquipDetailedShouldCheckBadge);
        CheckCanShowWearingGemPromoteWay();
    }
}
