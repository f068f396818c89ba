/*
 * Decides which fields of a type belong to templates and copies, and copies them from one object
 * to another. Of builds one instance for each type and keeps it; the constructor splits the fields
 * into plain ones, copied by a method emitted at run time, and compound ones, which go through
 * CopyValue. For nested data, CopyValue calls Of and Copy again. References to engine objects
 * aren't followed but handed to the caller's translate function.
 */
using System.Collections;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>The fields of a type that belong to templates and copies, found once for each type.</summary>
public sealed class SavedFields
{
    private static readonly Dictionary<Type, SavedFields> Known = [];

    private readonly Dictionary<string, FieldInfo> byName = new(StringComparer.OrdinalIgnoreCase);
    private readonly List<FieldInfo> compound = [];
    private readonly Action<object, object>? copyPlain;

    private SavedFields(Type type)
    {
        var plain = new List<FieldInfo>();
        // DeclaredOnly yields one level at a time, so the loop climbs the base types itself; this
        // also reaches private fields of base classes. It stops before Component, whose own fields
        // are left out.
        for (var t = type; t is not null && t != typeof(Component) && t != typeof(object); t = t.BaseType)
        {
            const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            foreach (var field in t.GetFields(Own))
            {
                if (!IsSaved(field))
                {
                    continue;
                }
                // The derived type is met first, so its field keeps a name that occurs twice. The
                // base field is then not found by name but still copied.
                byName.TryAdd(Key(field.Name), field);
                (IsPlain(field.FieldType) ? plain : compound).Add(field);
            }
        }
        copyPlain = plain.Count == 0 ? null : EmitCopy(type, plain);
    }

    public IEnumerable<string> Names => byName.Keys;

    public static SavedFields Of(Type type)
    {
        // The lock covers construction too, so two threads asking for a new type get the same
        // instance.
        lock (Known)
        {
            if (!Known.TryGetValue(type, out var fields))
            {
                fields = new SavedFields(type);
                Known[type] = fields;
            }
            return fields;
        }
    }

    /// <summary>The field behind a name of a template: "fontSize" finds fontSize, FontSize and m_fontSize.</summary>
    public FieldInfo? Find(string name) => byName.GetValueOrDefault(Key(name));

    /// <summary>Copies every saved field; references pass through <paramref name="translate"/>.</summary>
    internal void Copy(object from, object to, Func<EngineObject, EngineObject> translate)
    {
        copyPlain?.Invoke(from, to);
        foreach (var field in compound)
        {
            field.SetValue(to, CopyValue(field.GetValue(from), translate));
        }
    }

    /// <summary>
    /// Nothing remembers what was copied already: a list held by two fields becomes two lists.
    /// </summary>
    private static object? CopyValue(object? value, Func<EngineObject, EngineObject> translate)
    {
        switch (value)
        {
            case null:
                return null;
            case EngineObject reference:
                return translate(reference);
            case Array array:
                // The clone supplies the element type and length; each element is then replaced by
                // its own copy.
                var copy = (Array)array.Clone();
                for (var i = 0; i < copy.Length; i++)
                {
                    copy.SetValue(CopyValue(array.GetValue(i), translate), i);
                }
                return copy;
            case IList list:
                var listCopy = (IList)Activator.CreateInstance(value.GetType())!;
                foreach (var item in list)
                {
                    listCopy.Add(CopyValue(item, translate));
                }
                return listCopy;
        }
        // Plain values get here as elements of arrays and lists.
        if (IsPlain(value.GetType()))
        {
            return value;
        }
        // This works for a struct too: the new instance is a box, which Copy fills in place.
        var data = Activator.CreateInstance(value.GetType())!;
        Of(value.GetType()).Copy(value, data, translate);
        return data;
    }

    /// <summary>
    /// Readonly fields and constants stay out whatever their marks.
    /// </summary>
    private static bool IsSaved(FieldInfo field) =>
        !field.IsInitOnly && !field.IsLiteral
        && (field.IsPublic ? !field.IsDefined(typeof(NotSavedAttribute)) : field.IsDefined(typeof(SavedAttribute)))
        && CanSave(field.FieldType);

    private static bool CanSave(Type type)
    {
        if (type.IsArray)
        {
            // One dimension only, because CopyValue addresses elements with a single index.
            return type.GetArrayRank() == 1 && CanSave(type.GetElementType()!);
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            return CanSave(type.GetGenericArguments()[0]);
        }
        return IsPlain(type) || type.IsAssignableTo(typeof(EngineObject)) || type.IsDefined(typeof(SavedAttribute));
    }

    private static bool IsPlain(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string)
        || type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4) || type == typeof(Quaternion)
        || type == typeof(Color) || type == typeof(Rect);

    private static string Key(string fieldName)
    {
        // The field behind an automatic property: <FontSize>k__BackingField.
        if (fieldName[0] == '<')
        {
            return char.ToLowerInvariant(fieldName[1]) + fieldName[2..fieldName.IndexOf('>')];
        }
        var name = fieldName.AsSpan();
        if (name.StartsWith("m_"))
        {
            name = name[2..];
        }
        // Both "m_fontSize" and "_fontSize" end as "fontSize"; differences in case are left to the
        // comparer of byName.
        return name.TrimStart('_').ToString();
    }

    private static Action<object, object> EmitCopy(Type type, List<FieldInfo> fields)
    {
        // The last argument skips visibility checks, so that the method can reach private fields.
        var method = new DynamicMethod("Copy" + type.Name, null, [typeof(object), typeof(object)], type, true);
        var code = method.GetILGenerator();
        // Unbox gives the address inside the box, so the store changes the caller's boxed struct
        // and not a copy.
        var unwrap = type.IsValueType ? OpCodes.Unbox : OpCodes.Castclass;
        foreach (var field in fields)
        {
            // Argument 1 is the target and 0 the source; the store needs the target below the
            // value on the stack.
            code.Emit(OpCodes.Ldarg_1);
            code.Emit(unwrap, type);
            code.Emit(OpCodes.Ldarg_0);
            code.Emit(unwrap, type);
            code.Emit(OpCodes.Ldfld, field);
            code.Emit(OpCodes.Stfld, field);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, object>>();
    }
}
