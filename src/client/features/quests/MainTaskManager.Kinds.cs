using GameData;

namespace Game;

/// <summary>Which kind of task does what.</summary>
public partial class MainTaskManager
{
    /// <returns>null for a task that the tables don't know</returns>
    private BaseTask? CreateTask(Package.Task record)
    {
        var task = GameTables.Instance.Row<RenWuPeiZhi>(record.taskId) is { } row ? CreateTask(row.type, record) : null;
        if (task == null)
        {
            Log.Warning($"<color=red>Error:</color>创建任务[{record.taskId}]失败!!!");
            return null;
        }
        mTaskMap[record.taskId] = task;
        SetZeroTaskId(record);
        return task;
    }

    private static BaseTask? CreateTask(int type, Package.Task record) => type switch
    {
        1 => new TalkTask(record),
        2 => new CollectTask(record),
        3 => new ProtectTask(record),
        4 or 5 or 6 or 11 or 12 or 16 => new FightTask(record),
        7 => new LinkTask(record, SystemID.EquipStrengthen, -1),
        8 => new LinkTask(record, SystemID.Gem, -1),
        10 => new LinkTask(record, static () => PetManager.Instance.Jump2Formation(true)),
        13 => new ChangeTask(record),
        14 => new LinkTask(record, SystemID.MemCollab, -1),
        15 => new WeaponTask(record),
        17 => new TameTask(record),
        21 or 22 => new HuntTask(record),
        23 => new UpgradeTask(record),
        24 => new LinkTask(record, SystemID.EquipStarUp, -1),
        25 => new LinkTask(record, SystemID.Pet, -1),
        26 => new LinkTask(record, SystemID.PetTask, -1),
        28 => new MushroomTask(record),
        31 => new DressTask(record),
        32 => new LinkTask(record, LinkNavigationManager.OpenPetLevelUI),
        33 => new LinkTask(record, SystemID.Guild, -1),
        9 or 18 or 19 or 20 or 27 or 29 or 30 => new LinkTask(record, 0, 0),
        _ => null,
    };
}
