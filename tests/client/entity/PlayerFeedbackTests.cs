/*
 * Checks which strategy PlayerFeedbackManager picks for a player from the state of the fight. The
 * constructor sets strength and health and fills the rows that turn percentages into digits; each
 * case then adds strategy rows, whose ids are matched against the digits 140.
 */
using EntitySubSystem;
using GameData;

namespace Game.Tests;

public sealed class PlayerFeedbackTests : IDisposable
{
    private readonly EntityStage stage = new();
    private readonly EntityPlayer player = new() { ID = 7, Fighting = 200 };

    public PlayerFeedbackTests()
    {
        EntityStage.CreateSelf().Fighting = 100;
        (player.RealHpLmt, player.Hp) = (100, 60);
        // Strength 100 against 200 is 50 percent, which fits the first range and gives 1. The lost
        // 40 fail >=50 but pass >=40, which gives 4.
        Tables.Fill(
            new HuanJingPanDuanBaiFenBi { conditionId = 1, Type = 2, percentage = ">=50", value = 2 },
            new HuanJingPanDuanBaiFenBi { conditionId = 2, Type = 1, percentage = ">= 50 and <60", value = 1 },
            new HuanJingPanDuanBaiFenBi { conditionId = 3, Type = 1, value = 3 },
            new HuanJingPanDuanBaiFenBi { conditionId = 4, Type = 2, percentage = "<10or>=40", value = 4 },
            new HuanJingPanDuanBaiFenBi { conditionId = 5, Type = 4, percentage = "<100", value = 5 });
    }

    public void Dispose() => stage.Dispose();

    /// <summary>The role is twice as strong as the player's, has lost 40 of 100 and sees no boss: 140.</summary>
    [Theory]
    [InlineData(StrategyType.AttackAvatar, "a4a:0,0,5", "14:0,5", "24a:0,5")]
    [InlineData(StrategyType.AttackAvatar, "a4a:0,5", "14A:0,0,5", "aaa:5")]
    [InlineData(StrategyType.AttackAvatar, "140:0,0,5", "14a:5")]
    [InlineData(StrategyType.None, "140:0,0,0")]
    [InlineData(StrategyType.Escape, "200:5")]
    [InlineData(StrategyType.Escape, "140:1,1,1,1,1,1,1")]
    public void ChoosesTheRowThatFitsBest(StrategyType expected, params string[] rows)
    {
        Tables.Fill([.. rows.Select(text =>
        {
            // Text such as a4a:0,0,5 is an id with whole-number percentages. A letter a fits any
            // digit, but a row with more exact digits wins.
            var row = new CeLveZu { StrategyId = text.Split(':')[0] };
            row.StrategyPercentage.AddRange(text.Split(':')[1].Split(',').Select(int.Parse));
            return row;
        })]);
        // Starting from Escape tells a row that isn't found, as with 200, from None.
        var feedback = new PlayerFeedbackManager { CurStrategyType = StrategyType.Escape };
        feedback.OnCreate(player);
        feedback.Active();
        stage.Pass(0.1, static _ => { });
        Assert.Equal(expected, feedback.CurStrategyType);
        feedback.OnDestroy();
    }
}
