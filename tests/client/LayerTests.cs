using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Game.Tests;

/// <summary>The lowest folders of the client serve all others and know none of them; what makes views knows no single feature.</summary>
public sealed class LayerTests
{
    private static readonly string[][] Layers = [["core"], ["config", "assets"]];

    /// <summary>What is made of views.</summary>
    private static readonly string[] AboveViews = ["battle", "features", "hud", "modes", "tools", "unreached", "world"];

    /// <summary>What runs the routines of loading, and whose files the game comes in.</summary>
    private static readonly string[] Hosts = ["GameManager", "SDKManager", "NativeCallManager"];

    [Fact]
    public void NoneUsesWhatLiesAboveIt()
    {
        Complaints.None(
            from tree in Source.Client.Files
            let folder = Source.Client.FolderOf(tree)
            let allowed = Layers.Take(Array.FindIndex(Layers, layer => layer.Contains(folder)) + 1).SelectMany(static layer => layer).ToList()
            where allowed.Count > 0 || folder == "ui"
            let model = Source.Client.Compilation.GetSemanticModel(tree)
            from name in tree.GetRoot().DescendantNodes().OfType<SimpleNameSyntax>()
            let symbol = model.GetSymbolInfo(name).Symbol
            where symbol is ITypeSymbol or IMethodSymbol or IPropertySymbol or IFieldSymbol or IEventSymbol
            let folders = symbol.DeclaringSyntaxReferences.Select(static place => Source.Client.FolderOf(place.SyntaxTree)).ToList()
            where folders.Count > 0 && !folders.Exists(used => allowed.Count > 0 ? allowed.Contains(used) : !AboveViews.Contains(used))
                && !Hosts.Contains((symbol as ITypeSymbol ?? symbol.ContainingType).Name)
            select $"{Source.Client.PlaceOf(name)} uses {symbol} of {folders[0]}");
    }
}
