/*
 * Turns changes of health into numbers and words that move over the screen. ThrowBlood only queues
 * a change; Step, which the layer is given to run, starts a unit for what is queued, then moves
 * the running units and returns those that are over. Where a number begins comes from a host that
 * AddWaveBloodControl hangs on the actor, so that call must come before numbers for that uuid.
 * RemoveWaveBloodControlByKey takes back the host together with the numbers that wait or run for
 * it.
 */
using System.Globalization;
using GameData;
using HPChangeType = Game.HPChangeMessage.HPChangeType;

namespace Game;

/// <summary>
/// The numbers that spring up where somebody is hurt or healed. A table says how each looks and moves, by who struck whom
/// and with what.
/// </summary>
public class WaveBloodManager
{
    /// <summary>Above all other billboards.</summary>
    private const int Order = 3;

    private const int NumOfUnit = 16;

    /// <summary>The track of words, which the table doesn't name.</summary>
    private const int WordTrack = 2;

    // Kinds of damage in the table; the others are those of the change.
    private const int Healing = 5;
    private const int FirstElement = 7;

    /// <summary>
    /// By uuid, the point on the actor from which its numbers start. It is read once when a number
    /// starts, not while it moves.
    /// </summary>
    private readonly Dictionary<long, Transform> WaveBloodControls = [];
    private readonly List<HPChangeMessage> thrown = [];
    private readonly List<WaveBloodUnit> units = [];
    private BillboardLayer? layer;

    public static WaveBloodManager Instance { get; } = new();

    /// <summary>Made anew when the interface is.</summary>
    private BillboardLayer Layer
    {
        get
        {
            if (!layer)
            {
                units.Clear();
                layer = BillboardLayer.Create("Pool2WaveBloodControl", Order, nameof(WaveBloodUnit), Step);
            }
            return layer!;
        }
    }

    /// <summary>A fight begins with many at once.</summary>
    public void PreInstantiate() => Layer.Preload(NumOfUnit, 2, 0.5f);

    /// <summary>From now on numbers rise from here for somebody.</summary>
    /// <param name="height">tenths of a metre</param>
    public void AddWaveBloodControl(Transform actorRoot, float height, long uuid)
    {
        if (!SystemConfig.IsBillboardOn)
        {
            return;
        }
        // Also drops what still waits or runs for this uuid, so a new host starts with no numbers.
        RemoveWaveBloodControlByKey(uuid);
        var host = new SceneObject("Position2WaveBloodControl").Transform;
        host.SetParent(actorRoot, false);
        host.LocalPosition = new Vector3(0, BillboardManager.GetRealHeight(height), 0);
        WaveBloodControls[uuid] = host;
    }

    public void RemoveWaveBloodControlByKey(long uuid)
    {
        if (!WaveBloodControls.Remove(uuid, out var host))
        {
            return;
        }
        // The host is a child of the actor and may have been destroyed along with it, while its
        // entry was still here.
        if (host)
        {
            EngineObject.Destroy(host.SceneObject);
        }
        thrown.RemoveAll(data => data.targetID == uuid);
        // Backwards, because Delete takes the entry out and moves the later ones down.
        for (var i = units.Count - 1; i >= 0; i--)
        {
            if (units[i].uuid == uuid)
            {
                Delete(i);
            }
        }
    }

    public void ClearWaveBlood()
    {
        // The hosts stay, so numbers thrown afterwards are shown as before.
        thrown.Clear();
        while (units.Count > 0)
        {
            Delete(units.Count - 1);
        }
    }

    public void Switch(bool isOn) => Layer.SceneObject.SetActive(isOn);

    /// <summary>Shows it as soon as everybody has moved.</summary>
    public void ThrowBlood(HPChangeMessage data)
    {
        // While the layer is switched off changes are dropped, not kept for later, so switching it
        // on brings no flood of old numbers.
        if (data.modeType != HPChangeMessage.ModeType.None
            && SystemConfig.IsBillboardOn
            && Layer.SceneObject.ActiveSelf
            && !BillboardManager.Instance.IsBillboardInfoOff(data.targetID, BillboardManager.BillboardInfoOffOption.WaveBlood))
        {
            thrown.Add(data);
        }
    }

