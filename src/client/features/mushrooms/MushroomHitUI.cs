using GameData;
using Package;

namespace Game;

/// <summary>The game: mushrooms come up faster and faster until the clock is out. Hits in a row pay more, a bomb ends them.</summary>
public class MushroomHitUI : UIBase<MushroomHitUI>
{
    private const int PlainMushroom = 1;
    private const int RewardMushroom = 2;
    private const int BombMushroom = 3;
    private const int KingMushroom = 4;

    /// <summary>Stands for the bonuses among the hits.</summary>
    private const int Bonuses = 0;

    private const int ReadyFX = 3626;
    private const int CountFX = 3627;
    private const uint LongestCount = 3600; // ms
    private const string ClockFont = "mogu_font10";
    private const float ClockTime = 0.8f; // seconds between two looks at the clock
    private const int MostSeconds = 99;
    private const int LeastCombo = 10; // below it isn't shown
    private const int Chances = 1000;

    private const int QuitTitle = 621264;
    private const int QuitText = 340022;
    private const int QuitButton = 102; // notices
    private const int StayButton = 103;

    private readonly Dictionary<int, MushroomHitItem> m_HoleList = [];

    /// <summary>Whether something grows in a hole, by its number.</summary>
    private readonly Dictionary<int, bool> m_MushroomPlantList = [];

    /// <summary>Holes that are free from the next frame on.</summary>
    private readonly List<int> m_RestoreList = [];
    private readonly List<int> free = [];

    /// <summary>By kind.</summary>
    private readonly Dictionary<int, int> m_MushroomKillList = [];

    private Image m_SecondImage;
    private Image m_SecondTenImage;
    private Text m_TextScore;
    private Transform m_SpineRoot;
    private ComboControl m_ComboControl;

    private MushroomHitStatus status;

    /// <summary>The player may still be asked whether to leave.</summary>
    private bool isCountedDown;
    private bool isAsked;

    // Seconds.
    private float gameTime;
    private float gameCD;
    private float refreshGameTimeCount;
    private float accelCD;
    private float newMushroomCD;
    private float comboMissCD;

    private ShuaXinPinLv? accelConfig;
    private int accelStage;
    private bool isMaxAccel;

    /// <summary>Earned by hits in a row and not yet planted.</summary>
    private int plantTimeMushroomCount;

    public enum MushroomHitStatus
    {
        None = 0,

        /// <summary>The count-down runs.</summary>
        Ready = 1,
        Start = 2,
        Pause = 3,
        End = 4,
    }

    public MushroomHitStatus Status => status;

    public int score
    {
        get;
        private set
        {
            field = value;
            m_TextScore.Content = $"{value}";
        }
    }

    public int combo
    {
        get;
        private set
        {
            field = value;
            m_ComboControl.SetCombo(value >= LeastCombo, value, false);
        }
    }

    private static DaMoGu Settings => MushroomHitManager.Instance.mushroomHitConfig!;

    /// <param name="draw">from 0 to 999</param>
    public static int KindOf(int draw, ShuaXinPinLv level) =>
        draw < level.bombProbability ? BombMushroom
        : draw < level.bombProbability + level.kingProbability ? KingMushroom
        : PlainMushroom;

    public void GoReady()
    {
        ResetAll();
        status = MushroomHitStatus.Ready;
        FXSpineManager.Instance.PlaySpine(ReadyFX, m_SpineRoot, prefabName, 2001);
        PlayThen(CountFX, m_SpineRoot, 2000, LongestCount, GoStart);
    }

    /// <summary>Not while the player is asked whether to leave.</summary>
    public void GoStart()
    {
        isCountedDown = true;
        if (status != MushroomHitStatus.Ready)
        {
            return;
        }
        status = MushroomHitStatus.Start;
        gameCD = Settings.gameTimes;
        SetLevel(1);
        SetGameTimeText();
    }

    public void GoPause() => status = MushroomHitStatus.Pause;

    public void ReStart()
    {
        isAsked = false;
        status = accelConfig == null ? MushroomHitStatus.Ready : MushroomHitStatus.Start;
        if (accelConfig == null && isCountedDown)
        {
            GoStart();
        }
    }

