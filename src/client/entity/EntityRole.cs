using Package;

namespace Game;

/// <summary>A role of a player: its look comes from what it wears.</summary>
public abstract partial class EntityPlayer : EntityParent
{
    private readonly EquipCustomization equipCustomizationer = new();

    protected EntityPlayer() => ExteriorUnit = new ExteriorArithmeticUnit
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
    }

    /// <summary>From now on every change of the look is seen.</summary>
    public void CreateActor() => ExteriorUnit.IsAutoUpdateExterior = true;

    /// <summary>Takes a model for the look and puts it where the last one stood.</summary>
    /// <param name="loadParts">what it wears, once the body is there</param>
    protected abstract void UpdateActor(Action loadParts);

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
