/*
 * Writes the state of the exterior unit into the caller's builder as label:value pairs: first the
 * look worked out last, then the one last handed to the owner's loaders, then the inputs behind
 * them. It only reads fields, so calling it neither recalculates nor loads anything.
 */
using System.Text;

namespace Game;

public partial class ExteriorArithmeticUnit
{
    /// <summary>What is known of the role and what comes out of it, for those who look for faults.</summary>
    public void GetInfoString(StringBuilder result)
    {
        result.Append("ExteriorUnit:{");
        Show("FinalModelID", final.Model);
        Show("FinalPuppetModelID", final.Puppet);
        Show("FinalWeaponID", final.Weapon);
        Show("FinalClothesID", final.Clothes);
        Show("FinalWingID", final.Wing);
        // The "Old" values lag behind the final ones while IsAutoUpdateExterior is off, because
        // only UpdateExterior copies final to shown.
        Show("OldFinalModelID", shown.Model);
        Show("OldFinalPuppetModelID", shown.Puppet);
        Show("OldFinalWeaponID", shown.Weapon);
        Show("OldFinalClothesID", shown.Clothes);
        Show("OldFinalWingID", shown.Wing);
        Show("StandardModelID", standardModelID);
        ShowList("EquipIDs", equipIDs);
        Show("WingID", wingID);
        Show("IsHideWing", isHideWing);
        Show("ClientModelID", clientModelID);
        Show("ServerModelID", serverModelID);
        ShowList("FashionIDs", fashionIDs);
        Show("FashionModelID", fashionModelID);
        ShowList("FashionEquipIDs", fashionEquipIDs);
        Show("FashionWingID", fashionWingID);
        Show("MountModelID", mountModelID);
        Show("IsHideMount", isHideMount);
        result.Append("}  ");

        void Show<T>(string label, T value) => result.Append(label).Append(':').Append(value).Append("  ");

        void ShowList<T>(string label, List<T> values)
        {
            result.Append(label).Append(":{");
            // A comma follows each item, the last too: ids 3 and 5 give "{3,5,}", an empty list
            // "{}".
            values.ForEach(value => result.Append(value).Append(','));
            result.Append("}  ");
        }
    }
}
