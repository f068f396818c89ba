/*
 * Keeps the grade, its medal, its reward and the words on what is left up to date during a fight.
 * ShowGlobalRank subscribes to the clock or to the boss's health; each report asks the current
 * mode for the grade, hands it to TryUpdateRank, then sets pulse and text. TryUpdateRank does its
 * work only when the grade differs from lastGlobalRank. The flight of the best medal is moved on
 * by the class's Update. Hiding drops the subscriptions, the remembered grade and the effects;
 * switching tabs touches only the visibility.
 */
namespace Game;

// The grade of the running fight, by the time that it takes or by what the boss has left. The mode has the rules and the words.
public partial class BattleUI
{
    // Effects: the grade is about to drop, the best one shines, another one has come.
    private const int RankPulseFx = 4401;
    private const int RankGlowFx = 4402;
    private const int RankBurstFx = 4403;
    private const int RankBurstDepth = 2003;

    private const int BestRank = 1;

    // What is left of a grade when the pulse begins.
    private const int LastRankSeconds = 10;
    private const float LastRankPercent = 5;

    /// <summary>
    /// Scales that SetMedalScale reaches at a share of 1, the state at rest.
    /// </summary>
    private const float MedalBackScale = 0.6f;
    private const float MedalScale = 0.45f;

    /// <summary>Of the medal that flies in: pixels a frame.</summary>
    private const float globalRankInfoIconVelocity = 20;

    private static readonly Vector2 MedalStart = new(640, -90);
    /// <summary>
    /// The flight ends here; arrival then sets the medal to MedalPlace, 10 further right.
    /// </summary>
    private static readonly Vector2 MedalGoal = new(0, 10);
    private static readonly Vector2 MedalPlace = new(10, 10);

    private SceneObject GlobalRank;
    private Transform GlobalRankBGFxSlot;
    private RectTransform GlobalRankInfoIcon;
    private Transform GlobalRankInfoIconBG;
    private Image GlobalRankInfoIconFG;
    private Transform GlobalRankInfoIconExplodeFxSlot;
    private Text GlobalRankInfoText;
    private Text GlobalRankRewardText;
    private Transform GlobalRankReward;
    private BattleRankRewardType curRankRewardType;

    /// <summary>The one on show.</summary>
    private int lastGlobalRank = InstanceParent.NoRank;
    private bool isShowGlobalRankOpenAnim;

    /// <summary>The pulse may begin. It begins once for each time that little is left.</summary>
    private bool isCanShowGlobalRankBGFx;
    private int globalRankBGFxID;
    private int globalRankInfoIconFxID;
    private int globalRankExplodeFxID;

    public enum BattleRankType
    {
        Time = 0,
        BossHp = 1,
    }

    public enum BattleRankRewardType
    {
        Text = 0,
        Icon = 1,
    }

    public void ShowGlobalRank(bool isShow, BattleRankType rankType = BattleRankType.Time, BattleRankRewardType rankRewardType = BattleRankRewardType.Text)
    {
        TabShowGlobalRank(isShow);
        if (!isShow)
        {
            RemoveUpdateGlobalRankAction();
            // Forgotten, so that the next showing draws its first grade anew, even if it is the
            // one shown last.
            lastGlobalRank = InstanceParent.NoRank;
            isShowGlobalRankOpenAnim = false;
            ClearAllGlobalRankFx();
            return;
        }
        curRankRewardType = rankRewardType;
        GlobalRankRewardText.SceneObject.SetActive(rankRewardType == BattleRankRewardType.Text);
        GlobalRankReward.SceneObject.SetActive(rankRewardType == BattleRankRewardType.Icon);
        AddUpdateGlobalRankAction(rankType);
    }

    /// <summary>Behind a tab the grades go on.</summary>
    public void TabShowGlobalRank(bool isShow) => GlobalRank.SetActive(isShow);

    public void AddUpdateGlobalRankAction(BattleRankType rankType)
    {
        if (rankType == BattleRankType.BossHp)
        {
            AddBossHpChangeUIAction(UpdateGlobalRankByBossHp);
        }
        else
        {
            BattleTimeManager.Instance.AddCurrentTimeUIAction(UpdateGlobalRankByTime);
        }
    }

