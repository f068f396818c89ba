using GameData;
using Package;
using Rules;

namespace Practice;

/// <summary>Makes pieces of equipment. What is left to chance lies between half and the whole of what an attribute can be.</summary>
public sealed class Smith(PracticeServer server)
{
    private static readonly float[] Shares = [0.5f, 0.6f, 0.7f, 0.8f, 0.9f, 1];

    /// <summary>How often each share is rolled.</summary>
    private static readonly int[] Weights = [30, 25, 20, 13, 8, 4];

    public EquipSimpleInfo Make(zZhuangBeiPeiZhiBiao row, long id)
    {
        var piece = new EquipSimpleInfo { equipId = id, cfgId = row.id };
        var pool = ExcellentAttributes.Pool(server.Content, row, row.occupation);
        int topGrade = server.Content.Row<Items>(row.id)?.gogok ?? 0;
        for (int left = Math.Min(RollCount(row), pool.Count); left > 0; left--)
        {
            int attribute = server.Random.Draw(pool, id => server.Content.Row<XXiLianShuXingKu>(id)!.weight);
            pool.Remove(attribute);
            float share = piece.excellentAttrs.Count < topGrade ? 1 : Shares[server.Random.Draw(Weights)];
            piece.excellentAttrs.Add(new ExcellentAttr
            {
                attrId = attribute,
                value = ExcellentAttributes.Value(server.Content, row, row.occupation, attribute, share),
                color = share,
            });
        }
        return piece;
    }

    /// <summary>The quality says how likely each number of attributes is, from none on.</summary>
    private int RollCount(zZhuangBeiPeiZhiBiao row) =>
        server.Content.Row<XPinZhiXiShu>(row.quality) is { numProbability.Count: > 0 } quality ? server.Random.Draw(quality.numProbability) : 0;
}
