/*
 * Measures what data binding adds to setting a text: time as a multiple of the direct assignment,
 * and allocated bytes for each change. The same label is first written directly, then through a
 * bound model, and then again with 49 more bound labels in the view. `Time` runs each case and
 * `Report` sets it against the direct one.
 */
using System.Diagnostics;
using Engine;
using Foundation.Core;
using Foundation.Core.Databinding;

/// <summary>A change of the model that reaches one text, in a view with many other bound widgets or without, against setting that text.</summary>
internal static class BindingBench
{
    private const int Changes = 200_000;

    private static readonly string[] Words = ["攻击", "防御"];

    public static void Run()
    {
        using var host = new EngineHost(HostOptions.Headless);
        var model = new RowModel();
        var context = new SceneObject("Row", typeof(RectTransform), typeof(BindingContext)).GetComponent<BindingContext>();
        context.ContextMode = BindingContext.BindingContextMode.MockBinding;
        var text = AddText(context, nameof(RowModel.Words));
        context.DataInstance = model;
        // The lowest bit of i alternates the two words, so each write differs from the last. The
        // number of changes is even, so a round ends on the second word and the next starts with
        // the first.
        var direct = Time(i => text.Content = Words[i & 1]);
        Report("one bound text", Time(i => model.Words = Words[i & 1]), direct);
        var other = new RowModel { Words = "等级" };
        // Swaps the whole model behind the view instead of one property. Only the allocation is
        // kept, and the last, odd change leaves `model` in place.
        var (_, bytes) = Time(i => context.DataInstance = (i & 1) == 0 ? other : model);
        Console.WriteLine($"binding: another row in the same item, {bytes:0.##} bytes");
        context.DataInstance = model;
        for (var i = 0; i < 49; i++)
        {
            // These labels follow `Other`, which the timed loop never writes, so any extra time
            // comes from their mere presence.
            AddText(context, nameof(RowModel.Other));
        }
        Report("one of 50 bound texts", Time(i => model.Words = Words[i & 1]), direct);
    }

    private static Text AddText(BindingContext context, string member)
    {
        var label = new SceneObject("Text", typeof(Text));
        label.Transform.SetParent(context.Transform, false);
        label.AddComponent<TextBinder>().LabelBinding.MemberName = member;
        return label.GetComponent<Text>();
    }

    private static void Report(string name, (double Nanoseconds, double Bytes) bound, (double Nanoseconds, double Bytes) direct) =>
        Console.WriteLine($"binding: {name} {bound.Nanoseconds / direct.Nanoseconds:0.0} × setting it ({direct.Nanoseconds:0} ns), {bound.Bytes:0.##} bytes a change");

    /// <summary>
    /// Gives the time of the fastest of eight rounds but the bytes of the last one, so allocations
    /// made only while warming up are left out. For example, 1,600,000 bytes in a round come to 8
    /// bytes a change.
    /// </summary>
    private static (double Nanoseconds, double Bytes) Time(Action<int> change)
    {
        var best = double.MaxValue;
        var bytes = 0L;
        for (var round = 0; round < 8; round++)
        {
            // Holds the counter's reading at first, and the difference once the round is over.
            bytes = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < Changes; i++)
            {
                change(i);
            }
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalNanoseconds / Changes);
            bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        }
        return (best, (double)bytes / Changes);
    }

    private sealed class RowModel : ObservableObject
    {
        public string Words { get; set => Set(ref field, value); } = "";

        public string Other { get; set => Set(ref field, value); } = "";
    }
}
