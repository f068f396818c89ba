/*
 * Carries out commands by calling the entity or setting the model's speeds and height. Both skill
 * handlers read their numbers from comma-separated text through ReadNumbers. Handlers that need
 * the entity change nothing while there is none.
 */
using System.Globalization;

namespace Game;

// What else animations tell it to do.
public partial class ActorParent
{
    /// <summary>
    /// Compares the exact runtime type name without namespace, so the name of a base class finds
    /// nothing.
    /// </summary>
    public override void OnTraverse(TraverseCmd cmd) => units.FindAll(unit => unit.GetType().Name == cmd.className).ForEach(unit => unit.OnEnter());

    public override void AddSkill(AddSkillCmd cmd)
    {
        var numbers = ReadNumbers(cmd.skillMessage);
        // Three numbers make one skill, and an incomplete rest is dropped: "5,1,2,7" adds (5, 1,
        // 2) only.
        for (var i = 0; i + 2 < numbers.Length; i += 3)
        {
            GetEntity()?.AddSkill(numbers[i], numbers[i + 1], numbers[i + 2], null);
        }
    }

    public override void RemoveSkill(RemoveSkillCmd cmd)
    {
        foreach (var skill in ReadNumbers(cmd.skillMessage))
        {
            GetEntity()?.RemoveSkill(skill);
        }
    }

    /// <summary>The moment of a blow.</summary>
    public override void OnSkillEffect(SkillEffectCmd cmd)
    {
        if (ActionStatusName.IsSkillAction(CurOutPutAction) && SkillTagFilter(cmd.args.StringParameter))
        {
            GetEntity()?.GetSkillManager()?.ActionTriggerEffect(cmd.args.IntParameter);
        }
    }

    public override void OnNotifyPropChanged(NotifyPropChangedCmd cmd)
    {
        switch (cmd.propName)
        {
            // When the filter refuses the tag, no other case matches and the speed stays.
            case ActorProperty.AnimFactor when SkillTagFilter(cmd.propTag):
                FrameActionSpeed = cmd.propValue;
                break;
            case ActorProperty.ModelHeight:
                ModelHeight = cmd.propValue;
                break;
            case ActorProperty.FrozenActionSpeed:
                FrozenActionSpeed = cmd.propValue;
                break;
        }
    }

    public void CancelSkillTrustee() => ChangeAction(ActionStatusName.IDLE, true, true);

    /// <summary>
    /// Spaces around a number are fine, but a trailing comma leaves an empty piece, on which
    /// int.Parse throws.
    /// </summary>
    private static int[] ReadNumbers(string text) => Array.ConvertAll(text.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture));
}
