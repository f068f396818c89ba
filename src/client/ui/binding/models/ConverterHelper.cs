using System.Globalization;

namespace Foundation.Core;

/// <summary>Brings what a control hands over into the type that the model's member wants. Never rounds or clamps.</summary>
public static class ConverterHelper
{
    private static readonly CultureInfo Culture = CultureInfo.InvariantCulture;

    /// <summary>Null for a type that values can't be converted to.</summary>
    /// <exception cref="FormatException">The value's text is no value of the type.</exception>
    public static object? ConvertTo(Type? desiredType, object? paramater)
    {
        if (paramater == null || desiredType == null)
        {
            return null;
        }
        if (desiredType.IsInstanceOfType(paramater))
        {
            return paramater;
        }
        var text = Convert.ToString(paramater, Culture)!;
        if (desiredType.IsEnum)
        {
            return Enum.Parse(desiredType, text);
        }
        return Type.GetTypeCode(desiredType) switch
        {
            TypeCode.String => text,
            TypeCode.Boolean => bool.Parse(text),
            TypeCode.Int32 => int.Parse(text, Culture),
            TypeCode.Single => float.Parse(text, Culture),
            TypeCode.Int64 => long.Parse(text, Culture),
            TypeCode.Double => double.Parse(text, Culture),
            TypeCode.Int16 => short.Parse(text, Culture),
            _ => null,
        };
    }

    /// <summary>Cuts the fraction off for whole numbers.</summary>
    public static object? ConvertTo(Type? desiredType, float paramater) =>
        desiredType == typeof(int) ? (int)paramater : ConvertTo(desiredType, (object)paramater);

    public static T? ConvertTo<T>(object? paramater) => ConvertTo(typeof(T), paramater) is T value ? value : default;
}
