/*
 * Drives xunit from a console program, one class of tests at a time. Main turns its arguments into
 * class names, and Run has xunit discover and then execute the tests of each. Xunit answers
 * through OnMessage, which collects the cases, counts results, reports failures and sets isDone at
 * the end of either step. Run waits for that event before it goes on, so the counters, the cases
 * and the log belong to one class at a time.
 */
#nullable enable
using System.Diagnostics;
using System.Reflection;
using Xunit;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Play;

/// <summary>
/// Makes an assembly of tests a program. Alone it lists its classes, each with "long", "quick" or "days" before it. With a file
/// that lists some it runs those that no other process has taken from it, until one fails: what that has left behind is no concern of the
/// others. With names, short or whole, it runs these classes in this order.
/// </summary>
internal sealed class TestRun : LongLivedMarshalByRefObject, IMessageSink
{
    private const int LastLines = 60;

    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(30);
    private static readonly Assembly Tests = typeof(TestRun).Assembly;

    private static IEnumerable<Type> Classes => Tests.GetTypes().Where(static type => !type.IsAbstract && type.GetMethods().Any(IsTest));

    /// <summary>
    /// Taken before OnMessage redirects the console, so that results still reach the real output
    /// while tests write to the log.
    /// </summary>
    private readonly TextWriter output = Console.Out;
    private readonly List<string> finished = [];
    private readonly List<ITestCase> cases = [];
    /// <summary>
    /// Resets itself after each wait, so one event serves discovery and execution in turn.
    /// </summary>
    private readonly AutoResetEvent isDone = new(false);
    private StringWriter log = new();
    private int passed;
    private int failed;

    private static int Main(string[] args)
    {
        if (args.Length > 0)
        {
            Environment.CurrentDirectory = AppContext.BaseDirectory; // the game leaves files where it runs
            // Take is lazy and claims a name only when Run asks for the next, so classes after a
            // failure stay free for other processes. Find runs over all names at once, so a wrong
            // one throws before any test starts.
            return File.Exists(args[0]) ? new TestRun().Run(Take(args[0]), true) : new TestRun().Run(args.Select(Find).ToList(), false);
        }
        foreach (var type in Classes)
        {
            Console.WriteLine($"{TimeOf(type) ?? "quick"} {type.FullName}");
        }
        return 0;
    }

    bool IMessageSink.OnMessage(IMessageSinkMessage message)
    {
        switch (message)
        {
            case ITestCaseDiscoveryMessage found:
                cases.Add(found.TestCase);
                break;
            case ITestStarting:
                log = new StringWriter();
                // Synchronized because a test may write from several threads. The error stream
                // then joins the same log.
                Console.SetOut(TextWriter.Synchronized(log));
                Console.SetError(Console.Out);
                break;
            case ITestPassed:
                passed++;
                break;
            // Must stand before the general case, which would match it too but can't tell the
            // test's name and time.
            case ITestFailed failure:
                Tell($"{failure.Test.DisplayName} [{failure.ExecutionTime:0.0} s]", failure);
                break;
            // Something around the tests, as the end of what they share.
            case IFailureInformation failure:
                Tell(failure.GetType().Name, failure);
                break;
            case IDiscoveryCompleteMessage or ITestAssemblyFinished:
                isDone.Set();
                break;
        }
        return true;
    }

    private int Run(IEnumerable<string> classes, bool endsWithFailure)
    {
        using var framework = new XunitTestFramework(this);
        using var discoverer = framework.GetDiscoverer(Reflector.Wrap(Tests));
        using var executor = framework.GetExecutor(Tests.GetName());
        var failures = 0;
        foreach (var name in classes)
        {
            var start = Stopwatch.GetTimestamp();
            (passed, failed) = (0, 0);
            cases.Clear();
            // Flushed before the tests start, so that the name is seen even if they bring the
            // process down.
            output.Write(name);
            output.Flush();
            discoverer.Find(name, false, this, new Options());
            isDone.WaitOne();
            executor.RunTests(cases, this, new Options());
            // The limit is for all tests of the class together.
            if (!isDone.WaitOne(Patience))
            {
                output.WriteLine($" doesn't end\n{log}");
                // Leaves at once, without disposing the executor that is still at work.
                Environment.Exit(1);
            }
            output.WriteLine($" Passed: {passed}, Failed: {failed}, {Stopwatch.GetElapsedTime(start).TotalSeconds:0} s");
            finished.Add(name);
            failures += failed;
            if (failures > 0 && endsWithFailure)
            {
                break;
            }
        }
        return failures == 0 ? 0 : 1;
    }

    private void Tell(string what, IFailureInformation failure)
    {
        failed++;
        output.WriteLine($"\n  Failed {what}\n{ExceptionUtility.CombineMessages(failure)}\n{ExceptionUtility.CombineStackTraces(failure)}\n{Shorten(log.ToString())}");
        output.WriteLine($"Before it this process ran {string.Join(' ', finished)}");
    }

    /// <summary>All that the log calls wrong, and what came last.</summary>
    private static string Shorten(string log)
    {
        // Of 100 lines the last 60 stay whole, and the first 40 lose those that begin with
        // "[Info]".
        var lines = log.Split('\n');
        return string.Join('\n', lines.Where((line, place) => place >= lines.Length - LastLines || !line.StartsWith("[Info]", StringComparison.Ordinal)));
    }

    private static string Find(string name) =>
        Classes.FirstOrDefault(type => type.Name == name || type.FullName == name)?.FullName ?? throw new ArgumentException($"No class of tests is called {name}");

    /// <summary>
    /// A file beside the list, named after it and the class, marks a class as taken. The marks
    /// aren't removed here, so while they remain, the same list gives these classes to nobody
    /// again.
    /// </summary>
    private static IEnumerable<string> Take(string list)
    {
        foreach (var name in File.ReadLines(list))
        {
            var mark = $"{list}.{name}";
            if (File.Exists(mark))
            {
                continue;
            }
            try
            {
                // CreateNew lets just one process create the mark. One that comes second, after
                // its check above found nothing, gets an IOException and passes on to the next
                // name.
                new FileStream(mark, FileMode.CreateNew).Dispose();
            }
            catch (IOException)
            {
                continue;
            }
            yield return name;
        }
    }

    /// <summary>
    /// Finds theories as well, as their attribute derives from FactAttribute.
    /// </summary>
    private static bool IsTest(MethodInfo method) => method.GetCustomAttributes<FactAttribute>().Any();

    /// <summary>"long", "days" for what is only run by hand, or null.</summary>
    private static string? TimeOf(Type type) => type.GetCustomAttributesData()
        .Where(static data => data.AttributeType == typeof(TraitAttribute) && data.ConstructorArguments[0].Value is "Takes")
        .Select(static data => (string?)data.ConstructorArguments[1].Value).FirstOrDefault();

    private sealed class Options : ITestFrameworkDiscoveryOptions, ITestFrameworkExecutionOptions
    {
        private readonly Dictionary<string, object?> values = [];

        /// <summary>
        /// An option that was never set, or has another type, gives the default, which is null for
        /// a bool? and leaves the choice to xunit.
        /// </summary>
        public TValue GetValue<TValue>(string name) => values.GetValueOrDefault(name) is TValue value ? value : default!;

        public void SetValue<TValue>(string name, TValue value) => values[name] = value;
    }
}
