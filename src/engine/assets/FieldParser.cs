using System.Collections;
using System.Globalization;

namespace Engine;

/// <summary>
/// Turns the text of a template into a field's value. Lists are separated by ";", parts of a value by ",".
/// A data class is made from the text if it can be.
/// </summary>
public static class FieldParser
{
    /// <summary>Looks an object or asset up for a field of the given type; null when there is none.</summary>
    public delegate EngineObject? Lookup(Type type, string reference);

    /// <exception cref="FormatException">The text is no value of this type; the message says what was expected.</exception>
    public static object? Parse(Type type, string text, Lookup lookup)
    {
        if (type == typeof(string))
        {
            return text;
        }
        if (type.IsArray)
        {
            return ParseArray(type.GetElementType()!, text, lookup);
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            foreach (var item in ParseArray(type.GetGenericArguments()[0], text, lookup))
            {
                list.Add(item);
            }
            return list;
        }
        if (type.IsAssignableTo(typeof(EngineObject)))
        {
            return text.Length == 0 ? null
                : lookup(type, text) ?? throw new FormatException($"there is no {type.Name} '{text}'");
        }
        if (type.IsDefined(typeof(SavedAttribute), false) && type.GetConstructor([typeof(string)]) is { } make)
        {
            return make.Invoke([text]);
        }
        return ParseValue(type, text.Trim());
    }

    private static Array ParseArray(Type element, string text, Lookup lookup)
    {
        var parts = text.Length == 0 ? [] : text.Split(';');
        var array = Array.CreateInstance(element, parts.Length);
        for (var i = 0; i < parts.Length; i++)
        {
            array.SetValue(Parse(element, parts[i], lookup), i);
        }
        return array;
    }

    private static object ParseValue(Type type, string text)
    {
        if (type.IsEnum)
        {
            return Enum.TryParse(type, text, true, out var value)
                ? value!
                : throw new FormatException($"'{text}' is none of {string.Join(", ", Enum.GetNames(type))}");
        }
        if (type == typeof(bool))
        {
            return text switch
            {
                "true" or "1" => true,
                "false" or "0" => false,
                _ => throw new FormatException($"'{text}' is neither true nor false"),
            };
        }
        if (type == typeof(Color))
        {
            return Color.TryParse(text, out var color) ? color : throw new FormatException($"'{text}' is no colour like #rrggbbaa");
        }
        if (type.IsPrimitive)
        {
            return ParseNumber(type, text);
        }
        var n = Numbers(text);
        return n.Length switch
        {
            2 when type == typeof(Vector2) => new Vector2(n[0], n[1]),
            3 when type == typeof(Vector3) => new Vector3(n[0], n[1], n[2]),
            4 when type == typeof(Vector4) => new Vector4(n[0], n[1], n[2], n[3]),
            3 when type == typeof(Quaternion) => Rotations.FromEuler(n[0], n[1], n[2]),
            4 when type == typeof(Quaternion) => new Quaternion(n[0], n[1], n[2], n[3]),
            4 when type == typeof(Rect) => new Rect(n[0], n[1], n[2], n[3]),
            _ => throw new FormatException($"'{text}' is no {type.Name}"),
        };
    }

    private static object ParseNumber(Type type, string text)
    {
        try
        {
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception e) when (e is FormatException or OverflowException or InvalidCastException)
        {
            throw new FormatException($"'{text}' is no {type.Name}");
        }
    }

    private static float[] Numbers(string text) => Array.ConvertAll(
        text.Split(','),
        static part => float.TryParse(part, NumberStyles.Float, CultureInfo.InvariantCulture, out var value)
            ? value
            : throw new FormatException($"'{part}' is no number"));
}
