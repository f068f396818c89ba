namespace Game;

/// <summary>A plain sum.</summary>
public sealed class CfgFormulaAddAccum<T>(T initValue) : CfgFormula<T> where T : struct, IBinaryInteger<T>
{
    public override T Val { get; set; } = initValue;

    public override void AddArg(T arg) => Val = checked(Val + arg);

    public override void RemoveArg(T arg) => Val = checked(Val - arg);

    public override T TryAddValue(T arg) => checked(Val + arg);
}
