/*
 * Lets a tester look at the entities of EntityWorld, switch their AI on and off, and make them act
 * or cast. Commands for one entity find it by the id in the first word; the describing ones report
 * a missing id, the others do nothing. DescribeAll and Describe take the wanted kind of text as a
 * delegate, so one loop and one lookup serve all four kinds. The two skill commands share
 * FindTarget but differ in what they do without a target.
 */
using GameData;

namespace Game;

/// <summary>Who is in the world, what is known of them, and what they do.</summary>
internal static class GMEntityCommands
{
    private static EntityWorld World => EntityWorld.Instance;

    public static readonly Dictionary<string, Action<GMLine>> All = new()
    {
        ["peopleshow"] = static _ => ActorVisibleManager.Instance.Print(),
        ["showall"] = static line => DescribeAll(line, static entity => entity.GetString()),
        ["showallinfo"] = static line => DescribeAll(line, static entity => entity.GetInfoString()),
        ["showallattr"] = static line => DescribeAll(line, static entity => entity.GetAttrString()),
        ["showallactor"] = static line => DescribeAll(line, static entity => entity.GetActorString()),
        ["show"] = static line => Describe(line, static entity => entity.GetString()),
        ["showinfo"] = static line => Describe(line, static entity => entity.GetInfoString()),
        ["showattr"] = static line => Describe(line, static entity => entity.GetAttrString()),
        ["showactor"] = static line => Describe(line, static entity => entity.GetActorString()),
        ["showself"] = static _ => Log.Info("==>IsCloseRenderer = " + World.EntSelf?.IsCloseRenderer),
        ["allpos"] = static line => line.Output
            .Append("CurrentPos: ").Append(World.ActSelf is { } self ? PosDirUtility.ToDetailString(self.FixTransform.Position) : "").Append('\n')
            .Append(World.ShowAllPosState()),
        ["checkai"] = static line => line.Output.Append(SelfAIControlManager.Instance.Hands),
        ["ride"] = Ride,
        ["startallai"] = static _ =>
        {
            // Monsters and pets only: players are not started by this command.
            ClientGMManager.SetMinds<EntityMonster>(true);
            ClientGMManager.SetMinds<EntityPet>(true);
        },
        ["startallmonsterai"] = static _ => ClientGMManager.SetMinds<EntityMonster>(true),
        ["startallpetai"] = static _ => ClientGMManager.SetMinds<EntityPet>(true),
        ["stopallai"] = static _ => ClientGMManager.Instance.Stopallai(),
        ["stopallplayerai"] = static _ => ClientGMManager.SetMinds<EntityPlayer>(false),
        ["stopallmonsterai"] = static _ => ClientGMManager.SetMinds<EntityMonster>(false),
        ["stopallpetai"] = static _ => ClientGMManager.SetMinds<EntityPet>(false),
        ["stopai"] = static line => World.GetEntityByID(line.Id(0))?.GetAIManager()?.Deactive(),
        ["action"] = static line => Act(line, false),
        ["actionforce"] = static line => Act(line, true),
        ["skill"] = static line =>
        {
            if (World.GetEntityByID(line.Id(0)) is { } caster)
            {
                // "skill 12 3001 15" makes entity 12 use skill 3001 on entity 15. Without the
                // third word, or if 15 is not in the world, the target is the player's own role.
                // It is set before the skill starts.
                caster.AITarget = FindTarget(line) ?? World.EntSelf;
                caster.GetSkillManager()?.ClientHandleSkillByID(line.Number(1));
            }
        },
        ["skillindex"] = CastByIndex,
        ["wudi"] = static line => World.GetEntityByID(line.Id(0))?.IsIgnoreFormula = true,
        ["youdi"] = static line => World.GetEntityByID(line.Id(0))?.IsIgnoreFormula = false,
        ["shizimao"] = static line => World.GetEntityByID(line.Id(0))?.IsUnconspicuous = true,
    };

    /// <summary>
    /// Goes through the kinds of entity in a fixed order, one line of output for each entity. A
    /// kind that is not listed here does not show up in any of the "showall" commands.
    /// </summary>
    private static void DescribeAll(GMLine line, Func<EntityParent, string> describe)
    {
        Describe<EntitySelf>();
        Describe<EntityPet>();
        Describe<EntityMonster>();
        Describe<EntityPlayer>();
        Describe<EntityCityPlayer>();

        // Takes the line and the delegate from the method around it; the type argument chooses
        // which entities the world hands out. Within DescribeAll it hides the method of the same
        // name below.
        void Describe<T>() where T : EntityParent
        {
            foreach (var entity in World.GetEntities<T>().Values)
            {
                line.Output.Append(describe(entity)).Append('\n');
            }
        }
    }

    /// <summary>
    /// Looks up a single id and appends either its description or a message that names the missing
    /// id.
    /// </summary>
    private static void Describe(GMLine line, Func<EntityParent, string> describe) =>
        line.Output.Append(World.GetEntityByID(line.Id(0)) is { } entity ? describe(entity) : $"ID {line.Id(0)}Not Exist!\n");

    private static void Ride(GMLine line)
    {
        // The model must have a row in AvatarModel and the own role must exist, or nothing
        // changes. The pair below is assigned from left to right: first the model, then the mount
        // is made visible.
        if (DataReader<AvatarModel>.Contains(line.Number(0)) && World.EntSelf is { } self)
        {
            (self.ExteriorUnit.MountModelID, self.ExteriorUnit.IsHideMount) = (line.Number(0), false);
        }
    }

    private static void Act(GMLine line, bool isForced)
    {
        // The pattern asks for the entity and its Actor at once, so an entity that has no actor
        // yet is passed over in silence.
        if (World.GetEntityByID(line.Id(0)) is { Actor: { } actor })
        {
            actor.ChangeAction(line.Words[1], isForced, true);
        }
    }

    /// <summary>
    /// The target is the third word, after the caster and the skill. Null stands both for a word
    /// left out and for an id not in the world, and each caller picks its own way on.
    /// </summary>
    private static EntityParent? FindTarget(GMLine line) => line.Words is [_, _, _, ..] ? World.GetEntityByID(line.Id(2)) : null;

    private static void CastByIndex(GMLine line)
    {
        if (World.GetEntityByID(line.Id(0)) is not { } caster)
        {
            return;
        }
        // A named target is set directly. Otherwise the caster's AI looks for one that suits the
        // skill; if its AI manager is no IAIProc, the caster keeps the target it had.
        if (FindTarget(line) is { } target)
        {
            caster.AITarget = target;
        }
        else
        {
            (caster.GetAIManager() as AIMind.IAIProc)?.SetTargetBySkillIndex(line.Number(1), TargetRangeType.World, false, 0);
        }
        // The index counts among the caster's own skills, so it has to be turned into an id by
        // that caster. This comes last, when the target is settled.
        caster.GetSkillManager()?.ClientHandleSkillByID(caster.GetSkillIDByIndex(line.Number(1)));
    }
}
