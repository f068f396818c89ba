/*
 * Builds behaviour trees from a markup file and adds each as XML text under the name of its mind.
 * Build checks the outermost line, wraps the single line below it in a root node and lets Write go
 * down the tree. Write asks MindNodes for the class, turns values and switches into attributes,
 * and calls itself for the lines below. A distance is the exception among the values:
 * WriteDistance spreads it over several attributes.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Records;

namespace ContentBuilder;

/// <summary>
/// Behaviour trees. "first" tries its lines until one succeeds, "all" goes on as long as they do, "not" turns an answer
/// round; every other line is something that a mind can ask or do, with its values and switches. Distances read "&lt;3",
/// "&gt;2&amp;&lt;8" or "&lt;2|&gt;8", in metres.
/// </summary>
public sealed partial class MindSource(string file, MindNodes nodes, IEnumerable<string> shared)
    : BundleSource("mind/" + Path.GetFileNameWithoutExtension(file), [file, .. shared])
{
    private const string Distance = "distance";

    /// <summary>In the order of their numbers in the game, from 1.</summary>
    private static readonly string[] Comparisons = [">", ">=", "=", "<=", "<"];

    private static readonly string[] Connections = ["&", "|"];

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var mind in MarkupReader.Read(folder, file))
        {
            // A mind is added only after its whole tree has been written, so an error anywhere in
            // it leaves none of it in the output.
            output.Try(() =>
            {
                if (mind.Kind != "mind" || mind.Name.Length == 0 || mind.Children.Count != 1)
                {
                    throw mind.Wrong("a mind has a name and one line below it, from which the others hang");
                }
                var tree = new XElement("Tree", new XElement("Node", new XAttribute(MindFile.Class, MindFile.TreeClass), Write(mind.Children[0])));
                output.AddText(AssetPaths.Minds + mind.Name, Encoding.UTF8.GetBytes(tree.ToString()));
            });
        }
    }

    private XElement Write(Element line)
    {
        // This comes first because it refuses unknown kinds, and wrong values too if the game's
        // assembly is there.
        var type = nodes.Find(line);
        var node = new XElement("Node", new XAttribute(MindFile.Class, type));
        foreach (var (name, value) in line.Values)
        {
            // Add takes a sequence as well as a single attribute, so all parts of a distance land
            // on this node.
            node.Add(name == Distance ? WriteDistance(line, value) : new XAttribute(Capital(name), value));
        }
        // A switch that isn't named gets no attribute at all.
        node.Add(line.Words.Select(name => new XAttribute(Capital(name), true.ToString())));
        CheckChildren(line);
        if (line.Children.Count > 0)
        {
            // The children keep the order of their lines, which decides what first and all try
            // next.
            node.Add(new XElement("Connector", new XAttribute(MindFile.Identifier, "Children"), line.Children.Select(Write)));
        }
        return node;
    }

    private static string Capital(string name) => char.ToUpperInvariant(name[0]) + name[1..];

    private static void CheckChildren(Element line)
    {
        // The least and the most lines below: any number from one for first and all, exactly one
        // for not, none for the rest.
        var (least, most) = line.Kind switch
        {
            "first" or "all" => (1, int.MaxValue),
            "not" => (1, 1),
            _ => (0, 0),
        };
        if (line.Children.Count < least || line.Children.Count > most)
        {
            throw line.Wrong(most == 0 ? $"{line.Kind} takes no lines below it" : $"{line.Kind} needs {(most == 1 ? "one line" : "lines")} below it");
        }
    }

    /// <summary>
    /// "&gt;2&amp;&lt;8" gives ComparisonOperator1:1, Range1 2, LogicalOperator:1,
    /// ComparisonOperator2:5 and Range2 8. "&lt;3" gives ComparisonOperator1:5 and Range1 3, and
    /// zeros for the other three.
    /// </summary>
    private static IEnumerable<XAttribute> WriteDistance(Element line, string text)
    {
        var parts = DistancePattern().Match(text);
        if (!parts.Success)
        {
            throw line.Wrong($"a distance reads like <3, >2&<8 or <2|>8, not '{text}'");
        }
        yield return Choice("ComparisonOperator1", Comparisons, parts.Groups["first"].Value);
        yield return new XAttribute("Range1", Metres("from"));
        yield return Choice("LogicalOperator", Connections, parts.Groups["and"].Value);
        yield return Choice("ComparisonOperator2", Comparisons, parts.Groups["second"].Value);
        yield return new XAttribute("Range2", Metres("to"));

        string Metres(string group) => parts.Groups[group] is { Success: true, Value: var value } ? value : "0";
    }

    /// <summary>
    /// A sign that is missing isn't found, and -1 + 1 makes it 0, so 0 stands for none.
    /// </summary>
    private static XAttribute Choice(string name, string[] choices, string sign) =>
        new(name, string.Create(CultureInfo.InvariantCulture, $"{name}:{Array.IndexOf(choices, sign) + 1}"));

    /// <summary>
    /// The second half comes whole or not at all. Spaces and minus signs don't match, and decimals
    /// need a digit on both sides of the point.
    /// </summary>
    [GeneratedRegex(@"^(?<first>[<>]=?|=)(?<from>\d+(\.\d+)?)((?<and>[&|])(?<second>[<>]=?|=)(?<to>\d+(\.\d+)?))?$")]
    private static partial Regex DistancePattern();
}
