namespace Game;

/// <summary>Arrows at the edge of the screen that point to fighters off it.</summary>
public class ArrowManager
{
    /// <summary>Below the name plates.</summary>
    private const int Order = 1;

    private readonly List<EnemyInScreenUnit> EnemyArrows = [];
    private BillboardLayer? layer;

    public static ArrowManager Instance { get; } = new();

    /// <summary>Made anew when the interface is.</summary>
    private BillboardLayer Layer
    {
        get
        {
            if (!layer)
            {
                EnemyArrows.Clear();
                layer = BillboardLayer.Create("Pool2EnemyArrow", Order, nameof(EnemyInScreenUnit), FollowAll);
            }
            return layer!;
        }
    }

    /// <summary>Only fighters have one, and elites none: their names can be seen from afar.</summary>
    /// <param name="actorParent">null for what has no body that moves</param>
    /// <param name="isTarget">the player is after it</param>
    public void AddEnemy(int actorType, Transform actorRoot, ActorParent? actorParent, long uuid, bool isTarget, bool isShowOfLogic)
    {
        if (!SystemConfig.IsBillboardOn)
        {
            return;
        }
        RemoveEnemy(uuid);
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: true } || !HasArrow(actorType) || Layer.Take<EnemyInScreenUnit>() is not { } unit)
        {
            return;
        }
        EnemyArrows.Add(unit);
        unit.Follow(uuid, actorRoot, actorParent);
        unit.SetFlag(isTarget, IsTeammate(actorType));
        unit.IsOn = isShowOfLogic;
    }

    public void RemoveEnemy(long uuid)
    {
        if (Find(uuid) is { } unit)
        {
            EnemyArrows.Remove(unit);
            Layer.Return(unit);
        }
    }

    public void Show(long uuid, bool isShow) => Find(uuid)?.IsOn = isShow;

    public void Switch(bool isOn) => Layer.SceneObject.SetActive(isOn);

    private static bool HasArrow(int actorType) => IsTeammate(actorType)
        || actorType is ActorType.PlayerEnemy or ActorType.PlayerEnemyPet or ActorType.Monster_Boss or ActorType.Monster_Small;

    private static bool IsTeammate(int actorType) => actorType is ActorType.PlayerTeammate or ActorType.PlayerTeammatePet
        or ActorType.Monster_BossTeammate or ActorType.Monster_SmallTeammate;

    private EnemyInScreenUnit? Find(long uuid)
    {
        foreach (var unit in EnemyArrows)
        {
            if (unit.uuid == uuid)
            {
                return unit;
            }
        }
        return null;
    }

    private void FollowAll()
    {
        var self = EntityWorld.Instance.EntSelf?.Actor;
        if (self == null || CamerasMgr.CameraMain is not { } camera || !camera)
        {
            return;
        }
        var from = camera.WorldToScreenPoint(self.GetAnimationFootPos());
        for (var i = EnemyArrows.Count - 1; i >= 0; i--)
        {
            var unit = EnemyArrows[i];
            if (unit.IsGone)
            {
                BillboardManager.Instance.RemoveBillboardsInfo(unit.uuid);
            }
            else
            {
                unit.PointFrom(from, camera, layer!);
            }
        }
    }
}
