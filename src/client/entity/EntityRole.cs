/*
 * Links what a role wears to the model that shows it. New Decorations are copied into
 * ExteriorUnit, which works out the final model, weapon and clothes and calls back into
 * UpdateActor or PutOn. Subclasses supply the model through GetActor and add their own last steps
 * in OnActorChanged.
 */
using Package;

namespace Game;

/// <summary>A role of a player: its look comes from what it wears.</summary>
public abstract class EntityRole : EntityParent
{
    private readonly EquipCustomization equipCustomizationer = new();

    /// <summary>
    /// The callbacks read ExteriorUnit only when they run, so they see the final ids of that
    /// moment.
    /// </summary>
    protected EntityRole() => ExteriorUnit = new ExteriorArithmeticUnit
    {
        UpdateModelAction = (_, loadParts) => UpdateActor(loadParts),
        UpdateWeaponAction = () => PutOn(ExteriorUnit.FinalWeaponID),
        UpdateClothesAction = () => PutOn(ExteriorUnit.FinalClothesID),
    };

    public ExteriorArithmeticUnit ExteriorUnit { get; }

    public override int FixModelID => ExteriorUnit.FinalModelID;

    public override MapObjDecorations Decorations
    {
        get => base.Decorations;
        set
        {
            // Null leaves the last look in place, whereas the base class would put an empty one
            // there.
            if (value != null)
            {
                SetDecorations(base.Decorations = value);
            }
        }
    }

    /// <summary>From now on every change of the look is seen.</summary>
    public override void CreateActor() => ExteriorUnit.IsAutoUpdateExterior = true;

    /// <summary>A model for the look of now, with this entity as its owner; null without one.</summary>
    protected abstract ActorParent? GetActor();

    protected virtual void OnActorChanged()
    {
    }

    /// <summary>The new model stands where the last one stood.</summary>
    private void UpdateActor(Action loadParts)
    {
        // The place must be saved before the old model is destroyed, for its transform is the
        // source of Pos and Dir.
        if (Actor is { } old && old)
        {
            (Pos, Dir) = (old.FixTransform.Position, old.FixTransform.Forward);
            EngineObject.Destroy(old);
        }
        if (GetActor() is not { } actor)
        {
            return;
        }
        // Actor is set before the steps below because PutOn dresses whatever Actor holds;
        // loadParts run earlier would dress the old model.
        Actor = actor;
        actor.Name = ID.ToString();
        InitActorState();
        actor.CastAction("idle");
        ShadowController.ShowShadow(ID, actor, false, FixModelID);
        loadParts();
        OnActorChanged();
    }

    /// <summary>
    /// All fields are set inside one WrapSetData call. The career also overwrites TypeID, so it
    /// wins over the typeId that SetDataByMapObjInfo assigned just before. An empty mapParams gives
    /// the default as mount, and in battle the mount is hidden.
    /// </summary>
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
