/*
 * Remembers the latest strike that threatens the owner and, when asked, walks it out of the way.
 * The listener fills a single slot; ExecuteWarningMessage empties it and passes the warning to
 * FindWayOut. That gets candidate points from GetEdges for the first area that covers the body,
 * then weighs them against this area and those after it.
 */
namespace EntitySubSystem;

public class WarningManager : SubSystem, IWarningManager
{
    /// <summary>Metres between it and the danger.</summary>
    private const float safeDistance = 0.5f;

    /// <summary>Metres from a point behind a wall to where it can go instead.</summary>
    private const float NearGround = 10;

    /// <summary>From here on nobody gets out beside the caster.</summary>
    private const float HalfCircle = 180;

    private WarningMessage? lastWarningMessage;

    public bool HasWarningMessage() => lastWarningMessage != null;

    public void ClearWarningMessage() => lastWarningMessage = null;

    public bool ExecuteWarningMessage(Action? successCallBack, Action? moveEndCallBack)
    {
        var warning = lastWarningMessage;
        // Emptied before the checks and the callback, so a failed attempt isn't repeated and a
        // warning that comes in during the callback is kept.
        lastWarningMessage = null;
        if (warning == null || owner.Actor is not { } actor || FindWayOut(warning, actor.FixTransform) is not { } point)
        {
            return false;
        }
        DebugLines.Draw(actor.FixTransform.Position, point, Color.Blue);
        successCallBack?.Invoke();
        actor.MoveToPoint(point, 0, moveEndCallBack);
        return true;
    }

    protected override void AddListeners() => Listen<WarningMessage>(WarningManagerEvent.AddWarningMessage, message =>
    {
        if (message.caster.IsTargetType(owner, message.targetType))
        {
            lastWarningMessage = message;
        }
    });

    /// <summary>The nearest of those points that the fewest blows strike; null for who stands safe.</summary>
    private static Vector3? FindWayOut(WarningMessage warning, Transform body)
    {
        // Drops only the leading areas that miss the body. If the second of three is the first to
        // hit, the third stays even if it misses, so that stepping into it counts against a point.
        var struck = warning.areas.SkipWhile(area => !area.InArea(body.Position, 0)).ToArray();
        if (struck.Length == 0)
        {
            return null;
        }
        var casterRadius = warning.caster.Actor is { } caster ? XUtility.GetHitRadius(caster.FixTransform) : 0;
        // Points move to walkable ground before they are judged, because that can carry them back
        // into an area.
        return GetEdges(struck[0], body.Position, XUtility.GetHitRadius(body) + safeDistance, casterRadius)
            .Select(point => Navigation.SamplePosition(point, NearGround, out var ground) ? ground : point)
            .OrderBy(point => struck.Count(area => area.InArea(point, 0)))
            .ThenBy(point => XUtility.DistanceNoY(point, body.Position))
            .Cast<Vector3?>()
            .FirstOrDefault();
    }

    /// <summary>Straight out of the area, and beside and behind whoever strikes.</summary>
    private static Vector3[] GetEdges(GraghMessage area, Vector3 place, float distance, float casterRadius)
    {
        var (start, away) = (area.fixBasePoint.position, distance + casterRadius);
        var way = (place - start) with { Y = 0 };
        var side = Vector3.Dot(way, Ahead(90)) < 0 ? -1 : 1;
        // From 180° on, points straight beside the caster can still be struck, so those lie behind
        // as well: with range 3 and distance 1 they are 3 back and 4 aside, 5 from the start.
        return area.graghShape switch
        {
            GraghShape.Rect => [Across(90, area.width / 2), start + Ahead(-95) * away, start + Ahead(95) * away],
            GraghShape.Sector when area.angle < HalfCircle =>
                [Across(90 + area.angle / 2, 0), Outwards(), start + Ahead(-90) * away, start + Ahead(90) * away],
            GraghShape.Sector =>
            [
                Outwards(),
                start - Ahead(0) * area.range + Ahead(-90) * (area.range + distance),
                start - Ahead(0) * area.range + Ahead(90) * (area.range + distance),
            ],
            _ => [],
        };

        Vector3 Ahead(float degrees) =>
            Vector3.Transform(Vector3.UnitZ, area.fixBasePoint.rotation * Rotations.AxisAngle(Vector3.UnitY, degrees));

        // Over the nearer edge, which lies so far from the start.
        Vector3 Across(float degrees, float edge)
        {
            var across = Ahead(side * degrees);
            // In a lane 4 wide, a body 1 from the middle with distance 1 moves 2 - 1 + 1 = 2 and
            // ends 1 past the edge.
            return place + across * (edge - Vector3.Dot(way, across) + distance);
        }

        // A body right on the start has no direction to normalize, so it goes backwards.
        Vector3 Outwards() => start + (way == Vector3.Zero ? -Ahead(0) : Vector3.Normalize(way)) * (area.range + distance);
    }
}
