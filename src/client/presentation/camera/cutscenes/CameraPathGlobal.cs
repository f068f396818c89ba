using System.Globalization;
using GameData;

namespace Game;

/// <summary>
/// A part of a cut-scene: the camera flies along a way of its own, people act, and the game waits. The first part gives the
/// camera back to the role; the second one leads out of the scene.
/// </summary>
public class CameraPathGlobal
{
    private const int Parts = 2;

    /// <summary>What the table calls the coming of an NPC.</summary>
    private const int NpcComes = 2;

    private readonly Action? plotCallback;
    private SceneObject? flight;
    private IDisposable? queue;
    private Vector3 followCameraPosition;
    private Quaternion followCameraRotation;

    /// <param name="index">0 for the first part</param>
    /// <param name="callback">when the part is over; at once when there is none</param>
    public CameraPathGlobal(int id, int index, Action? callback)
    {
        (instance, plotId, plotIndex, plotCallback) = (this, id, index, callback);
        if (!Fly(GetName(id, index + 1), true))
        {
            callback?.Invoke();
        }
    }

    /// <summary>The part that began last.</summary>
    public static CameraPathGlobal? instance { get; private set; }

    public int plotId { get; }

    public int plotIndex { get; }

    public SceneCast Cast { get; } = new();

    /// <summary>It doesn't come to its end.</summary>
    public static void Stop() => EngineObject.Destroy(instance?.flight);

    public static bool Has(int plotId) => FileSystem.GetPathOfPrefab(GetName(plotId, 1)).Length > 0;

    /// <summary>The models of all who come on, as often as they do.</summary>
    public static List<int> GetPreloadNpcs(int plotId) =>
    [
        .. from part in Enumerable.Range(1, Parts)
           from call in Load(GetName(plotId, part))?.GetComponent<CameraPath>()?.EventNames ?? []
           from row in ReadEvent(call)
           where row.eventType == NpcComes
           select row.modelId,
    ];

    /// <summary>The rows that an event of a way names, in their order.</summary>
    public static IEnumerable<JuQingShiJian> ReadEvent(string name) => name.Split(';')
        .Select(static key => int.TryParse(key, CultureInfo.InvariantCulture, out var id) ? DataReader<JuQingShiJian>.Get(id) : null)
        .OfType<JuQingShiJian>();

    /// <returns>false when the way doesn't exist</returns>
    public bool Fly(string name, bool isBeginning)
    {
        if (Load(name) is not { } template)
        {
            return false;
        }
        flight = EngineObject.Instantiate(template);
        flight.GetComponent<CameraPath>()!.AnimatedObject = CamerasMgr.MainCameraRoot;
        flight.AddComponent<CameraPathListener>();
        flight.SetActive(true);
        if (isBeginning)
        {
            PlotBegin();
        }
        return true;
    }

    /// <summary>Gives the game back to the player.</summary>
    /// <param name="isWhole">false when the scene went first; then nobody goes on from here</param>
    public void PlotEnd(bool isWhole)
    {
        InstanceManager.IsPauseTimeEscape = false;
        queue?.Dispose();
        Cast.Clear();
        SceneCast.ShowGame(true);
        if (plotIndex == 0)
        {
            CameraGlobal.cameraType = CameraType.Follow;
            (CamerasMgr.MainCameraRoot.Position, CamerasMgr.MainCameraRoot.Rotation) = (followCameraPosition, followCameraRotation);
        }
        if (!isWhole)
        {
            return;
        }
        if (plotIndex != 0)
        {
            UIManagerControl.Instance.HideAll();
        }
        plotCallback?.Invoke();
        UIQueueManager.Instance.CheckQueue(PopCondition.None);
    }

    private static string GetName(int plotId, int part) => string.Create(CultureInfo.InvariantCulture, $"jq_{plotId}_{part}");

    private static SceneObject? Load(string name) => FileSystem.GetPathOfPrefab(name) is { Length: > 0 } path
        ? AssetManager.AssetOfNoPool.LoadAssetNowNoAB(path, typeof(SceneObject)) as SceneObject
        : null;

    private void PlotBegin()
    {
        InstanceManager.IsPauseTimeEscape = true;
        queue = UIQueueManager.Instance.Hold(); // cards would lie over it
        SceneCast.ShowGame(false);
        if (plotIndex == 0)
        {
            CameraGlobal.cameraType = CameraType.Timeline;
            (followCameraPosition, followCameraRotation) = (CamerasMgr.MainCameraRoot.Position, CamerasMgr.MainCameraRoot.Rotation);
            return;
        }
        FXManager.Instance.DeleteFXs();
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.Timeline);
        CameraGlobal.cameraType = CameraType.None;
    }
}
