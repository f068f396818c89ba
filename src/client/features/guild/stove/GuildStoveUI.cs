/*
 * Shows the guild's stove and hands the player's clicks to the view model. At each showing
 * UpdateDataUI starts the idle fire and calls Model.Begin, which calls back into the public
 * methods here to choose the page and fill it. The costs of the next piece are kept in two fields,
 * so that a change of the player's money can redraw the amounts without working out the costs
 * again. The ids of the three effects are kept too, because an effect can only be replaced or
 * ended through its id.
 */
using Names = Game.GuildStoveUIViewModel.Names;

namespace Game;

/// <summary>The guild's stove: pieces that nobody wears go in, and better ones come out.</summary>
public class GuildStoveUI : UIBase<GuildStoveUI>
{
    private const int NormalFX = 4601;
    private const int SmeltFX = 4602;
    private const int BuildFX = 4603;
    private const int Depth = 3001;

    /// <summary>Milliseconds for the fire and the hammer, if their effects don't say when they end.</summary>
    private const uint LongestWork = 2000;

    private const int SmeltTip = 40047;
    private const int StepTip = 40048;
    private const int GuildStepTip = 40049;
    private const int LevelStepTip = 40050;
    private const int BuildHelp = 40051;
    private const int SmeltHelp = 40053;

    private Transform fire;
    private int fxNormal;
    private int fxSmelt;
    private int fxBuild;
    /// <summary>
    /// Both costs are 0 until SetEquipBuildCost has run, so an amount of 0 or more isn't shown as
    /// too little before that.
    /// </summary>
    private int contributionCost;
    private int essenceCost;

    private static GuildStoveUIViewModel Model => GuildStoveUIViewModel.Instance;

    /// <summary>
    /// An index other than that of the melting page shows the building page, so one of the two is
    /// on and the other off.
    /// </summary>
    public void ShowSubUI(int index)
    {
        ShowPart("EquipSmeltUI", index == GuildStoveUIViewModel.INDEX_TO_EQUIP_SMELT_UI);
        ShowPart("EquipBuildUI", index != GuildStoveUIViewModel.INDEX_TO_EQUIP_SMELT_UI);
    }

    public void RefreshGuildContribution() => ShowMoney("Coin01", MoneyType.GuildContribution, contributionCost);

    public void RefreshEqiupEssence() => ShowMoney("Coin02", MoneyType.EqiupEssence, essenceCost);

    public void SetIsEquipSmeltsEmpty(bool isEmpty)
    {
        ShowPart("RootNoEquips", isEmpty);
        ShowPart("RootHasEquips", !isEmpty);
    }

    public void SetEquipSmeltUITips01(int fund, int maxFund)
    {
        SetText("EquipSmeltUITips01", Words.Of(SmeltTip));
        SetText("EquipSmeltUITips02", $"{fund}/{maxFund}");
    }

    /// <summary>
    /// The first step is the one that counts, the smaller of the other two as SetBuildLimit works
    /// it out. The other two tell the player whether the guild or his own level holds him back.
    /// </summary>
    public void SetEquipBuildUITips(int step, int guildStep, int levelStep)
    {
        SetText("EquipBuildUITips01", Words.Of(StepTip, step));
        SetText("EquipBuildUITips02", Words.Of(GuildStepTip, guildStep));
        SetText("EquipBuildUITips03", Words.Of(LevelStepTip, levelStep));
    }

    public void SetEquipBuildCost(int contribution, int essence)
    {
        (contributionCost, essenceCost) = (contribution, essence);
        // The fields must be set before these calls, which compare the player's money with them.
        RefreshGuildContribution();
        RefreshEqiupEssence();
    }

    public void PlaySpineNormal() => fxNormal = FXSpineManager.Instance.ReplaySpine(fxNormal, NormalFX, fire, prefabName, Depth);

    /// <param name="then">shows what has come out</param>
    public void PlaySpineSmelt(Action then) => fxSmelt = Work(fxSmelt, SmeltFX, then);

