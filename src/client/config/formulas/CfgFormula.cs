namespace Game;

public enum CfgFormulaType
{
    AddAccum = 0,
    NegAmend = 1,
    MulAccum = 2,
}

/// <summary>A formula of either width. A 32-bit one takes the lower half of what it is given.</summary>
public interface ICfgFormula
{
    long Val { get; set; }

    void AddArg(long arg);

    void RemoveArg(long arg);

    long TryAddValue(long arg);
}

/// <summary>
/// An attribute as the sum of what is laid on it, in the way of its kind. <typeparamref name="T"/> is int or long;
/// a result that it can't hold fails and leaves the value as it was.
/// </summary>
public abstract class CfgFormula<T> : ICfgFormula where T : struct, IBinaryInteger<T>
{
    /// <summary>Setting it forgets every contribution so far.</summary>
    public abstract T Val { get; set; }

    public abstract void AddArg(T arg);

    public abstract void RemoveArg(T arg);

    /// <summary>What <see cref="Val"/> would be after <see cref="AddArg"/>.</summary>
    public abstract T TryAddValue(T arg);

    long ICfgFormula.Val
    {
        get => long.CreateChecked(Val);
        set => Val = T.CreateTruncating(value);
    }

    void ICfgFormula.AddArg(long arg) => AddArg(T.CreateTruncating(arg));

    void ICfgFormula.RemoveArg(long arg) => RemoveArg(T.CreateTruncating(arg));

    long ICfgFormula.TryAddValue(long arg) => long.CreateChecked(TryAddValue(T.CreateTruncating(arg)));
}

public static class CfgFormulaBuilder<T> where T : struct, IBinaryInteger<T>
{
    public static CfgFormula<T> Build(CfgFormulaType type) => Build(type, T.Zero);

    public static CfgFormula<T> Build(CfgFormulaType type, T initValue) => type switch
    {
        CfgFormulaType.AddAccum => new CfgFormulaAddAccum<T>(initValue),
        CfgFormulaType.NegAmend => new CfgFormulaNegAmend<T>(initValue),
        CfgFormulaType.MulAccum => new CfgFormulaMulAccum<T>(initValue),
        _ => throw new NotSupportedException("Not supported CfgFormulaType: " + type),
    };
}
