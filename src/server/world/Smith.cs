namespace Practice;

/// <summary>Makes pieces of equipment. What is left to chance lies between half and the whole of what an attribute can be.</summary>
public sealed class Smith(PracticeServer server)
{
    private static readonly float[] Shares = [0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1];

    /// <summary>How often each share is rolled.</summary>
    private static readonly int[] Weights = [30, 25, 20, 13, 8, 4];

    /// <summary>How often a great piece has none, one, two or three attributes that are as good as they can be.</summary>
    private static readonly int[] Best = [30, 30, 30, 10];

    /// <param name="fewestBest">attributes that are as good as they can be</param>
    public EquipSimpleInfo Make(zZhuangBeiPeiZhiBiao row, long id, int fewestBest = 0)
    {
        var piece = new EquipSimpleInfo { equipId = id, cfgId = row.id };
        var item = server.Content.Row<Items>(row.id);
        int topGrade = Math.Max(fewestBest, item?.gogok ?? 0);
        if (item?.color >= StorageRules.Orange)
        {
            topGrade = Math.Max(topGrade, server.Random.Draw(Best));
        }
        int count = Math.Min(RollCount(row), ExcellentAttributes.Pool(server.Content, row, row.occupation).Count);
        while (piece.excellentAttrs.Count < count)
        {
            piece.excellentAttrs.Add(Roll(row, piece.excellentAttrs, piece.excellentAttrs.Count < topGrade));
        }
        return piece;
    }

    /// <param name="others">what the piece has besides</param>
    /// <param name="isTop">as good as it can be</param>
    public ExcellentAttr Roll(zZhuangBeiPeiZhiBiao row, IReadOnlyCollection<ExcellentAttr> others, bool isTop = false)
    {
        var pool = ExcellentAttributes.Pool(server.Content, row, row.occupation).FindAll(id => others.All(other => other.attrId != id));
        int attribute = server.Random.Draw(pool, id => server.Content.Row<XXiLianShuXingKu>(id)!.weight);
        float share = isTop ? 1 : Shares[server.Random.Draw(Weights)];
        return new ExcellentAttr
        {
            attrId = attribute,
            value = ExcellentAttributes.Value(server.Content, row, row.occupation, attribute, share),
            color = share,
        };
    }

    /// <summary>The quality says how likely each number of attributes is, from none on.</summary>
    private int RollCount(zZhuangBeiPeiZhiBiao row) =>
        server.Content.Row<XPinZhiXiShu>(row.quality) is { numProbability.Count: > 0 } quality ? server.Random.Draw(quality.numProbability) : 0;
}
