using GameData;
using Package;

namespace Game;

/// <summary>What a draw has brought, one after another. Pets are introduced before they lie there.</summary>
public class LuckDrawResult : UIBase<LuckDrawResult>
{
    private const int PetPoolFX = 1103;
    private const int TrumpPoolFX = 5003;
    private const uint OpeningTime = 1200;
    private const int TitleBurst = 1104;
    private const int TitleShine = 1105;
    private const uint TitleTime = 600;
    private const int RevealFX = 1107;
    private const int Depth = 3001;

    /// <summary>Milliseconds from one thing to the next.</summary>
    private const uint PlayTime = 150;
    private const uint PetTime = 1000;

    private ListPool things = null!;

    /// <summary>Effects that stay with their things.</summary>
    private readonly List<int> FxIdList = [];

    /// <summary>As they will lie there; a pet that the player had has become fragments.</summary>
    private List<(int Item, long Count)> shown = [];
    private List<AwardInfo> InfoList = [];
    private uint timer;

    public void UpdateUI(List<AwardInfo> list)
    {
        (InfoList, shown) = ([.. list], []);
        things.Clear();
        things.GetComponent<GridLayoutGroup>()!.ChildAlignment = list.Count == 1 ? TextAnchor.MiddleCenter : TextAnchor.UpperLeft; // several come one by one, and none shall move
        FxIdList.ForEach(static effect => FXSpineManager.Instance.DeleteSpine(effect, false));
        FxIdList.Clear();
        ShowPart("Buttons", false);
        var title = FindTransform("TitleFx");
        PlayThen(TitleBurst, title, Depth, TitleTime, () => FxIdList.Add(FXSpineManager.Instance.PlaySpine(TitleShine, title, prefabName, Depth)));
        PlayThen(LuckDrawUI.Instance is { isVisible: true, IsTrump: true } ? TrumpPoolFX : PetPoolFX, FindTransform("Fx"), Depth, OpeningTime, ShowIcon);
    }

    protected override void InitUI()
    {
        base.InitUI();
        things = FindComponent<ListPool>("ItemsContent");
        OnSingle("ButtonConfirm", Close);
        OnSingle("ButtonAgain", static () => LuckDrawUI.Instance?.DrawAgain());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(timer);
    }

    private void ShowIcon()
    {
        if (InfoList.Count == 0)
        {
            ShowPart("Buttons", true);
            ShowPart("ButtonAgain", LuckDrawUI.Instance is { isVisible: true });
            LuckDrawUI.Instance?.OnResultShow(FindTransform("ConsumeTop"), FindTransform("Consume"));
            return;
        }
        var award = InfoList[Random.Shared.Next(InfoList.Count)];
        if (award.petCfgId != 0)
        {
            award = InfoList.Find(other => other.petCfgId == award.petCfgId)!; // a second one of a kind comes as fragments, so not before the first
        }
        InfoList.Remove(award);
        if (award.itemFirstType == ItemFirstType.IFT.Pet)
        {
            ShowAsPet(award);
        }
        else
        {
            Add(award.itemId, award.itemCount, PlayTime);
        }
    }

    private void ShowAsPet(AwardInfo award)
    {
        var star = Math.Max(1, GameTables.Instance.Row<Items>(award.itemId)?.level ?? 1);
        var isBetter = award.hadFlag && award.petOldStar < star;
        var lost = !award.hadFlag ? star : isBetter ? award.petOldStar : star;
        var pet = DataReader<Pet>.Get(award.petCfgId);
        var name = award.hadFlag && pet != null ? PetManager.GetPetName(pet, isBetter ? star : award.petOldStar) : "";
        PetManager.Instance.JustObtainPetNty(new PetManager.ObtainPet(award.petCfgId, star, lost, award.hadFlag, isBetter, name), () =>
        {
            if (!isVisible)
            {
                return;
            }
            if (award.hadFlag && pet != null)
            {
                Add(pet.fragmentId, PetManager.GetReturnFragment(pet, lost), PetTime);
            }
            else
            {
                Add(award.itemId, award.itemCount, PetTime, GameTables.Instance.Row<TeShuChongWu>(award.petCfgId)?.effectId ?? RevealFX);
            }
        });
    }

    private void Add(int item, long count, uint wait, int effect = RevealFX)
    {
        shown.Add((item, count));
        things.Create(shown.Count, index =>
        {
            var cell = things.GetItemComponent<RewardItem>(index);
            cell.SetRewardItem(shown[index].Item, shown[index].Count);
            if (index == shown.Count - 1)
            {
                FxIdList.Add(FXSpineManager.Instance.PlaySpine(effect, cell.Transform, prefabName, Depth));
            }
        });
        timer = TimerHeap.AddTimer(wait, 0, ShowIcon);
    }
}
