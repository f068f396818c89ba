using GameData;
using Package;

namespace Game;

/// <summary>The divine arms, which grow by what they are fed.</summary>
public class GodSoldierManager : BaseSubSystemManager
{
    private List<GodWeaponInfo> mGodList = [];
    private int food;

    public static GodSoldierManager Instance { get; } = new();

    public IReadOnlyList<GodWeaponInfo> GodList => mGodList;

    public int LastUpGradeType { get; private set; }

    /// <summary>One of them is being fed.</summary>
    public static bool WaitUpGradeRes => IsUnderWay<UpGodWeaponLvReq>();

    /// <summary>From the first level on.</summary>
    public static IReadOnlyList<SShenBingDengJi> LevelsOf(int type) =>
        [.. DataReader<SShenBingDengJi>.DataList.Where(row => row.id == type).OrderBy(static row => row.level)];

    public static SShenBingDengJi? LevelOf(GodWeaponInfo soldier) => LevelsOf(soldier.Type).FirstOrDefault(row => row.level == soldier.gLevel);

    /// <summary>One at a time.</summary>
    public void SendUpGradeGodSoldier(int type, int itemId)
    {
        if (WaitUpGradeRes)
        {
            return;
        }
        (LastUpGradeType, food) = (type, itemId);
        VitalSend(new UpGodWeaponLvReq { Type = type, material = itemId });
    }

    /// <summary>The bag holds food for one that can still grow, sealed or not.</summary>
    public bool CheckMaterialById(int id) =>
        mGodList.Find(soldier => soldier.Type == id) is { } found
        && found.gLevel < LevelsOf(id).Count
        && GameTables.Instance.Row<SShenBingPeiZhi>(id)?.material.Exists(static item => BackpackManager.Instance.OnGetGoodCount(item) > 0) == true;

    public bool CheckAllMaterial() => mGodList.Exists(soldier => CheckMaterialById(soldier.Type));

    public long GetAllGodSoliderAttrValue() => mGodList
        .Where(static soldier => soldier.isOpen)
        .Select(static soldier => GameTables.Instance.Row<Attrs>(LevelOf(soldier)?.attrID ?? 0))
        .Sum(static gains => EquipGlobal.CalculateFightingByIDAndValue(gains?.attrs, gains?.values));

    public override void Release()
    {
        mGodList = [];
        LastUpGradeType = 0;
    }

    protected override void AddListener()
    {
        NetworkManager.AddListenEvent<GodWeaponLoginPush>(OnGodWeaponLoginPush, ServerType.Data);
        NetworkManager.AddListenEvent<UpGodWeaponLvRes>(OnUpGodWeaponLvRes, ServerType.Data);
    }

    private void OnGodWeaponLoginPush(short state, GodWeaponLoginPush? down)
    {
        if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
        else if (down != null)
        {
            mGodList = down.weaponInfo;
            EventDispatcher.Broadcast(EventNames.GodSoldierListNty, LastUpGradeType);
        }
    }

    /// <summary>The new level comes with the next list.</summary>
    private void OnUpGodWeaponLvRes(short state, UpGodWeaponLvRes? down)
    {
        if (state == Status.ITEM_NOT_ENOUGH_COUNT)
        {
            LinkNavigationManager.ItemNotEnoughToLink(food, true, null, true);
        }
        else if (state != Status.SUCCESS)
        {
            StateManager.Instance.StateShow(state, 0);
        }
    }
}