    public void RemoveUpdateGlobalRankAction()
    {
        // Which of the two was added isn't remembered, so both are removed.
        BattleTimeManager.Instance.RemoveCurrentTimeUIAction(UpdateGlobalRankByTime);
        RemoveBossHpChangeUIAction(UpdateGlobalRankByBossHp);
    }

    /// <summary>
    /// Asked anew at each use, so it follows a change of the running instance.
    /// </summary>
    private static InstanceParent RankedMode => InstanceManager.CurrentInstance;

    /// <param name="secondTime">may be what is left; what has passed counts</param>
    private void UpdateGlobalRankByTime(int secondTime)
    {
        var passed = (int)(TimeManager.Instance.PreciseServerTime - BattleTimeManager.Instance.StartTime).TotalSeconds;
        // With a negative answer the display stays as it is.
        if (RankedMode.GetRankByPassTime(passed) is >= 0 and var rank)
        {
            TryUpdateRank(rank);
            // With a limit of 120, 112 seconds passed leave 8 and the pulse may begin; 109 leave
            // 11 and it doesn't.
            var remain = RankedMode.GetStandardTimeByRank(rank) - passed;
            ShowRankPulse(remain is >= 0 and <= LastRankSeconds);
            GlobalRankInfoText.Content = RankedMode.GetRankInfoTextByRamainTime(lastGlobalRank, remain);
        }
    }

    private void UpdateGlobalRankByBossHp(long curHp, long curHpLmt)
    {
        // A limit of 0 counts as 0 percent instead of being divided by. 430 of 1000 give 43; for a
        // grade that ends at 40, 3 are left, which is near enough for the pulse.
        var percentage = curHpLmt == 0 ? 0 : (float)((double)curHp / curHpLmt * 100);
        if (RankedMode.GetRankByBossHpPercentage(percentage) is >= 0 and var rank)
        {
            TryUpdateRank(rank);
            var remain = percentage - RankedMode.GetStandardBossHpPercentageByRank(rank);
            ShowRankPulse(remain is >= 0 and <= LastRankPercent);
            GlobalRankInfoText.Content = RankedMode.GetRankInfoTextByRemainBossHpPercentage(lastGlobalRank, remain);
        }
    }

    private void TryUpdateRank(int curGlobalRank)
    {
        if (curGlobalRank == lastGlobalRank)
        {
            return;
        }
        lastGlobalRank = curGlobalRank;
        ResourceManager.SetIconSprite(GlobalRankInfoIconFG, RankLetters.SpriteOf(curGlobalRank));
        // Has to follow the change of sprite, since the size is taken from it.
        GlobalRankInfoIconFG.SetNativeSize();
        if (curGlobalRank == BestRank)
        {
            isShowGlobalRankOpenAnim = true;
            GlobalRankInfoIcon.AnchoredPosition = MedalStart;
            globalRankInfoIconFxID = FXSpineManager.Instance.ReplaySpine(globalRankInfoIconFxID, RankGlowFx, GlobalRankInfoIconFG.Transform, Owner, FxDepth);
            // Takes the first step at once; the burst waits until the medal has arrived.
            UpdateGlobalRankOpenAnim();
        }
        else
        {
            // The glow belongs to the best grade only, and without a flight the burst comes at
            // once.
            ClearFx(ref globalRankInfoIconFxID);
            PlayGlobalRankExplodeFx();
        }
        if (curRankRewardType == BattleRankRewardType.Icon)
        {
            SetRankReward(RankedMode.GetRankReward(curGlobalRank));
        }
        else
        {
            GlobalRankRewardText.Content = RankedMode.GetRankRewardText(curGlobalRank);
        }
    }

    private void SetRankReward(XDict<int, long>? reward)
    {
        // Walks over a copy, so that destroying children can't disturb the loop.
        foreach (var old in GlobalRankReward.ToList())
        {
            EngineObject.Destroy(old.SceneObject);
        }
        // Without a reward the comparison with null is false, so the slot stays empty.
        for (var i = 0; i < reward?.Count; i++)
        {
            ItemShow.ShowItem(GlobalRankReward, reward.Keys[i], reward.Values[i]);
        }
    }

