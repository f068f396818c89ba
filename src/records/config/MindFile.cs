namespace Records;

/// <summary>What the files of behaviour trees say by fixed words.</summary>
public static class MindFile
{
    /// <summary>The class of the element that holds the tree.</summary>
    public const string TreeClass = "Brainiac.Design.Nodes.Behavior";

    /// <summary>Marks a node by the name of its class.</summary>
    public const string Class = "Class";

    /// <summary>Marks what only stands between a node and its children.</summary>
    public const string Identifier = "Identifier";
}
