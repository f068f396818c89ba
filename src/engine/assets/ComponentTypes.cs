using System.Reflection;

namespace Engine;

/// <summary>Component classes by the names that templates use.</summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Type> ByName = [];
    private static readonly HashSet<Assembly> Scanned = [];

    public static Type? Find(string name)
    {
        if (ByName.TryGetValue(name, out var type))
        {
            return type;
        }
        Scan();
        return ByName.GetValueOrDefault(name);
    }

    private static void Scan()
    {
        var engine = typeof(ComponentTypes).Assembly;
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (!Scanned.Add(assembly) || (assembly != engine && !UsesEngine(assembly, engine)))
            {
                continue;
            }
            foreach (var type in assembly.GetTypes())
            {
                if (!type.IsAbstract && type.IsSubclassOf(typeof(Component)))
                {
                    ByName.TryAdd(type.Name, type);
                }
            }
        }
    }

    private static bool UsesEngine(Assembly assembly, Assembly engine) =>
        !assembly.IsDynamic && Array.Exists(assembly.GetReferencedAssemblies(), a => a.Name == engine.GetName().Name);
}
