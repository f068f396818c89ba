using GameData;

namespace Game;

public static class ExteriorArithmeticUnitEvent
{
    /// <summary>The player's role may look different; takes its wings, their level and whether they are hidden.</summary>
    public const string WingChanged = "ExteriorArithmeticUnitEvent.WingChanged";
}

/// <summary>
/// Decides what a role looks like. Its owner says what is known of the role; out of that come the ids of body, weapon,
/// clothes, wing and ornaments. What has changed is then loaded by the owner's actions.
/// </summary>
public partial class ExteriorArithmeticUnit
{
    private enum FashionType
    {
        None = 0,
        Equipment = 1,
        Wing = 2,
        Body = 3,
    }

    private readonly List<int> equipIDs = [];
    private readonly List<string> fashionIDs = [];
    private readonly List<int> fashionEquipIDs = [];

    private Look final;

    /// <summary>What the owner's actions were last told to show.</summary>
    private Look shown;

    private bool isAutoArithmetic = true;
    private bool isAutoUpdateExterior;
    private int standardModelID;
    private int gogok;
    private int wingID;
    private int magicID;
    private int magic2ID;
    private int magic3ID;
    private bool isHideWing = true;
    private int clientModelID;
    private int serverModelID;
    private int formModelID;
    private int fashionModelID;
    private int fashionWingID;
    private int mountModelID;
    private bool isHideMount;

    /// <summary>Loads the body; it takes the loader of the rider and what to do when the body is there.</summary>
    public Action<Action<Action>, Action> UpdateModelAction { get; init; }

    public Action<Action> UpdatePuppetModelAction { get; init; }

    public Action UpdateWeaponAction { get; init; }

    public Action UpdateClothesAction { get; init; }

    public Action UpdateWingAction { get; init; }

    public Action UpdateMagicAction { get; init; }

    public Action UpdateMagic2Action { get; init; }

    public Action UpdateMagic3Action { get; init; }

    public int FinalModelID => final.Model;

    /// <summary>The rider, while the body is a mount.</summary>
    public int FinalPuppetModelID => final.Puppet;

    /// <summary>The role itself, on foot: for windows.</summary>
    public int FinalPersonModelID => final.Puppet > 0 ? final.Puppet : final.Model;

    public int FinalWeaponID => final.Weapon;

    /// <summary>How many stones make the weapon glow.</summary>
    public int FinalWeaponGogok => final.Gogok;

    public int FinalClothesID => final.Clothes;

    public int FinalWingID => final.Wing;

    public int FinalMagicID => final.Magic;

    public int FinalMagic2ID => final.Magic2;

    public int FinalMagic3ID => final.Magic3;

    public int JobTypeID { get; set; }

    public bool IsShowRoleModel { get; set; }

    /// <summary>Every change of what is known changes the look.</summary>
    public bool IsAutoArithmetic
    {
        get => isAutoArithmetic;
        set => Switch(ref isAutoArithmetic, value);
    }

    /// <summary>Every change of the look is loaded.</summary>
    public bool IsAutoUpdateExterior
    {
        get => isAutoUpdateExterior;
        set => Switch(ref isAutoUpdateExterior, value);
    }

    public int StandardModelID { get => standardModelID; set => Set(ref standardModelID, value); }

    public int Gogok { get => gogok; set => Set(ref gogok, value); }

    public int WingID { get => wingID; set => Set(ref wingID, value); }

    public int MagicID { get => magicID; set => Set(ref magicID, value); }

    public int Magic2ID { get => magic2ID; set => Set(ref magic2ID, value); }

    public int Magic3ID { get => magic3ID; set => Set(ref magic3ID, value); }

    public bool IsHideWing { get => isHideWing; set => Set(ref isHideWing, value); }

    /// <summary>Goes before everything else, as does the server's before what is worn.</summary>
    public int ClientModelID { get => clientModelID; set => Set(ref clientModelID, value); }

    public int ServerModelID { get => serverModelID; set => Set(ref serverModelID, value); }

