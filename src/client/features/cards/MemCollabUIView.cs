namespace Game;

/// <summary>The board of cards: two are turned at a time, and what makes a pair leaves.</summary>
public class MemCollabUIView : UIBase<MemCollabUIView>
{
    private const int NUMBER_BACK = 2;
    private const int Title = 110041;
    private const int Music = 124;
    private const uint LookTime = 500; // ms
    private const int TimesText = 500120;
    private const int TimeText = 530374;
    private const int TimeUpText = 530375;
    private const int IdleText = 530376;
    private const int SecondsOfMinute = 60;

    private readonly List<int> m_openIndexs = [];
    private ListPool mCollabPool;
    private ListPool mRankPool;
    private uint TimerID;

    private static MemCollabManager Manager => MemCollabManager.Instance;

    /// <summary>Also of a third card, which is refused until the two are settled.</summary>
    public void OnMemCollabClick(int index)
    {
        if (m_openIndexs.Count == NUMBER_BACK || m_openIndexs.Contains(index))
        {
            return;
        }
        CardAt(index).SetAnimation(MemCollabItem.PLAY_ANIM.Back_To_Front);
        m_openIndexs.Add(index);
        Manager.FlopTimes++;
        if (m_openIndexs.Count == NUMBER_BACK)
        {
            TimerID = TimerHeap.AddTimer(LookTime, 0, Settle);
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        mCollabPool = FindComponent<ListPool>("CollabItems");
        mRankPool = FindComponent<ListPool>("RankItems");
        On("ButtonBegin", Manager.BeginMemoryFlop);
        On("RewardTimesAdd", Manager.BuyExtentTimes);
    }

    protected override void AddListeners()
    {
        Listen(MemCollabManager.EventNames.Changed, ShowDay);
        Listen(MemCollabManager.EventNames.Begun, ShowBoard);
        Listen(TimeManagerEvent.UnscaleSecondPast, ShowTime);
    }

    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.ShowFor(this, Title);
        SoundManager.Instance.PlayBGMByID(Music);
        Manager.SendMemoryFlopOpenUI();
        ShowDay();
        ShowBoard();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TimerHeap.DelTimer(TimerID);
        MySceneManager.Instance.PlayBGM();
    }

    private MemCollabItem CardAt(int index) => mCollabPool.GetItemComponent<MemCollabItem>(index);

    private void ShowDay()
    {
        SetText("RewardTimes", $"{Words.Of(TimesText)}{Manager.TodayRestTimes}");
        ShowPart("RewardTimesAdd", Manager.TodayRestTimes < 1 && Manager.TodayExtendTimes < Manager.MaxVipTimes);
        mRankPool.Create(Manager.RankInfo.Count, index => mRankPool.GetItemComponent<MemCollabRankItem>(index).Show(index + 1, Manager.RankInfo[index]));
    }

    private void ShowBoard()
    {
        TimerHeap.DelTimer(TimerID);
        m_openIndexs.Clear();
        ShowPart("RegionBegin", Manager.IsMemCollabGoing);
        ShowPart("RegionNoBegin", !Manager.IsMemCollabGoing);
        mCollabPool.Create(Manager.IsMemCollabGoing ? Manager.CardIndexs.Count : 0, index =>
            CardAt(index).Show(Manager.CardIndexs[index], Manager.SuccessIndexs.Contains(index), () => OnMemCollabClick(index)));
        ShowTime();
    }

    private void ShowTime()
    {
        var seconds = Manager.SecondsPassed;
        SetText("GameTime", !Manager.IsMemCollabGoing ? Words.Of(IdleText)
            : seconds < MemCollabManager.MAX_SECOND ? Words.Of(TimeText, seconds)
            : Words.Of(TimeUpText, MemCollabManager.MAX_SECOND / SecondsOfMinute));
        ShowPart("GameScoreImage", Manager.IsMemCollabGoing);
        ResourceManager.SetIconSprite(FindComponent<Image>("GameScoreImage"), MemCollabManager.GradeOf(seconds)?.imgScore ?? "");
    }

    private void Settle()
    {
        var isPair = Manager.IsSame(m_openIndexs[0], m_openIndexs[1]);
        m_openIndexs.ForEach(index => CardAt(index).SetAnimation(isPair ? MemCollabItem.PLAY_ANIM.Front_To_Hide : MemCollabItem.PLAY_ANIM.Front_To_Back));
        if (isPair)
        {
            Manager.SuccessIndexs.AddRange(m_openIndexs);
        }
        m_openIndexs.Clear();
        if (Manager.SuccessIndexs.Count == Manager.CardIndexs.Count)
        {
            Manager.SendEndMemoryFlop();
        }
    }
}
