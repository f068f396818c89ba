using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Game.Tests;

/// <summary>The client as the compiler sees it, for rules that no test at run time would notice.</summary>
public static class ClientSource
{
    public static readonly string Root = Path.Combine(Checkout.Root, "src", "client");

    private static readonly Lazy<CSharpCompilation> Compiled = new(static () =>
    {
        var files = Directory.EnumerateFiles(Root, "*.cs", SearchOption.AllDirectories)
            .Where(static file => !file.Contains("/obj/") || file.EndsWith("Debug/net10.0/Client.GlobalUsings.g.cs"));
        var trees = files.AsParallel().Select(static file => CSharpSyntaxTree.ParseText(File.ReadAllText(file), path: file)).ToList();
        var libraries = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")).Split(Path.PathSeparator)
            .Where(static file => !file.EndsWith("/Client.dll")).Select(static file => MetadataReference.CreateFromFile(file));
        return CSharpCompilation.Create("Client", trees, libraries, new CSharpCompilationOptions(OutputKind.ConsoleApplication, allowUnsafe: true));
    });

    public static CSharpCompilation Compilation => Compiled.Value;

    public static IEnumerable<SyntaxTree> Files => Compilation.SyntaxTrees;

    /// <summary>Those of one kind in the whole client, each with what the compiler knows around it.</summary>
    public static IEnumerable<(T Node, SemanticModel Model)> All<T>() where T : SyntaxNode =>
        from tree in Files
        let model = Compilation.GetSemanticModel(tree)
        from node in tree.GetRoot().DescendantNodes().OfType<T>()
        select (node, model);

    public static string FolderOf(SyntaxTree tree) => Path.GetRelativePath(Root, tree.FilePath).Split('/')[0];

    /// <summary>File and line.</summary>
    public static string PlaceOf(SyntaxNode node) =>
        $"{Path.GetRelativePath(Root, node.SyntaxTree.FilePath)}:{node.GetLocation().GetLineSpan().StartLinePosition.Line + 1}";
}
