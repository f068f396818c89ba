using System.Diagnostics;
using ContentBuilder;

// Content [SOURCE [OUTPUT]]                    builds what has changed
// Content show NAME [STATE [TIME]] FILE.png    builds, then makes a picture of a view or a model
// Content ball                                 writes the table of the ball's blocks
if (args is ["ball"])
{
    File.WriteAllLines(Path.Combine("content", BallMap.TableFile), BallMap.Instance.WriteTable());
    return 0;
}
var isShow = args.Length > 2 && args[0] == "show";
var sourcePath = isShow ? "content" : args.ElementAtOrDefault(0) ?? "content";
var source = new SourceFolder(sourcePath);
var output = new OutputFolder(isShow ? "out/content" : args.ElementAtOrDefault(1) ?? "out/content", "windows");
if (!source.Has(Style.File))
{
    Console.Error.WriteLine($"There is no content in {source.Root}.");
    return 2;
}
if (!IconLibrary.Install(source))
{
    return 1;
}

var clock = Stopwatch.StartNew();
var builder = new Builder(source, output, ToolStamp.Current);
var mistakes = builder.Run(Plan.Make(source, Path.GetFullPath("src/client/bin/Debug/net10.0/Client.dll")));
foreach (var mistake in mistakes)
{
    Console.Error.WriteLine(Path.Combine(sourcePath, mistake.ToString()));
}
Console.WriteLine($"{builder.BuiltCount} bundles built in {clock.Elapsed.TotalSeconds:0.0} s, {mistakes.Count} mistakes");
if (builder.MissingClasses.Count > 0)
{
    const int Shown = 8;
    var more = builder.MissingClasses.Count > Shown ? $" and {builder.MissingClasses.Count - Shown} more" : "";
    Console.WriteLine($"The game has no class yet for {string.Join(", ", builder.MissingClasses.Take(Shown))}{more}");
}
return isShow ? Preview.Show(output, args[1..^1], args[^1]) : mistakes.Count == 0 ? 0 : 1;
