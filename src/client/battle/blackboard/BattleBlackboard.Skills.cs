/*
 * Keeps icon, needed action points and cool-down of each skill in three tables under the same
 * button number, and repeats each change to the interface if one is open. A skill enters and
 * leaves all three together, while cool-downs can also be changed or cleared alone. The interface
 * gets a cool-down as its length and the share that is left: 8000 milliseconds begun 2000 ago give
 * 0.75.
 */
namespace Game;

/// <summary>
/// The skills of the player's role, by their buttons. A cool-down is its length in milliseconds and its beginning.
/// </summary>
public partial class BattleBlackboard
{
    public XDict<int, int> SelfSkillIcon { get; } = new();

    /// <summary>How many action points each needs.</summary>
    public XDict<int, float> SelfSkillBound { get; } = new();

    public XDict<int, KeyValuePair<float, DateTime>> SelfSkillCD { get; } = new();

    /// <summary>What is left of it, of 1.</summary>
    public static float GetRemaining(KeyValuePair<float, DateTime> cd) =>
        cd.Key == 0 ? 0 : (float)(cd.Key - (SteadyClock.Now - cd.Value).TotalMilliseconds) / cd.Key;

    /// <summary>
    /// A button that already has a skill gets the new one in its place.
    /// </summary>
    public void AddSelfSkill(int skillIndex, int iconID, float bound, KeyValuePair<float, DateTime> cd)
    {
        SelfSkillIcon.AddOrReplace(skillIndex, iconID);
        SelfSkillBound.AddOrReplace(skillIndex, bound);
        SelfSkillCD.AddOrReplace(skillIndex, cd);
        if (View is { } view)
        {
            view.AddSkill(skillIndex, iconID);
            // The button starts out right for the points of this moment; later changes come
            // through SelfActPoint.
            view.SetSkillEnable(skillIndex, bound <= SelfActPoint);
            view.SetSkillCD(skillIndex, cd.Key, GetRemaining(cd));
        }
    }

    public void RemoveSelfSkill(int skillIndex)
    {
        SelfSkillIcon.Remove(skillIndex);
        SelfSkillBound.Remove(skillIndex);
        SelfSkillCD.Remove(skillIndex);
        if (View is { } view)
        {
            view.RemoveSkill(skillIndex);
            view.ResetSkillCD(skillIndex);
        }
    }

    public void ClearSelfSkill()
    {
        SelfSkillIcon.Clear();
        SelfSkillBound.Clear();
        View?.ClearSkill();
        ClearSelfSkillCD();
    }

    public void ClearSelfSkillCD()
    {
        SelfSkillCD.Clear();
        View?.ClearSkillCD();
    }

    /// <param name="resetCD">a length of 0 ends one</param>
    /// <param name="isSetClick">they begin because the player has used a skill</param>
    public void SetSelfSkillCD(XDict<int, KeyValuePair<float, DateTime>> resetCD, bool isSetClick)
    {
        var view = View;
        for (var i = 0; i < resetCD.Count; i++)
        {
            var (index, cd) = (resetCD.Keys[i], resetCD.Values[i]);
            // A cool-down for a button without a skill is dropped, so SelfSkillCD gains no entry
            // that has no icon. Buttons that resetCD doesn't name keep theirs.
            if (!SelfSkillIcon.ContainsKey(index))
            {
                continue;
            }
            if (cd.Key != 0)
            {
                SelfSkillCD.AddOrReplace(index, cd);
                // Only a cool-down that begins counts as a click, not one that ends.
                if (isSetClick)
                {
                    view?.SetClick(index);
                }
                view?.SetSkillCD(index, cd.Key, GetRemaining(cd));
            }
            else if (SelfSkillCD.ContainsKey(index))
            {
                // Reached only if one was stored, so the interface isn't told to end what never
                // began.
                SelfSkillCD.Remove(index);
                view?.ResetSkillCD(index);
            }
        }
    }
}
