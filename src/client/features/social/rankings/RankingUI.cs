using static Package.RankingType;

namespace Game;

/// <summary>The rankings, one at a time, with the player's own place below.</summary>
public class RankingUI : UIBase<RankingUI>
{
    private const int Title = 110005;
    private const int TimeText = 530428;
    private const int WithoutPlace = 621101;

    private const int LevelText = 530425;
    private const int PowerText = 530426;

    /// <summary>What ranks, in the order of the kinds.</summary>
    private static readonly int[] Measures = [LevelText, PowerText, 530427, PowerText, PowerText, 2010012, 2010013, 2010014];

    private ListPool rankListPool;
    private TabRow tabs;

    private static RankingManager Manager => RankingManager.Instance;

    private static ENUM Current
    {
        get => Manager.current;
        set => Manager.current = value;
    }

    protected override void InitUI()
    {
        base.InitUI();
        rankListPool = FindComponent<ListPool>("Grid");
        tabs = FindTabs("Tab_", tab => UpdateType((ENUM)(tab + 1)));
    }

    protected override void AddListeners()
    {
        Listen(EventNames.OnRankingPush, UpdateContentList);
        Listen(EventNames.OnRankingCommonlPush, UpdateContentList);
        Listen(EventNames.OnRankingPersonalPush, UpdatePersonalData);
        Listen(TimeManagerEvent.UnscaleSecondPast, ShowTime);
        ListenWhileShown(ParticularCityAttrChangedEvent.FightingChanged, Manager.SendGetRankInfoReq);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        tabs.Choose((int)Current - 1);
        Manager.SendGetRankInfoReq();
    }

    private void UpdateType(ENUM kind)
    {
        Current = kind;
        SetText("MeasureName", Words.Of(Measures[(int)kind - 1]));
        rankListPool.Clear();
        ShowOwn(null);
        Manager.SendRankInfoReq(kind);
    }

    private void UpdateContentList()
    {
        IReadOnlyList<RankDataUnite> rows = Current switch
        {
            ENUM.Lv => Manager.LvRank?.items.ConvertAll(RankDataUnite.Of) ?? [],
            ENUM.Fighting => Manager.FightingRank?.items.ConvertAll(RankDataUnite.Of) ?? [],
            ENUM.PetFighting => Manager.PetFRank?.items.ConvertAll(RankDataUnite.Of) ?? [],
            _ when Manager.CommonRandk is { } common && common.rankingType == (int)Current => common.items.ConvertAll(RankDataUnite.Of),
            _ => [],
        };
        FindComponent<ScrollView>("Content").VerticalNormalizedPosition = 1;
        rankListPool.Create(rows.Count, row => rankListPool.GetItemComponent<RankingItem>(row).UpdateItem(rows[row]));
        UpdatePersonalData();
        ShowTime();
    }

    private void UpdatePersonalData() => ShowOwn(Current switch
    {
        ENUM.Lv => Manager.Personal?.lvInfo.Select(static own => (own.rank, (long)own.lv)).FirstOrDefault(),
        ENUM.Fighting => Manager.Personal?.fightingInfo.Select(static own => (own.rank, own.fighting)).FirstOrDefault(),
        ENUM.PetFighting => Manager.Personal?.petFInfo.Select(static own => (own.rank, (long)own.petF)).FirstOrDefault(),
        _ when Manager.CommonRandk is { } common && common.rankingType == (int)Current => (common.selfRank, common.selfValue),
        _ => null,
    });

    /// <param name="own">null while it isn't known; a place of 0 for who has none</param>
    private void ShowOwn((int Place, long Value)? own)
    {
        ShowPart("Own", own is { Place: > 0 });
        ShowPart("Descvalue", own is { Place: 0 });
        SetText("Descvalue", Words.Of(WithoutPlace));
        SetText("Rankvalue", $"{own?.Place}");
        SetText("Allname", Words.Of(Measures[(int)Current - 1]));
        SetText("Allvalue", $"{own?.Value}");
    }

    private void ShowTime()
    {
        if (Manager.RemainingTime is { } left)
        {
            SetText("time", $"{Words.Of(TimeText)}<color=#50ff14>{left.GetTime()}</color>");
        }
    }
}
