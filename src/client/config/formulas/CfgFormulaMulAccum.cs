namespace Game;

/// <summary>Increases that multiply: 10 % and 10 % are 21 %.</summary>
public sealed class CfgFormulaMulAccum<T>(T initValue) : CfgFormulaOfArgs<T>(initValue) where T : struct, IBinaryInteger<T>
{
    /// <summary>The server reckons in these very steps, so their order and rounding stay as they are.</summary>
    protected override T Combine(List<long> args) => args.Count switch
    {
        0 => T.Zero,
        1 => T.CreateChecked(args[0]),
        2 or 3 => PerMille(FewFactors(args)),
        _ => PerMille(ManyFactors(args)),
    };

    private static T PerMille(double factor) => T.CreateChecked(Math.Floor(factor * 1000.0 - 1000.0));

    private static double FewFactors(List<long> args)
    {
        var product = 1.0;
        foreach (var arg in args)
        {
            product *= arg + 1000.0;
        }
        foreach (var _ in args)
        {
            product *= 0.001;
        }
        return product;
    }

    /// <summary>Cut to five decimals after every step.</summary>
    private static double ManyFactors(List<long> args)
    {
        var product = 1.0;
        foreach (var arg in args)
        {
            product = Math.Floor(product * (arg * 0.001 + 1.0) * 100000.0) * 0.00001;
        }
        return product;
    }
}
