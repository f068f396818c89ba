/*
 * Checks Hide and AreIn against one list, whose line break and empty entries must do no harm:
 * AreIn has to be true exactly where Hide changes the text.
 */
using Rules;

namespace Records.Tests;

public sealed class ForbiddenWordsTests
{
    private readonly ForbiddenWords words = new("外挂|sb|\r\na*b||");

    [Theory]
    [InlineData("卖外挂！", "卖**！")]
    [InlineData("1SB!外挂外挂", "1**!****")]
    [InlineData("asbx sb", "asbx **")]
    [InlineData("ab", "**")]
    [InlineData("我a外挂", "我a外挂")]
    [InlineData("", "")]
    public void StarsStandInTheirPlaceUnlessTheyArePartsOfOtherWords(string said, string heard)
    {
        Assert.Equal(heard, words.Hide(said));
        Assert.Equal(said != heard, words.AreIn(said));
    }
}
