/*
 * Checks the figures of the result screens: the level reached, the shares of damage and the
 * coloured numbers of a fighter.
 */
using GameData;

namespace Game.Tests;

public sealed class ResultTests : IDisposable
{
    public void Dispose() => Tables.Restore();

    /// <summary>
    /// A level needs more than its personExp: 100 stays at 1, 101 reaches 2. No row for level 3
    /// exists, so even 100000 stops at 2.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 5)]
    [InlineData(100, 1, 1)]
    [InlineData(101, 1, 2)]
    [InlineData(100000, 1, 2)]
    public void ExperienceLeadsToALevel(long exp, int from, int level)
    {
        Tables.Fill<GenericAttribute>(new() { lv = 1, personExp = 100 }, new() { lv = 2, personExp = 200 }, new() { lv = 5, personExp = 900 });
        Assert.Equal(level, CommonBattlePassUI.GetNewLevel(exp, from));
    }

    /// <summary>
    /// The last share is what the others leave of 100: 33 and 33 leave 34, and 99.5 rounded to 100
    /// leaves 0.
    /// </summary>
    [Theory]
    [InlineData(new long[] { 300, 100 }, new[] { 75, 25 })]
    [InlineData(new long[] { 1, 1, 1 }, new[] { 33, 33, 34 })]
    [InlineData(new long[] { 995, 5 }, new[] { 100, 0 })]
    public void SharesMakeAHundred(long[] damages, int[] shares) => Assert.Equal(shares, DamageRankingUI.GetShares([.. damages]));

    /// <summary>
    /// Healing of 0 is left out, unless there was no damage either.
    /// </summary>
    [Theory]
    [InlineData(5, 3, "<color=#FE583A>5</color>/<color=#5CF606>3</color>")]
    [InlineData(5, 0, "<color=#FE583A>5</color>")]
    [InlineData(0, 0, "<color=#5CF606>0</color>")]
    public void AFighterHasHurtOrHealed(long damage, long heal, string words) => Assert.Equal(words, DamageCalItemLevel3.Describe(damage, heal));
}
