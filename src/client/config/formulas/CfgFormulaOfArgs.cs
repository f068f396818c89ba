namespace Game;

/// <summary>The kinds whose value has to be worked out anew from all contributions. Those are per mille: 100 is 10 %.</summary>
public abstract class CfgFormulaOfArgs<T> : CfgFormula<T> where T : struct, IBinaryInteger<T>
{
    private readonly List<long> args = [];

    /// <summary>Spares <see cref="TryAddValue"/> a list a call.</summary>
    private readonly List<long> tempArgs = [];

    private T current;

    protected CfgFormulaOfArgs(T initValue) => Val = initValue;

    public override T Val
    {
        get => current;
        set
        {
            args.Clear();
            AddArg(value);
        }
    }

    public override void AddArg(T arg)
    {
        current = TryAddValue(arg);
        args.Add(long.CreateChecked(arg));
    }

    public override void RemoveArg(T arg)
    {
        if (args.Remove(long.CreateChecked(arg)))
        {
            current = Combine(args);
        }
    }

    public override T TryAddValue(T arg)
    {
        tempArgs.Clear();
        tempArgs.AddRange(args);
        tempArgs.Add(long.CreateChecked(arg));
        return Combine(tempArgs);
    }

    protected abstract T Combine(List<long> args);
}