    public void GoEnd()
    {
        status = MushroomHitStatus.End;
        SetGameTimeText();
        EventDispatcher.Broadcast(EventNames.MushroomHitEnd);
        MushroomHitManager.Instance.SendHitMouseSettleReq(score, (int)gameTime);
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_SecondImage = FindComponent<Image>("SecondImage");
        m_SecondTenImage = FindComponent<Image>("Second10Image");
        m_TextScore = FindComponent<Text>("TextScore");
        m_SpineRoot = FindTransform("FXRoot");
        m_ComboControl = FindComponent<ComboControl>("ComboNumRoot");
        m_ComboControl.AwakeSelf();
        m_ComboControl.SetFontStr("mogu_font30", "");
        On("BtnExit", AskToQuit);
        var holes = FindTransform("PanelHoles");
        for (var i = 0; i < holes.ChildCount; i++)
        {
            AddHole(i, holes.GetChild(i));
        }
    }

    protected override void AddListeners()
    {
        Listen<HitMouseSettleRes>(EventNames.MushroomHitResult, ShowResult);
        Listen(EventNames.MushroomHitError, () =>
        {
            if (status == MushroomHitStatus.End)
            {
                Close();
            }
        });
    }

    /// <summary>Each showing is a game.</summary>
    protected override void UpdateDataUI()
    {
        CurrenciesUIViewModel.Show(false);
        GoReady();
    }

