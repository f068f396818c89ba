using System.Reflection;

namespace Game;

/// <summary>Helpers for views and the scene objects they are made of.</summary>
public static partial class ViewTools
{
    /// <summary>Both ends included.</summary>
    public static int RandomRange(int min, int max) => min == max ? min : (int)Random.Shared.NextInt64(min, max + 1L);

    /// <summary>Each component to the nearest whole number, halves to the even one.</summary>
    public static Vector3 Round(Vector3 v) => new(MathF.Round(v.X), MathF.Round(v.Y), MathF.Round(v.Z));

    /// <summary>The object's class and the method, as one name for logs.</summary>
    public static string GetFuncName(object obj, string method)
    {
        if (obj is null)
        {
            return "<null>";
        }
        return string.IsNullOrEmpty(method) ? obj.GetType().ToString() : $"{obj.GetType()}/{method}";
    }

    /// <summary>Calls an operation without parameters, public or not, on every component of a kind that has one of that name.</summary>
    public static void Execute<T>(SceneObject go, string funcName) where T : Component
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        foreach (var component in go.GetComponents<T>())
        {
            component.GetType().GetMethod(funcName, Any, Type.EmptyTypes)?.Invoke(component, null);
        }
    }
}
