using System.Globalization;
using System.Text;
using MoonSharp.Interpreter;
using ProtoBuf;
using static Game.MessageSchema;

namespace Game;

/// <summary>
/// Protocol Buffers for scripts: "pb" by schema files, "pb_slice" for bytes without one. Whole numbers that a script can't hold
/// exactly are strings.
/// </summary>
internal sealed class LuaMessages
{
    private const long MostExact = 1L << 53;
    private const int Deepest = 100;

    private readonly Script script;
    private readonly Dictionary<string, Message> messages = [];

    public LuaMessages(Script script)
    {
        this.script = script;
        Functions = new Table(script)
        {
            ["load"] = (Action<byte[]>)Load,
            ["encode"] = (Func<string, Table, byte[]>)((name, values) => Encode(Find(name), values, 0)),
            ["decode"] = (Func<string, byte[], Table>)((name, bytes) => Read(() => Decode(Find(name), bytes, 0))),
        };
        Slices = new Table(script) { ["read"] = (Func<byte[], Table>)(bytes => Read(() => Slice(bytes))) };
    }

    public Table Functions { get; }

    public Table Slices { get; }

    private static T Read<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception e) when (e is IOException or FormatException or ProtoException)
        {
            throw new ScriptRuntimeException("damaged message: " + e.Message);
        }
    }

    private void Load(byte[] schema)
    {
        foreach (var file in Read(() => Serializer.Deserialize<MessageSchema>(new MemoryStream(schema))).Files)
        {
            Add(file.Package, file.Messages);
        }
    }

    private void Add(string package, List<Message> found)
    {
        foreach (var message in found)
        {
            var name = package.Length > 0 ? $"{package}.{message.Name}" : message.Name;
            messages[name] = message;
            Add(name, message.Nested);
        }
    }

    private Message Find(string name) => messages.GetValueOrDefault(name.TrimStart('.')) ?? throw new ScriptRuntimeException($"no schema has the message '{name}'");

    private byte[] Encode(Message message, Table values, int depth)
    {
        if (depth > Deepest)
        {
            throw new ScriptRuntimeException("the message goes round in circles");
        }
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        foreach (var field in message.Fields)
        {
            var value = values.Get(field.Name);
            if (value.IsNil())
            {
                continue;
            }
            foreach (var one in field.IsList ? value.Table.Values : [value])
            {
                writer.Write7BitEncodedInt((field.Number << 3) | (int)field.Wire);
                Write(writer, field, one, depth);
            }
        }
        return bytes.ToArray();
    }

    private void Write(BinaryWriter writer, Field field, DynValue value, int depth)
    {
        switch (field.Kind)
        {
            case FieldKind.Text:
                WriteBlock(writer, Encoding.UTF8.GetBytes(value.CastToString()));
                break;
            case FieldKind.Bytes:
                WriteBlock(writer, Encoding.Latin1.GetBytes(value.CastToString()));
                break;
            case FieldKind.Message:
                WriteBlock(writer, Encode(Find(field.TypeName), value.Table, depth + 1));
                break;
            case FieldKind.Double:
                writer.Write(value.Number);
                break;
            case FieldKind.Float:
                writer.Write((float)value.Number);
                break;
            default:
                WriteWhole(writer, field, ToWhole(value));
                break;
        }
    }

    private static void WriteBlock(BinaryWriter writer, byte[] bytes)
    {
        writer.Write7BitEncodedInt(bytes.Length);
        writer.Write(bytes);
    }

    private static void WriteWhole(BinaryWriter writer, Field field, long number)
    {
        switch (field.Wire)
        {
            case WireKind.Eight:
                writer.Write(number);
                break;
            case WireKind.Four:
                writer.Write((int)number);
                break;
            default:
                writer.Write7BitEncodedInt64(field.Kind is FieldKind.SInt32 or FieldKind.SInt64 ? (number << 1) ^ (number >> 63) : number);
                break;
        }
    }

    private static long ToWhole(DynValue value) => value.Type switch
    {
        DataType.Boolean => value.Boolean ? 1 : 0,
        DataType.String when long.TryParse(value.String, CultureInfo.InvariantCulture, out var number) => number,
        DataType.String when ulong.TryParse(value.String, CultureInfo.InvariantCulture, out var number) => (long)number,
        DataType.Number => (long)value.Number,
        _ => throw new ScriptRuntimeException($"{value} is no number"),
    };

    private Table Decode(Message message, byte[] bytes, int depth)
    {
        if (depth > Deepest)
        {
            throw new FormatException("too deep");
        }
        var values = new Table(script);
        foreach (var list in message.Fields.Where(static field => field.IsList))
        {
            values[list.Name] = new Table(script);
        }
        using var reader = new BinaryReader(new MemoryStream(bytes));
        while (reader.BaseStream.Position < bytes.Length)
        {
            var (number, wire) = ReadKey(reader);
            var field = message.Fields.Find(field => field.Number == number);
            if (field == null)
            {
                ReadRaw(reader, wire);
            }
            else if (wire == WireKind.Block && field.Wire != WireKind.Block)
            {
                ReadPacked(field, ReadBlock(reader), values);
            }
            else
            {
                Put(field, field.Kind == FieldKind.Message ? DynValue.NewTable(Decode(Find(field.TypeName), ReadBlock(reader), depth + 1)) : ReadValue(reader, field), values);
            }
        }
        return values;
    }

    private static void Put(Field field, DynValue value, Table values)
    {
        if (field.IsList)
        {
            values.Get(field.Name).Table.Append(value);
        }
        else
        {
            values[field.Name] = value;
        }
    }

    private static void ReadPacked(Field field, byte[] bytes, Table values)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes));
        while (reader.BaseStream.Position < bytes.Length)
        {
            Put(field, ReadValue(reader, field), values);
        }
    }

    private static DynValue ReadValue(BinaryReader reader, Field field)
    {
        switch (field.Kind)
        {
            case FieldKind.Text:
                return DynValue.NewString(Encoding.UTF8.GetString(ReadBlock(reader)));
            case FieldKind.Bytes:
                return DynValue.NewString(Encoding.Latin1.GetString(ReadBlock(reader)));
            case FieldKind.Double:
                return DynValue.NewNumber(reader.ReadDouble());
            case FieldKind.Float:
                return DynValue.NewNumber(reader.ReadSingle());
            case FieldKind.Fixed32:
                return DynValue.NewNumber(reader.ReadUInt32());
            case FieldKind.SFixed32:
                return DynValue.NewNumber(reader.ReadInt32());
            case FieldKind.Bool:
                return DynValue.NewBoolean(reader.Read7BitEncodedInt64() != 0);
            case FieldKind.SFixed64:
                return ToScript(reader.ReadInt64());
            case FieldKind.Fixed64:
                return ToScript(reader.ReadUInt64());
            case FieldKind.UInt64:
                return ToScript((ulong)reader.Read7BitEncodedInt64());
            case FieldKind.SInt32 or FieldKind.SInt64:
                var folded = reader.Read7BitEncodedInt64();
                return ToScript((long)((ulong)folded >> 1) ^ -(folded & 1));
            default:
                return ToScript(reader.Read7BitEncodedInt64());
        }
    }

    private static DynValue ToScript(Int128 number) => Int128.Abs(number) <= MostExact
        ? DynValue.NewNumber((double)number)
        : DynValue.NewString(number.ToString(CultureInfo.InvariantCulture));

    /// <summary>The fields in their order: each a number, how it lies in the bytes, and its value.</summary>
    private Table Slice(byte[] bytes)
    {
        var fields = new Table(script);
        using var reader = new BinaryReader(new MemoryStream(bytes));
        while (reader.BaseStream.Position < bytes.Length)
        {
            var (number, wire) = ReadKey(reader);
            fields.Append(DynValue.NewTable(new Table(script) { ["number"] = number, ["wire"] = (int)wire, ["value"] = ReadRaw(reader, wire) }));
        }
        return fields;
    }

    private static (int Number, WireKind Wire) ReadKey(BinaryReader reader)
    {
        var key = reader.Read7BitEncodedInt();
        return (key >> 3, (WireKind)(key & 7));
    }

    private static DynValue ReadRaw(BinaryReader reader, WireKind wire) => wire switch
    {
        WireKind.Number => ToScript(reader.Read7BitEncodedInt64()),
        WireKind.Eight => ToScript(reader.ReadInt64()),
        WireKind.Four => DynValue.NewNumber(reader.ReadInt32()),
        WireKind.Block => DynValue.NewString(Encoding.Latin1.GetString(ReadBlock(reader))),
        _ => throw new FormatException($"there is no wire type {(int)wire}"),
    };

    private static byte[] ReadBlock(BinaryReader reader)
    {
        var length = reader.Read7BitEncodedInt();
        if (length < 0 || length > reader.BaseStream.Length - reader.BaseStream.Position)
        {
            throw new EndOfStreamException();
        }
        return reader.ReadBytes(length);
    }
}
