/*
 * Pins how seconds and dates become text and how a countdown steps to its end. The words come from
 * the ChineseData table, which the constructor fills anew for each case, as the test framework
 * builds a new instance every time. No real time passes: the countdown hears a broadcast for each
 * second, and the helper sends as many as a test wants.
 */
using GameData;

namespace Game.Tests;

public class TimeConverterTests
{
    public TimeConverterTests() => Tables.Fill(
        Text(506056, "刚刚"),
        Text(506057, "{0}分钟前"),
        Text(506058, "{0}小时前"),
        Text(506059, "{0}天前"),
        Text(509000, "天"),
        Text(509001, "时"),
        Text(509002, "分"),
        Text(509003, "秒"),
        Text(530590, "{0}月{1}日{2}:{3}"));

    /// <summary>
    /// 90061 is 86400 + 3600 + 60 + 1, hence one day, one hour and one minute. HHMMSS lets hours
    /// run past 24, so 400000 gives 111 hours, but HHMM_Chinese drops whole days and shows 1 hour
    /// for 90000. A format that needs a date, or an unknown one, gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(90061, TimeFormat.DHHMM_Chinese, "1天 01时 01分 ")]
    [InlineData(3660, TimeFormat.DHHMM_Chinese, "1时 01分 ")]
    [InlineData(59, TimeFormat.DHHMM_Chinese, "0分 ")]
    [InlineData(3725, TimeFormat.HHMMSS, "01:02:05")]
    [InlineData(400000, TimeFormat.HHMMSS, "111:06:40")]
    [InlineData(65, TimeFormat.MMSS, "01:05")]
    [InlineData(6000, TimeFormat.MMSS, "100:00")]
    [InlineData(65, TimeFormat.MMSS_Chinese, "01分05秒")]
    [InlineData(65, TimeFormat.SECOND, "65")]
    [InlineData(90000, TimeFormat.HHMM_Chinese, "1时00分")]
    [InlineData(120, TimeFormat.HHMM_Chinese, "2分")]
    [InlineData(7200, TimeFormat.HHMM_Chinese_MNoZero, "2时")]
    [InlineData(7260, TimeFormat.HHMM_Chinese_MNoZero, "2时01分")]
    [InlineData(100, TimeFormat.MDHHMM, "")]
    [InlineData(100, (TimeFormat)99, "")]
    public void DurationsHaveEveryFormat(int seconds, TimeFormat format, string expected) =>
        Assert.Equal(expected, TimeConverter.GetTime(seconds, format));

    [Theory]
    [InlineData(TimeFormat.MDHHMM, "3月7日09:05")]
    [InlineData(TimeFormat.OO_MD_HH_MM, "3/7 09:05")]
    [InlineData(TimeFormat.HHMMSS, "")]
    public void DatesHaveTheirFormats(TimeFormat format, string expected) =>
        Assert.Equal(expected, TimeConverter.GetTime(new DateTime(2024, 3, 7, 9, 5, 0), format));

    /// <summary>
    /// Units are cut, not rounded: 3599 seconds are 59 minutes, and 200000 are 2 days although 2.3
    /// have passed.
    /// </summary>
    [Theory]
    [InlineData(59, "刚刚")]
    [InlineData(3599, "59分钟前")]
    [InlineData(7300, "2小时前")]
    [InlineData(200000, "2天前")]
    public void TheLargestUnitIsEnough(int seconds, string expected) => Assert.Equal(expected, TimeConverter.ShowTime4Second(seconds));

    [Fact]
    public void MinutesAndSecondsMayStandApart() => Assert.Equal("01 : 05", TimeConverter.ChangeSecsToString(65));

    /// <summary>
    /// The last second calls only the end action, so three seconds give two steps and one end.
    /// Counting up shows 1, 2 and 3 instead. A negative length steps nowhere and ends at 0.
    /// </summary>
    [Theory]
    [InlineData(3, true, "2 1 end0")]
    [InlineData(3, false, "1 2 end3")]
    [InlineData(-1, true, "end0")]
    public void CountdownsStepToTheirEnd(int seconds, bool isMinus, string expected)
    {
        var steps = new List<string>();
        // Declared apart from its creation because the actions read it. They would fail on null if
        // the constructor called them.
        TimeCountDown countdown = null;
        countdown = new TimeCountDown(seconds, TimeFormat.SECOND, () => steps.Add(countdown.GetTime()), () => steps.Add("end" + countdown.GetTime()), isMinus);
        // Five seconds outlast each case, so a step or a second end after the finish would show up
        // in the list.
        PassSeconds(5);
        Assert.Equal(expected, string.Join(' ', steps));
        Assert.True(countdown.IsStop);

        countdown.ResetSeconds(2);
        // Disposing twice must do no harm, and the second that passes afterwards must leave the
        // count at 2.
        countdown.Dispose();
        countdown.Dispose();
        PassSeconds(1);
        Assert.Equal(2, countdown.GetSeconds());
    }

    private static void PassSeconds(int count)
    {
        for (; count > 0; count--)
        {
            EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
        }
    }

    private static ChineseData Text(int id, string content) => new() { id = id, content = content };
}
