using System.Collections.Immutable;
using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Generator;

/// <summary>
/// Gives every partial model a nested class Names with what views bind to: Attr_X for a public property or field X,
/// Event_Y for a public method Y that a control can call. Inherited members are there too. A model may add names of its own.
/// </summary>
[Generator]
public sealed class NamesGenerator : IIncrementalGenerator
{
    private static readonly ImmutableHashSet<string> Bases = ["ViewModelBase", "ObservableObject"];

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var models = context.SyntaxProvider.CreateSyntaxProvider(
            static (node, _) => node is ClassDeclarationSyntax { BaseList: not null } type && type.Modifiers.Any(SyntaxKind.PartialKeyword),
            static (found, stop) => Write(found.SemanticModel.GetDeclaredSymbol((ClassDeclarationSyntax)found.Node, stop), found.Node));
        context.RegisterSourceOutput(
            models.Where(static model => model.Source.Length > 0),
            static (output, model) => output.AddSource(model.File, model.Source));
    }

    /// <summary>Nothing for what is no model.</summary>
    private static (string File, string Source) Write(INamedTypeSymbol? model, SyntaxNode declaration)
    {
        if (model is null || !IsModel(model) || model.ContainingType is not null || IsLaterPart(model, declaration))
        {
            return ("", "");
        }
        var source = new StringBuilder($"#pragma warning disable CS0109 // a base may have none\nnamespace {model.ContainingNamespace.ToDisplayString()};\n\n");
        source.Append($"partial class {model.ToDisplayString(SymbolDisplayFormat.MinimallyQualifiedFormat)}\n{{\n");
        source.Append("    public new static partial class Names\n    {\n");
        foreach (var name in NamesOf(model))
        {
            source.Append($"        public const string {name} = \"{name.Substring(name.IndexOf('_') + 1)}\";\n");
        }
        return (model.MetadataName + ".Names.g.cs", source.Append("    }\n}\n").ToString());
    }

    private static bool IsModel(INamedTypeSymbol? type)
    {
        for (var above = type?.BaseType; above is not null; above = above.BaseType)
        {
            if (Bases.Contains(above.Name))
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>A class in several files is written once, with the first that has a base.</summary>
    private static bool IsLaterPart(INamedTypeSymbol model, SyntaxNode declaration) =>
        model.DeclaringSyntaxReferences.Select(part => part.GetSyntax()).OfType<ClassDeclarationSyntax>().First(part => part.BaseList is not null) != declaration;

    private static IEnumerable<string> NamesOf(INamedTypeSymbol model)
    {
        var own = new HashSet<string>(model.GetTypeMembers("Names").SelectMany(names => names.MemberNames));
        for (var type = model; type is not null && !Bases.Contains(type.Name); type = type.BaseType)
        {
            foreach (var name in type.GetMembers().Select(NameOf).Where(name => name is not null && own.Add(name)))
            {
                yield return name!;
            }
        }
    }

    private static string? NameOf(ISymbol member) => member switch
    {
        { DeclaredAccessibility: not Accessibility.Public } or { IsStatic: true } => null,
        IPropertySymbol { IsIndexer: false } or IFieldSymbol => "Attr_" + member.Name,
        IMethodSymbol { MethodKind: MethodKind.Ordinary, Parameters.Length: <= 1, IsGenericMethod: false } method when IsCommand(method) => "Event_" + member.Name,
        _ => null,
    };

    private static bool IsCommand(IMethodSymbol method) => method.ReturnsVoid || method.ReturnType.Name == "IEnumerator";
}
