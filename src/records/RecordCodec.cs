using System.Collections.Concurrent;
using ProtoBuf.Meta;

namespace Records;

/// <summary>
/// Turns records into bytes and back. Whatever is wrong with the bytes, decoding fails with
/// <see cref="InvalidDataException"/> and hands no half-filled record on.
/// </summary>
public static class RecordCodec
{
    private static readonly RuntimeTypeModel Model = Patient(RuntimeTypeModel.Default);

    /// <summary>A table is read once: compiling its codec would take far longer than the reading.</summary>
    private static readonly RuntimeTypeModel TableModel = Patient(RuntimeTypeModel.Create("tables"));

    private static readonly ConcurrentDictionary<Type, bool> Prepared = [];

    public static void Encode(Stream output, object record) => Model.Serialize(output, record);

    public static object Decode(Type type, ReadOnlyMemory<byte> body) => Decode(Model, type, body);

    /// <summary>The same for what a peer has sent: one that lacks a required text or part is refused, too.</summary>
    public static object DecodeWhole(Type type, ReadOnlyMemory<byte> body)
    {
        var record = Decode(type, body);
        RequiredParts.Of(type).Demand(record);
        return record;
    }

    private static object Decode(RuntimeTypeModel model, Type type, ReadOnlyMemory<byte> body)
    {
        try
        {
            return model.Deserialize(type, body);
        }
        catch (Exception failure) when (IsBadInput(failure))
        {
            throw new InvalidDataException($"{type.Name}: {failure.Message}", failure);
        }
    }

    public static T Decode<T>(ReadOnlyMemory<byte> body) => (T)Decode(typeof(T), body);

    /// <summary>A copy that shares nothing with the record.</summary>
    public static T Clone<T>(T record) => Model.DeepClone(record);

    /// <summary>The rows of a table file, in file order.</summary>
    public static List<T> DecodeRows<T>(ReadOnlyMemory<byte> table) => table.IsEmpty ? [] : (List<T>)Decode(TableModel, typeof(List<T>), table) ?? [];

    /// <summary>
    /// The library builds the codec of a type when it first meets it, which takes milliseconds.
    /// Any thread may have that done ahead, for the type and all it holds.
    /// </summary>
    public static void Prepare(Type type)
    {
        if (!Prepared.TryAdd(type, true))
        {
            return;
        }
        Encode(Stream.Null, Decode(type, default));
        foreach (var property in type.GetProperties())
        {
            var held = property.PropertyType;
            held = held.IsGenericType ? held.GenericTypeArguments[0] : held;
            if (held.IsSubclassOf(typeof(Record)))
            {
                Prepare(held);
            }
        }
    }

    /// <summary>The same for the rows of a table.</summary>
    public static void PrepareRows<T>() => Decode(TableModel, typeof(T), default);

    /// <summary>Threads that build codecs at the same time wait for each other, by default only five seconds.</summary>
    private static RuntimeTypeModel Patient(RuntimeTypeModel model)
    {
        model.MetadataTimeoutMilliseconds = 60_000;
        model.AutoCompile = model == RuntimeTypeModel.Default;
        return model;
    }

    private static bool IsBadInput(Exception failure) =>
        failure is ProtoException or EndOfStreamException or OverflowException or InvalidOperationException;
}
