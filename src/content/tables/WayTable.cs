using GameData;
using Records;

namespace ContentBuilder;

/// <summary>The ways to things. Where the fights of a way never bring what it leads to, the thing's line is a mistake.</summary>
/// <param name="files">those with rows of any of <see cref="Needed"/></param>
public sealed class WayTable(IEnumerable<string> files) : TableSource(nameof(DLuJingShuXing), files)
{
    public static readonly string[] Needed =
        [nameof(DLuJingShuXing), nameof(Items), nameof(ZhuXianPeiZhi), nameof(JingYingFuBenPeiZhi), nameof(DiaoLuo), nameof(Zu)];

    private const int Stage = 0;
    private const int Elites = 17;
    private const int OfGroup = 2;

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        base.Build(folder, output);
        var tables = Files.SelectMany(file => TableFile.Read(file, folder.ReadLines(file), static (_, _) => { })).ToLookup(found => found.Key, found => found.Value);
        var stages = RowsOf<ZhuXianPeiZhi>(tables).ToDictionary(stage => stage.Row.id.ToString(), stage => stage.Row.ruleId);
        var elites = RowsOf<JingYingFuBenPeiZhi>(tables).SelectMany(elite => elite.Row.normalDrop).ToHashSet();
        var ways = RowsOf<DLuJingShuXing>(tables).ToDictionary(way => way.Row.id, way => way.Row);
        var groups = RowsOf<Zu>(tables).ToLookup(choice => choice.Row.groupId, choice => choice.Row.itemId);
        var drops = RowsOf<DiaoLuo>(tables)
            .SelectMany(drop => (drop.Row.dropType == OfGroup ? groups[drop.Row.goodsId] : [drop.Row.goodsId]).Select(item => (drop.Row.ruleId, item)))
            .ToHashSet();
        foreach (var (item, line) in RowsOf<Items>(tables))
        {
            foreach (var way in item.getWay.Select(ways.GetValueOrDefault).OfType<DLuJingShuXing>().Where(way => !CanBring(way, item.id)))
            {
                output.Try(() => throw new MistakeException(line.File, line.Number, $"getWay: {way.name} ({way.id}) never brings {item.id}"));
            }
        }

        bool CanBring(DLuJingShuXing way, int item) => way.type switch
        {
            Stage => stages.TryGetValue(way.invokeParam, out var rule) && drops.Contains((rule, item)),
            Elites => elites.Any(rule => drops.Contains((rule, item))),
            _ => true,
        };
    }

    /// <summary>What can't be read is reported where its own table is built.</summary>
    private static List<(T Row, TableLine Line)> RowsOf<T>(ILookup<string, List<TableLine>> tables) =>
        [.. TableText.ReadWithLines(new TableShape(typeof(T).Name), tables[typeof(T).Name].SelectMany(static lines => lines), static (_, _) => { })
            .Select(static found => ((T)found.Row, found.Line))];
}
