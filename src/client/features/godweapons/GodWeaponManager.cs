using GameData;
using Package;

namespace Game;

/// <summary>
/// The god weapons of the role. One that has just come is presented twice: in town, before anything else goes on there, and
/// in the window of the weapons.
/// </summary>
public class GodWeaponManager : BaseSubSystemManager
{
    private const int TimeToLose = 3000; // ms

    /// <summary>The parts for which the advice before a fight names a piece, in its order.</summary>
    public static readonly EquipLibType.ELT[] EQUIP_TYPE =
        [EquipLibType.ELT.Weapon, EquipLibType.ELT.Shoe, EquipLibType.ELT.Waist, EquipLibType.ELT.Necklace];

    public static GodWeaponManager Instance { get; } = new();

    /// <summary>The town presents a weapon: tasks and talks wait.</summary>
    public bool WeaponLock { get; set; }

    /// <summary>As the server lists them; empty before it has.</summary>
    public List<HolyWeaponInfo> WeaponList { get; private set; } = [];

    /// <summary>By type, each in the order of the table.</summary>
    public Dictionary<int, List<HolyWeaponInfo>> WeaponDict { get; private set; } = [];

    /// <summary>The fight for one is open.</summary>
    public bool IsAnyReady => WeaponList.Exists(static weapon => weapon.State == (int)GodWeaponItem.State.READY) && SystemOpenManager.IsSystemOn(SystemID.GodWeapon);

    /// <summary>Weapons that are still to be presented in town.</summary>
    public Queue<int> TownPlayQueue { get; } = new();

    /// <summary>The same for the window.</summary>
    public Queue<int> UIPlayQueue { get; } = new();

    /// <summary>The task that brought one: the tutorial hears of it after the presentation. 0 for none.</summary>
    public int HasWeaponTaskFinish { get; set; }

    public override void Release()
    {
        WeaponLock = false;
        WeaponList = [];
        WeaponDict = [];
        TownPlayQueue.Clear();
        UIPlayQueue.Clear();
        HasWeaponTaskFinish = 0;
    }

    public void SendGetGodWeaponInfos() => Ask(new GetHolyWeaponsInfoReq());

    /// <summary>Presents the next weapon in town, or ends the presentations after the last.</summary>
    /// <returns>false when nothing can begin now</returns>
    public bool PlayGodWeaponEffect()
    {
        var guide = GuideManager.Instance;
        if (guide.guide_lock || WeaponLock)
        {
            return false;
        }
        if (TownPlayQueue.Count == 0)
        {
            StopGodWeaponEffect();
            guide.CheckQueue(true, true);
            return true;
        }
        UIManagerControl.Instance.HideUI("TaskDescUI");
        if (UIManagerControl.Instance.IsOpen("TalkUI"))
        {
            TalkUI.Instance?.CloseNoUnlockGuide();
            UIStackManager.Instance.PopTownUI();
        }
        if (!UIManagerControl.Instance.IsOpen("TownUI"))
        {
            return false;
        }
        guide.out_system_lock = WeaponLock = true;
        var view = GetGodWeaponUI.OpenView();
        view?.SetData(TownPlayQueue.Dequeue(), () => PlayGodWeaponEffect());
        return true;
    }

    public void StopGodWeaponEffect()
    {
        UIManagerControl.Instance.HideUI("GetGodWeaponUI");
        if (HasWeaponTaskFinish is > 0 and var task)
        {
            HasWeaponTaskFinish = 0;
            EventDispatcher.Broadcast(GuideManager.EventNames.TaskFinish, task);
        }
    }

    /// <param name="battle">the stage that has it</param>
    /// <param name="weaponModelId">its picture, which the fight shows</param>
    public static void ChallengeDungeon(int battle, int weaponModelId) => InstanceManager.SecurityCheck(InstanceType.DungeonNormal, () =>
    {
        DungeonManager.Instance.DungeonInstanceType = DungeonManager.InsType.WEAPON;
        DungeonManager.Instance.WeaponModelId = weaponModelId;
        DungeonManager.Instance.SendChallengeDungeonReq(battle);
        UIStackManager.Instance.ClearPush();
    }, null);

