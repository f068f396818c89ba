using System.Globalization;
using Package;

namespace Game;

/// <summary>What the records of all who fight in an instance of the client have in common.</summary>
internal static class LocalDimensionInfoCreator
{
    /// <summary>Unhurt.</summary>
    public static BattleBaseInfo CreateBattleInfo(MapObjectType.ENUM wrapType, int camp, PublicBaseInfo attrs) => new()
    {
        wrapType = wrapType,
        camp = camp,
        publicBaseInfo = attrs,
        battleBaseAttr = new BattleBaseAttr
        {
            Hp = (long)((attrs.HpLmtMulAmend * BaseAttrConst.Permillage + 1) * attrs.HpLmt),
            Vp = (int)((attrs.VpLmtMulAmend * BaseAttrConst.Permillage + 1) * attrs.VpLmt),
        },
    };

    public static Pos GetScenePoint(int sceneID, int point)
    {
        var place = MapDataManager.Instance.GetPoint(sceneID, point);
        return new Pos { x = place.X, y = place.Y };
    }

    /// <summary>Towards what the scene's camera faces. Its row has metres, the points have centimetres.</summary>
    public static Package.Vector2 FaceLookPoint(int sceneID, Pos from)
    {
        if (DataReader<Scene>.Get(sceneID)?.LockLookPoint.Split(';') is not [var x, _, var z, ..])
        {
            return new Package.Vector2();
        }
        var way = new Vector2(float.Parse(x, CultureInfo.InvariantCulture), float.Parse(z, CultureInfo.InvariantCulture)) * 100 - new Vector2(from.x, from.y);
        var direction = way == Vector2.Zero ? way : Vector2.Normalize(way);
        return new Package.Vector2 { x = direction.X, y = direction.Y };
    }
}
