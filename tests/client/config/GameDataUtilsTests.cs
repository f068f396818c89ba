using GameData;

namespace Game.Tests;

public sealed class GameDataUtilsTests : IDisposable
{
    private readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    [Fact]
    public void TextsComeUnescapedAndMissingOnesHaveAFallback()
    {
        Tables.Fill(new ChineseData { id = 1, content = @"one\ntwo\tthree" });
        Tables.Fill(new Noticetext { id = 1, content = @"one\ntwo" });

        Assert.Equal("one\ntwo\tthree", GameDataUtils.GetChineseContent(1));
        Assert.Equal(@"one\ntwo", GameDataUtils.GetNoticeText(1));
        Assert.Equal("none", GameDataUtils.GetChineseContent(2, "none"));
        Assert.Empty(log.Errors);

        Assert.Equal("", GameDataUtils.GetChineseContent(2, true));
        Assert.True(GameDataUtils.IsDefaultChinese(GameDataUtils.GetChineseContent(2)));
        Assert.Equal(["GameData.ChineseData no exist, id:2", "GameData.ChineseData no exist, id:2"], log.Errors);
    }

    [Theory]
    [InlineData(null, "")]
    [InlineData("", "")]
    [InlineData("0", "0")]
    [InlineData("12.0", "12")]
    [InlineData("12.0.0", "12.0")]
    [InlineData("12.01", "12.01")]
    public void OneTrailingDotZeroIsCut(string name, string expected) => Assert.Equal(expected, GameDataUtils.SplitString4Dot0(name));
}
