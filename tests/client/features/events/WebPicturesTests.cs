namespace Game.Tests;

public sealed class WebPicturesTests
{
    [Theory]
    [InlineData("https://example.org/a.png", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("ftp://example.org/a.png", false)]
    [InlineData("a.png", false)]
    [InlineData("", false)]
    public void OnlyWebAddressesAreFetched(string address, bool isAllowed) => Assert.Equal(isAllowed, WebPictures.IsAllowed(address));

    [Fact]
    public void WhatIsNoPictureIsDropped() => Assert.Null(WebPictures.Read("<html>"u8.ToArray()));
}