    /// <param name="then">shows the new piece</param>
    public void PlaySpineBuild(Action then) => fxBuild = Work(fxBuild, BuildFX, then);

    protected override void Preprocessing() => ButtonCloseName = "BtnClose";

    protected override void InitUI()
    {
        base.InitUI();
        fire = FindTransform("FXSpine01");
        On("BtnSmeltOneKey", static () => Model.DoSmeltOneKey());
        On("BtnSmelt", static () => Model.DoSmelt());
        OnSingle("BtnBuild", static () => Model.DoBuild());
        // Each help constant stands for two neighbouring ids: 40053 and 40054 here, 40051 and
        // 40052 for building.
        On("BtnSmeltDesc", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, SmeltHelp, SmeltHelp + 1));
        On("BtnBuildDesc", static () => SpecialInstanceDescUI.Open(UINodesManager.MiddleUIRoot, BuildHelp, BuildHelp + 1));
    }

    protected override void DataBinding()
    {
        BindList("ButtonSubs", "ButtonToggle2GuildStoveSub", Names.Attr_GuildStoveSubs);
        BindList("EquipList", "BackpackItem", Names.Attr_SmeltEquips).ITEM_NAME = "_SmeltEquip";
        BindList("EquipPosList", "StoveBuildEquipPartCheck", Names.Attr_EqiupParts).ITEM_NAME = "_EqiupPart";
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdateGuildInfo, RefreshGuildContribution);
        // Calls ShowLimits and not RefreshUI, which would replace the items in the melting list
        // and with them the player's selection.
        ListenWhileShown(EventNames.UpdateGuildInfo, static () => Model.ShowLimits());
        Listen(EventNames.OnGuildEquipEssenceNty, RefreshEqiupEssence);
        Listen(EventNames.OnDissolveGuildRes, Close);
    }

    protected override void UpdateDataUI()
    {
        PlaySpineNormal();
        Model.Begin();
    }

    /// <summary>Whoever doesn't wait for the fire still sees what has come out.</summary>
    protected override void OnClickMaskAction()
    {
        // Must come before the base handles the click, so that the effects are ended with true and
        // what they bring is shown.
        RemoveAllSpine();
        base.OnClickMaskAction();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // The idle fire has no callback waiting for its end, so it is simply dropped.
        FXSpineManager.Instance.DeleteSpine(fxNormal, false);
    }

    private void RemoveAllSpine()
    {
        foreach (var effect in (int[])[fxNormal, fxSmelt, fxBuild])
        {
            FXSpineManager.Instance.DeleteSpine(effect, true);
        }
    }

    /// <summary>
    /// Returns the id of the new effect. The caller has to store it, since it comes back as the
    /// running one the next time and would otherwise never be ended here.
    /// </summary>
    private int Work(int running, int effect, Action then)
    {
        FXSpineManager.Instance.DeleteSpine(running, true); // what it brought is shown first
        return PlayThen(effect, fire, Depth, LongestWork, then);
    }

    /// <summary>What there is of it, and what the next piece takes: red while it isn't enough.</summary>
    private void ShowMoney(string coin, int money, int cost)
    {
        // Having just enough counts as enough: with a cost of 100, 99 makes the cost red and 100
        // doesn't.
        var have = MoneyType.GetNum(money);
        // The node names are built from the coin's name: Coin01 leads to Coin01Num,
        // BuildCoin01Num, Coin01Icon and BuildCoin01Icon, so the prefab has to keep to this
        // pattern.
        SetText(coin + "Num", $"{have}");
        SetText($"Build{coin}Num", have < cost ? TextColorMgr.GetColorByID($"{cost}", TextColorMgr.RGB.Red) : $"{cost}");
        foreach (var icon in (string[])[coin + "Icon", $"Build{coin}Icon"])
        {
            ResourceManager.SetSprite(FindComponent<Image>(icon), MoneyType.GetIcon(money));
        }
    }
}