    /// <summary>Another body for a while, without anything that is worn. Covers all the others.</summary>
    public int FormModelID { get => formModelID; set => Set(ref formModelID, value); }

    public int MountModelID { get => mountModelID; set => Set(ref mountModelID, value); }

    public bool IsHideMount { get => isHideMount; set => Set(ref isHideMount, value); }

    public List<int> EquipIDs
    {
        get => equipIDs;
        set
        {
            if (Replace(equipIDs, value))
            {
                AutoArithmetic();
            }
        }
    }

    public List<string> FashionIDs
    {
        get => fashionIDs;
        set
        {
            if (Replace(fashionIDs, value))
            {
                DecomposeFashion();
                AutoArithmetic();
            }
        }
    }

    /// <summary>Takes the body of a career.</summary>
    public void SetType(int typeID)
    {
        if (DataReader<RoleCreate>.Get(typeID) is { } career)
        {
            StandardModelID = career.modle;
        }
    }

    /// <summary>The same role on foot, for views that dress it differently.</summary>
    public ExteriorArithmeticUnit Copy()
    {
        var copy = new ExteriorArithmeticUnit { IsShowRoleModel = true };
        copy.WrapSetData(() =>
        {
            (copy.JobTypeID, copy.StandardModelID, copy.ServerModelID, copy.Gogok) = (JobTypeID, StandardModelID, ServerModelID, Gogok);
            (copy.MagicID, copy.Magic2ID, copy.Magic3ID) = (MagicID, Magic2ID, Magic3ID);
            (copy.WingID, copy.IsHideWing) = (WingID, IsHideWing);
            (copy.EquipIDs, copy.FashionIDs) = (EquipIDs, FashionIDs);
        });
        return copy;
    }

    /// <summary>The same role with these wings, whatever covers its own.</summary>
    public ExteriorArithmeticUnit WithWing(int model)
    {
        var copy = Copy();
        copy.WrapSetData(() =>
        {
            (copy.WingID, copy.IsHideWing) = (model, false);
            copy.FashionIDs = fashionIDs.FindAll(static id => GetFashion(id).Type != FashionType.Wing);
        });
        return copy;
    }

    /// <summary>The same role in this body, with its weapon and its wings.</summary>
    public ExteriorArithmeticUnit WithBody(int model)
    {
        var copy = Copy();
        copy.WrapSetData(() => (copy.ServerModelID, copy.FashionIDs) = (model, []));
        return copy;
    }

    /// <summary>Forgets all that was known of the role, for the next one.</summary>
    public void Reset()
    {
        isAutoUpdateExterior = false;
        isAutoArithmetic = isHideWing = true;
        isHideMount = false;
        standardModelID = gogok = wingID = magicID = magic2ID = magic3ID = 0;
        clientModelID = serverModelID = formModelID = fashionModelID = fashionWingID = mountModelID = 0;
        equipIDs.Clear();
        fashionIDs.Clear();
        fashionEquipIDs.Clear();
        final = shown = default;
    }

    /// <summary>Many changes that count as one.</summary>
    public void WrapSetData(Action action)
    {
        isAutoArithmetic = false;
        action?.Invoke();
        IsAutoArithmetic = true;
    }

    public void AutoArithmetic()
    {
        if (isAutoArithmetic)
        {
            Arithmetic();
        }
    }

    /// <summary>What comes later covers what came before.</summary>
    private void Arithmetic()
    {
        var look = new Look { Model = standardModelID, Wing = wingID, Magic = magicID, Magic2 = magic2ID, Magic3 = magic3ID };
        Wear(ref look, equipIDs, gogok);
        if (serverModelID != 0)
        {
            (look.Model, look.Clothes) = (serverModelID, 0);
        }
        look.Wing = fashionWingID != 0 ? fashionWingID : look.Wing;
        Wear(ref look, fashionEquipIDs, 0);
        if (fashionModelID != 0)
        {
            (look.Model, look.Clothes) = (fashionModelID, 0);
        }
        if (isHideWing)
        {
            look.Wing = 0;
        }
        if (mountModelID != 0 && !isHideMount)
        {
            (look.Puppet, look.Model) = (look.Model, mountModelID);
        }
        if (clientModelID != 0)
        {
            look = new Look { Model = clientModelID, Magic = look.Magic, Magic2 = look.Magic2, Magic3 = look.Magic3 };
        }
        final = formModelID != 0 ? new Look { Model = formModelID } : look;
        if (isAutoUpdateExterior)
        {
            UpdateExterior();
        }
    }

