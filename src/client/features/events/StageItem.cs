namespace Game;

/// <summary>How far the player is with a reward. Most messages have these numbers.</summary>
public enum StageState
{
    Ahead = 0,
    ToBeClaimed = 1,
    Claimed = 2,

    /// <summary>Its time went by unused.</summary>
    Lapsed = 3,
}

/// <param name="Asks">in words</param>
/// <param name="Go">leads to where it is earned, if there is such a place</param>
public sealed record Stage(string Asks, IReadOnlyList<(int Item, long Count)> Reward, StageState State, Action Claim, Action? Go = null)
{
    /// <summary>What its button says while it is ahead; the usual word without one.</summary>
    public string? Ahead { get; init; }

    /// <summary>What a press brings while it is ahead: when it can be claimed, say.</summary>
    public string? Hint { get; init; }

    /// <summary>How many of the best attributes a thing is shown with.</summary>
    public Func<int, int>? MarksOf { get; init; }
}

/// <summary>A row of a list of rewards that wait one behind the other.</summary>
public class StageItem : BaseUIBehaviour
{
    public const int ClaimText = 530363;
    public const int AheadText = 530362;

    private const int GoText = 301028;
    private const int LapsedText = 787650;

    private const float MarginOfCells = 24;
    private const float WidthOfCell = 84;

    private ListPool cells;

    /// <summary>After a claim another reward may move up to this place.</summary>
    private Action<Action> pressOnce;

    public static void ShowAll(ListPool list, IReadOnlyList<Stage> stages) =>
        list.Create(stages.Count, index => list.GetItemComponent<StageItem>(index).Show(stages[index]));

    /// <summary>What can be claimed comes first, what was claimed last.</summary>
    public static void ShowClaimableFirst(ListPool list, IEnumerable<Stage> stages) =>
        ShowAll(list, [.. stages.OrderBy(static stage => RankOf(stage.State))]);

    public static int RankOf(StageState state) => state switch { StageState.ToBeClaimed => 0, StageState.Ahead => 1, _ => 2 };

    /// <summary>The place of a text in such a row.</summary>
    public static Vector2 BehindCells(int count) => new(MarginOfCells + WidthOfCell * count, 0);

    public void Show(Stage stage)
    {
        SetText("Condition", stage.Asks);
        ((RectTransform)FindTransform("Condition")).AnchoredPosition = BehindCells(stage.Reward.Count);
        cells.Create(stage.Reward.Count, index => cells.GetItemComponent<GiftRewardItem>(index).SetItem(
            stage.Reward[index].Item, stage.Reward[index].Count, stage.MarksOf?.Invoke(stage.Reward[index].Item) ?? 0));
        ShowPart("Taken", stage.State == StageState.Claimed);
        ShowPart("BtnGet", stage.State != StageState.Claimed);
        var (words, face, press) = stage switch
        {
            { State: StageState.ToBeClaimed } => (Words.Of(ClaimText), ButtonColorMgr.BTN.ORANGE, stage.Claim),
            { State: StageState.Lapsed } => (Words.Of(LapsedText), ButtonColorMgr.BTN.GRAY, null),
            { Go: { } go } => (Words.Of(GoText), ButtonColorMgr.BTN.YELLOW, go),
            { Hint: { } hint } => (stage.Ahead ?? Words.Of(AheadText), ButtonColorMgr.BTN.GRAY, () => Toast.Show(hint)),
            _ => (stage.Ahead ?? Words.Of(AheadText), ButtonColorMgr.BTN.GRAY, null),
        };
        var button = FindComponent<ButtonCustom>("BtnGet");
        button.Enabled = press != null;
        button.onClickCustom = press == null ? null! : _ => pressOnce(press);
        ResourceManager.SetSprite(FindComponent<Image>("BtnGet"), ButtonColorMgr.GetButton(face));
        SetText("Text", words);
    }

    protected override void InitUI()
    {
        base.InitUI();
        cells = FindComponent<ListPool>("Cells");
        pressOnce = Single<Action>(static press => press());
    }
}
