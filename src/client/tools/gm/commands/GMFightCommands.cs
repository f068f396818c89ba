/*
 * Commands for battles that run on the client: ending them, changing health and buffs, adding
 * monsters or copies, and entering or leaving an instance. Kill and hp accept a range of ids,
 * which ForEach reads and walks through. Goto and gotocity belong together: the first sets the AOI
 * counter to zero and plays the entry into a field, the second restores the counter and plays the
 * exit.
 */
using GameData;
using Package;

namespace Game;

/// <summary>Fights that the client runs, and the way into one without a server.</summary>
internal static class GMFightCommands
{
    /// <summary>More would be a slip of the finger.</summary>
    private const int LongestRange = 100;

    /// <summary>
    /// The camp handed over as the fallback for the third number of "monster".
    /// </summary>
    private const int EnemyCamp = 3;

    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["stoptime"] = static _ => LocalInstanceHandler.Instance.FinishTimeLimit = int.MaxValue,
        ["kill"] = static line =>
        {
            foreach (var word in line.Words)
            {
                // The first senseless range ends the command, but what came before it is done:
                // "kill 5-9 20-10 30" kills 5 to 9 and leaves 30 alive.
                if (!ForEach(word, Kill))
                {
                    return;
                }
            }
        },
        ["end"] = static line =>
        {
            // Finish is tried only in an instance the client created. If it is not such a one, or
            // Finish returns false, the command goes on to the server in its own form.
            if (!InstanceManager.IsClientCreate || !LocalInstanceHandler.Instance.Finish(line.Number(0, 1) != 0))
            {
                ClientGMManager.Instance.SendToServer($"#end {line.Rest}");
            }
        },
        ["hp"] = static line => ForEach(line.Words[0], entity =>
        {
            // Health is held in two places, by the local handler and by the entity, and both get
            // the same number. A senseless range changes nothing.
            LocalInstanceHandler.Instance.SetSpiritCurHp(entity, line.Id(1));
            entity.Hp = line.Id(1);
        }),
        ["buff"] = static line =>
            LocalBattleHandler.Instance.AppAddBuff(line.Number(2), EntityWorld.Instance.GetEntityByID(line.Id(0)), line.Id(1), 0, 0, false),
        ["fusetime"] = static line => EntityWorld.Instance.EntSelf?.TotalFuseTimePlus = line.Number(0) * 1000,
        ["monster"] = static line => LocalInstanceHandler.Instance.CreateGMMonster(
            line.Number(0), line.Number(1, 1), line.Number(2, EnemyCamp), line.Number(3, 0), line.Number(4, 0) != 0),
        ["copy"] = static line => LocalInstanceHandler.Instance.CopySelf(line.Number(0, 0), line.Number(1, 1) == 0, false),
        ["copynow"] = static line => LocalInstanceHandler.Instance.CopySelf(line.Number(0, 0), line.Number(1, 1) == 0, true),
        ["lineon"] = static _ => SystemConfig.IsOpenEffectDrawLine = true,
        ["lineoff"] = static _ => SystemConfig.IsOpenEffectDrawLine = false,
        ["clearcd"] = static _ => SystemConfig.IsClearCD = true,
        ["goto"] = Enter,
        ["gotocity"] = static line =>
        {
            // Takes back the zero that goto has set, before the field is left.
            AOIService.MaxCounter = AOIService.DefaultMaxCounter;
            InstanceManager.SimulateExitField();
            var map = line.Number(0, 0);
            // The answer a server would give to a change of map is made up here and handed to its
            // usual handler.
            MySceneManager.Instance.SwitchMapResp(Status.SUCCESS, new SwitchMapRes { oldMapId = MySceneManager.Instance.CurSceneID, newMapId = map });
        },
    };

    /// <summary>Wholly on this side: the server believes the role in town.</summary>
    private static void Enter(GMLine line)
    {
        // An unknown id ends the command before anything has been changed.
        if (DataReader<FuBenJiChuPeiZhi>.Get(line.Number(0)) is not { } row)
        {
            return;
        }
        AOIService.MaxCounter = 0;
        // Instance manager, field and map follow in this order, all from the same row. The role's
        // data comes from the local handler, as no server sends it.
        InstanceManager.ChangeInstanceManager(row.id, false);
        InstanceManager.SimulateEnterField(row.type, null);
        InstanceManager.SimulateSwicthMap(row.scene, LocalInstanceHandler.Instance.CreateSelfInfo(row.id), null, 0);
    }

    private static void Kill(EntityParent entity)
    {
        LocalBattleHitHandler.AppDead(entity.ID);
        entity.Hp = 0;
    }

    /// <param name="ids">one, or the first and the last: 5-9</param>
    /// <returns>false for a range that makes no sense</returns>
    private static bool ForEach(string ids, Action<EntityParent> act)
    {
        // One number stands for both ends: "7" gives 7 to 7, "5-9" gives 5 to 9. A word that is
        // not a number makes long.Parse throw.
        var ends = ids.Split('-', 2);
        var (first, last) = (long.Parse(ends[0]), long.Parse(ends[^1]));
        // Both ends are included, so up to 101 ids pass: 1-101 is accepted, 1-102 is refused.
        if (last < first || last - first > LongestRange)
        {
            return false;
        }
        for (var id = first; id <= last; id++)
        {
            // Gaps in the range are normal: ids without an entity are skipped and the result is
            // still true.
            if (EntityWorld.Instance.GetEntityByID(id) is { } entity)
            {
                act(entity);
            }
        }
        return true;
    }
}
