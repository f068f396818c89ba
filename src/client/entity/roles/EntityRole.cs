/*
 * Keeps the look of a player in step with what it wears and rides. Setting Decorations copies the
 * data, then Dress hands it on to ExteriorUnit, which reaches the drawn role through the callbacks
 * wired up in the constructor. TypeID and ModelID also pass their values on to that unit, and
 * FixModelID reads the resulting model back from it. CreateActor turns on the unit's automatic
 * updating.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;
using Package;

namespace Game;

/// <summary>A role of a player: its look comes from what it wears and rides.</summary>
public abstract partial class EntityRole : EntityParent
{
    /// <summary>Where the ornaments stand among what is worn.</summary>
    private const int Crown = 10;
    private const int MagicWeapon = 11;
    private const int Halo = 12;

    /// <summary>From here on a pet's star has its awakening in the last three digits.</summary>
    private const int StarFactor = 1000;

    private readonly MapObjDecorations decorations = new();

    /// <summary>
    /// The callbacks are set together with the unit, which has no setter, so one unit serves the
    /// role for its whole life.
    /// </summary>
    protected EntityRole() => ExteriorUnit = new ExteriorArithmeticUnit
    {
        UpdateModelAction = UpdateActor,
        UpdatePuppetModelAction = UpdatePuppetModel,
        UpdateWeaponAction = UpdateWeapon,
        UpdateClothesAction = UpdateClothes,
        UpdateWingAction = UpdateWing,
        UpdateMagicAction = UpdateMagicHuangGuang,
        UpdateMagic2Action = UpdateMagicFaBao,
        UpdateMagic3Action = UpdateMagicGuangHuan,
    };

    public ExteriorArithmeticUnit ExteriorUnit { get; }

    public EquipCustomization EquipCustomizationer { get; } = new();

    /// <summary>
    /// The model to show is the one the unit has worked out; ModelID is only handed to it as the
    /// server's wish.
    /// </summary>
    public override int FixModelID => ExteriorUnit.FinalModelID;

    /// <summary>Its career.</summary>
    public override int TypeID
    {
        get => base.TypeID;
        set
        {
            base.TypeID = value;
            ExteriorUnit.JobTypeID = value;
            ExteriorUnit.SetType(value);
        }
    }

    public override int ModelID
    {
        get => base.ModelID;
        set
        {
            base.ModelID = value;
            ExteriorUnit.ServerModelID = value;
        }
    }

    /// <summary>Takes a copy. Null empties it and changes nothing that is seen.</summary>
    [AllowNull]
    public override MapObjDecorations Decorations
    {
        // Hands out the role's own object, not a copy. A change made in it directly doesn't reach
        // ExteriorUnit; only the setter runs Dress.
        get => decorations;
        set
        {
            Copy(value ?? new MapObjDecorations());
            if (value != null)
            {
                ExteriorUnit.WrapSetData(Dress);
                UpdateFollowPet();
            }
        }
    }

    /// <summary>From now on every change of the look is seen.</summary>
    public override void CreateActor() => ExteriorUnit.IsAutoUpdateExterior = true;

    public override void GetInfoString(StringBuilder result)
    {
        base.GetInfoString(result);
        ExteriorUnit.GetInfoString(result);
    }

    /// <summary>
    /// A star of 3005 is split into star 3 and holeNum 5, and the given holeNum is ignored. A star
    /// of 999 stays as it is, with the given holeNum.
    /// </summary>
    private void Copy(MapObjDecorations from)
    {
        decorations.career = from.career;
        decorations.modelId = from.modelId;
        decorations.petUUId = from.petUUId;
        decorations.petId = from.petId;
        (decorations.petStar, decorations.holeNum) =
            from.petStar < StarFactor ? (from.petStar, from.holeNum) : (from.petStar / StarFactor, from.petStar % StarFactor);
        decorations.wingId = from.wingId;
        decorations.wingLv = from.wingLv;
        decorations.wingHidden = from.wingHidden;
        decorations.gogokNum = from.gogokNum;
        Replace(decorations.equipIds, from.equipIds);
        Replace(decorations.fashions, from.fashions);
        Replace(decorations.mapParams, from.mapParams);
    }

    /// <summary>
    /// Refills the same list instead of exchanging it, so whoever holds it sees the new content.
    /// The source must be another list, since the target is emptied first.
    /// </summary>
    private static void Replace<T>(List<T> list, List<T> from)
    {
        list.Clear();
        list.AddRange(from);
    }

    private void Dress()
    {
        TypeID = decorations.career;
        ModelID = decorations.modelId;
        ExteriorUnit.EquipIDs = decorations.equipIds;
        ExteriorUnit.WingID = WingManager.GetWingModel(decorations.wingId, decorations.wingLv);
        ExteriorUnit.IsHideWing = decorations.wingHidden;
        ExteriorUnit.FashionIDs = decorations.fashions;
        ExteriorUnit.Gogok = decorations.gogokNum;
        // Index 10 needs at least 11 entries. With exactly 11 only MagicID is set here; the
        // ornaments that are out of reach keep their former value in the unit.
        if (decorations.equipIds.Count > Crown)
        {
            ExteriorUnit.MagicID = OrnamentMgrManager.FindBinMagicModel(decorations.equipIds[Crown]);
        }
        if (decorations.equipIds.Count > MagicWeapon)
        {
            ExteriorUnit.Magic2ID = OrnamentMgrManager.FindBinMagicModel(decorations.equipIds[MagicWeapon]);
        }
        if (decorations.equipIds.Count > Halo)
        {
            ExteriorUnit.Magic3ID = OrnamentMgrManager.FindBinMagicModel(decorations.equipIds[Halo]);
        }
        ExteriorUnit.MountModelID = decorations.mapParams.FirstOrDefault();
        // Read at the moment of dressing.
        ExteriorUnit.IsHideMount = IsInBattle;
    }
}
