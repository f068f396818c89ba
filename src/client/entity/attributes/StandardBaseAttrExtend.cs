using GameData;

namespace Game;

/// <summary>Numbers that are the sum, or the product, of what buffs, skills and templates have laid on them.</summary>
public abstract class StandardBaseAttrExtend : DevelopBaseAttrs, IStandardBaseAttrExtend
{
    private readonly Dictionary<AttrType, ICfgFormula> formulas = [];

    protected StandardBaseAttrExtend(IEnumerable<AttrType> types)
    {
        foreach (var type in types)
        {
            var kind = AttrKinds.IsMultiplied(type) ? CfgFormulaType.MulAccum : CfgFormulaType.AddAccum;
            formulas[type] = AttrKinds.IsWide(type) ? CfgFormulaBuilder<long>.Build(kind) : CfgFormulaBuilder<int>.Build(kind);
        }
    }

    public override long GetValue(AttrType type) => GetCfgFormula(type)?.Val ?? 0;

    /// <summary>Forgets every contribution so far.</summary>
    public override void SetValue(AttrType type, long value)
    {
        if (GetCfgFormula(type) is { } formula)
        {
            var old = formula.Val;
            formula.Val = value;
            ReportChange(type, old, formula.Val);
        }
    }

    public void AddValue(AttrType type, long value)
    {
        if (value != 0 && GetCfgFormula(type) is { } formula)
        {
            var old = formula.Val;
            formula.AddArg(value);
            ReportChange(type, old, formula.Val);
        }
    }

    public void RemoveValue(AttrType type, long value)
    {
        if (value != 0 && GetCfgFormula(type) is { } formula)
        {
            var old = formula.Val;
            formula.RemoveArg(value);
            ReportChange(type, old, formula.Val);
        }
    }

    public void SwapValue(AttrType type, long oldValue, long newValue)
    {
        RemoveValue(type, oldValue);
        AddValue(type, newValue);
    }

    public long TryAddValue(AttrType type, long tryAddValue) => GetCfgFormula(type)?.TryAddValue(tryAddValue) ?? 0;

    public long TryAddValue(AttrType type, XDict<AttrType, long>? tryAddValues) =>
        tryAddValues != null && tryAddValues.TryGetValue(type, out var value) ? TryAddValue(type, value) : GetValue(type);

    public void AddValuesByTemplateID(int templateID) => ForTemplate(templateID, AddValue);

    public void RemoveValuesByTemplateID(int templateID) => ForTemplate(templateID, RemoveValue);

    /// <summary>All others become 0. Nobody is told.</summary>
    protected void Reset(params ReadOnlySpan<(AttrType Type, long Value)> start)
    {
        foreach (var formula in formulas.Values)
        {
            formula.Val = 0;
        }
        foreach (var (type, value) in start)
        {
            formulas[type].Val = value;
        }
    }

    private static void ForTemplate(int templateID, Action<AttrType, long> change)
    {
        if (DataReader<Attrs>.Get(templateID) is not { } template)
        {
            Log.Error("Could not found attr template config, templId: " + templateID);
            return;
        }
        foreach (var (type, value) in template.attrs.Zip(template.values))
        {
            change((AttrType)type, value);
        }
    }

    private ICfgFormula? GetCfgFormula(AttrType type)
    {
        if (formulas.TryGetValue(type, out var formula))
        {
            return formula;
        }
        AttrKinds.ReportMissing(type);
        return null;
    }

    private void ReportChange(AttrType type, long old, long now)
    {
        if (now != old)
        {
            OnAttrChanged(type, old, now);
        }
    }
}
