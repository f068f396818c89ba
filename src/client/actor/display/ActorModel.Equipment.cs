namespace XEngineActor;

// What it wears.
public partial class ActorModel
{
    private EquipCustomization? mEquipCustomizationer;

    /// <summary>Takes a crown as the views of roles show it.</summary>
    public bool m_bIsRoleShowModel { get; set; }

    public EquipCustomization EquipCustomizationer => mEquipCustomizationer ??= new EquipCustomization();

    /// <param name="id">a row of the equipment</param>
    public void EquipOn(int id, int gogokNum)
    {
        TakeEquipment().EquipGogokNum = gogokNum;
        EquipCustomizationer.EquipOn(id);
    }

    /// <summary>All that the role wears, as the views of roles show it.</summary>
    public void Dress(ExteriorArithmeticUnit look)
    {
        m_bIsRoleShowModel = true;
        EquipOn(look.FinalWeaponID, look.FinalWeaponGogok);
        EquipCustomizationer.EquipOn(look.FinalClothesID);
        EquipWingOn(look.FinalWingID);
        EquipHuangGuanOn(look.FinalMagicID, look.JobTypeID);
        EquipFaBaoOn(look.FinalMagic2ID, look.JobTypeID);
        EquipGuangHuanOn(look.FinalMagic3ID, look.JobTypeID);
    }

    public void EquipWingOn(int wingModelId) => TakeEquipment().EquipWingOn(wingModelId);

    /// <param name="iJobTypeID">the career, as for the next two</param>
    public void EquipHuangGuanOn(int modelId, int iJobTypeID) => TakeEquipment().EquipHuangGuanOn(modelId, iJobTypeID);

    public void EquipFaBaoOn(int modelId, int iJobTypeID) => TakeEquipment().EquipFaBaoOn(modelId, iJobTypeID);

    public void EquipGuangHuanOn(int modelId, int iJobTypeID) => TakeEquipment().EquipGuangHuanOn(modelId, iJobTypeID);

    /// <summary>A new part takes the model's layer.</summary>
    public void EquipSuccess() => SetGameObjectLayer();

    private EquipCustomization TakeEquipment()
    {
        EquipCustomizationer.ActorTarget = this;
        return EquipCustomizationer;
    }
}
