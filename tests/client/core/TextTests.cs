/*
 * Pins down the text helpers: short amounts, Chinese numerals, versions, replacing, joining,
 * colours, escapes, digests and encryption. The helpers are called directly and no engine host is
 * needed; the currency test alone fills a table, and the broken version is caught by a
 * LogRecorder. Many rows hold edge cases such as null, overflow, rounding or unreadable input.
 */
using GameData;

namespace Game.Tests;

public class TextTests
{
    /// <summary>
    /// The unit is chosen before rounding, so 999,999 stays in thousands and becomes 1000.0 K
    /// instead of 1 M. Thousands get one decimal, billions two, and exact multiples none. Negative
    /// amounts are not shortened.
    /// </summary>
    [Theory]
    [InlineData(999, "999")]
    [InlineData(1_000, "1 K")]
    [InlineData(1_500, "1.5 K")]
    [InlineData(1_999, "2.0 K")]
    [InlineData(999_999, "1000.0 K")]
    [InlineData(1_000_000, "1 M")]
    [InlineData(1_234_567_890, "1.23 B")]
    [InlineData(-5_000, "-5000")]
    public void AmountsAreShort(long number, string expected) => Assert.Equal(expected, Utils.SwitchChineseValue(number));

    /// <summary>
    /// Numbers above 99 are written as 99, as 150 shows.
    /// </summary>
    [Theory]
    [InlineData(0, "零")]
    [InlineData(10, "十")]
    [InlineData(15, "十五")]
    [InlineData(20, "二十")]
    [InlineData(37, "三十七")]
    [InlineData(150, "九十九")]
    public void NumbersAreWrittenInChinese(int number, string expected) => Assert.Equal(expected, Utils.SwitchChineseNumber(number));

    [Fact]
    public void OnlyCurrenciesAreCountedShort()
    {
        Tables.Fill(new Items { id = 1, secondType = 15 }, new Items { id = 2, secondType = 1 });

        // Item 3 is in no table and is written in full, like an item that is no currency.
        Assert.Equal(["2 K", "2000", "2000"], new[] { 1, 2, 3 }.Select(item => Utils.GetItemNum(item, 2000)));
    }

    /// <summary>
    /// The last four digits are cut off, and the first of them stays as a decimal unless it is 0:
    /// 12|3456 gives 12.3, 12|0456 gives 12.
    /// </summary>
    [Theory]
    [InlineData("123456", "12.3万")]
    [InlineData("120456", "12万")]
    public void DigitsAreCutButForOne(string number, string expected) => Assert.Equal(expected, Utils.FloorValue(number, 4, "万"));

    /// <summary>
    /// Parts compare as numbers, so 10 beats 9. Missing parts count as 0 and a fourth part is
    /// ignored. A part too big for an int puts the whole version below 1.0.0; were that part alone
    /// read as 0, the last row would be a tie.
    /// </summary>
    [Theory]
    [InlineData("1.10.0", "1.9.9", 1)]
    [InlineData("2.0.2", "2.0.2.7", 0)]
    [InlineData("2", "2.0.1", -1)]
    [InlineData("x", "", 0)]
    [InlineData("1.99999999999.0", "1.0.0", -1)]
    public void VersionsCompareByTheirParts(string a, string b, int expected) => Assert.Equal(expected, Utils.CompareVersion(a, b));

    [Fact]
    public void ABrokenVersionIsLogged()
    {
        using var log = new LogRecorder();
        Assert.Equal(0, Utils.SwitchVersion("1.a.2"));
        Assert.StartsWith("版本[1.a.2]转换失败!\n", Assert.Single(log.Errors));
    }

    [Fact]
    public void OnlyTheFirstOccurrenceIsReplaced()
    {
        Assert.Equal("a-b+b", Utils.ReplaceFirst("a+b+b", "+", "-"));
        // The search starts at index 2, so the plus sign at index 1 is left alone.
        Assert.Equal("a+b-b", Utils.ReplaceFirst("a+b+b", "+", "-", 2));
        Assert.Equal("ab", Utils.ReplaceFirst("ab", "+", "-"));
    }

    [Fact]
    public void ListsAreJoinedAndExchanged()
    {
        var list = new List<int> { 1, 2, 3 };
        // An index of -1 is taken as the first place, so 1 and 3 change places.
        XUtility.ListExchange(list, -1, 2);

        Assert.Equal("3,2,1", XUtility.Pack(list, ","));
        Assert.Equal("(1 , a) (2 , b)", XUtility.PackDictionary(new Dictionary<int, string> { [1] = "a", [2] = "b" }));
        Assert.True(Utils.HasCHZN("LV三") && !Utils.HasCHZN("LV3"));
    }

    /// <summary>
    /// Alpha comes from the argument, 51 / 255 = 0.2, even where the text has eight digits. Text
    /// that is no colour, or null, gives white.
    /// </summary>
    [Theory]
    [InlineData("ff8000", 255, 1, 0.50196f, 0, 1)]
    [InlineData("00ff00ff", 51, 0, 1, 0, 0.2f)]
    [InlineData("red", 255, 1, 1, 1, 1)]
    [InlineData(null, 255, 1, 1, 1, 1)]
    public void ColoursComeFromHexadecimalDigits(string text, int alpha, float r, float g, float b, float a)
    {
        var color = XUtility.ReturnColorFromString(text, alpha);

        Assert.Equal([r, g, b, a], new[] { color.R, color.G, color.B, color.A }, (x, y) => MathF.Abs(x - y) < 1e-4f);
    }

    [Theory]
    [InlineData("A", "\\u0041")]
    [InlineData("龙!", "\\u9F99\\u0021")]
    [InlineData("", "")]
    public void TextsAreEscapedAndBack(string text, string escaped)
    {
        Assert.Equal(escaped, UnicodeEscaper.Escape(text));
        Assert.Equal(text, UnicodeEscaper.UnEscape(escaped));
    }

    [Fact]
    public void WhatIsNoEscapedTextComesBack()
    {
        // Text that doesn't have the escaped form is returned as it is, but bad digits after the
        // prefix throw.
        Assert.Equal("1234567", UnicodeEscaper.UnEscape("1234567"));
        Assert.Null(UnicodeEscaper.UnEscape(null));
        Assert.Throws<FormatException>(() => UnicodeEscaper.UnEscape("\\u00zz"));
    }

    [Theory]
    [InlineData("", "d41d8cd98f00b204e9800998ecf8427e")]
    [InlineData("abc", "900150983cd24fb0d6963f7d28e17f72")]
    [InlineData("message digest", "f96b697d7cb7938d525a2f31aaf161d0")]
    public void DigestsMatchThePublishedOnes(string text, string expected) => Assert.Equal(expected, XUtility.Md5Sum(text));

    [Fact]
    public void TheCipherMatchesThePublishedOne()
    {
        var zeros = new string('\0', 16);
        var cipher = Convert.FromBase64String(Utils.AESEncrypt(zeros, zeros, zeros));

        Assert.Equal("66e94bd4ef8a2c3b884cfa59ca342b2e", Convert.ToHexStringLower(cipher.AsSpan(0, 16)));
        // Sixteen characters fill one block, and padding adds a second. The comparison above
        // covers the first block alone.
        Assert.Equal(32, cipher.Length);
    }
}
