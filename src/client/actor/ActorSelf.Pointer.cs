namespace Game;

// The arrows at its feet that show the player the way to the enemy.
public partial class ActorSelf
{
    private const int PointerFX = 1102;

    /// <summary>Milliseconds that they stay when there is nothing to show: the next wave may be there by then.</summary>
    private const uint PointerStay = 500;

    /// <summary>Metres: who is this near is there, and would only be sent round in circles.</summary>
    private const float PointerReach = 5;

    /// <summary>Metres: who has foes this near sees them, and where they came from would lead away from them.</summary>
    private const float FoeReach = 9;

    private SceneObject? pointer;
    private int pointerFxID;
    private uint hideArrowTimer;

    public bool IsShowPointer { get; private set; }

    private static bool IsAmongFoes => EntityWorld.Instance is { LockOnTarget: null, EntSelf.Actor: not null } world
        && world.GetEntities<EntityMonster>().Values.Exists(static monster =>
            monster is { IsDead: false, Actor: { } foe }
            && monster.Camp != EntityWorld.Instance.EntSelf!.Camp
            && XUtility.DistanceNoY(foe.FixTransform.Position, EntityWorld.Instance.EntSelf.Actor!.FixTransform.Position) < FoeReach);

    /// <param name="time">milliseconds until then</param>
    public void HidePointer(uint time)
    {
        IsShowPointer = false;
        TimerHeap.DelTimer(hideArrowTimer);
        if (time > 0)
        {
            hideArrowTimer = TimerHeap.AddTimer(time, 0, RemovePointer);
        }
        else
        {
            RemovePointer();
        }
    }

    private void UpdatePointer()
    {
        if (UIManagerControl.Instance.IsFakeHideAllUI)
        {
            if (pointer)
            {
                HidePointer(0); // a scene is shown, and the fight's own time stands still
            }
        }
        else if (theEntity is { IsInBattle: true, IsDead: false }
            && UIManagerControl.Instance.IsOpen("BattleUI") // behind its result a fight leads nowhere
            && !CurActionStatus.StartsWith(ActionStatusName.VICTORY, StringComparison.Ordinal)
            && InstanceManager.GetCurrentMarkPoint(out var guidepost)
            && XUtility.DistanceNoY(FixTransform.Position, new Vector3(guidepost.X, 0, guidepost.Y)) > PointerReach
            && !IsAmongFoes)
        {
            ShowPointer(guidepost);
        }
        else if (IsShowPointer)
        {
            HidePointer(PointerStay);
        }
    }

    private void ShowPointer(Vector2 guidepost)
    {
        if (!IsShowPointer)
        {
            IsShowPointer = true;
            TimerHeap.DelTimer(hideArrowTimer);
        }
        if (!pointer)
        {
            pointer = new SceneObject("Pointer");
            pointer.Transform.SetParent(FixTransform, false);
            pointerFxID = FXManager.Instance.PlayFX(PointerFX, pointer.Transform, Vector3.Zero, Quaternion.Identity);
        }
        pointer.Transform.LookAt(new Vector3(guidepost.X, pointer.Transform.Position.Y, guidepost.Y));
    }

    private void RemovePointer()
    {
        FXManager.Instance.DeleteFX(pointerFxID);
        if (pointer)
        {
            Destroy(pointer);
        }
        pointer = null;
    }
}
