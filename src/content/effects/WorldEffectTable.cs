using GameData;
using Records;

namespace ContentBuilder;

/// <summary>The table of effects, from their first lines: effect NAME id=94 with=actor hook=body_fx_node time=600 sound=20011 sized.</summary>
public sealed class WorldEffectTable(string[] files) : BundleSource("data/" + nameof(Fx), files)
{
    /// <summary>What an effect does when the one who plays it moves on.</summary>
    private enum Company
    {
        /// <summary>Stays where it began, until the action ends.</summary>
        Action = 0,

        /// <summary>Goes with the actor.</summary>
        Actor = 1,

        /// <summary>Stays where it began, to its own end.</summary>
        Nobody = 2,

        /// <summary>Begins at the hook and stays there.</summary>
        Hook = 3,
    }

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        var rows = new SortedDictionary<int, Fx>();
        foreach (var effect in files.SelectMany(file => MarkupReader.Read(folder, file)))
        {
            output.Try(() =>
            {
                var row = ReadRow(effect);
                output.Refer("sound", nameof(Audio), row.audio, effect);
                if (!rows.TryAdd(row.id, row))
                {
                    throw effect.Wrong($"the id {row.id} belongs to {Path.GetFileName(rows[row.id].path)}");
                }
            });
            WorldEffectSource.OfVariants.ForEach(name => effect.Has(name));
            output.CheckValues(effect);
        }
        output.AddTable(new TableShape(nameof(Fx)), rows.Values);
    }

    private static Fx ReadRow(Element effect) => new()
    {
        id = effect.Has("id") ? effect.Whole("id", 0) : throw effect.Wrong("an effect has a number: id=…"),
        path = AssetPaths.Effects + effect.Name,
        type1 = (int)effect.Choice("with", Company.Action),
        hook = effect.Get("hook", ""),
        time = effect.Whole("time", 0),
        audio = effect.Whole("sound", 0),
        isScaleHit = effect.Is("sized") ? 1 : 0,
    };
}
