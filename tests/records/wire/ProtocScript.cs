/*
 * Gives protoc its two inputs: Schema describes the record types, and Write puts a record into the
 * protobuf text format. Both walk the fields through RecordField.Of and must agree on names, "f"
 * and the tag for a field, "r" and the place in the list for a record in "All". Write calls itself
 * for list elements and for records within records, and the caller passes the outermost name.
 */
using System.ComponentModel;
using System.Globalization;
using System.Reflection;
using System.Text;
using ProtoBuf;

namespace Records.Tests;

/// <summary>
/// Writes record classes as a schema and records as text, for another implementation of the wire format to encode.
/// Names there are of no matter: fields are called by their tags, so that none clashes.
/// </summary>
public static class ProtocScript
{
    /// <summary>With a message "All" that holds one record of each type, by its place in the list.</summary>
    public static string Schema(List<Type> types)
    {
        // Must be proto2, as proto3 knows no "required".
        var schema = new StringBuilder("syntax = \"proto2\";\n");
        for (var i = 0; i < types.Count; i++)
        {
            schema.Append($"message {NameOf(types[i])} {{\n");
            foreach (var field in RecordField.Of(types[i]))
            {
                var rule = field.IsList ? "repeated" : field.IsRequired ? "required" : "optional";
                schema.Append($"  {rule} {TypeOf(field)} f{field.Tag} = {field.Tag};\n");
            }
            schema.Append("}\n");
        }
        foreach (var type in typeof(Record).Assembly.GetTypes().Where(type => type.IsEnum))
        {
            schema.Append($"enum {NameOf(type)} {{\n");
            foreach (var value in type.GetEnumValues())
            {
                // Values of an enum share the scope around it in protobuf, so two enums with a
                // member of the same name would clash without the prefix. The cast unboxes, which
                // works only for enums based on int.
                schema.Append($"  {NameOf(type)}_{value} = {(int)value};\n");
            }
            schema.Append("}\n");
        }
        schema.Append("message All {\n");
        for (var i = 0; i < types.Count; i++)
        {
            schema.Append($"  optional {NameOf(types[i])} r{i} = {i + 1};\n");
        }
        return schema.Append("}\n").ToString();
    }

    public static void Write(StringBuilder text, string name, object value)
    {
        text.Append(name);
        if (value is not Record record)
        {
            text.Append(": ").Append(TextOf(value)).Append('\n');
            return;
        }
        text.Append(" {\n");
        foreach (var field in RecordField.Of(record.GetType()))
        {
            var held = field.Property.GetValue(record);
            // A byte array is an IList too, but has to be written as one value and not byte by
            // byte.
            if (held is System.Collections.IList list && held is not byte[])
            {
                foreach (var element in list)
                {
                    Write(text, "f" + field.Tag, element);
                }
            }
            else if (held is not null && (field.IsRequired || !held.Equals(DefaultOf(field))))
            {
                // Left out are null and, unless the field is required, the default: an int of 0
                // isn't written, but an empty string without a DefaultValue mark is, as its
                // default is null. The codec has to leave out the same fields for the bytes to
                // match.
                Write(text, "f" + field.Tag, held);
            }
        }
        text.Append("}\n");
    }

    private static object DefaultOf(RecordField field) =>
        field.Property.GetCustomAttribute<DefaultValueAttribute>() is { } mark ? mark.Value
        : field.Type.IsValueType ? Activator.CreateInstance(field.Type)
        : null;

    /// <summary>
    /// Enum has to come before IFormattable, which enums also implement and which would give the
    /// member's name instead of its number.
    /// </summary>
    private static string TextOf(object value) => value switch
    {
        bool => value.ToString().ToLowerInvariant(),
        Enum => ((int)value).ToString(),
        string text => Quoted(Encoding.UTF8.GetBytes(text)),
        byte[] bytes => Quoted(bytes),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => throw new NotSupportedException(value.GetType().Name),
    };

    /// <summary>
    /// Escapes each byte, so that quotes, line breaks and characters beyond ASCII need no care: "A"
    /// becomes "\x41".
    /// </summary>
    private static string Quoted(byte[] bytes) => '"' + string.Concat(bytes.Select(b => $"\\x{b:x2}")) + '"';

    private static string NameOf(Type type) => type.IsNested ? $"{NameOf(type.DeclaringType)}__{type.Name}" : type.Name;

    /// <summary>
    /// For a list this is the type of an element. Int is the only type whose mark matters: with
    /// ZigZag its bytes differ.
    /// </summary>
    private static string TypeOf(RecordField field) => field.Type switch
    {
        var type when type.IsEnum || type.IsSubclassOf(typeof(Record)) => NameOf(type),
        var type when type == typeof(int) => field.Mark.DataFormat == DataFormat.ZigZag ? "sint32" : "int32",
        var type when type == typeof(long) => "int64",
        var type when type == typeof(uint) => "uint32",
        var type when type == typeof(ulong) => "uint64",
        var type when type == typeof(float) => "float",
        var type when type == typeof(bool) => "bool",
        var type when type == typeof(string) => "string",
        _ => "bytes",
    };
}
