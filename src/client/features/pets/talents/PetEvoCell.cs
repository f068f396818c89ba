using GameData;

namespace Game;

/// <summary>A talent. The buttons and the price are parts of those that can be trained.</summary>
public abstract class PetEvoCell : BaseUIBehaviour
{
    private const int StarText = 400018;
    private const int AwakeningStarText = 2010009;
    private const int BestText = 530417;
    private const int Awakened = 100;

    public void Show(int pet, int talent, PetEvo panel)
    {
        var row = DataReader<ChongWuTianFu>.Get(talent)!;
        var isOpen = PetEvoGlobal.IsEnoughStar(pet, talent);
        var icon = FindComponent<Image>("imgNatural");
        ResourceManager.SetIconSprite(icon, row.picture);
        ImageColorMgr.SetImageColor(icon, !isOpen);
        SetText("texName", Words.Of(row.name) + (isOpen ? "" : Condition(PetEvoGlobal.GetRequireStar(pet, talent))));
        var level = PetEvoGlobal.GetSkillLv(pet, talent);
        SetText("texDesc", PetEvoGlobal.GetDesc(talent, level));
        if (FindIfExist("btnLvUp") != null)
        {
            ShowTraining(talent, level, isOpen, panel);
        }
    }

    private static string Condition(int start) => start > Awakened ? $"({Words.Of(AwakeningStarText, start - Awakened)})" : Words.Of(StarText, PetManager.GetStarLetter(start));

    private void ShowTraining(int talent, int level, bool isOpen, PetEvo panel)
    {
        var price = PetEvoGlobal.GetTianFuDengJiGuiZeRow(talent, level + 1);
        SetText("texLv", "Lv" + level);
        SetText("texSkillDescNext", price == null ? Words.Of(BestText) : PetEvoGlobal.GetDesc(talent, level + 1));
        ShowPart("btnLvUp", price != null);
        ShowPart("Price", price is { item.Count: > 0 });
        if (price is { item: [var item, ..], num: [var count, ..] })
        {
            ResourceManager.SetSprite(FindComponent<Image>("imgMaterial"), GameDataUtils.GetItemLitterIcon(item));
            var held = BackpackManager.Instance.OnGetGoodCount(item);
            SetText("texMaterial", held < count ? $"{TextColorMgr.GetColorByID(held.ToString(), TextColorMgr.RGB.Red)}/{count}" : $"{held}/{count}");
        }
        Enable("btnLvUp", isOpen);
        On("btnLvUp", () => panel.OnBtnLvUp(talent));
        On("btnPlay", () => panel.PlayPetSKill(talent));
        var card = EventTriggerListener.Get(FindTransform("Card").SceneObject);
        card.onDown = _ => panel.OnDownTip(talent);
        card.onUp = _ => panel.OnUpTip();
    }
}

/// <summary>One that can be trained.</summary>
public class PetEvoSkillCell : PetEvoCell;

/// <summary>One that works by itself.</summary>
public class PetEvoTalentCell : PetEvoCell;
