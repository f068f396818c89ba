namespace Game;

/// <summary>Reductions: each becomes the increase that it undoes, those add up, and the sum becomes one reduction again.</summary>
public sealed class CfgFormulaNegAmend<T>(T initValue) : CfgFormulaOfArgs<T>(initValue) where T : struct, IBinaryInteger<T>
{
    protected override T Combine(List<long> args)
    {
        var increase = 0.0;
        foreach (var arg in args)
        {
            if (arg * 0.001 >= 1.0)
            {
                increase = 1.0;
                break;
            }
            if (arg != 0)
            {
                increase = Math.Floor((increase + (1.0 / (arg * -0.001 + 1.0) - 1.0)) * 100000.0) * 0.00001;
            }
        }
        return T.CreateChecked(Math.Floor((1.0 - 1.0 / (increase + 1.0)) * 1000.0));
    }
}
