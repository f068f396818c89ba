/*
 * Shows the result of a game in steps. RefreshUI stores the numbers and sets the texts to 0,
 * PlayAnimation starts the opening and its effects, and OnEndAnimation rolls the numbers up and
 * brings the rewards after the score. The steps need this order, since the last one reads what the
 * first has stored, and InitUI must have found the rows before. Closing the window calls the
 * callback given to RefreshUI and removes the effects.
 */
using GameData;
using Package;
using AnimType = Game.ChangeNumAnim.AnimType;

namespace Game;

/// <summary>What came of a game: hits by kind, the score with its title, and the rewards behind it.</summary>
public class MushroomHitEndUI : UIBase<MushroomHitEndUI>
{
    private const int Sound = 304;
    private const int WordFX = 430;
    private const int WordIdleFX = 429;
    private const int BurstFX = 431;
    private const int Depth = 3001;
    private const uint FXDelay = 50; // ms
    private const uint LongestWord = 1500; // ms
    private const int RewardsText = 513164;
    private const int ScoreText = 340021;
    private const int LeaveText = 505114;

    /// <summary>Upper and lower, by the title's number.</summary>
    private static readonly Dictionary<int, (Color Top, Color Bottom)> EvaluateColor = new()
    {
        [1] = (Of(132, 189, 120), Of(132, 189, 120)),
        [2] = (Of(226, 255, 126), Of(84, 216, 37)),
        [3] = (Of(126, 238, 255), Of(37, 163, 216)),
        [4] = (Of(254, 203, 249), Of(255, 41, 248)),
        [5] = (Of(253, 255, 110), Of(254, 103, 13)),
    };

    /// <summary>
    /// The rows of the scene, found once in InitUI. Their number is the limit for the kinds that
    /// can be shown.
    /// </summary>
    private readonly List<Transform> m_MushroomCountList = [];
    /// <summary>
    /// The ids of running effects, kept so that DeleteAllFX can remove them.
    /// </summary>
    private readonly List<int> effects = [];
    private readonly List<SceneObject> cells = [];

    /// <summary>Hits, a row each.</summary>
    private readonly List<int> mushroomsCache = [];
    private List<ItemBriefInfo> rewardsCache = [];
    private int scoreCache;
    private uint timer;
    private Action? closeCallBack;

    /// <param name="mushrooms">hits by kind; 0 stands for bonuses, which aren't told</param>
    /// <param name="closeCB">when the player has seen it</param>
    public void RefreshUI(Dictionary<int, int> mushrooms, int score, List<ItemBriefInfo> rewards, Action closeCB)
    {
        (closeCallBack, scoreCache, rewardsCache) = (closeCB, score, [.. rewards]);
        mushroomsCache.Clear();
        foreach (var (kind, hits) in mushrooms)
        {
            // The count of stored hits is also the index of the next free row, so a skipped kind
            // leaves no gap. The pairs 0:4, 2:7 and 3:1 fill the first two rows with 7 and 1.
            // Kinds beyond the last row are dropped.
            if (kind == 0 || mushroomsCache.Count == m_MushroomCountList.Count)
            {
                continue;
            }
            var row = m_MushroomCountList[mushroomsCache.Count];
            FindChildComponent<Text>(row, "TextMushroom")!.Content = Words.Of(DataReader<MoGuBiao>.Get(kind)!.nameID);
            // Starts at 0 and keeps the real number in the cache at the same index; OnEndAnimation
            // rolls up to it.
            CountOf(row).Content = "0";
            mushroomsCache.Add(hits);
        }
        SetText("TextScore", "0");
        SetEvaluate(score);
        // The cells belong to the result shown before; SetRewards makes new ones and doesn't look
        // for old ones.
        cells.ForEach(static cell => Destroy(cell));
        cells.Clear();
    }