    /// <summary>The role is as strong as the weapon's fight asks for.</summary>
    public static bool CheckEquipLevelAndQuality(int id) =>
        GameTables.Instance.Row<TuiJianZhuangBei>(id) is { } row && EntityWorld.Instance.EntSelf?.Fighting >= row.recommendedPower;

    /// <summary>What one should wear for the weapon's fight, a piece for each of <see cref="EQUIP_TYPE"/>.</summary>
    public static List<zZhuangBeiPeiZhiBiao> GetRecommendEquipsData(int id)
    {
        var row = GameTables.Instance.Row<TuiJianZhuangBei>(id);
        var pieces = (CareerType.CT)(EntityWorld.Instance.EntSelf?.TypeID ?? 0) switch
        {
            CareerType.CT.MadWarrior => row?.recommended4,
            CareerType.CT.Engineer => row?.recommended7,
            CareerType.CT.Thug => row?.recommended8,
            _ => null,
        };
        return [.. (pieces ?? []).Select(piece => GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>((int)piece)).OfType<zZhuangBeiPeiZhiBiao>()];
    }

    protected override void AddListener()
    {
        Answer<GetHolyWeaponsInfoRes>(OnGetHolyWeaponsInfoRes);
        Answer<HolyWeaponPush>(down =>
        {
            down.weapon.ForEach(OnHolyWeaponPush);
            TownUI.Instance?.CheckBadge();
        });
        Listen<bool>(EventNames.DungeonResultNty, OnExitWeaponInstanceNty);
    }

    private void OnGetHolyWeaponsInfoRes(GetHolyWeaponsInfoRes down)
    {
        WeaponList = down.Info;
        WeaponDict = WeaponList
            .Where(weapon => weapon.Id > 0)
            .OrderBy(weapon => GameTables.Instance.Row<Artifact>(weapon.Id)?.priority)
            .GroupBy(weapon => weapon.Type)
            .ToDictionary(type => type.Key, type => type.ToList());
        EventDispatcher.Broadcast(EventNames.GetGodWeaponListRes);
    }

    private void OnHolyWeaponPush(HolyWeaponInfo news)
    {
        if (WeaponList.Find(weapon => weapon.Id == news.Id) is not { } known)
        {
            return;
        }
        known.State = news.State;
        if (news.State != (int)GodWeaponItem.State.HAVE_GOT)
        {
            return;
        }
        EventDispatcher.Broadcast(EventNames.GotGodWeaponNty, known);
        if (GameTables.Instance.Row<Artifact>(news.Id) is not { } row)
        {
            return;
        }
        Enqueue(UIPlayQueue, news.Id);
        if (row.areaIndex > 0)
        {
            Enqueue(TownPlayQueue, news.Id);
        }
        if (UIManagerControl.Instance.IsOpen("TownUI"))
        {
            PlayGodWeaponEffect();
        }
        if (UIManagerControl.Instance.IsOpen("GodWeaponUI"))
        {
            EventDispatcher.Broadcast(EventNames.PlayGodWeaponUIEffect);
        }
    }

    private static void Enqueue(Queue<int> queue, int id)
    {
        if (!queue.Contains(id))
        {
            queue.Enqueue(id);
        }
    }

    /// <summary>A lost fight for a weapon ends by itself.</summary>
    private static void OnExitWeaponInstanceNty(bool isWin)
    {
        if (!isWin && DungeonManager.Instance.DungeonInstanceType == DungeonManager.InsType.WEAPON)
        {
            InstanceManager.After(TimeToLose, DungeonManager.Instance.SendExitDungeonReq);
        }
    }
}