    /// <summary>What is left on the field must not report to the next game.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        status = MushroomHitStatus.None;
        EventDispatcher.Broadcast(EventNames.MushroomHitEnd);
    }

    protected override void Update()
    {
        if (status != MushroomHitStatus.Start)
        {
            return;
        }
        var dt = FrameClock.DeltaTime;
        gameTime += dt;
        gameCD -= dt;
        m_RestoreList.ForEach(hole => m_MushroomPlantList[hole] = false);
        m_RestoreList.Clear();
        RefreshClock(dt);
        SpeedUp(dt);
        Grow(dt);
        CheckComboFail(dt);
        EventDispatcher.Broadcast(EventNames.MushroomLifeTime, dt);
        if (gameCD <= 0)
        {
            GoEnd();
        }
    }

    private void AddHole(int index, Transform hole)
    {
        var number = int.Parse(hole.Name["Hole".Length..]);
        var made = ResourceManager.GetInstantiate2Prefab("MushroomHitItem")!;
        ViewTools.SetParent(hole, made, false);
        made.Name = $"MushroomHitItem{number}";
        made.SetActive(true);
        var item = made.GetComponent<MushroomHitItem>()!;
        item.InitMushroomItem(index, CheckMushroomCanHit, OnMushroomHit, OnMushroomWilt, OnMushroomBeforeExplode, OnMushroomAfterExplode);
        m_HoleList[number] = item;
        m_MushroomPlantList[number] = false;
    }

    private void ResetAll()
    {
        status = MushroomHitStatus.None;
        gameTime = gameCD = newMushroomCD = accelCD = comboMissCD = refreshGameTimeCount = 0;
        accelStage = plantTimeMushroomCount = score = combo = 0;
        isMaxAccel = isCountedDown = isAsked = false;
        accelConfig = null;
        SetGameTimeText();
        FreeAllHoles();
        m_MushroomKillList.Clear();
        m_MushroomKillList.Add(Bonuses, 0);
        DataReader<MoGuBiao>.DataList.ForEach(row => m_MushroomKillList.Add(row.id, 0));
    }

    private void FreeAllHoles()
    {
        foreach (var hole in m_HoleList.Keys)
        {
            m_MushroomPlantList[hole] = false;
        }
        m_RestoreList.Clear();
    }

    private void RefreshClock(float dt)
    {
        refreshGameTimeCount += dt;
        if (refreshGameTimeCount > ClockTime)
        {
            refreshGameTimeCount = 0;
            SetGameTimeText();
        }
    }

    /// <summary>Rounded up, as far as two digits go.</summary>
    private void SetGameTimeText()
    {
        var seconds = Math.Clamp((int)MathF.Ceiling(gameCD), 0, MostSeconds);
        m_SecondTenImage.SceneObject.SetActive(seconds >= 10);
        ResourceManager.SetIconSprite(m_SecondTenImage, $"{ClockFont}{seconds / 10}");
        ResourceManager.SetIconSprite(m_SecondImage, $"{ClockFont}{seconds % 10}");
    }

    /// <summary>The last level goes on.</summary>
    private void SpeedUp(float dt)
    {
        if (isMaxAccel)
        {
            return;
        }
        accelCD += dt;
        if (accelCD > accelConfig!.time)
        {
            isMaxAccel = !SetLevel(accelStage + 1);
        }
    }

    private bool SetLevel(int level)
    {
        if (GameTables.Instance.Row<ShuaXinPinLv>(level) is not { } row)
        {
            return false;
        }
        (accelConfig, accelStage, accelCD) = (row, level, 0);
        EventDispatcher.Broadcast(EventNames.MushroomAccel, row);
        return true;
    }

    private void Grow(float dt)
    {
        newMushroomCD += dt;
        if (newMushroomCD > accelConfig!.frequency / 1000f)
        {
            newMushroomCD = 0;
            PlantMushroom();
        }
    }

    private void PlantMushroom()
    {
        free.Clear();
        foreach (var (hole, isPlanted) in m_MushroomPlantList)
        {
            if (!isPlanted)
            {
                free.Add(hole);
            }
        }
        if (free.Count == 0)
        {
            return;
        }
        var chosen = free[Random.Shared.Next(free.Count)];
        if (m_HoleList[chosen].AddMushroom(ChooseKind()))
        {
            m_MushroomPlantList[chosen] = true;
        }
    }

    private int ChooseKind()
    {
        if (plantTimeMushroomCount < 1)
        {
            return KindOf(Random.Shared.Next(Chances), accelConfig!);
        }
        plantTimeMushroomCount--;
        return RewardMushroom;
    }

    private bool CheckMushroomCanHit(MushroomHitItem item)
    {
        if (status != MushroomHitStatus.Start || !m_MushroomPlantList[item.itemIndex])
        {
            return false;
        }
        m_MushroomKillList[item.mushroomId]++;
        CountScore();
        var result = DataReader<MoGuBiao>.Get(item.mushroomId)!.result;
        if (result == MushroomHitItem.Bomb)
        {
            combo = 0;
            return true;
        }
        AddCombine();
        if (result == MushroomHitItem.Time)
        {
            gameCD += Settings.mushroomAddTime;
            SetGameTimeText();
        }
        return true;
    }

    private void AddCombine()
    {
        combo++;
        if (Settings.comboMushroom != 0 && combo % Settings.comboMushroom == 0)
        {
            plantTimeMushroomCount++;
        }
        if (Settings.comboTimes != 0 && combo % Settings.comboTimes == 0)
        {
            m_MushroomKillList[Bonuses]++;
            CountScore();
        }
        comboMissCD = Settings.comboMiss;
    }

    private void CheckComboFail(float deltaTime)
    {
        if (comboMissCD <= 0)
        {
            return;
        }
        comboMissCD -= deltaTime;
        if (comboMissCD <= 0)
        {
            combo = 0;
        }
    }

    private void CountScore() => score = Math.Max(0, m_MushroomKillList.Sum(static hits =>
        hits.Value * (hits.Key == Bonuses ? Settings.comboNum : DataReader<MoGuBiao>.Get(hits.Key)!.num)));

    private void OnMushroomHit(MushroomHitItem item)
    {
        if (m_MushroomPlantList[item.itemIndex])
        {
            m_RestoreList.Add(item.itemIndex);
        }
    }

    private void OnMushroomWilt(MushroomHitItem item) => m_RestoreList.Add(item.itemIndex);

    private void OnMushroomBeforeExplode(MushroomHitItem item)
    {
        if (m_MushroomPlantList[item.itemIndex])
        {
            GoPause();
            ExplosionMushrooms(item.itemIndex);
        }
    }

    private void OnMushroomAfterExplode(MushroomHitItem item)
    {
        if (!isAsked)
        {
            status = MushroomHitStatus.Start;
        }
    }

    private void ExplosionMushrooms(int index)
    {
        EventDispatcher.Broadcast(EventNames.MushroomExplode, index);
        FreeAllHoles();
    }

    private void AskToQuit()
    {
        if (status is MushroomHitStatus.None or MushroomHitStatus.End)
        {
            Close();
            return;
        }
        isAsked = true;
        GoPause();
        DialogBoxUIViewModel.Instance.ShowAsOKCancel(
            Words.Of(QuitTitle),
            Words.Of(QuitText),
            ReStart,
            GoEnd,
            GameDataUtils.GetNoticeText(StayButton),
            GameDataUtils.GetNoticeText(QuitButton),
            btnR: "button_orange_1",
            root: UINodesManager.MiddleUIRoot,
            isShowCloseBtn: false,
            isClickMask: false);
    }

    /// <summary>It may come when the player has left, or plays again.</summary>
    private void ShowResult(HitMouseSettleRes down)
    {
        if (status != MushroomHitStatus.End)
        {
            return;
        }
        if (MushroomHitEndUI.OpenView() is { } end)
        {
            end.RefreshUI(m_MushroomKillList, score, down.dropItem, Close);
            end.PlayAnimation();
        }
        else
        {
            Close();
        }
    }
}
