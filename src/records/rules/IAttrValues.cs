using GameData;

namespace Rules;

/// <summary>Whatever knows somebody's attributes.</summary>
public interface IAttrValues
{
    long GetValue(AttrType type);
}
