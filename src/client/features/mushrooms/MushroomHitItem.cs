/*
 * Runs one hole through its states: empty, coming up, standing, then wilting, hit or blown away,
 * and empty again. AddMushroom starts it, the ends of effects and the MushroomLifeTime event carry
 * it on, and the MushroomExplode event of another hole cuts it short. isPlanting stays true until
 * ClearField, so the hole takes one mushroom at a time. InitMushroomItem has to come before play,
 * because the callbacks are called without a check for null.
 */
using GameData;

namespace Game;

/// <summary>
/// Asks whether a hit may count now; false leaves the mushroom as it was.
/// </summary>
public delegate bool BoolMushroomDelegate(MushroomHitItem item);

public delegate void VoidMushroomDelegate(MushroomHitItem item);

/// <summary>What lives in a hole: a mushroom comes up, stands, and wilts unless it is hit or blown away before.</summary>
public class MushroomHitItem : BaseUIBehaviour
{
    /// <summary>Of a row's result.</summary>
    public const int Bomb = 2;
    /// <summary>
    /// Such a mushroom shows the added time from the game's config instead of its own num.
    /// </summary>
    public const int Time = 3;

    private const string strPrefix = "mogu_font";
    private const int BombSound = 302;
    private const int Depth = 2000;
    /// <summary>
    /// Room between the depths of two holes. The orders used here are 0 and 1, so hole 3 takes 2030
    /// and 2031 and stays apart from hole 4 at 2040.
    /// </summary>
    private const int DepthOfHole = 10;
    /// <summary>
    /// Any value below 0 stops the countdown; 0 already means that the mushroom stands.
    /// </summary>
    private const int NotAgeing = -1;

    // Effects around all kinds.
    private const int HitFX = 3601;
    private const int AppearFX = 3602;
    private const int WiltFX = 3603;
    private const int SmokeFX = 3604;

    /// <summary>Milliseconds: longer than any effect here.</summary>
    private const uint LongestFX = 900;

    private readonly Image[] m_scoreNumImages = new Image[4];
    private readonly List<int> spineIds = [];
    private SceneObject m_BtnHit;
    private Transform m_panelMushroom;
    private Animator m_animator;
    /// <summary>
    /// Null while the hole is empty, which is how the event handlers know that there is nothing to
    /// do.
    /// </summary>
    private MoGuBiao? mushroomConfig;

    /// <summary>Seconds since it stands.</summary>
    private float lifeTime = NotAgeing;
    /// <summary>
    /// A factor on the lifetime in the row: below 1 the mushroom wilts sooner. It outlasts single
    /// mushrooms and goes back to 1 when the game ends.
    /// </summary>
    private float lifeAccel = 1;

    /// <summary>Until its last effect is over.</summary>
    private bool isPlanting;

    private BoolMushroomDelegate checkClickCallBack;
    private VoidMushroomDelegate hitCallBack;
    private VoidMushroomDelegate wiltCallBack;
    private VoidMushroomDelegate explodeCallBack;
    private VoidMushroomDelegate afterExplodeCallBack;

    /// <summary>
    /// Also sets the depth of the effects and tells the bomb's own hole from the others.
    /// </summary>
    public int itemIndex { get; private set; }

    /// <summary>0 for none.</summary>
    public int mushroomId { get; private set; }

    /// <summary>The digits, units first.</summary>
    public static List<int> SplitNumber(int num)
    {
        // 305 gives 5, 0, 3. The sign is dropped, and 0 gives an empty list, so ShowScore then
        // writes no digit. Math.Abs throws for int.MinValue.
        var digits = new List<int>();
        for (var left = Math.Abs(num); left > 0; left /= 10)
        {
            digits.Add(left % 10);
        }
        return digits;
    }

    public void InitMushroomItem(
        int index,
        BoolMushroomDelegate checkClickCB,
        VoidMushroomDelegate hitCB,
        VoidMushroomDelegate wiltCB,
        VoidMushroomDelegate explodeCB,
        VoidMushroomDelegate afterExplodeCB)
    {
        (itemIndex, lifeAccel) = (index, 1);
        ClearField();
        (checkClickCallBack, hitCallBack, wiltCallBack) = (checkClickCB, hitCB, wiltCB);
        (explodeCallBack, afterExplodeCallBack) = (explodeCB, afterExplodeCB);
    }

