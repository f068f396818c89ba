using GameData;
using Package;

namespace Game;

/// <summary>
/// What the player wins while the fight goes on, and the loot that springs out of the fallen. That is only shown; modes say
/// whether it is.
/// </summary>
public static partial class InstanceManager
{
    private const int Taken = 2;
    private const int Gained = 1;

    /// <summary>Shown as the coins of the one who has died.</summary>
    private const int GoldItem = 2;

    private static readonly List<Vector3> instanceDropWaitPosition = [];

    /// <summary>Items of this fight by their types, as the server counts them.</summary>
    public static XDict<int, long> RealTimeDropCache { get; } = new();

    /// <summary>The boss leaves what the fight has brought.</summary>
    public static bool IsShowInstanceDrop { get; set; } = true;

    /// <summary>The others leave coins.</summary>
    public static bool IsShowMonsterDrop { get; set; } = true;

    // The last boss.

    public static int InstanceDropMonsterTypeID { get; set; }

    public static int InstanceDropMonsterModelID { get; set; }

    public static Vector3 InstanceDropOriginPosition { get; set; }

    /// <summary>The glow that an item lies in, by its quality.</summary>
    public static int GetDropWaitFxID(int color) => SpecialConstFXID.ItemDropWaitWhite + (color is >= 2 and <= 6 ? color - 1 : 0);

    /// <summary>The boss falls; what it leaves is known when the fight is settled.</summary>
    /// <param name="minRange">metres, as the other one</param>
    /// <param name="angle">degrees from drop to drop</param>
    public static void SetInstanceDropPreData(int typeID, int modelID, Transform transform, float minRange, float maxRange, float angle)
    {
        (InstanceDropMonsterTypeID, InstanceDropMonsterModelID, InstanceDropOriginPosition) = (typeID, modelID, transform.Position);
        instanceDropWaitPosition.Clear();
        instanceDropWaitPosition.AddRange(GetDropWaitPosition(transform, minRange, maxRange, angle));
    }

    /// <param name="dropID">items and their counts</param>
    public static void SetInstanceDrop(List<KeyValuePair<int, long>> dropID)
    {
        if (IsShowInstanceDrop && instanceDropWaitPosition.Count > 0)
        {
            CreateDrop(InstanceDropMonsterTypeID, InstanceDropOriginPosition, Shuffle(instanceDropWaitPosition), dropID);
        }
    }

    public static void SetMonsterDrop(int monsterTypeID, Transform transform, float minRange, float maxRange, float angle)
    {
        if (IsShowMonsterDrop && GetDropWaitPosition(transform, minRange, maxRange, angle) is { Count: > 0 } places)
        {
            CreateGoldDrop(monsterTypeID, transform.Position, Shuffle(places), 0);
        }
    }

    private static void OnBattleDropItemInfoNty(BattleDropItemInfoNty down)
    {
        if (EntityWorld.Instance.EntSelf?.ID != down.roleId)
        {
            return;
        }
        var gains = new XDict<int, long>();
        foreach (var info in down.dropItemInfo)
        {
            var (type, count) = (info.dropItems.typeId, info.dropItems.count);
            var hasSome = RealTimeDropCache.TryGetValue(type, out var owned);
            if (info.operatorType == Gained)
            {
                gains[type] = gains.TryGetValue(type, out var gained) ? gained + count : count;
                RealTimeDropCache[type] = owned + count;
            }
            else if (info.operatorType == Taken && hasSome)
            {
                RealTimeDropCache[type] = Math.Max(owned - count, 0);
            }
        }
        CurrentInstance.GetNewRealTimeDrop(gains);
        CurrentInstance.UpdateRealTimeDrop(RealTimeDropCache);
    }

    /// <summary>Places around somebody, the first ahead.</summary>
    private static List<Vector3> GetDropWaitPosition(Transform transform, float minRange, float maxRange, float angle)
    {
        var result = new List<Vector3>();
        for (var turn = 0f; angle > 0 && turn < 360; turn += angle)
        {
            var range = minRange > maxRange ? maxRange : float.Lerp(minRange, maxRange, Random.Shared.NextSingle());
            result.Add(transform.Position + Vector3.Transform(transform.Forward, Rotations.AxisAngle(Vector3.UnitY, turn)) * range);
        }
        return result;
    }

    private static Vector3[] Shuffle(List<Vector3> places)
    {
        var result = places.ToArray();
        Random.Shared.Shuffle(result);
        return result;
    }

    /// <summary>With more drops than places some share one.</summary>
    private static void CreateDrop(int monsterTypeID, Vector3 originPosition, Vector3[] places, List<KeyValuePair<int, long>> dropID)
    {
        var next = 0;
        foreach (var (item, count) in dropID)
        {
            if (item == GoldItem || BackpackManager.Instance.GetItem(item) is not { modelId: not 0 } row)
            {
                continue;
            }
            for (var i = 0; i < Math.Min(count, places.Length); i++)
            {
                FakeDrop.CreateFakeDrop(row.modelId, originPosition, places[next++ % places.Length], GetDropWaitFxID(row.color), SpecialConstFXID.FlyToEntity);
            }
        }
        if (dropID.Exists(static drop => drop is { Key: GoldItem, Value: not 0 }))
        {
            CreateGoldDrop(monsterTypeID, originPosition, places, next);
        }
    }

    private static void CreateGoldDrop(int monsterTypeID, Vector3 originPosition, Vector3[] places, int beginIndex)
    {
        if (DataReader<Monster>.Get(monsterTypeID) is not { golds: { Count: > 0 } golds }
            || DataReader<JinBiDiaoLuoBiao>.Get(golds[Random.Shared.Next(golds.Count)]) is not { } row)
        {
            return;
        }
        var first = GetGoldDropNum(row.num1);
        var all = first + GetGoldDropNum(row.num2);
        for (var i = 0; i < all; i++)
        {
            var model = i < first ? row.modelId1 : row.modelId2;
            FakeDrop.CreateFakeDrop(model, originPosition, places[(beginIndex + i) % places.Length], SpecialConstFXID.GoldDropWait, SpecialConstFXID.FlyToEntity);
        }
    }

    /// <param name="num">one number, or from and to</param>
    private static int GetGoldDropNum(List<int> num) => num switch
    {
        [] => 0,
        [var count] => count,
        [var from, var to, ..] => Random.Shared.Next(from, Math.Max(from, to) + 1),
    };

    private static void ResetDrops(bool isShown)
    {
        RealTimeDropCache.Clear();
        IsShowInstanceDrop = IsShowMonsterDrop = isShown;
        allCollectItemCache = null;
    }
}
