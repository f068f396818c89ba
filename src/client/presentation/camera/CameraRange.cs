namespace Game;

/// <summary>Keeps the main camera on this side of what stands between it and its target.</summary>
public class CameraRange : Behaviour
{
    public static CameraRange intance;

    public Transform target;

    public Vector3 GetRangePoint(Vector3 dstPos)
    {
        if (!target)
        {
            return dstPos;
        }
        var way = dstPos - target.Position;
        var hits = Physics.RaycastAll(target.Position, way, way.Length(), LayerSystem.GetMask(LayerSystem.Layers.CameraRange));
        return hits.Count == 0 ? dstPos : hits.MinBy(hit => hit.Distance).Point;
    }

    public void SetCameraPos(Vector3 dstPos) => CamerasMgr.MainCameraRoot.Position = GetRangePoint(dstPos);

    protected override void Start() => intance = this;
}