    /// <summary>The best medal flies in from the middle and shrinks into its place.</summary>
    private void UpdateGlobalRankOpenAnim()
    {
        if (!isShowGlobalRankOpenAnim)
        {
            return;
        }
        var way = MedalGoal - GlobalRankInfoIcon.AnchoredPosition;
        var distance = way.Length();
        if (distance <= 1)
        {
            isShowGlobalRankOpenAnim = false;
            GlobalRankInfoIcon.AnchoredPosition = MedalPlace;
            SetMedalScale(1);
            PlayGlobalRankExplodeFx();
            return;
        }
        // About 20 a frame, more when far away: at a distance of 400 and a frame of 0.02 seconds,
        // 20 + (200 - 20) * 0.02 gives 23.6, cut to 23.
        var step = (int)(globalRankInfoIconVelocity + (distance * 0.5f - globalRankInfoIconVelocity) * FrameClock.DeltaTime);
        // At least 1, so that it keeps moving, and at most the distance, so that it doesn't
        // overshoot. The check above keeps the distance over 1, which Clamp needs for its bounds
        // to be in order.
        GlobalRankInfoIcon.AnchoredPosition += way / distance * Math.Clamp(step, 1, distance);
        SetMedalScale(Math.Clamp(globalRankInfoIconVelocity * FrameClock.DeltaTime, 0, 1));
    }

    private void SetMedalScale(float share)
    {
        // Share 0 is full size and 1 the size at rest; 0.4 gives 0.84 for the back and 0.78 for
        // the front.
        GlobalRankInfoIconBG.LocalScale = new Vector3(float.Lerp(1, MedalBackScale, share));
        GlobalRankInfoIconFG.Transform.LocalScale = new Vector3(float.Lerp(1, MedalScale, share));
    }

    private void ShowRankPulse(bool isNearEnd)
    {
        if (!isNearEnd)
        {
            ClearFx(ref globalRankBGFxID);
        }
        else if (isCanShowGlobalRankBGFx)
        {
            globalRankBGFxID = FXSpineManager.Instance.ReplaySpine(globalRankBGFxID, RankPulseFx, GlobalRankBGFxSlot, Owner, FxDepth);
        }
        // Armed by a report that isn't near the end and disarmed by one that is, so the effect
        // starts once and isn't restarted by every further report.
        isCanShowGlobalRankBGFx = !isNearEnd;
    }

    private void PlayGlobalRankExplodeFx() => globalRankExplodeFxID = FXSpineManager.Instance.ReplaySpine(
        globalRankExplodeFxID, RankBurstFx, GlobalRankInfoIconExplodeFxSlot, Owner, RankBurstDepth);

    private void ClearAllGlobalRankFx()
    {
        ClearFx(ref globalRankBGFxID);
        ClearFx(ref globalRankInfoIconFxID);
        ClearFx(ref globalRankExplodeFxID);
    }

    /// <summary>
    /// Takes the field by reference and sets it to 0, so that the id of a deleted effect isn't used
    /// again.
    /// </summary>
    private static void ClearFx(ref int uid)
    {
        FXSpineManager.Instance.DeleteSpine(uid, true);
        uid = 0;
    }

    private void InitRank()
    {
        GlobalRank = FindTransform("GlobalRank").SceneObject;
        GlobalRankBGFxSlot = FindTransform("GlobalRankBGFxSlot");
        // Cast for the AnchoredPosition that the flight moves.
        GlobalRankInfoIcon = (RectTransform)FindTransform("GlobalRankInfoIcon");
        GlobalRankInfoIconBG = FindTransform("GlobalRankInfoIconBG");
        GlobalRankInfoIconFG = FindComponent<Image>("GlobalRankInfoIconFG");
        GlobalRankInfoIconExplodeFxSlot = FindTransform("GlobalRankInfoIconExplodeFxSlot");
        GlobalRankInfoText = FindComponent<Text>("GlobalRankInfoText");
        GlobalRankRewardText = FindComponent<Text>("GlobalRankRewardText");
        GlobalRankReward = FindTransform("GlobalRankReward");
    }
}
