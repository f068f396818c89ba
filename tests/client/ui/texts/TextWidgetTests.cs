/*
 * Checks the text widgets: escaped names, typed text, texts taken by id, and styles. Each test
 * puts a widget under the middle UI root through Add and reads back what it shows. Typing follows
 * the real clock and not the count of frames, so that test has to let real time pass.
 */
using GameData;

namespace Game.Tests;

public sealed class TextWidgetTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose() => screen.Dispose();

    [Fact]
    public void ANameThatIsMarkupIsDrawnAsItWasWritten()
    {
        // Drawn as written this is 16 characters; taken as markup it would be a single small "a".
        // Both texts are bold, so their widths can be compared.
        const string Name = "<size=9>a</size>";
        var text = Add<Text>();
        text.Content = $"<b>{Name.Plain()}</b>";
        var inSentence = text.PreferredWidth;
        text.Content = "<b>a</b>";
        Assert.True(inSentence > text.PreferredWidth * 5);
    }

    [Fact]
    public void TextIsTypedWithARestAfterEachSentence()
    {
        var writer = Add<Textwriter>();
        // Ten characters a second leave about 0.1 s for each, but the blank after "Hi." must take
        // at least 0.3 s because a sentence has ended.
        writer.charsPerSecond = 10;
        writer.SetText("Hi. You there");
        Assert.Equal("", writer.Label.Content);
        WaitFor("Hi.");
        var rest = FrameClock.RealtimeSinceStartup;
        WaitFor("Hi. ");
        Assert.True(FrameClock.RealtimeSinceStartup - rest >= 0.3f);
        Assert.True(writer.IsWritering);
        // Stopping does not cut the text off: the rest of it appears at once and the writer is no
        // longer busy.
        writer.StopText();
        screen.Player.Step(2);
        Assert.Equal("Hi. You there", writer.Label.Content);
        Assert.False(writer.IsWritering);

        // The sleep lets the real clock advance between frames. At 5 ms it is far shorter than the
        // 0.1 s a character lasts, so the exact text looked for is not skipped.
        void WaitFor(string text) => screen.Player.WaitFor(text, () =>
        {
            Thread.Sleep(5);
            return writer.Label.Content == text;
        });
    }

    [Fact]
    public void TextByIdKeepsWhatTheViewWrote()
    {
        var (own, written) = (Add<TextCustom>(), Add<TextCustom>());
        own.TextId = 500012;
        written.TextId = 500012;
        // Written after the id is set and before any frame, so the text that belongs to the id
        // must not replace it later.
        written.Content = "mine";
        screen.Player.Step(2);
        Assert.Equal(("取 消", "mine"), (own.Content, written.Content));
    }

    [Fact]
    public void StylesGiveOutlineAndShadowTheirOwnColours()
    {
        var style = new WenZiYangShi { id = 1 };
        // Colour parts run from 0 to 255 in the table and from 0 to 1 in the engine, so an alpha
        // of 51 becomes 51 / 255 = 0.2.
        style.outLineColor.AddRange([255, 0, 0, 255]);
        style.outLineWidth.AddRange([1, 2]);
        style.shadowColor.AddRange([0, 0, 255, 51]);
        style.shadowOffset.AddRange([3, -3]);
        Tables.Fill(style);
        var text = Add<Text>();
        // Style 2 is not filled in here, and asking for it leaves the text without an outline.
        TextStyleManager.SetTextStyle(text.Transform, 2);
        Assert.Null(text.GetComponent<Outline>());
        TextStyleManager.SetTextStyle(text.Transform, 1);
        Assert.Equal(new Color(1, 0, 0, 1), text.GetComponent<Outline>().EffectColor);
        Assert.Equal(new Color(0, 0, 1, 0.2f), text.GetComponent<Shadow>().EffectColor);
        Assert.Equal(new Vector2(3, -3), text.GetComponent<Shadow>().EffectDistance);
    }

    private static T Add<T>() where T : Component
    {
        var made = new SceneObject(typeof(T).Name, typeof(RectTransform));
        made.Transform.SetParent(UINodesManager.MiddleUIRoot, false);
        // The writer types into a text on its own object, so that text has to be there first.
        if (typeof(T) == typeof(Textwriter))
        {
            made.AddComponent<Text>();
        }
        return made.AddComponent<T>();
    }
}
