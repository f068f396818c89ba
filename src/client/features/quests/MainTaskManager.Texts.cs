namespace Game;

/// <summary>The words and colours that tell of tasks.</summary>
public partial class MainTaskManager
{
    // Places in the words of the states that no state has.

    public const int LevelStatus = 0;
    public const int ProgressStatus = 6;

    private const int FirstStatusText = 310013;

    /// <summary>By state; before them the level that it takes, behind them the progress.</summary>
    public static string[] STATUS_TXT => field ??= [.. Enumerable.Range(FirstStatusText, 7).Select(static id => Words.Of(id))];

    public static readonly string[] STATUS_COLOR = [Paint("ff3342"), .. Enumerable.Repeat(Paint("5ee972"), 6)];

    /// <summary>By kind of task.</summary>
    public static readonly string[] TYPE_COLOR =
    [
        "{0}", Paint("ff9b39"), Paint("57f5c7"), Paint("ff6161"), Paint("63dcff"), Paint("ff6161"),
        Paint("50e549"), Paint("ff9b39"), Paint("ff66eb"), Paint("50e549"), Paint("50e549"),
    ];

    public static string[] TYPE_FLAG => field ??=
        ["", .. new[] { 310020, 310021, 310022, 310023, 310025, 310024, 310020, 310029, 310024, 530601 }.Select(static id => Words.Of(id))];

    /// <summary>By grade of a group of the board.</summary>
    public static readonly string[] ZERO_COLOR = ["{0}", Paint("55ABFA"), Paint("F054FE"), Paint("FF7D4B"), Paint("FFE349")];

    private static string Paint(string color) => $"<color=#{color}>{{0}}</color>";
}
