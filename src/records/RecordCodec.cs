using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using ProtoBuf.Meta;

namespace Records;

/// <summary>
/// Turns records into bytes and back. Whatever is wrong with the bytes, decoding fails with
/// <see cref="InvalidDataException"/> and hands no half-filled record on.
/// </summary>
public static class RecordCodec
{
    /// <summary>Compiling a codec takes milliseconds, as long as thousands of records without it: only types that travel so many times get it.</summary>
    private const int Often = 500;

    private static readonly RuntimeTypeModel Model = MakeModel();

    private static readonly ConcurrentDictionary<Type, StrongBox<int>> Uses = [];

    public static void Encode(Stream output, object record)
    {
        Model.Serialize(output, record);
        CountUse(record.GetType());
    }

    public static object Decode(Type type, ReadOnlyMemory<byte> body)
    {
        try
        {
            var record = Model.Deserialize(type, StreamOf(body));
            CountUse(type);
            return record;
        }
        catch (Exception failure) when (IsBadInput(CauseOf(failure)))
        {
            throw new InvalidDataException($"{type.Name}: {CauseOf(failure).Message}", failure);
        }
    }

    /// <summary>The same for what a peer has sent: one that lacks a required text or part is refused, too.</summary>
    public static object DecodeWhole(Type type, ReadOnlyMemory<byte> body)
    {
        var record = Decode(type, body);
        RequiredParts.Of(type).Demand(record);
        return record;
    }

    public static T Decode<T>(ReadOnlyMemory<byte> body) => (T)Decode(typeof(T), body);

    /// <summary>A copy that shares nothing with the record.</summary>
    public static T Clone<T>(T record) => Model.DeepClone(record);

    /// <summary>The rows of a table file, in file order.</summary>
    public static List<T> DecodeRows<T>(ReadOnlyMemory<byte> table) => table.IsEmpty ? [] : Decode<List<T>>(table) ?? [];

    /// <summary>
    /// The library builds the codec of a type when it first meets it, which takes milliseconds.
    /// Any thread may have that done ahead, for the type and all it holds.
    /// </summary>
    public static void Prepare(Type type)
    {
        foreach (var each in WithParts(type))
        {
            Encode(Stream.Null, Decode(each, default));
        }
    }

    /// <summary>From now on the type takes half the time and leaves no boxed numbers behind. Others may go on using it meanwhile.</summary>
    public static void Compile(Type type)
    {
        foreach (var each in WithParts(type))
        {
            Model[each].CompileInPlace();
        }
    }

    private static RuntimeTypeModel MakeModel()
    {
        var model = RuntimeTypeModel.Default;
        model.MetadataTimeoutMilliseconds = 60_000; // threads that build codecs at the same time wait for each other, by default only five seconds
        model.AutoCompile = false;
        return model;
    }

    private static void CountUse(Type type)
    {
        if (Interlocked.Increment(ref Uses.GetOrAdd(type, static _ => new StrongBox<int>()).Value) == Often)
        {
            Task.Factory.StartNew(static type => Compile((Type)type), type, CancellationToken.None, TaskCreationOptions.None, TaskScheduler.Default);
        }
    }

    /// <summary>The type and all that it holds.</summary>
    private static HashSet<Type> WithParts(Type type)
    {
        var found = new HashSet<Type>();
        Collect(type);
        return found;

        void Collect(Type each)
        {
            if (!found.Add(each))
            {
                return;
            }
            foreach (var property in each.GetProperties())
            {
                var held = property.PropertyType.IsGenericType ? property.PropertyType.GenericTypeArguments[0] : property.PropertyType;
                if (held.IsSubclassOf(typeof(Record)))
                {
                    Collect(held);
                }
            }
        }
    }

    /// <summary>
    /// From memory the library makes room for a text as long as it claims to be, up to 2 GB, when a broken part ends before
    /// that length does. From a stream it takes what is there.
    /// </summary>
    private static MemoryStream StreamOf(ReadOnlyMemory<byte> body) => MemoryMarshal.TryGetArray(body, out var bytes)
        ? new MemoryStream(bytes.Array!, bytes.Offset, bytes.Count, writable: false)
        : new MemoryStream(body.ToArray(), writable: false);

    /// <summary>What a record's own setter throws comes wrapped.</summary>
    private static Exception CauseOf(Exception failure) => failure is TargetInvocationException { InnerException: { } inner } ? CauseOf(inner) : failure;

    private static bool IsBadInput(Exception failure) =>
        failure is ProtoException or EndOfStreamException or OverflowException or InvalidOperationException;
}
