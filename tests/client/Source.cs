using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Game.Tests;

/// <summary>A project as the compiler sees it, for rules that no test at run time would notice.</summary>
public sealed class Source
{
    public static readonly Source Client = new("Client");
    public static readonly Source Server = new("Server");

    private readonly string root;
    private readonly Lazy<CSharpCompilation> compiled;

    private Source(string project)
    {
        root = Path.Combine(Checkout.Root, "src", project.ToLowerInvariant());
        compiled = new(() => Compile(project));
    }

    public CSharpCompilation Compilation => compiled.Value;

    public IEnumerable<SyntaxTree> Files => Compilation.SyntaxTrees;

    /// <summary>Those of one kind in the whole project, each with what the compiler knows around it.</summary>
    public IEnumerable<(T Node, SemanticModel Model)> All<T>() where T : SyntaxNode =>
        from tree in Files
        let model = Compilation.GetSemanticModel(tree)
        from node in tree.GetRoot().DescendantNodes().OfType<T>()
        select (node, model);

    public string FolderOf(SyntaxTree tree) => Path.GetRelativePath(root, tree.FilePath).Split('/')[0];

    /// <summary>File and line.</summary>
    public string PlaceOf(SyntaxNode node) =>
        $"{Path.GetRelativePath(root, node.SyntaxTree.FilePath)}:{node.GetLocation().GetLineSpan().StartLinePosition.Line + 1}";

    private CSharpCompilation Compile(string project)
    {
        var files = Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories)
            .Where(file => !file.Contains("/obj/") || file.EndsWith($"Debug/net10.0/{project}.GlobalUsings.g.cs"));
        var trees = files.AsParallel().Select(static file => CSharpSyntaxTree.ParseText(File.ReadAllText(file), path: file)).ToList();
        var libraries = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")).Split(Path.PathSeparator)
            .Where(file => !file.EndsWith($"/{project}.dll")).Select(static file => MetadataReference.CreateFromFile(file));
        return CSharpCompilation.Create(project, trees, libraries, new CSharpCompilationOptions(OutputKind.ConsoleApplication, allowUnsafe: true));
    }
}
