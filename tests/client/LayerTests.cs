using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Game.Tests;

/// <summary>The lowest folders of the client serve all others and know none of them.</summary>
public sealed class LayerTests
{
    private static readonly string[][] Layers = [["core"], ["config", "assets"]];

    /// <summary>What runs the routines of loading, and whose files the game comes in.</summary>
    private static readonly string[] Hosts = ["GameManager", "SDKManager", "NativeCallManager"];

    private static readonly string Client = Path.Combine(Checkout.Root, "src", "client");

    [Fact]
    public void NoneUsesWhatLiesAboveIt()
    {
        var files = Directory.EnumerateFiles(Client, "*.cs", SearchOption.AllDirectories)
            .Where(static file => !file.Contains("/obj/") || file.EndsWith("Debug/net10.0/Client.GlobalUsings.g.cs"));
        var trees = files.AsParallel().Select(static file => CSharpSyntaxTree.ParseText(File.ReadAllText(file), path: file)).ToList();
        var libraries = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")).Split(Path.PathSeparator)
            .Where(static file => !file.EndsWith("/Client.dll")).Select(static file => MetadataReference.CreateFromFile(file));
        var compilation = CSharpCompilation.Create("Client", trees, libraries, new CSharpCompilationOptions(OutputKind.ConsoleApplication, allowUnsafe: true));

        Complaints.None(
            from tree in trees
            let allowed = Layers.Take(Array.FindIndex(Layers, layer => layer.Contains(FolderOf(tree))) + 1).SelectMany(static layer => layer).ToList()
            where allowed.Count > 0
            let model = compilation.GetSemanticModel(tree)
            from name in tree.GetRoot().DescendantNodes().OfType<SimpleNameSyntax>()
            let symbol = model.GetSymbolInfo(name).Symbol
            where symbol is ITypeSymbol or IMethodSymbol or IPropertySymbol or IFieldSymbol or IEventSymbol
            let folders = symbol.DeclaringSyntaxReferences.Select(static place => FolderOf(place.SyntaxTree)).ToList()
            where folders.Count > 0 && !folders.Exists(allowed.Contains) && !Hosts.Contains((symbol as ITypeSymbol ?? symbol.ContainingType).Name)
            select $"{Path.GetRelativePath(Client, tree.FilePath)}:{name.GetLocation().GetLineSpan().StartLinePosition.Line + 1} uses {symbol} of {folders[0]}");
    }

    private static string FolderOf(SyntaxTree tree) => Path.GetRelativePath(Client, tree.FilePath).Split('/')[0];
}
