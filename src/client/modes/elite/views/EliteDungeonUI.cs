using GameData;

namespace Game;

/// <summary>The arenas, and the elites that stand in one of them.</summary>
public class EliteDungeonUI : UIBase<EliteDungeonUI>
{
    private const int Title = 110036;
    private const int MostArenas = 5;
    private const int PrizeTimesText = 505415;
    private const int ArenaLevelText = 505075;
    private const int ArenaClosedText = 505026;

    private static readonly Color Closed = Color.FromBytes(130, 130, 128);

    private readonly List<Transform> arenaBtnList = [];
    private ScrollRectCustom eliteSRC;
    private ListPool eliteDungeonItemRegionListPool;

    /// <summary>The arena that is shown, from 0; below it before the first.</summary>
    private int CurrentIndex = -1;

    private static EliteDungeonManager Elites => EliteDungeonManager.Instance;

    public void RefreshUI()
    {
        FindComponent<Text>("CanGetPrizeTimesTxt").Content =
            Words.Of(PrizeTimesText, Elites.RestGetRewardTimes, Elites.GetVIPCanGetPrizeTimesMax());
        FindComponent<Text>("ResetPrizeTimesTxt").Content = Elites.GetResetGetPrizeTimesStr();
        var bosses = Elites.EliteDataList.FindAll(boss => boss.ArenaID == CurrentIndex + 1);
        eliteDungeonItemRegionListPool.Create(bosses.Count, index => eliteDungeonItemRegionListPool.GetItemComponent<EliteDungeonItem>(index).RefreshUI(bosses[index]));
        eliteSRC.OnHasBuilt = () =>
        {
            eliteSRC.OnHasBuilt = null;
            eliteSRC.Move2Index(Elites.GetCanStarFightBossIndex(CurrentIndex + 1), true);
        };
    }

    public void RefreshArenaBtnState()
    {
        for (var i = 0; i < arenaBtnList.Count; i++)
        {
            var isOpen = Elites.EliteMapInfoDic.GetValueOrDefault(i + 1) is { openFlag: true } && EntityWorld.Instance.EntSelf?.Lv >= GetLevel(i);
            arenaBtnList[i].Find("LockImage")!.SceneObject.SetActive(!isOpen);
            arenaBtnList[i].Find("Image")!.GetComponent<Image>()!.Color = isOpen ? Color.White : Closed;
            arenaBtnList[i].Find("ClickImage")!.SceneObject.SetActive(i == CurrentIndex);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        eliteSRC = FindComponent<ScrollRectCustom>("EliteSRC");
        eliteDungeonItemRegionListPool = FindComponent<ListPool>("EliteDungeonItemRegion");
        FindComponent<ButtonCustom>("PreButton").onClickCustom = _ => eliteSRC.Move2Previous();
        FindComponent<ButtonCustom>("NextButton").onClickCustom = _ => eliteSRC.Move2Next();
        for (var i = 0; i < MostArenas && FindIfExist("WorldMap" + (i + 1)) is { } button; i++)
        {
            var index = i;
            arenaBtnList.Add(button);
            button.GetComponent<ButtonCustom>()!.onClickCustom = _ => OnClickChangeArena(index);
            button.SceneObject.SetActive(DataReader<JJingYingFuBenQuYu>.Contains(i + 1));
        }
    }

    protected override void AddListeners()
    {
        Listen(EventNames.UpdataEliteInfo, RefreshUI);
        Listen(EventNames.EliteCopyMiscChange, RefreshUI);
        Listen(EventNames.EliteMapChange, RefreshArenaBtnState);
        ListenWhileShown(TimeManagerEvent.ClockCorrected, RefreshUI);
    }

    /// <summary>The grades may have changed meanwhile.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        var shown = Math.Max(0, CurrentIndex);
        CurrentIndex = -1;
        RefreshArenaBtnState();
        OnClickChangeArena(shown);
    }

    private static int GetLevel(int index) => DataReader<JJingYingFuBenQuYu>.Get(index + 1)?.level ?? 0;

    /// <summary>Its grades are asked for; the answer shows them.</summary>
    private void OnClickChangeArena(int index)
    {
        if (EntityWorld.Instance.EntSelf?.Lv < GetLevel(index))
        {
            Toast.Show(ArenaLevelText, GetLevel(index));
        }
        else if (Elites.EliteMapInfoDic.GetValueOrDefault(index + 1) is not { openFlag: true })
        {
            Toast.Show(ArenaClosedText);
        }
        else if (CurrentIndex != index)
        {
            CurrentIndex = index;
            RefreshArenaBtnState();
            Elites.SendEliteCopyInfoReq(index + 1);
        }
    }
}
