using GameData;
using Package;

namespace Game;

/// <summary>The level tab: food, and a bar that runs on while the pet eats.</summary>
public partial class PetBasicUIViewModel
{
    private const int BestLevelText = 530404;
    private const int NotOwnedText = 530405;
    private const int AttackText = 530411;
    private const int BestText = 530410;
    private const int LevelUpFX = 2206;
    private const int LevelUpEffect = 917;
    private const int FXDepth = 2001;

    /// <summary>Bars a second; more while there is much to catch up with.</summary>
    private const float BarSpeed = 1.2f;

    /// <summary>Levels that the bar still has to run through, and where it ends then.</summary>
    private int barLevels;
    private float barEnd;

    public ObservableCollection<OOPetEXPUnit> PetEXPs { get; } = [];

    public ObservableCollection<OOPetBasicAttr> LevelBasicAttrs { get; } = [];

    /// <summary>The food that the buttons take.</summary>
    public int CurrentEXPItemId { get; private set; }

    public string EXPNum { get; set => Set(ref field, value); } = "";

    public float EXPNumAmount { get; set => Set(ref field, value); }

    public bool BtnLevelOn { get; set => Set(ref field, value); } = true;

    public bool BtnResetLevelOn { get; set => Set(ref field, value); }

    public bool FnBtnLevelBadge { get; set => Set(ref field, value); }

    /// <summary>After a meal.</summary>
    public void ShowGrown(PetInfo old, PetInfo pet)
    {
        var (from, levels) = (EXPNumAmount, barLevels + pet.lv - old.lv);
        ShowSelectedPetInfo();
        PetBasicUIView.Instance!.ShowFighting(pet.publicBaseInfo.simpleInfo.Fighting, old.publicBaseInfo.simpleInfo.Fighting);
        if (FnBtnLevel && pet.id == PetUID)
        {
            (barLevels, barEnd) = (levels, EXPNumAmount);
            EXPNumAmount = levels > 0 ? from : Math.Min(from, barEnd);
        }
    }

    public void RefreshEXPUI()
    {
        var pet = Own;
        FnBtnLevelBadge = Pets.CheckCanLevelUp(pet);
        if (!FnBtnLevel)
        {
            return;
        }
        (barLevels, barEnd) = (0, 0);
        BtnResetLevelOn = pet?.lv >= SettingOf("resettingLv");
        BtnLevelOn = pet != null && !PetManager.IsPetMaxLevel(pet.lv);
        SetPetEXPs();
        SetAttackNow();
        if (pet == null || !BtnLevelOn)
        {
            (EXPNum, EXPNumAmount) = (Words.Of(pet == null ? NotOwnedText : BestLevelText), 1);
            return;
        }
        var limit = GameTables.Instance.Row<GenericAttribute>(pet.lv)?.petExp ?? 0;
        (EXPNum, EXPNumAmount) = ($"{pet.exp}/{limit}", limit > 0 ? Math.Min(1, (float)pet.exp / limit) : 0);
    }

    /// <summary>Food that is all gone gives way to the first of which there is some.</summary>
    public void SetEXPItemSelected(int itemId)
    {
        var usual = itemId > 0 ? itemId : Pets.ExpItemIds.FirstOrDefault();
        CurrentEXPItemId = Pets.ExpItemIds.Prepend(itemId).FirstOrDefault(HasAny, usual);
        foreach (var food in PetEXPs)
        {
            food.Checked = food.ItemId == CurrentEXPItemId;
        }

        static bool HasAny(int item) => BackpackManager.Instance.OnGetGoodCount(item) > 0;
    }

    public void OnBtnLevel1() => Pets.LevelUp(CurrentEXPItemId, 1);

    public void OnBtnLevel10() => Pets.LevelUp(CurrentEXPItemId, 10);

    public void OnBtnResetLevel() => Pets.SendPresResetPetLv(PetUID);

    protected override void Update()
    {
        var left = barLevels + barEnd - EXPNumAmount;
        if (left <= 0)
        {
            return;
        }
        var reached = EXPNumAmount + Math.Max(BarSpeed, left * 2) * FrameClock.DeltaTime;
        if (barLevels == 0 || reached < 1)
        {
            EXPNumAmount = barLevels == 0 ? Math.Min(reached, barEnd) : reached;
            return;
        }
        barLevels--;
        EXPNumAmount = 0;
        FXSpineManager.Instance.PlaySpine(LevelUpFX, PetBasicUIView.Instance!.FindTransform("EXPFXNode"), "PetBasicUI", FXDepth);
        PetBasicUIView.Instance.Stage.PlayFX(LevelUpEffect);
    }

    /// <summary>The cells stay: one of them may be held down.</summary>
    private void SetPetEXPs()
    {
        if (PetEXPs.Count == 0)
        {
            PetEXPs.Add(Pets.ExpItemIds.Where(static food => GameTables.Instance.Row<Items>(food) != null).Select(static food => new OOPetEXPUnit(food)));
        }
        foreach (var food in PetEXPs)
        {
            food.ItemNum = BackpackManager.Instance.OnGetGoodCount(food.ItemId).ToString();
            food.BtnUseEnable = BtnLevelOn;
        }
        SetEXPItemSelected(CurrentEXPItemId);
    }

    /// <summary>Its own attack, for fights at its owner's side.</summary>
    private void SetAttackNow()
    {
        LevelBasicAttrs.Clear();
        if (Row is { } row && GetAttackAll(row, 0) is > 0 and var now)
        {
            LevelBasicAttrs.Add(new OOPetBasicAttr { Name = Words.Of(AttackText), Attr01 = now.ToString(), Attr02 = Own == null || BtnLevelOn ? GetAttackAll(row, 1).ToString() : Words.Of(BestText) });
        }
    }

    private static int GetAttackAll(Pet row, int more)
    {
        var star = Pets.GetPetUpgradeLevel(PetID);
        return Attack(row.attributeTemplateID) + Attack(row.attributeTemplateGrowID) * (Math.Max(1, Pets.GetPetLevel(PetID)) + more);

        int Attack(List<int> byStar) => (int)AttrUtility.GetAttValue(PetGrowth.AtStar(byStar, star), (int)AttrType.Atk);
    }
}
