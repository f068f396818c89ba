/*
 * Pins the arithmetic of the three formula types, in int and in long. A formula is built from its
 * first contribution, and further ones are added or removed while Val gives the combined result.
 */
namespace Game.Tests;

public class FormulaTests
{
    /// <summary>
    /// MulAccum counts in thousandths and multiplies: 100 and 200 make 1.1 * 1.2 = 1.32, hence 320,
    /// and four times 100 makes 1.4641, cut to 464. NegAmend may lose one in the conversion, so a
    /// lone 300 reads 299.
    /// </summary>
    [Theory]
    [InlineData(CfgFormulaType.AddAccum, 12, new[] { 5, 7 })]
    [InlineData(CfgFormulaType.MulAccum, 0, new[] { 0 })]
    [InlineData(CfgFormulaType.MulAccum, 210, new[] { 100, 100 })]
    [InlineData(CfgFormulaType.MulAccum, 320, new[] { 100, 200 })]
    [InlineData(CfgFormulaType.MulAccum, 331, new[] { 100, 100, 100 })]
    [InlineData(CfgFormulaType.MulAccum, 464, new[] { 100, 100, 100, 100 })]
    [InlineData(CfgFormulaType.MulAccum, -10, new[] { -100, 100 })]
    [InlineData(CfgFormulaType.MulAccum, 2, new[] { 1, 1 })]
    [InlineData(CfgFormulaType.NegAmend, 299, new[] { 300 })]
    [InlineData(CfgFormulaType.NegAmend, 333, new[] { 200, 200 })]
    [InlineData(CfgFormulaType.NegAmend, 500, new[] { 1000, 999 })]
    [InlineData(CfgFormulaType.NegAmend, 998, new[] { 999 })]
    public void ContributionsCombine(CfgFormulaType type, int expected, int[] args)
    {
        var narrow = CfgFormulaBuilder<int>.Build(type, args[0]);
        var wide = CfgFormulaBuilder<long>.Build(type, args[0]);
        foreach (var arg in args[1..])
        {
            // The forecast must be taken before AddArg, because it is compared with the value
            // after it. With a single argument this loop does not run and only Build is tested.
            var foretold = narrow.TryAddValue(arg);
            narrow.AddArg(arg);
            wide.AddArg(arg);
            Assert.Equal(foretold, narrow.Val);
        }

        Assert.Equal(expected, narrow.Val);
        Assert.Equal(expected, wide.Val);
    }

    [Theory]
    [InlineData(CfgFormulaType.AddAccum)]
    [InlineData(CfgFormulaType.MulAccum)]
    [InlineData(CfgFormulaType.NegAmend)]
    public void WhatIsTakenOffIsGone(CfgFormulaType type)
    {
        var formula = CfgFormulaBuilder<int>.Build(type, 500);
        formula.AddArg(100);
        formula.RemoveArg(100);
        Assert.Equal(500, formula.Val);

        formula.Val = 0;
        Assert.Equal(0, formula.Val);
    }

    [Fact]
    public void AValueThatDoesNotFitIsRefused()
    {
        var sum = CfgFormulaBuilder<int>.Build(CfgFormulaType.AddAccum, int.MaxValue);
        var product = CfgFormulaBuilder<int>.Build(CfgFormulaType.MulAccum, int.MaxValue);

        Assert.Throws<OverflowException>(() => sum.AddArg(1));
        Assert.Throws<OverflowException>(() => product.AddArg(2000));
        // A refused contribution must leave the formula as it was, so both values are read again
        // after the exceptions.
        Assert.Equal((int.MaxValue, int.MaxValue), (sum.Val, product.Val));
        Assert.Equal(int.MaxValue, product.TryAddValue(0));
        Assert.Equal("Not supported CfgFormulaType: 3", Assert.Throws<NotSupportedException>(() => CfgFormulaBuilder<int>.Build((CfgFormulaType)3)).Message);
    }
}
