using GameData;
using Package;

namespace Game;

// Roles that the server only describes.
public partial class ExteriorArithmeticUnit
{
    /// <param name="ornaments">a kind from 1 to 3, a row and its level; of two of a kind the first counts</param>
    public static ExteriorArithmeticUnit Of(
        int career, List<WearEquipInfo> equipment, List<string> fashions, WearWingInfo? wing, int serverModel, IEnumerable<(int Kind, int Id, int Level)> ornaments)
    {
        var look = new ExteriorArithmeticUnit { JobTypeID = career, IsShowRoleModel = true };
        var models = ornaments.DistinctBy(static ornament => ornament.Kind).ToDictionary(
            static ornament => ornament.Kind, static ornament => OrnamentMgrManager.FindBinMagicModelByIDAndLevel(ornament.Id, ornament.Level));
        look.WrapSetData(() =>
        {
            look.SetType(career);
            look.EquipIDs = equipment.ConvertAll(static piece => piece.id);
            look.Gogok = equipment.Find(static piece => piece.type == (int)EquipLibType.ELT.Weapon)
                ?.excellentAttrs.Count(static attr => attr is { attrId: > 0, color: >= 1 }) ?? 0;
            look.FashionIDs = fashions;
            look.ServerModelID = serverModel;
            if (wing != null)
            {
                (look.WingID, look.IsHideWing) = (WingManager.GetWingModel(wing.wingId, wing.lv), wing.wingHidden);
            }
            look.MagicID = models.GetValueOrDefault(1);
            look.Magic2ID = models.GetValueOrDefault(2);
            look.Magic3ID = models.GetValueOrDefault(3);
        });
        return look;
    }

    /// <summary>What somebody may wear of whom the server tells no more.</summary>
    /// <param name="modelId">of a career; its first digit is the career's</param>
    public static ExteriorArithmeticUnit Guess(int modelId, int level)
    {
        var career = modelId / 1000;
        var clothes = DataReader<zZhuangBeiPeiZhiBiao>.DataList
            .Where(row => row.occupation == career && row.level <= level)
            .GroupBy(static row => row.position)
            .Select(static part => new WearEquipInfo { type = part.Key, id = part.MaxBy(static row => row.level)!.id });
        return Of(career, [.. clothes], [], null, 0, []);
    }
}
