/*
 * Measures what records cost the first time they are used, then compares the codec with
 * protobuf-net's own model on a small message and on a large table. FirstUse has to run before the
 * others, since preparing happens once in a process and they would hide it. Compare gives both
 * sides equal turns and keeps the best of each, with Many and Once doing the timing.
 */
using System.Diagnostics;
using Engine;
using Game;
using GameData;
using Package;
using ProtoBuf.Meta;
using Records;

/// <summary>What our side adds to the library's time, and what the first use of a record costs.</summary>
internal static class RecordBench
{
    private const int Texts = 50_000;

    public static void Run()
    {
        Log.WritesToConsole = false;
        FirstUse();
        FrameBody();
        TableOfTexts();
    }

    private static void FirstUse()
    {
        // The order of these reports matters: each pays only for what the ones before it haven't
        // prepared.
        Report("registry filled", Once(GamePackets.Register));
        // The input holds no data, so the time goes into preparing and not into reading fields.
        Report("first record of all", Once(() => RecordCodec.Decode<PingRes>(default)));
        Report("messages of a login", Once(GamePackets.PrepareLogin));
        Report("ten tables", Once(() =>
        {
            Type[] tables = [typeof(Items), typeof(Skill), typeof(Effect), typeof(Monster), typeof(AvatarModel), typeof(GlobalParams), typeof(UINameTable), typeof(SystemOpen), typeof(NPC), typeof(Icon)];
            Array.ForEach(tables, RecordCodec.Prepare);
        }));
    }

    private static void FrameBody()
    {
        // Two short entries keep the message small, so that a fixed cost for each call stays
        // visible.
        var message = new MapObjectMoveNtyEx { infos = { new MapMoveInfo { objId = 1, toPos = new Pos { x = 1, y = 2 } }, new MapMoveInfo { objId = 2, toPos = new Pos { x = 3, y = 4 } } } };
        var stream = new MemoryStream();
        RecordCodec.Encode(stream, message);
        // A copy, because the encoding turns write over the stream while the decoding ones need
        // the same bytes throughout.
        var body = stream.ToArray();
        // Both sides write into one stream that has already grown to the message's size, so
        // neither pays for its growth.
        Compare(
            "encode a frame body",
            () => Rewound(stream, () => RecordCodec.Encode(stream, message)),
            () => Rewound(stream, () => RuntimeTypeModel.Default.Serialize(stream, message)),
            20_000);
        Compare(
            "decode a frame body",
            () => RecordCodec.Decode(typeof(MapObjectMoveNtyEx), body),
            () => RuntimeTypeModel.Default.Deserialize(typeof(MapObjectMoveNtyEx), (ReadOnlyMemory<byte>)body),
            20_000);
    }

    private static void TableOfTexts()
    {
        // Each row has a text of its own, from "第1条文字" on, so the strings to be read all differ.
        var rows = Enumerable.Range(1, Texts).Select(id => new ChineseData { id = id, content = "第" + id + "条文字" }).ToList();
        var stream = new MemoryStream();
        RecordCodec.Encode(stream, rows);
        var file = stream.ToArray();
        // Three calls a turn are enough, since each reads all 50,000 rows; 30 turns still make 90
        // loads a side.
        Compare(
            $"load {Texts} texts",
            () => DataReader<ChineseData>.InitData(file),
            () => RuntimeTypeModel.Default.Deserialize(typeof(List<ChineseData>), (ReadOnlyMemory<byte>)file),
            3);
    }

    /// <summary>
    /// Without the rewind each message would be appended to the last, and the stream would grow
    /// through the whole measurement.
    /// </summary>
    private static void Rewound(MemoryStream stream, System.Action encode)
    {
        stream.Position = 0;
        encode();
    }

    /// <summary>The best of many turns, taken in turn, so that neither side has the quieter machine.</summary>
    private static void Compare(string what, System.Action ours, System.Action library, int times)
    {
        var best = (Ours: double.MaxValue, Library: double.MaxValue);
        for (var turn = 0; turn < 30; turn++)
        {
            best.Ours = Math.Min(best.Ours, Many(ours, times));
            best.Library = Math.Min(best.Library, Many(library, times));
        }
        // The times are milliseconds for one call, so 1000 makes them microseconds. With 3 µs
        // against 2 µs the last figure is 1.50.
        Console.WriteLine($"{what,-24} {best.Ours * 1000,10:f2} µs, library alone {best.Library * 1000,10:f2} µs, {best.Ours / best.Library:f2} ×");
    }

    /// <summary>
    /// Returns milliseconds for one call: 20,000 calls in 50 ms give 0.0025. The collection stays
    /// outside the timing.
    /// </summary>
    private static double Many(System.Action action, int times)
    {
        // Or one side would clear away what the other has left.
        GC.Collect();
        return Once(() =>
        {
            for (var i = 0; i < times; i++)
            {
                action();
            }
        }) / times;
    }

    /// <summary>
    /// Doesn't warm up, so in FirstUse the time includes compiling and setting up.
    /// </summary>
    private static double Once(System.Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Report(string what, double milliseconds) => Console.WriteLine($"{what,-24} {milliseconds,10:f1} ms");
}
