namespace GameData;

/// <summary>Numbers that buffs, skills and templates add to and later take back.</summary>
public interface IStandardBaseAttrExtend : ISimpleBaseAttrExtend
{
    void AddValue(AttrType type, long value);

    void RemoveValue(AttrType type, long value);

    void SwapValue(AttrType type, long oldValue, long newValue);

    /// <summary>What the number would be with this much more.</summary>
    long TryAddValue(AttrType type, long tryAddValue);

    /// <summary>The same with a skill's own additions, which may not have the kind.</summary>
    long TryAddValue(AttrType type, XDict<AttrType, long>? tryAddValues);

    void AddValuesByTemplateID(int templateID);

    void RemoveValuesByTemplateID(int templateID);
}
