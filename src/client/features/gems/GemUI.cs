using Package;

namespace Game;

/// <summary>The holes of one part of the equipment. A press on an empty one leads to the gems that fit.</summary>
public class GemUI : UIBase<GemUI>
{
    private const int OpenedFX = 1141;
    private const int ChangedFX = 1142;
    private const int EffectDepth = 2001;

    private GemHole[] holes;

    public EquipLibType.ELT equipCurr { get; private set; } = EquipLibType.ELT.Weapon;

    public void Refresh(EquipLibType.ELT equip)
    {
        equipCurr = equip;
        for (var hole = 1; hole <= GemManager.SLOT_COUNT; hole++)
        {
            holes[hole - 1].Show(equip, hole);
            ref var isNew = ref GemManager.Instance.newOpeningSlots[(int)equip - 1, hole - 1];
            if (isNew)
            {
                isNew = false;
                Play(OpenedFX, hole);
            }
        }
    }

    /// <summary>Its gem has changed.</summary>
    public void RefreshEquipSlot(EquipLibType.ELT equip, int hole)
    {
        if (isVisible && equip == equipCurr)
        {
            Refresh(equip);
            Play(ChangedFX, hole);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        holes = [.. Enumerable.Range(1, GemManager.SLOT_COUNT).Select(hole => FindComponent<GemHole>("slot" + hole))];
        for (var hole = 1; hole <= GemManager.SLOT_COUNT; hole++)
        {
            var pressed = hole;
            On("slot" + hole, () => OnClickBtnSlot(pressed));
        }
    }

    protected override void AddListeners() => ListenWhileShown(EventNames.EquipDetailedShouldCheckBadge, () => Refresh(equipCurr));

    protected override void UpdateDataUI() => Refresh(equipCurr);

    private void Play(int effect, int hole) => FXSpineManager.Instance.PlaySpine(effect, holes[hole - 1].Transform, prefabName, EffectDepth);

    private void OnClickBtnSlot(int hole)
    {
        switch (GemGlobal.GetGemInfo(equipCurr, hole))
        {
            case null:
                UIManagerControl.Instance.ShowToastText(GemHole.LockText(equipCurr, hole), 2, 2);
                break;
            case { typeId: < 1 }:
                GemSelectUI.Open(equipCurr, hole);
                break;
            default:
                GemSingleUI.Open(equipCurr, hole);
                break;
        }
    }
}
