namespace Game;

/// <summary>The queue before a boss of the fields: how the fight goes, who waits, and the player's own place.</summary>
public class WildBossWaitingUI : UIBase<WildBossWaitingUI>
{
    private const int RankText = 505185;
    private const int TooSoonText = 511634;

    /// <summary>Seconds between two looks.</summary>
    private const float defaultRefreshTime = 5;

    private static readonly Dictionary<string, int> Texts = new()
    {
        ["WildBossWaitingUITitleName"] = 505158,
        ["WildBossWaitingUICurrentZoneTitleText"] = 505184,
        ["WildBossWaitingUIWaitingZoneTitle"] = 505181,
        ["WildBossWaitingUITip"] = 505182,
        ["WildBossWaitingUIQuitText"] = 505177,
        ["WildBossWaitingUIRefreshText"] = 505183,
    };

    private ListPool current;
    private ListPool waiting;
    private Image refreshFG;
    private bool isInRefreshCD;
    private float currentTime;
    private bool hasShowRefreshTip;

    /// <param name="bossPercetage">of its life, from 0 to 1</param>
    /// <param name="selfWaitingData">null keeps what is shown</param>
    public void SetData(
        int bossIcon,
        string bossName,
        int bossRank,
        float bossPercetage,
        List<WildBossUICurrentData> currentDataList,
        List<WildBossUIWaitingData> waitingDataList,
        WildBossUIWaitingData? selfWaitingData)
    {
        ResourceManager.SetSprite(FindComponent<Image>("WildBossWaitingUICurrentZoneBossIcon"), GameDataUtils.GetIcon(bossIcon));
        SetText("WildBossWaitingUICurrentZoneBossName", bossName);
        SetText("WildBossWaitingUICurrentZoneBossRank", Words.Of(RankText, bossRank));
        FindComponent<Image>("WildBossWaitingUICurrentZoneBossBloodFG").FillAmount = bossPercetage;
        current.Create(currentDataList.Count, index => current.GetItemComponent<WildBossWaitingUICurrentZoneUnit>(index).SetData(currentDataList[index]));
        waiting.Create(waitingDataList.Count, index => waiting.GetItemComponent<WildBossWaitingUIWaitingZoneUnit>(index).SetData(waitingDataList[index]));
        if (selfWaitingData != null)
        {
            WildBossWaitingUIWaitingZoneUnit.Fill(this, selfWaitingData);
        }
    }

    protected override void InitUI()
    {
        ButtonCloseName = "WildBossWaitingUICloseBtn";
        base.InitUI();
        foreach (var (part, text) in Texts)
        {
            SetText(part, Words.Of(text));
        }
        current = FindComponent<ListPool>("WildBossWaitingUICurrentZoneList");
        waiting = FindComponent<ListPool>("WildBossWaitingUIWaitingZoneList");
        refreshFG = FindComponent<Image>("WildBossWaitingUIRefreshFG");
        On("WildBossWaitingUIQuit", static () => EventDispatcher.Broadcast(WildBossManagerEvent.QuitQueue));
        On("WildBossWaitingUIRefresh", OnClickRefresh);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    protected override void Update()
    {
        if (isInRefreshCD)
        {
            currentTime += FrameClock.DeltaTime;
            isInRefreshCD = currentTime < defaultRefreshTime;
            refreshFG.FillAmount = Math.Min(1, currentTime / defaultRefreshTime);
        }
    }

    private void OnClickRefresh()
    {
        if (!isInRefreshCD)
        {
            Refresh();
        }
        else if (!hasShowRefreshTip)
        {
            hasShowRefreshTip = true;
            Toast.Show(TooSoonText);
        }
    }

    private void Refresh()
    {
        EventDispatcher.Broadcast(WildBossManagerEvent.UpdateQueue);
        (isInRefreshCD, currentTime, hasShowRefreshTip) = (true, 0, false);
    }
}
