using GameData;
using Package;
using Names = Game.RideUIViewModel.Names;

namespace Game;

/// <summary>The page of the soul: a ball that fills, with places for mounts around it.</summary>
public partial class RideUIView
{
    private const int SoulSlots = 6;
    private const int BurstFX = 7281;
    private const int LevelFX = 7282;
    private const int AdvanceFX = 7283;
    private const int SoulDepth = 2001;
    private const int SlotOpensText = 518003;
    private const int SoulText = 530420;

    /// <summary>Of the water in the ball, in its picture.</summary>
    private const float WaveDelta = 230;

    private ChoiceList<RideStuffItem, int> stuff;

    /// <summary>The food that was chosen.</summary>
    public int Stuff => stuff.Chosen;

    public void ShowStuff(int chosen)
    {
        List<int> items = [.. RideSoulManager.SwallowStuffConfig.Select(static row => row.itemId)];
        stuff.Show(items, items.IndexOf(chosen));
    }

    public void ShowAdvanceStuff(MountSoulAdvanced? next)
    {
        if (next != null)
        {
            FindComponent<RideStuffItem>("AdvanceStuff").SetItem(next.itemId, next.itemNum);
        }
    }

    /// <summary>Those that no breakthrough opens aren't there.</summary>
    public void ShowSoulSlots(int open, List<MountSoulSlotInfo> taken, bool isWaiting)
    {
        var most = GameTables.Instance.All<MountSoulAdvanced>().Max(static row => row.slot);
        for (var slot = 1; slot <= SoulSlots; slot++)
        {
            var mount = taken.Find(place => place.slot == slot) is { } place ? RideManager.Instance.GetMountInfoByMountId(place.mountId) : null;
            var state = slot > open ? RideItemState.Unlock : mount == null ? RideItemState.Empty : RideItemState.Normal;
            FindComponent<RideItem>("SoulSlot" + slot).SetItem(state, mount);
            ShowPart($"SoulSlot{slot}Place", slot <= most);
            ShowPart("SlotBadge" + slot, state == RideItemState.Empty && isWaiting);
        }
    }

    /// <summary>The wave is as wide as the ball at that height.</summary>
    /// <param name="filled">from 0 to 1</param>
    public void SetSlider(float filled)
    {
        var height = filled * WaveDelta;
        var wave = (RectTransform)FindTransform("SoulBallWave");
        FindComponent<Image>("SoulBallWater").FillAmount = filled;
        wave.AnchoredPosition = new Vector2(0, height - (WaveDelta / 2));
        wave.SizeDelta = new Vector2(2 * MathF.Sqrt(height * (WaveDelta - height)), 22 * MathF.Sqrt(filled * (1 - filled)));
    }

    /// <param name="isLvUp">otherwise it has broken through</param>
    public void PlaySoulAnim(bool isLvUp)
    {
        if (isVisible && Model.BtnSoul)
        {
            FXSpineManager.Instance.PlaySpine(BurstFX, FindTransform("SoulFX"), prefabName, SoulDepth);
            FXSpineManager.Instance.PlaySpine(isLvUp ? LevelFX : AdvanceFX, FindTransform("SoulFX"), prefabName, SoulDepth);
        }
    }

    private void InitSoul()
    {
        stuff = new(FindComponent<ListPool>("SwaStuffList"), static (cell, item) => cell.SetItem(item), static _ => { });
        for (var slot = 1; slot <= SoulSlots; slot++)
        {
            var place = slot;
            On("SoulSlot" + slot, () => OnClickSoulSlot(place));
        }
        On("BtnSoul", static () => Model.BtnSoul = true);
        On("SoulBallBtn", static () => SoulBallItemTipUI.OpenView());
    }

    private void BindSoul()
    {
        BindVisible("SubPanelSoul", Names.Attr_BtnSoul).InverseTarget = FindTransform("Panel").SceneObject;
        BindVisible("BtnSoulBadge", Names.Attr_BtnSoulBadge);
        BindVisible("BtnSwaBadge", Names.Attr_BtnSwaBadge);
        BindVisible("SoulExpAmountAdv", Names.Attr_AmountAdv);
        BindVisible("AdvanceStuffNode", Names.Attr_AdvanceStuffShow);
        BindVisible("SwallowNode", Names.Attr_SwallowShow);
        BindVisible("SoulExpNum", Names.Attr_SwallowShow);
        BindText("CurLvNum", Names.Attr_CurLvNum);
        BindText("NextLvNum", Names.Attr_NextLvNum);
        BindText("SoulExpNum", Names.Attr_SoulExpNum);
        BindText("BtnSwaName", Names.Attr_BtnSwallowName);
        BindClick("BtnSwallow", Names.Event_OnBtnSwallow).EnabledBinding.MemberName = Names.Attr_BtnSwallowOn;
        BindClick("HelperBtn", Names.Event_OnBtnHelper);
    }

    private static void OnClickSoulSlot(int slot)
    {
        if (slot <= RideSoulManager.Instance.Slots)
        {
            RideSoulUIView.Open(slot);
        }
        else
        {
            var opens = GameTables.Instance.All<MountSoulAdvanced>().First(row => row.slot >= slot);
            Toast.Show(SlotOpensText, Words.Of(SoulText), opens.needLv);
        }
    }

    /// <summary>First from the soul to the mounts, then out of the window.</summary>
    private void GoBack()
    {
        if (Model.BtnSoul)
        {
            Model.BtnSoul = false;
        }
        else
        {
            UIStackManager.Instance.PopUIPrevious(uiType);
        }
    }
}
