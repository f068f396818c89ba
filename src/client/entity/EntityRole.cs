using Package;

namespace Game;

/// <summary>A role of a player: its look comes from what it wears.</summary>
public abstract class EntityRole : EntityParent
{
    private readonly EquipCustomization equipCustomizationer = new();

    protected EntityRole() => ExteriorUnit = new ExteriorArithmeticUnit
    {
        UpdateModelAction = (_, loadParts) => UpdateActor(loadParts),
        UpdateWeaponAction = () => PutOn(ExteriorUnit.FinalWeaponID),
        UpdateClothesAction = () => PutOn(ExteriorUnit.FinalClothesID),
    };

    public ExteriorArithmeticUnit ExteriorUnit { get; }

    public override int FixModelID => ExteriorUnit.FinalModelID;

    public override void SetDataByMapObjInfo(MapObjInfo info, bool isClientCreate)
    {
        base.SetDataByMapObjInfo(info, isClientCreate);
        if (info?.decorations is { } decorations)
        {
            SetDecorations(decorations);
        }
        if (Actor)
        {
            Actor.LogicMoveSpeed = MoveSpeed;
        }
    }

    /// <summary>From now on every change of the look is seen.</summary>
    public void CreateActor() => ExteriorUnit.IsAutoUpdateExterior = true;

    /// <summary>A model for the look of now, with this entity as its owner; null without one.</summary>
    protected abstract ActorParent GetActor();

    protected virtual void OnActorChanged()
    {
    }

    /// <summary>The new model stands where the last one stood.</summary>
    private void UpdateActor(Action loadParts)
    {
        var (place, forward, old) = (Pos, Dir, Actor);
        if (GetActor() is not { } actor)
        {
            return;
        }
        Actor = actor;
        if (old)
        {
            EngineObject.Destroy(old);
        }
        actor.Name = ID.ToString();
        (Pos, Dir) = (place, forward);
        actor.LogicMoveSpeed = MoveSpeed;
        actor.CastAction("idle");
        ShadowController.ShowShadow(ID, actor, false, FixModelID);
        loadParts();
        OnActorChanged();
    }

    private void SetDecorations(MapObjDecorations decorations) => ExteriorUnit.WrapSetData(() =>
    {
        TypeID = decorations.career;
        ExteriorUnit.JobTypeID = decorations.career;
        ExteriorUnit.SetType(decorations.career);
        ExteriorUnit.ServerModelID = decorations.modelId;
        ExteriorUnit.EquipIDs = decorations.equipIds;
        ExteriorUnit.FashionIDs = decorations.fashions;
        ExteriorUnit.Gogok = decorations.gogokNum;
        ExteriorUnit.IsHideWing = decorations.wingHidden;
        ExteriorUnit.MountModelID = decorations.mapParams.FirstOrDefault();
        ExteriorUnit.IsHideMount = IsInBattle;
    });

    private void PutOn(int equipment)
    {
        equipCustomizationer.ActorTarget = Actor;
        equipCustomizationer.EquipGogokNum = ExteriorUnit.FinalWeaponGogok;
        equipCustomizationer.EquipOn(equipment);
    }
}
