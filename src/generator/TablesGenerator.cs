using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generator;

/// <summary>Gives every row class TABLE of the game's data its TABLE_ARRAY: all its rows, as they stand in a file.</summary>
[Generator]
public sealed class TablesGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var tables = context.SyntaxProvider.ForAttributeWithMetadataName(
            "ProtoBuf.ProtoContractAttribute",
            static (node, _) => node is ClassDeclarationSyntax { Parent: BaseNamespaceDeclarationSyntax { Name: IdentifierNameSyntax { Identifier.Text: "GameData" } } },
            static (found, _) => found.TargetSymbol.Name);
        context.RegisterSourceOutput(tables.Collect(), static (output, names) => Write(output, names));
    }

    private static void Write(SourceProductionContext output, ImmutableArray<string> tables)
    {
        if (tables.IsEmpty)
        {
            return;
        }
        var source = new StringBuilder("namespace GameData;\n\n");
        foreach (var table in tables)
        {
            source.Append($"[ProtoContract] public class {table}_ARRAY : Record {{ [ProtoMember(1)] public List<{table}> items {{ get; }} = []; }}\n");
        }
        output.AddSource("TableArrays.g.cs", source.ToString());
    }
}
