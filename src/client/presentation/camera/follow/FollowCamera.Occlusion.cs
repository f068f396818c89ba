namespace Game;

/// <summary>What stands between the camera and the player's role: scenery opens, and people can be asked to vanish.</summary>
public partial class FollowCamera
{
    /// <summary>Metres around the line from the camera to the role.</summary>
    private const float SightRadius = 0.5f;

    /// <summary>The entities that have vanished.</summary>
    private readonly List<long> ids = [];

    public void SphereCastAll()
    {
        foreach (var id in ids)
        {
            if (EntityWorld.Instance.GetEntityByID(id)?.Actor is { } hidden && hidden)
            {
                ShaderEffectUtils.SetFadeRightNow(hidden.FixGameObject, false);
            }
        }
        ids.Clear();
        var way = Vector3.Distance(Transform.Position, GetRolePositionWithHeight());
        Physics.SphereCastAll(Transform.Position, SightRadius, Transform.Forward, way, Layers.All, hits);
        foreach (var hit in hits)
        {
            if (GetActor(hit.Collider.Transform) is { } actor and (ActorMonster or ActorCityPlayer) && actor.GetEntity() is { } entity)
            {
                ShaderEffectUtils.SetFadeRightNow(actor.FixGameObject, true);
                ids.Add(entity.ID);
            }
        }
    }

    /// <summary>Walls have boxes, and people have other bodies. In a talk nothing may hide who speaks, who stands beyond the role.</summary>
    private void KeepInSight(Transform role)
    {
        if (isTalking && speaker)
        {
            (SeeThrough.Target, SeeThrough.OpensWalls) = (speaker, true);
            return;
        }
        (SeeThrough.Target, SeeThrough.OpensWalls) = (role, IsWallBetween(role.Position, Transform.Position - role.Position));
    }

    private bool IsWallBetween(Vector3 place, Vector3 way)
    {
        Physics.SphereCastAll(place, SeeThrough.Radius, way, way.Length(), 1 << LayerSystem.NameToLayer(LayerSystem.Layers.Default), hits, false);
        return hits.Exists(static hit => hit.Collider is BoxCollider);
    }
}