    /// <returns>false while the one before is still to be seen</returns>
    public bool AddMushroom(int id)
    {
        // Not an error but an answer: the hole is still busy and nothing in it changes.
        if (isPlanting)
        {
            return false;
        }
        ClearField();
        (mushroomId, isPlanting, mushroomConfig) = (id, true, DataReader<MoGuBiao>.Get(id));
        // Comes after the fields are set, because it reads the row to choose the effect.
        MushroomAppear();
        return true;
    }

    public void ClearField()
    {
        // Empties the hole without telling anyone; reports are made by Leave, before it gets here.
        // It uses nodes found in InitUI, so that has to run first.
        m_BtnHit.SetActive(false);
        (isPlanting, mushroomId, lifeTime, mushroomConfig) = (false, 0, NotAgeing, null);
        ClearSpines();
        HideScore();
        m_animator.Play("NormalState");
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_BtnHit = FindTransform("BtnHit").SceneObject;
        m_panelMushroom = FindTransform("PanelMushroom");
        m_animator = GetComponent<Animator>()!;
        for (var i = 0; i < m_scoreNumImages.Length; i++)
        {
            m_scoreNumImages[i] = FindComponent<Image>($"ScoreNum{i}");
        }
        On("BtnHit", MushroomHit);
    }

    protected override void AddListeners()
    {
        Listen<int>(EventNames.MushroomExplode, MushroomBeExplode);
        Listen<float>(EventNames.MushroomLifeTime, MushroomLifeCountDown);
        Listen<ShuaXinPinLv>(EventNames.MushroomAccel, MushroomAccel);
        Listen(EventNames.MushroomHitEnd, MushroomHitEndClear);
    }

    /// <summary>It can be hit from now on, but ages only when it stands.</summary>
    private void MushroomAppear()
    {
        ShowSpine(mushroomConfig?.animation4 ?? 0, 0);
        // The end of this effect moves the mushroom on to standing. It lies one step above the
        // mushroom itself.
        ShowSpine(AppearFX, 1, MushroomLife);
        m_BtnHit.SetActive(true);
    }

    private void MushroomLife()
    {
        // The effects of coming up have to go, or they would stay behind the standing one.
        ClearSpines();
        ShowSpine(mushroomConfig?.animation1 ?? 0, 0);
        lifeTime = 0;
    }

    private void MushroomLifeCountDown(float dt)
    {
        // Covers the empty hole and also coming up, wilting and being hit, when lifeTime is below
        // 0.
        if (lifeTime < 0 || mushroomConfig == null)
        {
            return;
        }
        lifeTime += dt;
        // With a lifetime of 2 in the row and a factor of 0.5 it wilts once more than 1 second has
        // passed.
        if (lifeTime > lifeAccel * mushroomConfig.lifeTime)
        {
            Wilt();
        }
    }

    /// <summary>The last chance to hit it.</summary>
    private void Wilt()
    {
        // Stops the countdown, which would otherwise start the wilting again at its next step. The
        // button stays active.
        lifeTime = NotAgeing;
        ClearSpines();
        ShowSpine(mushroomConfig!.animation5, 0);
        ShowSpine(WiltFX, 1, () => Leave(wiltCallBack));
    }

    private void MushroomHit()
    {
        // The row is looked at first, so the callback isn't asked about an empty hole.
        if (mushroomConfig is not { } row || !checkClickCallBack(this))
        {
            return;
        }
        // Switches the button off before anything else, so one mushroom can't be hit twice.
        StopLife();
        ShowScore(row);
        if (row.result == Bomb)
        {
            // A bomb reports twice: at once here, and again when its effect is over. Other kinds
            // report a single time, at the end of theirs.
            explodeCallBack(this);
            SoundManager.PlayUI(BombSound, false);
            ShowSpine(row.animation2, 0, () => Leave(afterExplodeCallBack));
        }
        else
        {
            ShowSpine(HitFX, 1);
            ShowSpine(row.animation2, 0, () => Leave(hitCallBack));
        }
    }

