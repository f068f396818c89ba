/*
 * Turns each flight of a markup file into a template with a CameraPath. Make goes through the
 * lines once, gathers points and calls in two lists, and then packs them into texts parted by
 * semicolons, since a component takes its values as text. Build stores the template under the
 * folder of camera paths and gives it a name.
 */
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>A file of ways that cameras fly: the points that they pass, and at which moments something happens.</summary>
public sealed class FlightSource(string file) : BundleSource("flight/" + Path.GetFileNameWithoutExtension(file), file)
{
    public const string Folder = "flights";

    public override void Build(SourceFolder folder, BundleOutput output)
    {
        foreach (var flight in MarkupReader.Read(folder, file))
        {
            output.Try(() =>
            {
                output.Add(AssetPaths.CameraPaths + flight.Name, AssetFormats.Template, Make(flight, output).Write);
                output.Name(flight.Name + AssetPaths.TemplateEnding, AssetPaths.CameraPaths + flight.Name);
            });
        }
    }

    private static ObjectTemplate Make(Element flight, BundleOutput output)
    {
        List<string> points = [];
        List<(float Time, string Name)> calls = [];
        // Below zero, so that the first point may stand at second 0.
        var last = -1f;
        foreach (var part in flight.Children)
        {
            // The first word of a line, which Element calls its name, is the time here.
            var time = float.TryParse(part.Name, NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds)
                ? seconds
                : throw part.Wrong($"'{part.Kind}' begins with its second");
            switch (part.Kind)
            {
                // Must stand before the plain "point" case, which would take every point
                // otherwise. Two points at the same second are refused too. Calls do not touch
                // "last", so they may stand anywhere between the points.
                case "point" when time <= last:
                    throw part.Wrong("points stand in the order in which they are reached");
                case "point":
                    last = time;
                    points.Add(string.Join(',', Text(time), Placement.Text(part.Triple("at", Vector3.Zero)), Placement.Text(part.Triple("look", Vector3.Zero))));
                    break;
                case "call":
                    // Skips the time. "call 2.5 101 102" makes two calls, both at 2.5.
                    foreach (var name in part.Words.Skip(1))
                    {
                        calls.Add((time, name));
                        // The name is kept as text, but must be a whole number, as it is referred
                        // to as a row of that table.
                        output.Refer("call", nameof(GameData.JuQingShiJian), int.TryParse(name, out var row) ? row : throw part.Wrong($"'{name}' is no number of a row"), part);
                    }
                    break;
                default:
                    throw part.Wrong($"a flight has points and calls, not '{part.Kind}'");
            }
            output.CheckValues(part);
        }
        if (points.Count < 2)
        {
            throw flight.Wrong("a flight has two points at least");
        }
        var path = new TemplateComponent(nameof(CameraPath));
        path.Set("points", string.Join(';', points));
        // Times and names are two lists that belong together by position. Both are sorted by time,
        // and OrderBy keeps the order of equal times, so the third time belongs to the third name.
        // Sort them alike or the pairs break.
        path.Set("eventTimes", string.Join(';', calls.OrderBy(call => call.Time).Select(call => Text(call.Time))));
        path.Set("eventNames", string.Join(';', calls.OrderBy(call => call.Time).Select(call => call.Name)));
        path.Set("nextPath", flight.Get("next", ""));
        output.CheckValues(flight);
        var node = new ObjectTemplate { Name = flight.Name };
        node.Components.AddRange([new TemplateComponent(nameof(Transform)), path, new TemplateComponent("AudioPlayer")]);
        return node;
    }

    private static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);
}
