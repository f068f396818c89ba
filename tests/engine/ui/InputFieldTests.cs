namespace Engine.Tests;

public class InputFieldTests : InterfaceFixture
{
    private readonly InputField field;
    private readonly Text label;
    private readonly List<string> ended = [];

    public InputFieldTests()
    {
        field = AddTarget<InputField>(0, 0, 120, 40);
        label = Add<Text>(10, 5, 100, 30, field.Transform);
        field.TextComponent = label;
        field.EditEnded = ended.Add;
    }

    [Fact]
    public void KeysEditTheTextAndEndTheInput()
    {
        Click(20, 20);
        Type("你好世界");
        Tap(Key.Left);
        Tap(Key.Backspace);
        Assert.Equal("你好界", field.Text);
        Input.PressKey(Key.LeftShift);
        Tap(Key.Home);
        Input.ReleaseKey(Key.LeftShift);
        Input.Type("新");
        Tap(Key.Enter);
        Type("没有焦点");
        Assert.Equal("新界", field.Text);
        Click(20, 20);
        Type("不要");
        Tap(Key.Escape);
        Assert.Equal(["新界", "新界"], ended);
        Assert.True(field.WasCanceled);
    }

    [Fact]
    public void CopyAndPasteKeepToTheRules()
    {
        field.Text = "12ab";
        field.Focus();
        Host.Step(0.01f);
        Command(Key.X);
        Assert.Equal("", field.Text);
        (field.ContentType, field.CharacterLimit) = (ContentType.IntegerNumber, 3);
        Command(Key.V);
        Command(Key.V);
        Assert.Equal("121", field.Text);
    }

    [Theory]
    [InlineData(ContentType.DecimalNumber, "-1.5.2-x", "-1.52")]
    [InlineData(ContentType.Alphanumeric, "a1 中_b", "a1b")]
    [InlineData(ContentType.EmailAddress, "a@b@c..d 中", "a@bc.d")]
    [InlineData(ContentType.Name, "li  'ming3", "Li Ming")]
    [InlineData(ContentType.Pin, "12a", "12")]
    public void EachContentTakesItsCharacters(ContentType type, string typed, string text)
    {
        field.ContentType = type;
        Click(20, 20);
        Type(typed);
        Assert.Equal(text, field.Text);
    }

    [Fact]
    public void ALongLineShowsThePartWithTheCaret()
    {
        Click(20, 20);
        Type("一二三四五六七八九十");
        Assert.Equal("六七八九十", label.Content);
        Tap(Key.Home);
        Assert.Equal("一二三四五", label.Content);
        field.InputType = InputType.Password;
        Assert.DoesNotContain('一', label.Content);
        Assert.Equal("一二三四五六七八九十", field.Text);
    }

    [Fact]
    public void CharactersOfTwoUnitsStayWhole()
    {
        field.CharacterLimit = 15;
        Click(20, 20);
        for (var i = 0; i < 8; i++)
        {
            Type("𠮷");
        }
        Assert.Equal("𠮷𠮷𠮷𠮷𠮷𠮷𠮷", field.Text);
        Assert.Equal("𠮷𠮷𠮷𠮷𠮷", label.Content);
        field.Text = "\ud842";
        Assert.Equal(0xfffd, label.Lines.Letters[0].Code);
    }

    [Fact]
    public void APointerPlacesTheCaret()
    {
        field.Text = "一二三";
        Click(52, 20);
        Type("X");
        Assert.Equal("一二X三", field.Text);
    }

    private void Type(string text)
    {
        Input.Type(text);
        Host.Step(0.01f);
    }

    private void Command(Key key)
    {
        Input.PressKey(Key.LeftControl);
        Tap(key);
        Input.ReleaseKey(Key.LeftControl);
        Host.Step(0.01f);
    }
}
