using Rules;

namespace Practice.Tests;

public sealed class CartPayTests
{
    /// <summary>In thousandths, of which the last may get lost.</summary>
    [Theory]
    [InlineData(50, 100, 0, 50)]
    [InlineData(50, 100, 1, 45)]
    [InlineData(50, 100, 3, 35)]
    [InlineData(1000, 150, 2, 1199)]
    [InlineData(50, 100, 12, 0)]
    public void EachRobberyCostsATenth(long count, int worth, int robberies, long left) => Assert.Equal(left, CartPay.Of(count, worth, robberies, 10));
}
