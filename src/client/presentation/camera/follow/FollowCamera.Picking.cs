namespace Game;

/// <summary>Whom the player taps in town.</summary>
public partial class FollowCamera
{
    /// <summary>Metres from the camera.</summary>
    private const float PickLength = 50;

    private static readonly string[] LAYER_NPC = [LayerSystem.Layers.Default, LayerSystem.Layers.NPC];
    private static readonly string[] LAYER_PLAYER = [LayerSystem.Layers.CityPlayer];

    /// <summary>People who stand about go before players.</summary>
    private void SelectModel()
    {
        if (EntityWorld.Instance.EntSelf != null
            && (TryCastRay(BillboardManager.GetDistanceOfAVC(ActorType.NPC), LayerSystem.GetMask(LAYER_NPC), out var hit)
                || TryCastRay(BillboardManager.GetDistanceOfAVC(ActorType.CityPlayer), LayerSystem.GetMask(LAYER_PLAYER), out hit))
            && hit!.GetComponent<Actor>() is { } actor)
        {
            EventDispatcher.Broadcast(CameraEvent.SelectModel, actor);
        }
    }

    /// <summary>The nearest model under the finger that is no farther from the role than this.</summary>
    private bool TryCastRay(float pickDistance, int layer, out Transform? hit)
    {
        hit = null;
        if (!CamerasMgr.CameraMain || EntityWorld.Instance.ActSelf is not { } self || !self)
        {
            return false;
        }
        var ray = CamerasMgr.CameraMain.ScreenPointToRay(InputManager.SelectTouchPositionBaseBottomL);
        Physics.RaycastAll(ray.Origin, ray.Direction, PickLength, layer, hits);
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        foreach (var (collider, _, _, _) in hits)
        {
            // The body that stops others stands on the model itself, the one to be tapped below it.
            if (collider is not CharacterController and { IsTrigger: false } && collider.Transform.Parent is { } model && model != self.FixTransform
                && model.GetComponentInChildren<Animator>() && XUtility.DistanceNoY(model.Position, self.FixTransform.Position) <= pickDistance)
            {
                hit = model;
                return true;
            }
        }
        return false;
    }
}