    /// <summary>How a change looks; null for one that isn't shown.</summary>
    internal static Piaoxue? FindPiaoxue(HPChangeMessage data)
    {
        // Healing is tested first and so wins over an element. An element of 1 gives 7 - 1 + 1 =
        // 7, one of 3 gives 9; without an element the kind of change is itself the number in the
        // table.
        var damageType = data switch
        {
            { hpChangeType: HPChangeType.KillRecover or HPChangeType.HpRestore } => Healing,
            { elementType: > 0 } => FirstElement - 1 + (int)data.elementType,
            _ => (int)data.hpChangeType,
        };
        return DataReader<Piaoxue>.DataList.Find(row => row.damageType == damageType && row.target == (int)data.modeType);
    }

    private void Step()
    {
        // The queue goes first, so a new unit gets its place, size and opacity from its track in
        // the same pass.
        foreach (var data in thrown)
        {
            DoThrowBlood(data);
        }
        thrown.Clear();
        for (var i = units.Count - 1; i >= 0; i--)
        {
            if (!units[i].Step())
            {
                Delete(i);
            }
        }
    }

    private void DoThrowBlood(HPChangeMessage data)
    {
        if (!WaveBloodControls.TryGetValue(data.targetID, out var host) || !host)
        {
            Log.Error($"飘血不存在, ID = {data.targetID}");
            return;
        }
        var point = CamerasMgr.CameraMain.WorldToScreenPoint(host.Position);
        // A point at or behind the camera has no true place on the screen, so the change is
        // dropped.
        if (point.Z <= 0)
        {
            return;
        }
        switch (data.hpChangeType)
        {
            case HPChangeType.Break:
                ShowWord("daduanchenggong");
                break;
            case HPChangeType.Miss:
                ShowWord(data.modeType == HPChangeMessage.ModeType.Self ? "miss_ziji" : "miss_difang");
                break;
            default:
                // A value that is 0 as an int shows nothing, nor does a change without a row in
                // the table.
                if ((int)data.hpChangeValue != 0 && FindPiaoxue(data) is { } row)
                {
                    Take(row.track)?.SetNum((int)data.hpChangeValue, row.resource, row.picSize);
                }
                break;
        }

        void ShowWord(string sprite) => Take(WordTrack)?.SetImage(sprite);

        // Gives null when the layer has no unit to give, and the callers then skip the number or
        // word.
        WaveBloodUnit? Take(int track)
        {
            if (Layer.Take<WaveBloodUnit>() is not { } unit)
            {
                return null;
            }
            units.Add(unit);
            // Last among its siblings, it is drawn over the numbers that began earlier.
            unit.Transform.SetAsLastSibling();
            unit.Begin(data.targetID, Layer.ToLayer(point) + Scatter(), WaveBloodAnimCurve.Instance.GetTrack(track));
            return unit;
        }
    }

    /// <summary>Numbers that spring up together don't hide each other.</summary>
    private static Vector3 Scatter()
    {
        var bounds = (DataReader<GlobalParams>.Get("blood_number_deviation")?.value ?? "").Split(';');
        // With "40;20" a number moves sideways by -20 to 20 and up by 0 to 20. A missing row or a
        // single part means no shift.
        return bounds.Length < 2 ? Vector3.Zero : new Vector3(
            float.Parse(bounds[0], CultureInfo.InvariantCulture) * (Random.Shared.NextSingle() - 0.5f),
            float.Parse(bounds[1], CultureInfo.InvariantCulture) * Random.Shared.NextSingle(),
            0);
    }

    private void Delete(int index)
    {
        // The unit must be returned while the index still points to it.
        Layer.Return(units[index]);
        units.RemoveAt(index);
    }
}