    /// <param name="GroundZero">the index of the bomb</param>
    private void MushroomBeExplode(int GroundZero)
    {
        // The bomb's own hole is already playing its end through MushroomHit and must not start
        // another.
        if (itemIndex == GroundZero || mushroomConfig is not { } row)
        {
            return;
        }
        StopLife();
        // A mushroom caught in the blast ends with ClearField and not with Leave, so it is
        // reported neither as hit nor as wilted. Another bomb plays its own effect without setting
        // off a further blast; other kinds leave smoke behind.
        if (row.result == Bomb)
        {
            ShowSpine(row.animation2, 0, ClearField);
        }
        else
        {
            ShowSpine(row.animation3, 0, () => ShowSpine(SmokeFX, 0, ClearField));
        }
    }

    /// <summary>
    /// The config counts in thousandths: 800 gives a factor of 0.8. It also applies to a mushroom
    /// that already stands, as the factor is read at each step.
    /// </summary>
    private void MushroomAccel(ShuaXinPinLv config) => lifeAccel = config.speed / 1000f;

    private void MushroomHitEndClear()
    {
        ClearField();
        // ClearField leaves the factor alone, so the next game would otherwise begin with the last
        // speed.
        lifeAccel = 1;
    }

    private void StopLife()
    {
        // Less than ClearField: the row, the id and isPlanting stay, so the hole remains taken
        // while the closing effect plays.
        m_BtnHit.SetActive(false);
        lifeTime = NotAgeing;
        ClearSpines();
    }

    private void Leave(VoidMushroomDelegate report)
    {
        // Reports before clearing, so that the receiver can still read mushroomId.
        report(this);
        ClearField();
    }

    /// <param name="callback">also comes when the effect can't be seen</param>
    private void ShowSpine(int id, int order, Action? callback = null)
    {
        var depth = Depth + itemIndex * DepthOfHole + order;
        // Both ways give an id, which ClearSpines needs later.
        spineIds.Add(callback == null
            ? FXSpineManager.Instance.PlaySpine(id, m_panelMushroom, nameof(MushroomHitUI), depth)
            : FXSpineManager.Instance.PlaySpineThen(id, m_panelMushroom, nameof(MushroomHitUI), depth, LongestFX, callback));
    }

    private void ClearSpines()
    {
        spineIds.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, false));
        spineIds.Clear();
    }

    /// <summary>A sign and as many of the last digits as there is room for; time has its unit behind it.</summary>
    private void ShowScore(MoGuBiao row)
    {
        HideScore();
        var isTime = row.result == Time;
        var (sign, font) = isTime ? ("111", "10") : row.num < 0 ? ("010", "00") : ("210", "20");
        // Time comes from the game's config, and without one it counts as 0. A negative num loses
        // its minus here, since the sign has a picture of its own.
        var digits = SplitNumber(isTime ? MushroomHitManager.Instance.mushroomHitConfig?.mushroomAddTime ?? 0 : row.num);
        var place = 0;
        Write(sign);
        // The list has units first, so it is walked backwards: 25 is stored as 5, 2 and written as
        // 2, then 5. The font's prefix goes before each digit, so a gain's 2 ends in "202".
        for (var i = Math.Min(digits.Count, m_scoreNumImages.Length - (isTime ? 3 : 2)) - 1; i >= 0; i--)
        {
            Write($"{font}{digits[i]}");
        }
        if (isTime)
        {
            Write("112");
        }
        m_animator.Play("AppearAction", 0);

        void Write(string suffix)
        {
            // Each call fills the next picture from the left and shows it; those that aren't
            // reached stay hidden from HideScore above.
            ResourceManager.SetIconSprite(m_scoreNumImages[place], strPrefix + suffix);
            m_scoreNumImages[place++].SceneObject.SetActive(true);
        }
    }

    private void HideScore() => Array.ForEach(m_scoreNumImages, static image => image.SceneObject.SetActive(false));
}
