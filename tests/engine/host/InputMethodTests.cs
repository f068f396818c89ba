namespace Engine.Tests;

public class InputMethodTests
{
    [Theory]
    [InlineData("N I Backspace Backspace Backspace", "Backspace")]
    [InlineData("N I Left Delete Enter Enter", "Enter")]
    [InlineData("N I Space Escape Escape", "Space Escape")]
    [InlineData("Left KeypadEnter", "Left KeypadEnter")]
    public void WhatIsBeingComposedHasTheKeysThatEdit(string pressed, string left)
    {
        var method = new InputMethod();
        var keys = pressed.Split(' ').Select(Enum.Parse<Key>);
        Assert.Equal(left, string.Join(' ', keys.Where(key => !method.Takes(key, false) && key is not (Key.N or Key.I))));
    }

    [Fact]
    public void NothingIsComposedAfterALetterOrACommand()
    {
        var method = new InputMethod();
        method.Takes(Key.N, false);
        method.Finish();
        method.Takes(Key.A, true);
        Assert.False(method.Takes(Key.Backspace, false));
    }
}