    /// <summary>The last weapon and the last clothes of a list count.</summary>
    private void Wear(ref Look look, List<int> equipment, int glow)
    {
        foreach (var id in equipment)
        {
            var body = GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(id) is { } row ? GameTables.Instance.Row<EquipBody>(row.model) : null;
            if (body?.putOnMethod == EquipCustomization.PutOnWeapon)
            {
                (look.Weapon, look.Gogok) = (id, glow);
            }
            else if (body?.putOnMethod == EquipCustomization.PutOnClothes)
            {
                (look.Model, look.Clothes) = (standardModelID, id);
            }
        }
    }

    private void DecomposeFashion()
    {
        (fashionModelID, fashionWingID) = (0, 0);
        fashionEquipIDs.Clear();
        foreach (var id in fashionIDs)
        {
            switch (GetFashion(id))
            {
                case (FashionType.Equipment, var equipment):
                    fashionEquipIDs.Add(equipment);
                    break;
                case (FashionType.Wing, var wing):
                    fashionWingID = wing;
                    break;
                case (FashionType.Body, var model):
                    fashionModelID = model;
                    break;
            }
        }
    }

    private static (FashionType Type, int Id) GetFashion(string id)
    {
        var (type, result) = DataReader<ShiZhuangXiTong>.Get(id) switch
        {
            { kind: 1 or 2, IsModelChange: not 0 } row => (FashionType.Body, row.model),
            { kind: 1 or 2 } row => (FashionType.Equipment, row.itemsID),
            { kind: 3 } row => (FashionType.Wing, row.model),
            _ => (FashionType.None, 0),
        };
        return result == 0 ? (FashionType.None, 0) : (type, result);
    }

    private void UpdateExterior()
    {
        var before = shown;
        shown = final;
        if (final.Model != before.Model)
        {
            UpdateModelAction?.Invoke(UpdatePuppetModelAction, LoadParts);
            return;
        }
        if (final.Puppet != before.Puppet)
        {
            UpdatePuppetModelAction?.Invoke(LoadParts);
            return;
        }
        Load(UpdateWeaponAction, (final.Weapon, final.Gogok) != (before.Weapon, before.Gogok));
        Load(UpdateClothesAction, final.Clothes != before.Clothes);
        Load(UpdateWingAction, final.Wing != before.Wing);
        Load(UpdateMagicAction, final.Magic != before.Magic);
        Load(UpdateMagic2Action, final.Magic2 != before.Magic2);
        Load(UpdateMagic3Action, final.Magic3 != before.Magic3);
    }

    private static void Load(Action load, bool isNew)
    {
        if (isNew)
        {
            load?.Invoke();
        }
    }

    private void LoadParts()
    {
        UpdateWeaponAction?.Invoke();
        UpdateClothesAction?.Invoke();
        UpdateWingAction?.Invoke();
        UpdateMagicAction?.Invoke();
        UpdateMagic2Action?.Invoke();
        UpdateMagic3Action?.Invoke();
    }

    private void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (!field.Equals(value))
        {
            field = value;
            AutoArithmetic();
        }
    }

    private void Switch(ref bool field, bool value)
    {
        var isNew = value && !field;
        field = value;
        if (isNew)
        {
            Arithmetic();
        }
    }

    private static bool Replace<T>(List<T> list, List<T> value)
    {
        if (value != null && list.SequenceEqual(value))
        {
            return false;
        }
        var items = value?.ToArray() ?? [];
        list.Clear();
        list.AddRange(items);
        return true;
    }

    private record struct Look(int Model, int Puppet, int Weapon, int Gogok, int Clothes, int Wing, int Magic, int Magic2, int Magic3);
}
