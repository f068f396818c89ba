using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;
using Game.Tests;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Operations;

namespace Practice.Tests;

/// <summary>What players have achieved lies in files under the names of classes and properties.</summary>
public sealed class StoredNamesTests
{
    private static readonly string ListFile = Path.Combine(Checkout.Root, "tests", "client", "server", "stored-names.txt");

    private static readonly JsonSerializerOptions Json = new(WorldFile.Json) { TypeInfoResolver = new DefaultJsonTypeInfoResolver() };

    /// <summary>New names are written into the list, which is committed with what brings them.</summary>
    [Fact]
    public void NoneThatFilesHaveIsLost()
    {
        var names = OwnedTypes().SelectMany(type => NamesIn(Owner.NameOf(type), type)).Concat(NamesIn("World", typeof(World)))
            .Concat(HandedIn()).Distinct().Order(StringComparer.Ordinal).ToList();
        var known = File.ReadAllLines(ListFile);
        Complaints.None(known.Except(names).Select(name => $"{name}: saved worlds have it and nothing reads it any more. "
            + "[JsonPropertyName] or [StoredAs] keeps an old name, and a text stays as it was; if nobody will miss it, delete its line"));
        if (names.Count > known.Length)
        {
            File.WriteAllLines(ListFile, names);
        }
    }

    [Fact]
    public void ARenamedClassFindsItsState()
    {
        var role = JsonSerializer.Deserialize<Role>("""{ "OldShells": { "Count": 3 } }""", WorldFile.Json);
        Assert.Equal(3, role.Own<Shells>().Count);
    }

    /// <summary>Every type that the server asks an <see cref="Owner"/> for.</summary>
    private static IEnumerable<Type> OwnedTypes()
    {
        const int FirstConstructedMethod = 0x2B000001;
        for (int token = FirstConstructedMethod; ; token++)
        {
            MethodBase method;
            try
            {
                method = typeof(Owner).Module.ResolveMethod(token);
            }
            catch (ArgumentOutOfRangeException)
            {
                yield break;
            }
            catch (ArgumentException)
            {
                continue; // inside a generic class
            }
            if (method.Name == nameof(Owner.Own) && method.DeclaringType == typeof(Owner))
            {
                yield return method.GetGenericArguments()[0];
            }
        }
    }

    /// <summary>The texts that become names, such as `Stages "level gifts"`. A star stands for what is only known in the game.</summary>
    private static IEnumerable<string> HandedIn() =>
        from argument in Source.Server.All<ArgumentSyntax>()
        let parameter = (argument.Model.GetOperation(argument.Node) as IArgumentOperation)?.Parameter
        where IsStored(parameter)
        from text in Choices(argument.Node.Expression)
        where !IsHandedOn(argument.Model.GetSymbolInfo(text).Symbol)
        select $"{parameter.ContainingType.Name} \"{TextOf(text, argument.Model)}\"";

    private static IEnumerable<ExpressionSyntax> Choices(ExpressionSyntax text) => text is ConditionalExpressionSyntax choice ? [choice.WhenTrue, choice.WhenFalse] : [text];

    private static string TextOf(ExpressionSyntax text, SemanticModel model) => (model.GetConstantValue(text).Value, text) switch
    {
        (string known, _) => known,
        (_, InterpolatedStringExpressionSyntax { Contents: var parts }) => string.Concat(parts.Select(static part => part is InterpolatedStringTextSyntax ? part.ToString() : "*")),
        _ => throw new InvalidOperationException($"{Source.Server.PlaceOf(text)}: nobody guards this name. Where its text is handed in, [StoredName] is missing"),
    };

    private static bool IsStored(ISymbol parameter) => parameter?.GetAttributes().Any(static mark => mark.AttributeClass?.Name == nameof(StoredNameAttribute)) == true;

    /// <summary>From a parameter that is marked itself, or the property that a record makes of it.</summary>
    private static bool IsHandedOn(ISymbol source) => IsStored(source) || (source is IPropertySymbol { ContainingType: { IsRecord: true } record }
        && record.InstanceConstructors.Any(made => made.Parameters.Any(parameter => parameter.Name == source.Name && IsStored(parameter))));

    private static IEnumerable<string> NamesIn(string path, Type type, params Type[] around)
    {
        var info = Json.GetTypeInfo(type);
        return info.Kind switch
        {
            _ when around.Contains(type) => [],
            JsonTypeInfoKind.Object => info.Properties.Where(IsRead)
                .SelectMany(property => NamesIn($"{path}.{property.Name}", property.PropertyType, [.. around, type])),
            JsonTypeInfoKind.Enumerable => NamesIn($"{path}[]", info.ElementType, around),
            JsonTypeInfoKind.Dictionary when info.KeyType.IsEnum => Enum.GetNames(info.KeyType).SelectMany(key => NamesIn($"{path}[{key}]", info.ElementType, around)),
            JsonTypeInfoKind.Dictionary => NamesIn($"{path}[{info.KeyType.Name}]", info.ElementType, around),
            _ => [$"{path} {KindOf(type)}"],
        };
    }

    private static bool IsRead(JsonPropertyInfo property) =>
        !property.IsExtensionData && property.Get != null && (property.Set != null || Json.GetTypeInfo(property.PropertyType).Kind != JsonTypeInfoKind.None);

    private static string KindOf(Type type) => Type.GetTypeCode(Nullable.GetUnderlyingType(type) ?? type) switch
    {
        TypeCode.Boolean => "yes or no",
        TypeCode.String => "text",
        TypeCode.Object => type.Name,
        _ => "number",
    };

    [StoredAs("OldShells")]
    private sealed class Shells
    {
        public int Count { get; set; }
    }
}
