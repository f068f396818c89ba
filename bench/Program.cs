// Maps each bench's name to the action that runs it and starts the one named by the first
// argument. For "boss" and "fight", the word "drawn" anywhere among the arguments becomes a true
// flag; "gallery" takes its file from the second argument.
var benches = new Dictionary<string, Action>
{
    ["assets"] = AssetBench.Run,
    ["binding"] = BindingBench.Run,
    ["bodies"] = BodyBench.Run,
    ["boss"] = () => BossBench.Run(args.Contains("drawn")),
    ["core"] = CoreBench.Run,
    ["fight"] = () => FightBench.Run(args.Contains("drawn")),
    ["figures"] = FigureBench.Run,
    ["gallery"] = () => Gallery.Run(args.ElementAtOrDefault(1) ?? "gallery.png"),
    ["growth"] = GrowthBench.Run,
    ["interface"] = InterfaceBench.Run,
    ["list"] = ListBench.Run,
    ["net"] = NetworkBench.Run,
    ["people"] = PeopleBench.Run,
    ["quality"] = QualityBench.Run,
    ["records"] = RecordBench.Run,
    ["scene"] = SceneBench.Run,
    ["start"] = StartBench.Run,
    ["teams"] = TeamFightBench.Run,
    ["town"] = TownBench.Run,
    ["unzip"] = UnzipPackage.Run,
};

// A missing or unknown name ends in the list of keys, not in an exception.
if (benches.TryGetValue(args.FirstOrDefault() ?? "", out var run))
{
    run();
}
else
{
    Console.WriteLine("usage: " + string.Join(" | ", benches.Keys));
}
