using GameData;
using Package;

namespace Game;

/// <summary>A stage: what it asks for, what it gives, and the way into the fight.</summary>
public class InstanceDetailUI : UIBase<InstanceDetailUI>
{
    private const int MostStars = 3;
    private const int TooWeak = 6; // colour

    // Words.
    private const int LevelText = 510114;
    private const int NoTimesText = 530359;
    private const int NoEnergyText = 530101;
    private const int NeedStarsText = 510091;

    private int currentInstanceID;
    private ListPool drops;

    /// <summary>What the stage is among the elites, if it is one.</summary>
    private JingYingFuBenPeiZhi? EliteGrade => DataReader<JingYingFuBenPeiZhi>.DataList.Find(row => row.copyId == currentInstanceID);

    public void RefreshUI(int instanceID)
    {
        currentInstanceID = instanceID;
        RefreshUI();
    }

    public void RefreshUI()
    {
        if (DungeonManager.Instance.GetDungeonInfo(currentInstanceID) is not { } state || DataReader<ZhuXianPeiZhi>.Get(currentInstanceID) is not { } stage)
        {
            return;
        }
        SetText("TextInstanceTitle", Words.Of(stage.name));
        SetText("TextEnergy", stage.expendVit.ToString());
        var power = stage.suitCapabilitie.ToString();
        SetText("TextPower", EntityWorld.Instance.EntSelf?.Fighting < stage.suitCapabilitie ? TextColorMgr.GetColorByQuality(power, TooWeak) : power);
        SetText("TextTimeLast", Words.Of(510104).Replace("{s1}", $"{state.remainingChallengeTimes}/{stage.num}"));
        ResourceManager.SetTexture(FindComponent<RawImage>("ImageMap"), DataReader<Icon>.Get(stage.backgroundPic)?.icon ?? "");
        ShowStars(stage.star, state.star);
        ShowDrops(stage);
        ShowPets();
        ShowPetLimit();
        FindTransform("BtnClean").SceneObject.SetActive(EliteGrade == null);
    }

    protected override void InitUI()
    {
        base.InitUI();
        drops = FindComponent<ListPool>("Drop");
        FindComponent<ButtonCustom>("BtnEnter").onClickCustom = _ => OnClickBtnEnter();
        FindComponent<ButtonCustom>("BtnClean").onClickCustom = _ => OnClickBtnClean();
    }

    protected override void AddListeners()
    {
        Listen(EventNames.InstanceDetailShouldRefresh, RefreshUI);
        Listen(EventNames.OnGetAllDungeonChallengeTimesResetNty, RefreshUI);
    }

    protected override void UpdateDataUI() => RefreshUI();

    private void ShowStars(List<int> conditions, int earned)
    {
        for (var star = 1; star <= MostStars; star++)
        {
            FindTransform($"ImageStar{star}_2").SceneObject.SetActive(star <= earned);
            var row = star <= conditions.Count ? DataReader<DungeonStarLv>.Get(conditions[star - 1]) : null;
            FindTransform("Condition" + star).SceneObject.SetActive(row != null);
            if (row != null)
            {
                FindTransform("Condition" + star).Find("TextContent")!.GetComponent<Text>()!.Content = Words.Of(row.introduction);
            }
        }
    }

    /// <summary>What there is for the player's career.</summary>
    private void ShowDrops(ZhuXianPeiZhi stage)
    {
        var items = stage.reward.FindLast(reward => reward.key == EntityWorld.Instance.EntSelf?.TypeID)?.value.Split(',').Select(int.Parse).ToList() ?? [];
        drops.Create(items.Count, index => drops.GetItemComponent<CostItem>(index).SetCostItem(items[index], 0));
    }

    private void ShowPetLimit()
    {
        var type = InstanceManagerUI.GetInstanceLimitPetType();
        FindTransform("PetLimit").SceneObject.SetActive(type > 0);
        if (type > 0)
        {
            ResourceManager.SetSprite(FindComponent<Image>("PetLimitIcon"), PetManagerBase.GetPetLimitType(type));
        }
    }

    /// <summary>Who has none isn't asked to choose.</summary>
    private void ShowPets()
    {
        if (PetManager.Instance.MaplistPet.Count > 0)
        {
            (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI(currentInstanceID);
        }
    }

    private void OnClickBtnEnter()
    {
        if (EliteGrade is { id: var grade })
        {
            FightElite(grade);
            return;
        }
        if (DataReader<ZhuXianPeiZhi>.Get(currentInstanceID) is not { } stage)
        {
            return;
        }
        var self = EntityWorld.Instance.EntSelf!;
        if (self.Lv < stage.minLv)
        {
            Toast.Show(Words.Of(LevelText).Replace("{s1}", stage.minLv.ToString()));
        }
        else if (DungeonManager.Instance.GetDungeonInfo(currentInstanceID) is { remainingChallengeTimes: 0 })
        {
            Toast.Show(NoTimesText);
            DungeonManager.Instance.BuyChallengeTimes(currentInstanceID, RefreshUI);
        }
        else if (self.Energy < stage.expendVit)
        {
            Toast.Show(NoEnergyText);
            EnergyManager.Instance.BuyEnergy(RefreshUI);
        }
        else if (!InstanceManagerUI.IsPetLimit())
        {
            DungeonManager.Instance.DungeonInstanceType = DungeonManager.InsType.MAIN;
            DungeonManager.Instance.SendChallengeDungeonReq(currentInstanceID);
        }
    }

    /// <summary>They are fought by teams; who has none makes one for it.</summary>
    private static void FightElite(int grade)
    {
        if (TeamBasicManager.Instance.MyTeamData == null)
        {
            EliteDungeonManager.Instance.OnMakeTeam(DungeonType.ENUM.Elite, [grade], SystemID.ExpertInstance);
        }
        else
        {
            EliteDungeonManager.Instance.CheckCanStarFight(grade);
        }
    }

    private void OnClickBtnClean()
    {
        if (DungeonManager.Instance.GetDungeonInfo(currentInstanceID) is not { star: >= MostStars })
        {
            Toast.Show(NeedStarsText);
            return;
        }
        MopUpDialogUI.OpenView()?.RefreshUI(currentInstanceID);
    }
}
