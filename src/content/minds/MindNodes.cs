/*
 * Translates the first word of a mind's line into the full name of a node class and, if the game's
 * assembly is there, checks the line against that class. Find makes the name, and Check compares
 * the line's values and switches with the parameters of the constructor. Without the assembly the
 * name is returned unchecked, so mistakes in a line pass this step.
 */
using System.Reflection;

namespace ContentBuilder;

/// <summary>What a mind can ask and do: the node classes of the game, by which lines are checked when it has been built.</summary>
public sealed class MindNodes(string? gameAssembly)
{
    private const string Namespace = "AIMind.";
    private const string Ending = "Node";

    /// <summary>
    /// Kinds that break the usual rule, by which "Foo" becomes "AIMind.FooNode". They are looked up
    /// first.
    /// </summary>
    private static readonly Dictionary<string, string> Words = new()
    {
        ["first"] = Namespace + "SelectorNode",
        ["all"] = Namespace + "SequenceNode",
        ["not"] = "AIRuntime.Not",

        // The one whose class has no ending.
        ["MoveByForward"] = Namespace + "MoveByForward",
    };

    /// <summary>
    /// Loaded at the first Find and then kept. A null path or a missing file gives null, which
    /// turns the checks off.
    /// </summary>
    private readonly Lazy<Assembly?> game = new(() => File.Exists(gameAssembly) ? Assembly.LoadFrom(gameAssembly) : null);

    /// <summary>The class that a line stands for.</summary>
    public string Find(Element line)
    {
        var name = Words.GetValueOrDefault(line.Kind) ?? Namespace + line.Kind + Ending;
        if (game.Value is { } assembly)
        {
            Check(line, assembly.GetType(name) ?? throw line.Wrong($"a mind has first, all, not, {string.Join(", ", Known(assembly))}; not '{line.Kind}'"));
        }
        return name;
    }

    private static void Check(Element line, Type type)
    {
        // The parameter names are the names that a line may use, in the same case.
        var parameters = type.GetConstructors()[0].GetParameters();
        foreach (var name in line.Values.Keys.Concat(line.Words))
        {
            if (Array.Find(parameters, p => p.Name == name) is not { } parameter)
            {
                throw line.Wrong($"{line.Kind} has no value '{name}'; it has {string.Join(", ", parameters.Select(p => p.Name))}");
            }
            // A bool must stand as a bare word and everything else must have a value; the two
            // sides differ when a line mixes these up.
            if (line.Words.Contains(name) != (parameter.ParameterType == typeof(bool)))
            {
                throw line.Wrong(line.Words.Contains(name) ? $"{line.Kind} needs {name}=…" : $"{name} stands alone, without a value");
            }
            if (parameter.ParameterType == typeof(int) || parameter.ParameterType == typeof(float))
            {
                // The number is dropped here, since only the reading of it matters; the tree gets
                // the text as written.
                line.Number(name, 0);
            }
        }
        // Only values count here, because a bare word for one of these types has been refused
        // above.
        if (Array.Find(parameters, p => IsNeeded(p.ParameterType) && !line.Values.ContainsKey(p.Name!)) is { } missing)
        {
            throw line.Wrong($"{line.Kind} needs {missing.Name}=…");
        }
    }

    /// <summary>Switches are off and distances free where nothing is said.</summary>
    private static bool IsNeeded(Type type) => type == typeof(int) || type == typeof(float) || type == typeof(string);

    /// <summary>
    /// Names for the error message, cut back to what one writes in a line. Selector and Sequence
    /// are left out because they are written as first and all.
    /// </summary>
    private static IEnumerable<string> Known(Assembly assembly) => assembly.GetTypes()
        .Where(type => type.Namespace + "." == Namespace && type.Name.EndsWith(Ending, StringComparison.Ordinal) && type.GetConstructors().Length == 1)
        .Select(type => type.Name[..^Ending.Length])
        .Where(name => name is not ("Selector" or "Sequence"))
        .Order();
}
