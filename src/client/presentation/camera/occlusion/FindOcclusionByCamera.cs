/*
 * Each time its timer runs out, collects what lies between the role and the camera, then compares
 * that with the objects thinned the last time. Objects no longer in the way are switched back, and
 * those found are thinned.
 */
namespace Game;

/// <summary>Thins what stands between the main camera and the player's role, as long as it stands there. Films show everybody whole.</summary>
public class FindOcclusionByCamera : TimerInterval
{
    private const float Pause = 0.5f;

    private readonly List<SceneObject> m_listLastObj = [];
    private readonly List<SceneObject> found = [];
    private readonly List<RaycastHit> hits = [];

    protected override void Start() => Circle1 = Pause;

    protected override void LateUpdate()
    {
        if (!IsTime1Over())
        {
            return;
        }
        hits.Clear();
        if (CameraGlobal.cameraType == CameraType.Follow && EntityWorld.Instance.TraSelf is { } target && target)
        {
            CameraGlobal.FindBetween(target.Position, Transform.Position, hits);
        }
        // Runs even when nothing was searched: with hits empty, everything still thinned becomes
        // whole again.
        DealOcclusion();
    }

    private void DealOcclusion()
    {
        found.Clear();
        foreach (var hit in hits)
        {
            if (IsOcclusion(hit))
            {
                found.Add(hit.Collider.SceneObject);
            }
        }
        foreach (var last in m_listLastObj)
        {
            // An object may have been destroyed since the last pass. If A and B were thinned and
            // now B and C are found, only A is switched back.
            if (last && !found.Contains(last))
            {
                ShaderEffectUtils.SetIsNearCamera(last, false);
            }
        }
        m_listLastObj.Clear();
        m_listLastObj.AddRange(found);
        found.ForEach(static thing => ShaderEffectUtils.SetIsNearCamera(thing, true));
    }

    private static bool IsOcclusion(RaycastHit hit) => hit.Collider && !hit.Collider.GetComponentInParent<ActorSelf>();
}
