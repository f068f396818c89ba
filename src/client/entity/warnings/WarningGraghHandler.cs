using GameData;

namespace EntitySubSystem;

/// <summary>Shows on the ground where a skill will strike.</summary>
public static class WarningGraghHandler
{
    private const int AtTarget = 2;

    /// <summary>The mark fills up until the blow lands, and goes with the action.</summary>
    /// <param name="targetPoint">null without a target</param>
    public static void AddWarningGragh(ActorParent casterActor, XPoint? targetPoint, Skill skill)
    {
        if (FindArea(skill, new XPoint(casterActor.FixTransform), targetPoint) is not { } area)
        {
            return;
        }
        var isLane = area.graghShape == GraghShape.Rect;
        var seconds = skill.skillWarningTime * 0.001f;
        casterActor.FixFXSystem.AddActionFX(FXManager.Instance.PlayFX(
            isLane ? SpecialConstFXID.WarningRectFx : SpecialConstFXID.WarningCircleFx,
            null,
            area.Center,
            area.fixBasePoint.rotation,
            casterActor.RealActionSpeed,
            time: skill.skillWarningTime,
            loadCallback: effect =>
            {
                if (effect.GetComponentInChildren<AreaMark>(true) is not { } mark)
                {
                    return;
                }
                if (isLane)
                {
                    mark.ShowLane(area.width, area.height, seconds);
                }
                else
                {
                    mark.ShowSector(area.range, area.angle, seconds);
                }
            }));
    }

    /// <summary>Null when the skill marks nothing, or only a target that isn't there.</summary>
    public static GraghMessage? FindArea(Skill skill, XPoint casterPoint, XPoint? targetPoint)
    {
        if (skill.dynamicWarningArea is not [var anchor, .. var area])
        {
            return null;
        }
        var point = anchor == AtTarget ? targetPoint : casterPoint;
        return point == null ? null : GraghMessage.Of(point.ApplyOffset(skill.dynamicWarningAreaOffset), area);
    }
}
