using GameData;
using Records;

namespace ContentBuilder;

/// <summary>
/// What players pay for step by step. Each step has to bring more of something than the one before it: small numbers are easily
/// rounded to the same.
/// </summary>
public static class Upgrades
{
    private static readonly Dictionary<string, Way> Ways = new[]
    {
        Way.Of<MagicInfo>(static row => (row.id, row.lv), static row => (row.id, row.lv + 1), static (row, _) => Pair(row.attrType, row.attrValue)),
        Way.Of<MagicStone>(static row => row.id, static row => row.composeId, static (row, _) => Pair(row.attrType, row.attrValue)),
        Way.Of<MountSoulLv>(static row => row.lv, static row => row.lv + 1, static (row, _) => Pair(row.attrType, row.attrValue)),
        Way.Of<BaoShiShengJi>(static row => row.id, static row => row.afterId, static (row, sets) => sets(row.propertyType)),
        Way.Of<SShenBingDengJi>(static row => (row.id, row.level), static row => (row.id, row.level + 1), static (row, sets) => sets(row.attrID)),
        Way.Of<YuanSuShuXing>(
            static row => (row.type, row.subType, row.lv), static row => (row.type, row.subType, row.lv + 1), static (row, sets) => sets(row.attributeTemplateID)),
        Way.Of<wingLv>(static row => (row.id, row.lv), static row => (row.id, row.nextLv), static (row, sets) => sets(row.templateId)),
        Way.Of<LegionSkill>(static row => (row.id, row.level), static row => (row.id, row.level + 1), static (row, sets) => sets(row.attrs)),
        Way.Of<ZuoQiDengJie>(
            static row => (row.type, row.quality), static row => (row.type, row.quality + 1), static (row, sets) => [.. sets(row.qualityid), .. sets(row.growid)]),
    }.ToDictionary(static way => way.Table);

    public static bool Has(string table) => Ways.ContainsKey(table);

    /// <param name="sets">of attributes, which some rows name instead of having their own</param>
    public static IEnumerable<(TableLine Line, string Text)> FindMistakes(string table, IReadOnlyList<(object Row, TableLine Line)> rows, IEnumerable<Attrs> sets)
    {
        var way = Ways[table];
        var known = sets.DistinctBy(static set => set.id).ToDictionary(static set => set.id, static set => Pair(set.attrs, set.values));
        var before = rows.Select(static found => found.Row).Where(row => !way.Next(row).Equals(way.Step(row))).GroupBy(way.Next).ToDictionary(static same => same.Key, static same => same.First());
        foreach (var (row, line) in rows)
        {
            var last = before.GetValueOrDefault(way.Step(row));
            var (old, now) = (last == null ? [] : Sum(last), Sum(row));
            var isForLooks = last == null && now.Count == 0;
            if (!isForLooks && now.All(gain => gain.Value <= old.GetValueOrDefault(gain.Key)))
            {
                yield return (line, $"step {way.Step(row)} brings no more than {(last == null ? "nothing" : $"step {way.Step(last)}")}");
            }
        }

        Dictionary<int, int> Sum(object row) => way.Gains(row, id => known.GetValueOrDefault(id, []))
            .GroupBy(static gain => gain.Attribute, static gain => gain.Amount).ToDictionary(static gain => gain.Key, static gain => gain.Sum());
    }

    private static List<(int Attribute, int Amount)> Pair(List<int> attributes, List<int> amounts) => [.. attributes.Zip(amounts)];

    /// <summary>The rows of a table as steps.</summary>
    /// <param name="Step">what the row is called</param>
    /// <param name="Next">what its player has after it; the last one may lead to itself</param>
    /// <param name="Gains">given a look at the sets of attributes</param>
    private sealed record Way(
        string Table, Func<object, object> Step, Func<object, object> Next, Func<object, Func<int, List<(int Attribute, int Amount)>>, List<(int Attribute, int Amount)>> Gains)
    {
        public static Way Of<T>(
            Func<T, object> step, Func<T, object> next, Func<T, Func<int, List<(int Attribute, int Amount)>>, List<(int Attribute, int Amount)>> gains) =>
            new(typeof(T).Name, row => step((T)row), row => next((T)row), (row, sets) => gains((T)row, sets));
    }
}
