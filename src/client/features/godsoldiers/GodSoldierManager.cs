using GameData;
using Package;

namespace Game;

/// <summary>The divine soldiers, which grow by what they are fed.</summary>
public partial class GodSoldierManager : BaseSubSystemManager
{
    private List<GodWeaponInfo> mGodList = [];

    public static GodSoldierManager Instance { get; } = new();

    /// <summary>The bag holds food for one that can still grow.</summary>
    public bool CheckAllMaterial() => mGodList.Exists(static soldier =>
        GameTables.Instance.Row<SShenBingPeiZhi>(soldier.Type) is { } row
        && DataReader<SShenBingDengJi>.DataList.Count(level => level.id == soldier.Type) > soldier.gLevel
        && row.material.Exists(static item => BackpackManager.Instance.OnGetGoodCount(item) > 0));

    public override void Release() => mGodList = [];

    protected override void AddListener() => Answer<GodWeaponLoginPush>(down => mGodList = down.weaponInfo);
}
