using GameData;

namespace Game;

/// <summary>The numbers of one entity. Its owner hears of a change before the write returns.</summary>
public abstract class SimpleBaseAttrExtend : ISimpleBaseAttrExtend
{
    /// <summary>Kind, old and new value.</summary>
    public Action<AttrType, long, long>? AttrChangedDelegate { get; set; }

    public abstract long GetValue(AttrType type);

    public abstract void SetValue(AttrType type, long value);

    public void OnAttrChanged(AttrType type, long oldValue, long newValue) => AttrChangedDelegate?.Invoke(type, oldValue, newValue);

    protected int GetInt(AttrType type) => (int)GetValue(type);

    /// <summary>A record may lack a part; what is known of it stays.</summary>
    protected void Assign(AttrType type, long? value)
    {
        if (value is { } known)
        {
            SetValue(type, known);
        }
    }
}
