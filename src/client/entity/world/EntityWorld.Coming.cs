using Package;

namespace Game;

/// <summary>Who comes into the world, and who goes.</summary>
public partial class EntityWorld
{
    /// <summary>After the login, before the first map.</summary>
    public void CreateSelf(RoleInfo info)
    {
        ReleaseSelf();
        EntSelf = new EntitySelf();
        EntSelf.SetDataByRoleInfo(info);
        EntSelf.OnEnterField();
        EntSelf.CreateActor();
    }

    public void CreateOtherPlayer(MapObjInfo info) => Enter(new EntityPlayer(), info, false);

    /// <summary>Somebody like a player, whom the client moves.</summary>
    public void CreateTwin(MapObjInfo info) => Enter(new EntityPlayer(), info, true);

    public void CreateCityOtherPlayer(MapObjInfo info) => Enter(GetACityPlayer(), info, false);

    /// <returns>null for one without hit points</returns>
    public EntityPet? CreatePet(MapObjInfo info, bool isClient) => CanFight(info) ? Enter(new EntityPet(), info, isClient) : null;

    /// <param name="noumenonID">the monster that it is a part of, or 0</param>
    /// <returns>null for one without hit points</returns>
    public EntityMonster? CreateMonster(MapObjInfo info, bool isClient, long noumenonID)
    {
        if (!CanFight(info))
        {
            return null;
        }
        var monster = new EntityMonster();
        monster.OnCreate(info, isClient, noumenonID);
        monster.OnEnterField();
        monster.CreateActor();
        return monster;
    }

    /// <summary>By the server. A player's death is shown to its end first; the player's own role only goes at the logout.</summary>
    public void RemoveEntityByID(long id)
    {
        switch (GetEntityByID(id))
        {
            case EntitySelf:
                break;
            case EntityPlayer player:
                player.ReceiveServerRemove();
                break;
            case var entity:
                entity?.OnLeaveField();
                break;
        }
    }

    public void ClearEntities<T>() where T : EntityParent
    {
        foreach (var entity in GetEntities<T>().Values.ToArray())
        {
            entity.OnLeaveField();
        }
    }

    /// <summary>All but the player's own role, which goes from map to map.</summary>
    public void ClearAllMapObjects()
    {
        EntCurPet.Clear();
        ClearEntities<EntityCityPlayer>();
        ClearEntities<EntityPlayer>();
        ClearEntities<EntityMonster>();
        ClearEntities<EntityPet>();
        ClearEntities<EntityCityMonster>();
        foreach (var pet in AllCityPets.Values.Where(pet => pet.Owner != EntSelf).ToArray())
        {
            pet.OnLeaveField();
        }
        EventDispatcher.Broadcast(CameraEvent.ClearWorld);
    }

    public void ReleaseSelf()
    {
        EntSelf?.OnLeaveField();
        EntSelf = null;
    }

    /// <summary>All enemies, at the end of a fight. Parts die with their bodies.</summary>
    public void KillAllMonsters()
    {
        foreach (var monster in GetEntities<EntityMonster>().Values.ToArray())
        {
            if (monster is EntityMonster { IsPlayerMate: false, IsComponont: false })
            {
                monster.Hp = 0;
            }
        }
    }

    private static bool CanFight(MapObjInfo? info) => info?.battleInfo?.battleBaseAttr is { Hp: > 0 };

    private static T Enter<T>(T entity, MapObjInfo info, bool isClient) where T : EntityParent
    {
        entity.OnCreate(info, isClient);
        entity.OnEnterField();
        entity.CreateActor();
        return entity;
    }
}
