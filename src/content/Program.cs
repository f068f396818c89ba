using System.Diagnostics;
using ContentBuilder;

var source = new SourceFolder(args.ElementAtOrDefault(0) ?? "content");
var output = new OutputFolder(args.ElementAtOrDefault(1) ?? "out/content", "windows");
if (!source.Has(Style.File))
{
    Console.Error.WriteLine($"There is no content in {source.Root}. Usage: Content [SOURCE [OUTPUT]]");
    return 2;
}
if (!IconLibrary.Install(source))
{
    return 1;
}

var clock = Stopwatch.StartNew();
var builder = new Builder(source, output, ToolStamp.Current);
var game = Path.GetFullPath("src/client/bin/Debug/net10.0/Client.dll");
var mistakes = builder.Run(Plan.Make(source, game));
foreach (var mistake in mistakes)
{
    Console.Error.WriteLine(Path.Combine(args.ElementAtOrDefault(0) ?? "content", mistake.ToString()));
}
Console.WriteLine($"{builder.BuiltCount} bundles built in {clock.Elapsed.TotalSeconds:0.0} s, {mistakes.Count} mistakes");
return mistakes.Count == 0 ? 0 : 1;
