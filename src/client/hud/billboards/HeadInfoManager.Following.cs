namespace Game;

/// <summary>Once a frame each plate goes to its head, and hides where it is too far away or in front of the player's role.</summary>
public partial class HeadInfoManager
{
    // Metres that somebody is nearer to the camera than the player's role: hidden from the first on, shown again from the second.
    private const float far_distance = 5;
    private const float near_distance = 4;

    private void FollowAll()
    {
        if (EntityWorld.Instance.EntSelf is not { Actor: { } self } role || CamerasMgr.CameraMain is not { } camera || !camera)
        {
            return;
        }
        var place = (GetData(role.ID)?.Anchor is { } anchor && anchor ? anchor : self.FixTransform).Position;
        var depth = camera.WorldToScreenPoint(place).Z;
        var areOthersOn = SystemConfig.IsHeadInfoOn || role.IsInBattle;
        for (var i = m_datas.Count - 1; i >= 0; i--)
        {
            var data = m_datas[i];
            if (!data.Anchor)
            {
                BillboardManager.Instance.RemoveBillboardsInfo(data.uuid);
            }
            else if (data.IsOn)
            {
                Follow(data, camera, place, depth, areOthersOn);
            }
        }
        MakeRoom(!role.IsInBattle);
    }

    private void Follow(HeadInfoData data, Camera camera, Vector3 selfPlace, float selfDepth, bool areOthersOn)
    {
        if (!data.Anchor.SceneObject.ActiveInHierarchy
            || (!areOthersOn && data.actorType is not (ActorType.Player or ActorType.NPC))
            || BillboardManager.Instance.IsBillboardInfoOff(data.uuid, BillboardManager.BillboardInfoOffOption.HeadInfo))
        {
            ShowOfDistance(data, false);
            return;
        }
        var place = data.Anchor.Position;
        var point = camera.WorldToScreenPoint(place);
        if (data.actorType == ActorType.Player || IsInSight(data, Vector3.Distance(place, selfPlace), selfDepth - point.Z))
        {
            layer!.Place(data.Unit.Transform, point);
            ShowOfDistance(data, true);
        }
        else
        {
            ShowOfDistance(data, false);
        }
    }

    /// <param name="lead">metres that it is nearer to the camera than the player's role</param>
    internal static bool IsInSight(HeadInfoData data, float distance, float lead) =>
        distance <= BillboardManager.GetDistanceOfAVC(data.actorType)
        && (lead <= near_distance || (lead < far_distance && data.isShowOfDistance));

    private static void ShowOfDistance(HeadInfoData data, bool isShow)
    {
        if (data.isShowOfDistance != isShow)
        {
            data.isShowOfDistance = isShow;
            data.Unit.RefreshAll(data);
        }
    }
}
