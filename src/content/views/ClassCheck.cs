using System.Collections;
using System.Reflection;
using Engine;

namespace ContentBuilder;

/// <summary>
/// Checks components against the classes of the engine and, when it has been built, of the game.
/// Content may be ahead of the code: a class that isn't there yet is only remembered.
/// </summary>
public sealed class ClassCheck
{
    private readonly Dictionary<string, Type> classes = [];
    private readonly bool knowsGame;

    public ClassCheck(string? gameAssembly)
    {
        AddClasses(typeof(Component).Assembly);
        if (File.Exists(gameAssembly))
        {
            AddClasses(Assembly.LoadFrom(gameAssembly));
            knowsGame = true;
        }
    }

    public void Check(TemplateComponent component, Element at, BundleOutput output)
    {
        if (!classes.TryGetValue(component.Type, out var type))
        {
            if (knowsGame)
            {
                output.Record.MissingClasses.Add($"{component.Type} ({at.File}:{at.Line})");
            }
            return;
        }
        if (type.IsAssignableTo(typeof(Transform)))
        {
            return;
        }
        foreach (var (name, value) in component.Values)
        {
            var fields = SavedFields.Of(type);
            var field = fields.Find(name) ?? throw at.Wrong($"{component.Type} has no field '{name}'; it has {string.Join(", ", fields.Names)}");
            CheckValue(field, value, component, at);
        }
    }

    /// <summary>Where the assets lie that a component's field names, or null for what is no asset.</summary>
    public string? FolderOf(string component, string field)
    {
        var type = classes.TryGetValue(component, out var known) ? SavedFields.Of(known).Find(field)?.FieldType : null;
        return type == typeof(Sprite) ? AssetPaths.Sprites
            : type == typeof(Texture) ? AssetPaths.Textures
            : type == typeof(AnimationController) ? AssetPaths.Animations
            : null;
    }

    private static void CheckValue(FieldInfo field, string value, TemplateComponent component, Element at)
    {
        if (IsReference(field.FieldType))
        {
            return;
        }
        try
        {
            FieldParser.Parse(field.FieldType, value, static (_, _) => null);
        }
        catch (FormatException e)
        {
            throw at.Wrong($"{component.Type}.{field.Name}: {e.Message}");
        }
    }

    /// <summary>What a reference points at is known only when everything is built.</summary>
    private static bool IsReference(Type type) =>
        type.IsAssignableTo(typeof(EngineObject))
        || (type.IsAssignableTo(typeof(IEnumerable)) && type != typeof(string)
            && IsReference(type.GetElementType() ?? type.GetGenericArguments().FirstOrDefault() ?? typeof(object)));

    private void AddClasses(Assembly assembly)
    {
        foreach (var type in TypesOf(assembly))
        {
            if (!type.IsAbstract && type.IsSubclassOf(typeof(Component)))
            {
                classes.TryAdd(type.Name, type);
            }
        }
    }

    /// <summary>A game built with an older engine still tells most of its classes.</summary>
    private static IEnumerable<Type> TypesOf(Assembly assembly)
    {
        try
        {
            return assembly.GetTypes();
        }
        catch (ReflectionTypeLoadException e)
        {
            return e.Types.OfType<Type>();
        }
    }
}
