/*
 * Floats a text over the own role when it gains a buff it didn't carry yet. A buff that changes
 * attributes gets one text for each pair of attribute and value, others a single one.
 */
using GameData;

namespace EntitySubSystem;

/// <summary>Tells the player what the own role has got.</summary>
public class SelfBuffManager : BuffManager
{
    /// <summary>The type of those that change attributes.</summary>
    private const int ChangesAttributes = 7;

    public override bool AddBuff(int buffID)
    {
        // Asked before the base call, which puts the buff in the list.
        var isNew = !HasBuff(buffID);
        if (!base.AddBuff(buffID))
        {
            return false;
        }
        if (isNew && DataReader<Buff>.Get(buffID) is { text: not 0 } buff)
        {
            ShowText(buff);
        }
        return true;
    }

    private void ShowText(Buff buff)
    {
        var text = Words.Of(buff.text);
        if (buff.type != ChangesAttributes)
        {
            Float(text);
            return;
        }
        if (DataReader<Attrs>.Get(buff.targetPropId) is not { } changes)
        {
            return;
        }
        // Zip stops at the shorter list: three attributes with two values give two texts.
        foreach (var (attribute, value) in changes.attrs.Zip(changes.values))
        {
            Float(string.Format(text, AttrUtility.GetAttrName((AttrType)attribute), (float)value));
        }
    }

    /// <summary>
    /// The actor exists here, since ShowText runs only after base.AddBuff returned true.
    /// </summary>
    private void Float(string text) =>
        FloatTipManager.Instance.AddFloatTip(owner.ID, owner.Actor!.FixTransform, text, "", true, 2.5f, 1, 1, 150);
}