    public void PlayAnimation()
    {
        // Clears a former run first, so a second call doesn't leave two sets of effects.
        DeleteAllFX();
        GetComponent<Animator>()!.Play("Open", 0);
        timer = TimerHeap.AddTimer(FXDelay, 0, () =>
        {
            var root = FindTransform("FXRoot");
            // The idle effect takes over when the word's effect is reported done. Its id joins the
            // list at that moment, so the clean-up finds it as well.
            effects.Add(PlayThen(WordFX, root, Depth + 1, LongestWord, () =>
                effects.Add(FXSpineManager.Instance.PlaySpine(WordIdleFX, root, prefabName, Depth + 2))));
            // Depths 3001, 3002 and 3003 belong to the burst, the word and the idle word, in this
            // order.
            effects.Add(FXSpineManager.Instance.PlaySpine(BurstFX, root, prefabName, Depth));
        });
    }

    /// <summary>Its animation calls it when everything stands in its place.</summary>
    public void OnEndAnimation()
    {
        for (var i = 0; i < mushroomsCache.Count; i++)
        {
            Roll(CountOf(m_MushroomCountList[i]), mushroomsCache[i], null);
        }
        // The rewards hang on the end of the score's roll. The rows above have nothing waiting for
        // them.
        Roll(FindComponent<Text>("TextScore"), scoreCache, SetRewards);
    }

    protected override void InitUI()
    {
        base.InitUI();
        var brief = FindTransform("MushroomBrief");
        for (var i = 1; i <= brief.ChildCount; i++)
        {
            // Names count from 1 and the list from 0, so MushroomCount1 becomes row 0. Each child
            // has to bear such a name, as the number of children sets the range.
            m_MushroomCountList.Add(brief.Find($"MushroomCount{i}")!);
        }
        On("BtnExit", Close);
        SetText("RewardsName", Words.Of(RewardsText));
        SetText("TextScoreTitle", Words.Of(ScoreText));
        SetText("BtnExitName", Words.Of(LeaveText));
    }

    protected override void UpdateDataUI() => SoundManager.PlayUI(Sound, false);

    protected override void OnDisable()
    {
        var close = closeCallBack;
        // Emptied before the call, so the callback runs once even if it leads to another
        // OnDisable.
        closeCallBack = null;
        close?.Invoke();
        DeleteAllFX();
        base.OnDisable();
    }

    /// <summary>
    /// Turns 0 to 255 into 0 to 1: 132 becomes about 0.52.
    /// </summary>
    private static Color Of(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f);

    private static Text CountOf(Transform row) => FindChildComponent<Text>(row, "TextCount")!;

    private static void Roll(Text text, int number, Action? then)
    {
        // Nothing to roll for 0 or less, so the number is written at once. The follow-up still has
        // to be called, or a score of 0 would bring no rewards.
        if (number < 1)
        {
            text.Content = $"{number}";
            then?.Invoke();
            return;
        }
        // The component is added once and used again for later results.
        XUtility.AddMissingComponent<ChangeNumAnim>(text.SceneObject).ShowChangeNumAnim(AnimType.Normal, text, 0, number, actionAfterFinished: then);
    }

    private void SetEvaluate(int score)
    {
        if (MushroomHitManager.GetEvaluate(score) is not { } title)
        {
            return;
        }
        SetText("TextEvaluate", Words.Of(title.title));
        // A title without colours of its own leaves the gradient as it is.
        if (EvaluateColor.TryGetValue(title.id, out var colour))
        {
            var gradient = FindComponent<Gradient>("TextEvaluate");
            (gradient.topColor, gradient.bottomColor) = colour;
        }
    }

    private void SetRewards()
    {
        var panel = FindTransform("PanelRewards");
        // Items without a row in the table are left out before a cell is made.
        foreach (var reward in rewardsCache.Where(static reward => GameTables.Instance.Row<Items>(reward.cfgId) != null))
        {
            cells.Add(ItemShow.ShowItem(panel, reward.cfgId, reward.count, false, UINodesManager.T2RootOfSpecial));
        }
    }

    private void DeleteAllFX()
    {
        // The timer goes first: if it were still running, it could start effects after the
        // clean-up.
        TimerHeap.DelTimer(timer);
        effects.ForEach(static uid => FXSpineManager.Instance.DeleteSpine(uid, false));
        effects.Clear();
    }
}
