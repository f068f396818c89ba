using GameData;
using Package;

namespace Game;

/// <summary>Parts of what the soul adds to the role.</summary>
public enum SoulAttrType
{
    CurTotal = 0,
    CurLv = 1,
    CurAdv = 2,

    /// <summary>Lent by the mounts in its places.</summary>
    CurRide = 3,
    NextLv = 4,
    NextAdv = 5,
}

/// <summary>The soul that the player's mounts share: it eats, breaks through at some levels, and has places for mounts.</summary>
public class RideSoulManager : BaseSubSystemManager
{
    private const int BusyText = 530598;

    private int m_advLv;

    public static RideSoulManager Instance { get; } = new();

    public int CurLv { get; private set; }

    /// <summary>Since the level began.</summary>
    public int CurExp { get; private set => field = Math.Min(value, MaxExp); }

    public int MaxExp { get; private set; }

    /// <summary>The level that it can't leave before it breaks through.</summary>
    public int NextLv { get; private set; }

    /// <summary>How many places are open.</summary>
    public int Slots { get; private set; }

    public int TotalAddAtk { get; private set; }

    public int TotalAddHp { get; private set; }

    public MountSoulAttrInfo LvAddProper { get; private set; } = new();

    public MountSoulAttrInfo AdvAddProper { get; private set; } = new();

    /// <summary>The mounts in its places, which count from 1.</summary>
    public List<MountSoulSlotInfo> MountsAddProper { get; } = [];

    public static IReadOnlyList<MountSoulItemInfo> SwallowStuffConfig => GameTables.Instance.All<MountSoulItemInfo>();

    /// <summary>Null behind the last one.</summary>
    public MountSoulAdvanced? NextStage => GameTables.Instance.Row<MountSoulAdvanced>(m_advLv + 1);

    public bool IsMaxState() => CurLv >= NextLv && NextStage == null;

    /// <summary>How much of it fills the level.</summary>
    public int GetStuffConsumeNum(int itemId) =>
        GameTables.Instance.Row<MountSoulItemInfo>(itemId) is { experience: > 0 and var worth } ? (MaxExp - CurExp + worth - 1) / worth : 0;

    /// <summary>The first food of which there is some; the cheapest without any.</summary>
    public static int AutoGetStuff() =>
        (SwallowStuffConfig.FirstOrDefault(static row => ItemCost.IsEnough(row.itemId, 1)) ?? SwallowStuffConfig[0]).itemId;

    public void SendSoulSwallow(int _itemId)
    {
        if (IsFree<MountSwallowSoulReq>() && ItemCost.CanPay((_itemId, 1)))
        {
            var count = Math.Min((int)BackpackManager.Instance.OnGetGoodCount(_itemId), GetStuffConsumeNum(_itemId));
            VitalSend(new MountSwallowSoulReq { itemId = _itemId, itemNum = count });
        }
    }

    public void SendSoulAdvance()
    {
        if (NextStage is { } next && IsFree<MountSoulAdvancedReq>() && ItemCost.CanPay((next.itemId, next.itemNum)))
        {
            VitalSend(new MountSoulAdvancedReq());
        }
    }

    /// <param name="_slotIndex">from 1</param>
    public void SendAddSoul(int _soulMountId, int _slotIndex) =>
        VitalSend(new AddMountSoulReq { soulMountId = _soulMountId, slot = _slotIndex });

    public (int Attack, int Health) GetAttrValue(SoulAttrType type) => type switch
    {
        SoulAttrType.CurTotal => (TotalAddAtk, TotalAddHp),
        SoulAttrType.CurLv => (LvAddProper.curAddAtk, LvAddProper.curAddHp),
        SoulAttrType.CurAdv => (AdvAddProper.curAddAtk, AdvAddProper.curAddHp),
        SoulAttrType.CurRide => (MountsAddProper.Sum(static place => place.atk), MountsAddProper.Sum(static place => place.hp)),
        SoulAttrType.NextLv => (LvAddProper.nextAddAtk, LvAddProper.nextAddHp),
        _ => (AdvAddProper.nextAddAtk, AdvAddProper.nextAddHp),
    };

