/*
 * Shows a won stage. InitUI looks up the widgets, and the opener then hands over the star count,
 * the remaining challenges and the two callbacks. SetConsummation paints the star icons at once
 * and keeps the count, because the clip's star steps read it later to decide which stars burst.
 * The clip's item step takes money, experience and goods from GlobalManager's DropGoods. Leaving
 * closes the view before the opener's callback runs, while fighting again first checks challenges
 * and energy and leaves the view open.
 */
using GameData;

namespace Game;

/// <summary>
/// A stage is won, with up to three stars. Its opening clip calls the steps in which stars, numbers and things appear; who
/// opens the view says what its buttons do.
/// </summary>
public class BattlePassUIView : UIBase<BattlePassUIView>
{
    private const int PassTimeText = 501004;
    private const int NoChallengeLeftText = 505067;
    private const int NoEnergyText = 505120;

    /// <summary>Who has just begun goes on to the next stage.</summary>
    private const int LevelOfRepeating = 20;

    private const int StarBurst = 205;
    private const int StarDepth = 2002;

    private readonly List<Image> stars = [];
    private ResultSign sign;
    private Text expNum;
    private Text goldNum;
    private SceneObject itemsRegion;
    private RewardRows items;
    /// <summary>
    /// Stars reached, kept from SetConsummation until the clip asks star by star.
    /// </summary>
    private int m_reachCount;

    public Action? exitCallback { get; set; }

    public Action? againCallback { get; set; }

    /// <summary>Challenges that are left today; below 0 for any number.</summary>
    public int RemainingTimes { get; set; } = -1;

    /// <summary>
    /// Needs the list that InitUI fills, since the loop runs over it. A count of 2 gives the first
    /// two stars the sprite fb_star_1 and the third fb_star_2.
    /// </summary>
    public void SetConsummation(int reachCount)
    {
        m_reachCount = reachCount;
        for (var i = 0; i < stars.Count; i++)
        {
            ResourceManager.SetIconSprite(stars[i], i < reachCount ? "fb_star_1" : "fb_star_2");
        }
    }

    public void anim_WinPop() => sign.Play(InstanceResultType.Win);

    public void anim_Starlight1() => LightStar(0);

    public void anim_Starlight2() => LightStar(1);

    public void anim_Starlight3() => LightStar(2);

    public void anim_Items()
    {
        var drops = GlobalManager.Instance.DropGoods ?? [];
        // Both numbers roll up from 0. A currency that is missing among the drops ends at 0, and
        // if it occurs twice, the later entry counts.
        Roll(expNum, SpecialItem.Exp);
        Roll(goldNum, SpecialItem.Gold);
        itemsRegion.SetActive(true);
        // Experience and gold are left out because they have their own numbers above, as are ids
        // for which the backpack manager has no item.
        items.Show(drops
            .FindAll(drop => drop.cfgId is not (SpecialItem.Exp or SpecialItem.Gold) && BackpackManager.Instance.GetItem(drop.cfgId) != null)
            .ConvertAll(drop => (drop.cfgId, drop.count)));

        void Roll(Text text, int currency) => XUtility.AddMissingComponent<ChangeNumAnim>(text.SceneObject).ShowChangeNumAnim(
            ChangeNumAnim.AnimType.Normal, text, 0, drops.FindLast(drop => drop.cfgId == currency)?.count ?? 0);
    }

    /// <summary>What has waited for the end of all this may open.</summary>
    public void anim_End() => UIQueueManager.Instance.CheckQueue(PopCondition.BattlePassUI_EndAnim);

    protected override void InitUI()
    {
        base.InitUI();
        // The order matters: the position in this list is the star number that LightStar gets.
        stars.AddRange([FindComponent<Image>("Star1"), FindComponent<Image>("Star2"), FindComponent<Image>("Star3")]);
        sign = new ResultSign(FindTransform("WinFlag"), nameof(BattlePassUIView), StarDepth);
        expNum = FindComponent<Text>("ExpNum");
        goldNum = FindComponent<Text>("GoldNum");
        itemsRegion = FindTransform("ItemsRegion").SceneObject;
        items = new RewardRows(FindComponent<ListPool>("Items"), FindComponent<ListPool>("Item2s"));
        FindComponent<ButtonCustom>("BtnExit").onClickCustom = _ => Leave();
        FindComponent<ButtonCustom>("BtnAgain").onClickCustom = _ => FightAgain();
        FindComponent<ButtonCustom>("BtnStatistics").onClickCustom = static _ => InstanceDamageCal.OpenView();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Utils.WinSetting(true);
        // Without an own role the level is null, the comparison is false and the button stays
        // hidden. Level 19 hides it, level 20 shows it.
        FindTransform("BtnAgain").SceneObject.SetActive(EntityWorld.Instance.EntSelf?.Lv >= LevelOfRepeating);
        FindComponent<Text>("PassTimeNum").Content =
            $"{Words.Of(PassTimeText)} {TimeConverter.GetTime(BattleTimeManager.Instance.UsedTime, TimeFormat.HHMMSS)}";
    }

    protected override void OnDisable()
    {
        // Takes back what OnEnable has set, so the two calls must stay a pair.
        Utils.WinSetting(false);
        sign.Clear();
        base.OnDisable();
    }

    /// <summary>
    /// Stars count from 0, so with two reached, 0 and 1 burst and 2 stays as it is.
    /// </summary>
    private void LightStar(int star)
    {
        if (star < m_reachCount)
        {
            FXSpineManager.Instance.PlaySpine(StarBurst, stars[star].Transform, nameof(BattlePassUIView), StarDepth);
        }
    }

    private void Leave()
    {
        // Read before Close, so nothing that happens on closing can change which callback runs at
        // the end.
        var leave = exitCallback;
        LoadingUIView.Open(false);
        Close();
        leave?.Invoke();
    }

    /// <summary>The window stays until the next fight has really begun.</summary>
    private void FightAgain()
    {
        // Without a callback or a row for the current stage the click does nothing, not even a
        // message.
        if (againCallback == null || DataReader<ZhuXianPeiZhi>.Get(InstanceManager.CurrentInstanceDataID) is not { } row)
        {
            return;
        }
        // Challenges are tested before energy, and 0 means no refusal. Only exactly 0 challenges
        // refuse, so the default of -1 passes. With a cost of 6, energy 5 is refused and 6 is
        // enough; without an own role the energy test doesn't refuse.
        var refusal = RemainingTimes == 0 ? NoChallengeLeftText
            : EntityWorld.Instance.EntSelf?.Energy < row.expendVit ? NoEnergyText
            : 0;
        if (refusal > 0)
        {
            Toast.Show(refusal);
        }
        else
        {
            againCallback();
        }
    }
}
