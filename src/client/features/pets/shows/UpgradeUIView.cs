using GameData;
using Package;

namespace Game;

/// <summary>An attribute before and after.</summary>
public sealed record UpgradeUnitData(string BeginStr, string BeginStr1, string EndStr);

/// <summary>A pet has a star more.</summary>
public class UpgradeUIView : PetShowUI<UpgradeUIView>
{
    private const int StarEffect = 918;
    private const uint Light = 900;

    public static void Open(PetInfo petOld, PetInfo petNew, List<UpgradeUnitData> units) =>
        (UIManagerControl.Instance.OpenUI("UpgradeUI", UINodesManager.MiddleUIRoot) as UpgradeUIView)?.Show(petOld, petNew, units);

    private void Show(PetInfo petOld, PetInfo petNew, List<UpgradeUnitData> units)
    {
        var row = DataReader<Pet>.Get(petNew.petId)!;
        ResourceManager.SetSprite(FindComponent<Image>("StarIcon"), PetManager.GetPetQualityIcon(petNew.star));
        SetText("PetName", PetManager.GetPetName(row, petNew.star));
        SetText("FightingNum1", petOld.publicBaseInfo.simpleInfo.Fighting.ToString());
        SetText("FightingNum2", petNew.publicBaseInfo.simpleInfo.Fighting.ToString());
        var lines = FindTransform("attrs");
        for (var i = 0; i < units.Count; i++)
        {
            lines.GetChild(i).GetComponent<PetBasicAttr>()!.Show(units[i].BeginStr, units[i].BeginStr1, units[i].EndStr);
        }
        ShowTalent(PetManager.GetActiveNatural(row, petNew.star));
        Enter(row, petNew.modelId, StarEffect, Light);
    }
}