    /// <summary>Something can be done for it.</summary>
    public bool CheckSoulBadge() => SystemOpenManager.IsSystemOn(SystemID.RideSoul) && (CheckSwaBtnBadge() || CheckSlotGroupBadges());

    /// <summary>It can eat, or break through.</summary>
    public bool CheckSwaBtnBadge() =>
        CurLv < NextLv ? ItemCost.IsEnough(AutoGetStuff(), 1) : NextStage is { } next && ItemCost.IsEnough(next.itemId, next.itemNum);

    /// <summary>A place is free, and there is a mount for it.</summary>
    public bool CheckSlotGroupBadges() => MountsAddProper.Count < Math.Min(Slots, RideManager.Instance.GetMountInfoNum());

    public override void Release()
    {
        CurLv = MaxExp = CurExp = NextLv = Slots = TotalAddAtk = TotalAddHp = m_advLv = 0;
        (LvAddProper, AdvAddProper) = (new(), new());
        MountsAddProper.Clear();
    }

    protected override void AddListener()
    {
        Answer<MountSoulInfoRes>(OnMountSoulInfoRes);
        Answer<MountSwallowSoulRes>(OnMountSwallowSoulRes);
        Answer<MountSoulAdvancedRes>(OnMountSoulAdvancedRes);
        Answer<AddMountSoulRes>(OnAddMountSoulRes);
    }

    private static bool IsFree<T>()
    {
        if (!IsUnderWay<T>())
        {
            return true;
        }
        Toast.Show(BusyText);
        return false;
    }

    private void Refresh(bool isLvUp = false)
    {
        RideManager.RefreshAllUI();
        RideUIViewModel.Instance?.RefreshSoulBallUI(CurExp, MaxExp, isLvUp);
        SoulBallItemTipUI.Instance?.UpdateTips();
    }

    private void OnMountSoulInfoRes(MountSoulInfoRes down)
    {
        (CurLv, NextLv, m_advLv, Slots) = (down.lv, down.advancedLv, down.advanced, down.slotNum);
        (MaxExp, CurExp) = (down.curMaxExperience, down.curExperience);
        (TotalAddAtk, TotalAddHp, LvAddProper, AdvAddProper) = (down.totalAtk, down.totalHp, down.lvAttr, down.advancedAttr);
        Replace(down.slotAttr);
        Refresh();
    }

    private void OnMountSwallowSoulRes(MountSwallowSoulRes down)
    {
        var isLvUp = down.lv > CurLv;
        (CurLv, MaxExp, CurExp) = (down.lv, down.curMaxExperience, down.curExperience);
        (TotalAddAtk, TotalAddHp, LvAddProper) = (down.totalAtk, down.totalHp, down.lvAttr);
        Refresh(isLvUp);
    }

    private void OnMountSoulAdvancedRes(MountSoulAdvancedRes down)
    {
        (CurLv, NextLv, m_advLv, Slots) = (down.lv, down.advancedLv, down.advanced, down.slotNum);
        (MaxExp, CurExp) = (down.curMaxExperience, down.curExperience);
        (TotalAddAtk, TotalAddHp, LvAddProper, AdvAddProper) = (down.totalAtk, down.totalHp, down.lvAttr, down.advancedAttr);
        Replace(down.slotAttr);
        Refresh();
        RideUIView.Instance?.PlaySoulAnim(false);
    }

    private void OnAddMountSoulRes(AddMountSoulRes down)
    {
        MountsAddProper.RemoveAll(place => place.slot == down.slotAttr.slot);
        MountsAddProper.Add(down.slotAttr);
        (TotalAddAtk, TotalAddHp) = (down.totalAtk, down.totalHp);
        Refresh();
    }

    private void Replace(List<MountSoulSlotInfo> places)
    {
        MountsAddProper.Clear();
        MountsAddProper.AddRange(places);
    }
}
