namespace GameData;

/// <summary>Numbers by their kind. Kinds of 32 bits take the lower half of what is written.</summary>
public interface ISimpleBaseAttrExtend : IAttrValues
{
    void SetValue(AttrType type, long value);

    void OnAttrChanged(AttrType type, long oldValue, long newValue);
}
