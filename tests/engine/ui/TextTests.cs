namespace Engine.Tests;

public class TextTests : InterfaceFixture
{
    [Theory]
    [InlineData("攻击<color=#ff0000>提升</color>了", "攻击提升了")]
    [InlineData("<b>粗<size=30>大</size></b>字", "粗大字")]
    [InlineData("3 < 5 > 2 <color=red>没有结尾", "3 < 5 > 2 <color=red>没有结尾")]
    [InlineData("</color>多余的结尾<x>", "</color>多余的结尾<x>")]
    public void MarkupIsTakenOutWhereItIsComplete(string text, string shown)
    {
        var label = Add<Text>(0, 0, 1000, 100);
        label.Content = text;
        Assert.Equal(shown, Show(label));
        label.SupportRichText = false;
        Assert.Equal(text, Show(label));
    }

    [Fact]
    public void LettersTakeTheInnermostColourAndSize()
    {
        var label = Add<Text>(0, 0, 1000, 100);
        label.Content = "a<color=#00ff0080>b<size=40><color=red>c</color></size>d</color>";
        var letters = label.Lines.Letters.ToArray();
        Assert.Equal([null, Color.FromBytes(0, 255, 0, 128), Color.Red, Color.FromBytes(0, 255, 0, 128)], letters.Select(l => l.Color));
        Assert.Equal([20, 20, 40, 20], letters.Select(l => l.Size));
    }

    /// <summary>A Chinese character is as wide as the font size, so five fit into a line.</summary>
    [Theory]
    [InlineData("一二三四五六七", "一二三四五|六七")]
    [InlineData("一二三四五，六", "一二三四|五，六")]
    [InlineData("一二三四「五」", "一二三四|「五」")]
    [InlineData("一二三 (四五)", "一二三 |(四五)")]
    [InlineData("一(二三四五六七)", "一(二三四|五六七)")]
    [InlineData("一\n\n二", "一||二")]
    [InlineData("ab cdefghijkl mn", "ab |cdefghijkl |mn")]
    public void LinesBreakWhereReadersExpectIt(string text, string lines)
    {
        var label = Add<Text>(0, 0, 101, 200);
        label.Content = text;
        Assert.Equal(lines, Show(label));
    }

    /// <summary>Markup takes no room, and what is broken stands on two lines.</summary>
    [Fact]
    public void TellsWhereAStretchIsShown()
    {
        var label = Add<Text>(0, 0, 101, 200);
        label.Alignment = TextAnchor.UpperLeft;
        label.Content = "一<color=red>二三四五六</color>七";
        var places = label.FindPlaces(label.Content.IndexOf('四'), label.Content.IndexOf('七'));
        var rect = label.RectTransform.Rect;
        Assert.Equal([(60f, 40f), (0f, 20f)], places.Select(place => (MathF.Round(place.X - rect.X), MathF.Round(place.Width))));
        Assert.Equal(rect.YMax, places[0].YMax, 0.01f);
        Assert.Equal(places[0].Y, places[1].YMax, 0.01f);
    }

    [Fact]
    public void MeasuresFollowTextSizeAndWidth()
    {
        var label = Add<Text>(0, 0, 100, 30);
        label.Content = "一二三四五六七八九十";
        Assert.Equal(200, label.PreferredWidth, 0.01f);
        var one = label.PreferredHeight / 2;
        label.FontSize = 40;
        Assert.Equal(400, label.PreferredWidth, 0.01f);
        label.FontSize = 20;
        label.RectTransform.SizeDelta = new Vector2(300, 30);
        Assert.Equal(one, label.PreferredHeight, 0.01f);
    }

    [Fact]
    public void BestFitShrinksAndTruncationKeepsTheFirstLine()
    {
        var label = Add<Text>(0, 0, 100, 14);
        label.Content = "一二三四五六七八九十";
        Assert.Equal((1, true), (label.MeasureShown().Count, label.IsCutOff));
        label.VerticalOverflow = VerticalWrap.Overflow;
        Assert.Equal((2, false), (label.MeasureShown().Count, label.IsCutOff));
        label.BestFit = true;
        Assert.Equal(10, label.Lines.Letters[0].Size);
        label.BestFitMaxSize = 30;
        label.RectTransform.SizeDelta = new Vector2(100, 50);
        label.Content = "一二三";
        Assert.InRange(label.Lines.Letters[0].Size, 21, 30);
    }

    [Fact]
    public void AnOutlineAndAShadowLieBehindTheLetters()
    {
        var label = Add<Text>(0, 0, 100, 30);
        label.Content = "字";
        label.SceneObject.AddComponent<Outline>().EffectColor = Color.Red;
        label.SceneObject.AddComponent<Shadow>().EffectColor = Color.Blue;
        Canvas.Picture.Refresh(Canvas);
        var colours = label.Geometry.Vertices.ToArray().Select(v => v.Color).Chunk(4).Select(c => c[0]);
        Assert.Equal([Color.Blue.ToRgba32(), Color.Red.ToRgba32(), Color.White.ToRgba32()], colours);
    }

    private static string Show(Text label)
    {
        var (lines, letters) = (label.Lines, label.Lines.Letters.ToArray());
        return string.Join('|', lines.Lines.Select(l => string.Concat(letters[l.Start..l.End].Select(c => char.ConvertFromUtf32(c.Code)))));
    }
}
