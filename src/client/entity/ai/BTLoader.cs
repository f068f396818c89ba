/*
 * Builds behaviour trees from XML assets and keeps them by id. GetBehaviorTree loads the text,
 * TreeLoader finds the top element, and ReadNodes and ReadNode then descend through the elements,
 * creating nodes by reflection. Constructor parameters are filled from attributes of the same
 * name, so class and parameter names in the code are part of the file format. One tree object is
 * shared by those who ask for the same id.
 */
using System.Globalization;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using AIMind;
using AIRuntime;
using Records;

namespace Game;

/// <summary>
/// The behaviour trees, each read once. Their files tell everything in attributes: "Class" names a node's class, the
/// others its parameters; an element without a class only connects a node with its children.
/// </summary>
public static class BTLoader
{
    /// <summary>
    /// A null entry marks a tree that could not be read, so it is neither parsed nor logged again.
    /// A missing asset gets no entry and is looked for at the next call.
    /// </summary>
    internal static readonly Dictionary<string, Command?> trees = [];

    /// <summary>Null when there is no such tree, or none that can be read.</summary>
    public static Command? GetBehaviorTree(string id)
    {
        if (!trees.TryGetValue(id, out var tree) && ReadAsset("BT/BT" + id) is { } text)
        {
            tree = Read(id, text);
            trees[id] = tree;
        }
        return tree;
    }

    /// <summary>
    /// Throws FormatException or XmlException on bad input; GetBehaviorTree turns these into null
    /// by way of Read.
    /// </summary>
    public static Command TreeLoader(string xmlstring)
    {
        var behaviour = XDocument.Parse(xmlstring).Root?.Elements().FirstOrDefault();
        if (behaviour?.Attribute(MindFile.Class)?.Value != MindFile.TreeClass)
        {
            throw new FormatException("the first element is no " + MindFile.TreeClass);
        }
        // Only the first element below the behaviour counts. If it merely connects several nodes,
        // the last of them becomes the top.
        var top = behaviour.Elements().Take(1).SelectMany(ReadNodes).LastOrDefault();
        return top ?? throw new FormatException("the tree has no node");
    }

    private static string? ReadAsset(string name)
    {
        if (AssetLoader.LoadAssetNow(name, typeof(TextAsset)) is not TextAsset asset)
        {
            return null;
        }
        // Taken out before the asset is unloaded.
        var text = asset.Text;
        AssetLoader.UnloadAsset(name, null);
        return text;
    }

    private static Command? Read(string id, string text)
    {
        // Only errors of format, number range and XML become null. Others reach the caller, and
        // nothing is stored for the id.
        try
        {
            return TreeLoader(text);
        }
        catch (Exception e) when (e is FormatException or OverflowException or XmlException)
        {
            Log.Error($"创建BTree失败 {id}: {e.Message}");
            return null;
        }
    }

    private static IEnumerable<Command> ReadNodes(XElement element)
    {
        if (element.Attribute(MindFile.Class)?.Value is { } name)
        {
            return [ReadNode(name, element)];
        }
        // A connecting element is replaced by the nodes below it, in their order. One with neither
        // class nor identifier is dropped with all that it contains.
        return element.Attribute(MindFile.Identifier) != null ? element.Elements().SelectMany(ReadNodes) : [];
    }

    private static Command ReadNode(string name, XElement element)
    {
        // Needs the full name with its namespace, and finds only types in the assembly of Command.
        var type = typeof(Command).Assembly.GetType(name);
        if (type is not { IsAbstract: false } || !type.IsSubclassOf(typeof(Command)))
        {
            throw new FormatException($"{name} is no node");
        }
        var constructor = type.GetConstructors()[0];
        var node = (Command)constructor.Invoke(Array.ConvertAll(constructor.GetParameters(), parameter => ReadParameter(parameter, element)));
        // Children are added in document order, after the node itself exists.
        foreach (var child in element.Elements().SelectMany(ReadNodes))
        {
            node.AddChild(child);
        }
        return node;
    }

    /// <summary>Attributes have capital letters where the code has small ones.</summary>
    private static object? ReadParameter(ParameterInfo parameter, XElement element)
    {
        var name = char.ToUpperInvariant(parameter.Name![0]) + parameter.Name[1..];
        var text = element.Attribute(name)?.Value;
        // Comes before the check for a missing attribute, because a rule is spread over several
        // attributes and has none under its own name.
        if (parameter.ParameterType == typeof(DistanceRule))
        {
            return ReadDistance(element);
        }
        // Only the exact text "True" is true; a missing attribute counts as false.
        if (parameter.ParameterType == typeof(bool))
        {
            return text == "True";
        }
        // A missing string is allowed and arrives as null.
        if (text == null && parameter.ParameterType != typeof(string))
        {
            throw new FormatException($"{element.Attribute(MindFile.Class)?.Value} has no {name}");
        }
        return Convert.ChangeType(text, parameter.ParameterType, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// Missing parts read as 0, which leaves a comparison unset. "ComparisonOperator1:5" yields 5,
    /// LessThan. The attribute names are fixed, so an element can hold one rule.
    /// </summary>
    private static DistanceRule ReadDistance(XElement element)
    {
        return new DistanceRule(
            (ComparisonOperator)Choice("ComparisonOperator1"),
            ReadNumber(element.Attribute("Range1")?.Value ?? "0"),
            (ComparisonOperator)Choice("ComparisonOperator2"),
            ReadNumber(element.Attribute("Range2")?.Value ?? "0"),
            (LogicalOperator)Choice("LogicalOperator"));

        // "ComparisonOperator1:5": only the number counts.
        int Choice(string name) => element.Attribute(name)?.Value is { } text
            ? int.Parse(text.Split(':')[^1], CultureInfo.InvariantCulture)
            : 0;
    }

    /// <summary>
    /// The invariant culture reads "0.5" alike whatever the player's system uses as decimal sign.
    /// </summary>
    private static float ReadNumber(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
