using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using MoonSharp.Interpreter;

namespace Game;

/// <summary>JSON for scripts. A table that counts from 1 is a list; an empty one is an object.</summary>
internal sealed class LuaJson
{
    /// <summary>Nothing of it goes into a web page.</summary>
    private static readonly JsonWriterOptions Format = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private readonly Script script;

    /// <summary>Stands for a value that a list or an object has, but doesn't know.</summary>
    private readonly DynValue nothing;

    public LuaJson(Script script)
    {
        this.script = script;
        nothing = DynValue.NewTable(script);
        Functions = new Table(script)
        {
            ["null"] = nothing,
            ["encode"] = (Func<DynValue, string>)Encode,
            ["decode"] = (Func<string, DynValue>)Decode,
        };
    }

    public Table Functions { get; }

    private string Encode(DynValue value)
    {
        using var text = new MemoryStream();
        using var writer = new Utf8JsonWriter(text, Format);
        try
        {
            Write(writer, value);
        }
        catch (Exception e) when (e is InvalidOperationException or ArgumentException)
        {
            throw new ScriptRuntimeException(e.Message); // it goes round in circles, or has a number that JSON doesn't know
        }
        writer.Flush();
        return Encoding.UTF8.GetString(text.ToArray());
    }

    private void Write(Utf8JsonWriter writer, DynValue value)
    {
        switch (value.Type)
        {
            case DataType.Boolean:
                writer.WriteBooleanValue(value.Boolean);
                break;
            case DataType.Number:
                writer.WriteNumberValue(value.Number);
                break;
            case DataType.String:
                writer.WriteStringValue(value.String);
                break;
            case DataType.Table when value.Table != nothing.Table:
                WriteTable(writer, value.Table);
                break;
            default:
                writer.WriteNullValue();
                break;
        }
    }

    private void WriteTable(Utf8JsonWriter writer, Table table)
    {
        if (table.Length > 0)
        {
            writer.WriteStartArray();
            for (var i = 1; i <= table.Length; i++)
            {
                Write(writer, table.Get(i));
            }
            writer.WriteEndArray();
            return;
        }
        writer.WriteStartObject();
        foreach (var pair in table.Pairs)
        {
            writer.WritePropertyName(pair.Key.CastToString() ?? "");
            Write(writer, pair.Value);
        }
        writer.WriteEndObject();
    }

    private DynValue Decode(string text)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            return Read(document.RootElement);
        }
        catch (JsonException e)
        {
            throw new ScriptRuntimeException(e.Message);
        }
    }

    private DynValue Read(JsonElement element)
    {
        switch (element.ValueKind)
        {
            case JsonValueKind.True or JsonValueKind.False:
                return DynValue.NewBoolean(element.GetBoolean());
            case JsonValueKind.Number:
                return DynValue.NewNumber(element.GetDouble());
            case JsonValueKind.String:
                return DynValue.NewString(element.GetString());
            case JsonValueKind.Array:
                return DynValue.NewTable(script, element.EnumerateArray().Select(Read).ToArray());
            case JsonValueKind.Object:
                var table = new Table(script);
                foreach (var member in element.EnumerateObject())
                {
                    table[member.Name] = Read(member.Value);
                }
                return DynValue.NewTable(table);
            default:
                return nothing;
        }
    }
}
