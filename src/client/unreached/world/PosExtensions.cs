using Package;

namespace Game;

public static class PosExtensions
{
    extension(Pos)
    {
        /// <summary>The place in the scene, on the ground; at height 0 where there is none.</summary>
        public static Vector3 ToScenePos(Pos pos) => XUtility.GetTerrainPoint(pos.x * 0.01f, pos.y * 0.01f, 0);
    }
}
