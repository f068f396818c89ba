/*
 * Applies the server's messages about place, heading, floor and decorations to this entity.
 * StartActing registers the full set of movement handlers for entities the client doesn't
 * dominate, and StopActing takes it away again. Each handler first checks the state and compares
 * the message's id with ID, then passes the data to WalkTo, TurnTo or Teleport, or sets the value
 * itself. Those steer the actor if there is one and otherwise write Pos or Dir directly.
 */
using Package;

namespace Game;

/// <summary>Where the server moves it. Without an actor only its own place changes; the actor takes it over when it comes.</summary>
public abstract partial class EntityParent
{
    /// <summary>
    /// Factor from the whole-number coordinates of the messages to scene units: 250 becomes 2.5.
    /// </summary>
    protected const float Centimetre = 0.01f;

    /// <summary>
    /// The message gives only a place on the ground, so the height comes from the actor, or from
    /// the current floor when there is none. Ends in the virtual overload, so an override of that
    /// one catches both.
    /// </summary>
    public void Teleport(Pos toPos) =>
        Teleport(PosDirUtility.ToTerrainPoint(toPos, Actor?.FixTransform.Position.Y ?? CurFloorStandardHeight));

    public virtual void Teleport(Vector3 toPos)
    {
        if (Actor is { } actor)
        {
            actor.Teleport(toPos);
        }
        else
        {
            Pos = toPos;
        }
    }

    /// <summary>Twice is once.</summary>
    protected void AddNetworkMoveRotateTeleportGoUpAndDownListener()
    {
        // Also drops what AddNetworkTeleportListener registered, so NetTeleport isn't heard twice
        // when one method follows the other. On a first call there is nothing to remove, and that
        // has to be harmless.
        RemoveNetworkMoveRotateTeleportGoUpAndDownListener();
        NetworkManager.AddListenEvent<MapObjectMoveNty>(NetMove, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjectRotateNty>(NetRotate, ServerType.Data);
        NetworkManager.AddListenEvent<RoleLayerChangedNty>(NetGoUpAndDown, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjectMoveNty2>(NetTeleport, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjectMoveNtyEx>(NetMoveEx, ServerType.Data);
        NetworkManager.AddListenEvent<MapObjectRotateNtyEx>(NetRotateEx, ServerType.Data);
    }

    /// <summary>For who is moved by the client: the server still says where he gets up again.</summary>
    protected void AddNetworkTeleportListener()
    {
        // Removes the full set, so that after a change from one to the other only teleports are
        // still heard.
        RemoveNetworkMoveRotateTeleportGoUpAndDownListener();
        NetworkManager.AddListenEvent<MapObjectMoveNty2>(NetTeleport, ServerType.Data);
    }

    /// <summary>
    /// Has to name the same handlers and server type as the adding method. A message added there
    /// but not here would go on moving the entity after StopActing.
    /// </summary>
    protected void RemoveNetworkMoveRotateTeleportGoUpAndDownListener()
    {
        NetworkManager.RemoveListenEvent<MapObjectMoveNty>(NetMove, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjectRotateNty>(NetRotate, ServerType.Data);
        NetworkManager.RemoveListenEvent<RoleLayerChangedNty>(NetGoUpAndDown, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjectMoveNty2>(NetTeleport, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjectMoveNtyEx>(NetMoveEx, ServerType.Data);
        NetworkManager.RemoveListenEvent<MapObjectRotateNtyEx>(NetRotateEx, ServerType.Data);
    }

    /// <summary>
    /// Stands apart from the movement set: StartActing and StopActing leave it alone, so it needs
    /// its own removal.
    /// </summary>
    protected void AddNetworkDecorationChangedListener() =>
        NetworkManager.AddListenEvent<MapObjDecorationChangedNty>(ChangeDecoration, ServerType.Data);

    protected void RemoveNetworkDecorationChangedListener() =>
        NetworkManager.RemoveListenEvent<MapObjDecorationChangedNty>(ChangeDecoration, ServerType.Data);

    /// <summary>
    /// One message carries moves for several entities; only the first entry with this ID counts.
    /// </summary>
    protected virtual void NetMoveEx(short state, MapObjectMoveNtyEx? down)
    {
        if (state == Status.SUCCESS && FindMove(down) is { } info)
        {
            WalkTo(info.toPos);
        }
    }

    protected virtual void NetRotateEx(short state, MapObjectRotateNtyEx? down)
    {
        if (state != Status.SUCCESS || down == null)
        {
            return;
        }
        // Doesn't stop at a match, so with several entries for this ID the last heading wins.
        foreach (var info in down.infos)
        {
            if (info.objId == ID)
            {
                TurnTo(info.vector);
            }
        }
    }

    private void ChangeDecoration(short state, MapObjDecorationChangedNty? down)
    {
        // With a null message the left side is null, which equals no ID, so the one comparison
        // covers both cases.
        if (state == Status.SUCCESS && down?.objId == ID)
        {
            Decorations = down.decorations;
        }
    }

    private void NetMove(short state, MapObjectMoveNty? down)
    {
        if (state == Status.SUCCESS && down?.objId == ID)
        {
            WalkTo(down.toPos);
        }
    }

    private void NetRotate(short state, MapObjectRotateNty? down)
    {
        if (state == Status.SUCCESS && down?.objId == ID)
        {
            TurnTo(down.vector);
        }
    }

    private void NetGoUpAndDown(short state, RoleLayerChangedNty? down)
    {
        if (state != Status.SUCCESS || down?.roleId != ID)
        {
            return;
        }
        // The actor wants a height, the entity the bare layer number: for layer 2 the actor gets
        // twice FloorHeight, while Floor becomes 2.
        if (Actor is { } actor)
        {
            actor.SetFloor(down.layer * MySceneManager.FloorHeight);
        }
        else
        {
            Floor = down.layer;
        }
    }

    private void NetTeleport(short state, MapObjectMoveNty2? down)
    {
        // The place is checked here because Teleport doesn't check it, whereas WalkTo and TurnTo
        // look for null themselves.
        if (state == Status.SUCCESS && down?.objId == ID && down.toPos != null)
        {
            Teleport(down.toPos);
        }
    }

    private MapMoveInfo? FindMove(MapObjectMoveNtyEx? down)
    {
        foreach (var info in down?.infos ?? [])
        {
            if (info.objId == ID)
            {
                return info;
            }
        }
        return null;
    }

    private void WalkTo(Pos? place)
    {
        if (place == null)
        {
            return;
        }
        if (Actor is { } actor)
        {
            // The message's y is the scene's z, and the height stays the actor's own: x 250 and y
            // 400 lead to 2.5 and 4.
            actor.MoveToPoint(new Vector3(place.x * Centimetre, actor.FixTransform.Position.Y, place.y * Centimetre), 0, null);
        }
        else
        {
            // Without an actor nobody walks, so the entity is at its goal at once.
            Pos = PosDirUtility.ToTerrainPoint(place, CurFloorStandardHeight);
        }
    }

    private void TurnTo(Package.Vector2? vector)
    {
        if (vector == null)
        {
            return;
        }
        // The height is 0, so the heading stays level; a vector of 0 and 1 points along z.
        var direction = new Vector3(vector.x, 0, vector.y);
        if (Actor is { } actor)
        {
            // The direction has to be set before the next call turns the actor to it.
            actor.MovingDirection = direction;
            actor.ApplyMovingDirAsForward();
        }
        else
        {
            Dir = direction;
        }
    }
}
