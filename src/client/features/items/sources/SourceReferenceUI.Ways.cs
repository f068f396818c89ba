using GameData;
using Package;

namespace Game;

/// <summary>The ways themselves. Achievements and activities lead their players by them, too.</summary>
public partial class SourceReferenceUI
{
    internal const int Stage = 0;
    internal const int BuyGold = 15;

    /// <summary>Leads wherever the link of the row's system does.</summary>
    private const int AnySystem = 36;

    private const int LEVEL_TIP_ID = 502255;
    private const int NothingThere = 530032;

    /// <summary>By kind. Some ask for another system than their row names, or for none.</summary>
    private static readonly Dictionary<int, Way> Ways = new()
    {
        [1] = new(LinkNavigationManager.OpenSurvivalChallengeUI, "SurvivalChallengeUI"),
        [2] = new(() => LinkNavigationManager.OpenPVPUI(false), "PVPUI"),
        [3] = new(LinkNavigationManager.OpenGangFightUI, "GangFightUI"),
        [4] = new(() => LinkNavigationManager.Open(0, "ElementInstanceUI", null, false, UIType.FullScreen), "ElementInstanceUI"),
        [5] = new(InstanceManagerUI.OpenSpecialInstanceUI, "SpecialInstanceUI"),
        [6] = new(LinkNavigationManager.OpenFleaMarketUI, "ShoppingUI"),
        [7] = new(() => Toast.Show(NothingThere), "LuckDrawUI"),
        [8] = new(LinkNavigationManager.OpenDailyTaskUI, "EveryDayUI"),
        [9] = new(() => LinkNavigationManager.OpenPetUI(null)),
        [10] = new(OpenGems),
        [11] = new(() => LinkNavigationManager.OpenActorUI(null)),
        [12] = new(null),
        [13] = new(() => LinkNavigationManager.Open(0, "RiseUI", null, true, UIType.FullScreen)),
        [14] = new(() => LinkNavigationManager.OpenVIPUI2Recharge(true)),
        [BuyGold] = new(() => CurrenciesUIViewModel.Instance.OnClickGold()),
        [16] = new(null),
        [17] = new(InstanceManagerUI.OpenEliteDungeonUI),
        [18] = new(null),
        [19] = new(() => LinkNavigationManager.OpenEquipStarUpUI(EquipLibType.ELT.Weapon, null), System: SystemID.EquipStarUp),
        [20] = new(() => LinkNavigationManager.OpenEquipStrengthenUI(EquipLibType.ELT.Weapon, null), System: 0),
        [21] = new(OpenGems),
        [22] = new(() => LinkNavigationManager.OpenSkillUI(null), System: 0),
        [23] = new(LinkNavigationManager.OpenPetLevelUI, System: 0),
        [24] = new(LinkNavigationManager.OpenPetStarUI, System: 0),
        [25] = new(LinkNavigationManager.OpenPetSkillUI, System: 0),
        [28] = new(LinkNavigationManager.OpenBountyUI, System: SystemID.BountyTask),
        [29] = new(null, System: SystemID.ActivityCenter),
        [30] = new(LinkNavigationManager.OpenPetTaskUI, "PetTaskUI", SystemID.PetTask),
        [31] = new(static () => LinkNavigationManager.OpenPyramidGangFightUI(false), "PyramidGangFightUI"),
        [33] = new(static () => LinkNavigationManager.OpenMultiPVPUI(), "MultiPVPUI"),
        [34] = new(LinkNavigationManager.OpenZeroTaskUI, "ZeroTaskUI"),
        [35] = new(static () => LinkNavigationManager.SystemLink(SystemID.RingTask, true, null)),
    };

    /// <param name="Go">null where there is nothing to open</param>
    /// <param name="View">where the way leads; who is there already stays</param>
    /// <param name="System">null for the one of the row</param>
    private sealed record Way(Action? Go, string View = "", int? System = null);

    internal static int StageOf(DLuJingShuXing way) => (int)float.Parse(way.invokeParam, System.Globalization.CultureInfo.InvariantCulture);

    /// <summary>Leads the player there, or tells what is still missing.</summary>
    public static void GoTo(int pathId)
    {
        if (DataReader<DLuJingShuXing>.Get(pathId) is not { } path || !TryGo(path))
        {
            return;
        }
        var done = m_actionClickGoToItem;
        m_actionClickGoToItem = null;
        done?.Invoke();
    }

    /// <summary>False when something stands against it.</summary>
    private static bool TryGo(DLuJingShuXing path)
    {
        if (path.type == Stage && !UIManagerControl.Instance.IsOpen("InstanceDetailUI"))
        {
            return TryEnterStage(StageOf(path));
        }
        if (path.type == AnySystem)
        {
            LinkNavigationManager.SystemLink(path.systemOpenID, true, null);
            return SystemOpenManager.IsSystemOn(path.systemOpenID);
        }
        if (!Ways.TryGetValue(path.type, out var way) || UIManagerControl.Instance.IsOpen(way.View))
        {
            Log.Error("错误的索引ID  " + path.id);
            return true;
        }
        var system = way.System ?? path.systemOpenID;
        if (system > 0 && !SystemOpenManager.IsSystemClickOpen(system, way.System == null ? LEVEL_TIP_ID : 0, true))
        {
            return false;
        }
        way.Go?.Invoke();
        return true;
    }

    private static bool TryEnterStage(int stage)
    {
        var (isLocked, reason) = DungeonManager.Instance.CheckLock(stage);
        if (isLocked)
        {
            Toast.Show(reason);
            return false;
        }
        InstanceManagerUI.OpenInstanceUI(stage);
        return true;
    }

    private static void OpenGems() => LinkNavigationManager.OpenEquipGemUI(EquipLibType.ELT.Weapon, null);
}
