namespace Game;

/// <summary>The ways that numbers take, counted from 1.</summary>
public class WaveBloodAnimCurve : Behaviour
{
    private static WaveBloodAnimCurve? instance;

    private readonly List<WaveBloodTrack> tracks = [];

    public static WaveBloodAnimCurve Instance
    {
        get
        {
            if (!instance)
            {
                var curves = ResourceManager.GetInstantiate2Prefab(nameof(WaveBloodAnimCurve))!;
                ViewTools.SetParent(UINodesManager.UIRoot, curves, false);
                instance = curves.GetComponent<WaveBloodAnimCurve>();
            }
            return instance!;
        }
    }

    /// <summary>The first one for a number that there isn't.</summary>
    public WaveBloodTrack GetTrack(int trackID) => tracks[trackID >= 1 && trackID <= tracks.Count ? trackID - 1 : 0];

    protected override void Awake() => SceneObject.GetComponentsInChildren(true, tracks);
}
