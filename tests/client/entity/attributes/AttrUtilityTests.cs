/*
 * Checks how attribute values become text and how percentage gains are applied. Each kind of
 * attribute has its own way of display, while names and large units come from language rows that
 * the tests fill first.
 */
using GameData;
using AttrType = GameData.AttrType;

namespace Game.Tests;

public class AttrUtilityTests
{
    /// <summary>
    /// Gold is shortened from 1000 on: 1999 rounds to 2.0, but the half in 1.25 isn't rounded up.
    /// Negative gold stays whole. Ratios are thousandths, so 155 is 15.5%.
    /// </summary>
    [Theory]
    [InlineData(AttrType.Gold, 999, "999")]
    [InlineData(AttrType.Gold, 1000, "1 K")]
    [InlineData(AttrType.Gold, 1999, "2.0 K")]
    [InlineData(AttrType.Gold, 1_250_000, "1.2 M")]
    [InlineData(AttrType.Gold, 2_500_000_000, "2.50 B")]
    [InlineData(AttrType.Gold, -2000, "-2000")]
    [InlineData(AttrType.CritRatio, 155, "15.5%")]
    [InlineData(AttrType.CritRatio, 150, "15%")]
    [InlineData(AttrType.CritRatio, -5, "-0.5%")]
    [InlineData(AttrType.Atk, 123456, "123456")]
    public void ValuesAreShownInTheWayOfTheirKind(AttrType type, long value, string text) =>
        Assert.Equal(text, AttrUtility.GetAttrValueDisplay(type, value));

    [Theory]
    [InlineData(99_999, "99999")]
    [InlineData(123_456, "12.3万")]
    [InlineData(100_000_000, "1亿")]
    [InlineData(1_000_000_000_000, "1万亿")]
    public void LargeValuesHaveTheUnitsOfTheLanguage(long value, string text)
    {
        // The units stand for 10^4, 10^8 and 10^12; 123456 becomes 12.3 of the first.
        Tables.Fill(Text(14, "{0}万"), Text(15, "{0}亿"), Text(16, "{0}万亿"));
        Assert.Equal(text, AttrUtility.GetAttrValueInUnits(AttrType.Gold, value));
    }

    [Fact]
    public void ADescriptionHasNameAndValueInTheirColours()
    {
        using var log = new LogRecorder();
        Tables.Fill(Text(201, "攻击力"), Text(1004, "经验"));

        Assert.Equal("攻击力: 12", AttrUtility.GetStandardDesc(AttrType.Atk, 12));
        Assert.Equal("攻击力:   <color=#ff7d4b>12</color>", AttrUtility.GetStandardDesc(201, 12, "ff7d4b", 3));
        Assert.Equal("攻击力 +12", AttrUtility.GetStandardAddDesc(AttrType.Atk, 12));
        // 1002 is an attribute, not a text: its name is text 1004. The last argument is the number
        // of spaces.
        Assert.Equal("<color=#aa>经验</color><color=#bb>  +12</color>", AttrUtility.GetStandardAddDesc(1002, 12, "aa", "bb", 2));
        // Nothing may be logged so far, so the one complaint below belongs to the missing name.
        Complaints.None(log.Errors);

        Assert.Equal("0", AttrUtility.GetAttrName(AttrType.RealMoveSpeed));
        Assert.Equal(["Could not found lang config, langId: 0, AttrType: RealMoveSpeed"], log.Errors);
    }

    [Fact]
    public void AmendsAreCutNotRounded()
    {
        var set = new CityBaseAttrs { Atk = 1000, AtkMulAmend = 7, PveAtk = 333, PveAtkMulAmend = 100 };
        // 1000 with 7 thousandths more would be 1007, but the floating-point product lies just
        // below and is cut to 1006. 333 with a tenth more is 366.3, cut to 366.
        Assert.Equal((1006, 366), (RoleAttrTool.GetAtk(set), RoleAttrTool.GetPveAtk(set)));
    }

    private static ChineseData Text(int id, string content) => new() { id = id, content = content };
}
