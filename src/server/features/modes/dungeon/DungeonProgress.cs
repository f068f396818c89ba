namespace Practice;

/// <summary>The stages that a role has won, each with the most stars that it got there.</summary>
public sealed class DungeonProgress
{
    public Dictionary<int, int> Stars { get; set; } = [];

    public bool HasWon(int stage) => Stars.ContainsKey(stage);

    public int StarsIn(GameContent content, int chapter) =>
        content.All<ZhuXianPeiZhi>().Where(stage => stage.chapterId == chapter).Sum(stage => Stars.GetValueOrDefault(stage.id));
}

/// <summary>A stage that is being fought. It is paid once, however often the client settles it.</summary>
public sealed class DungeonRun(ZhuXianPeiZhi stage)
{
    public ZhuXianPeiZhi Stage => stage;
    public ChallengeResult? Result { get; set; }

    /// <summary>The role is back in town.</summary>
    public bool IsLeft { get; set; }
}
