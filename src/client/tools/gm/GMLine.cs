using System.Globalization;
using System.Text;

namespace Game;

/// <summary>What stands behind the word of a command, and where its answer goes.</summary>
public sealed class GMLine(string rest, StringBuilder output)
{
    /// <summary>As typed; names of assets need it so.</summary>
    public string Rest { get; } = rest.Trim();

    public string[] Words { get; } = rest.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public StringBuilder Output => output;

    public int Number(int index, int? otherwise = null) =>
        index >= Words.Length && otherwise is { } value ? value : int.Parse(Words[index], CultureInfo.InvariantCulture);

    public long Id(int index) => long.Parse(Words[index], CultureInfo.InvariantCulture);

    public float Decimal(int index) => float.Parse(Words[index], CultureInfo.InvariantCulture);

    /// <summary>Anything but on and off does nothing.</summary>
    public void Switch(Action<bool> set)
    {
        if (Rest.ToLowerInvariant() is var word and ("on" or "off"))
        {
            set(word == "on");
        }
    }

    /// <summary>The same for a switch that stands behind a name: 01on.</summary>
    public void SwitchBehind(string name, Action<bool> set)
    {
        if (Rest.StartsWith(name + "on", StringComparison.OrdinalIgnoreCase) || Rest.StartsWith(name + "off", StringComparison.OrdinalIgnoreCase))
        {
            set(Rest[name.Length + 1] is 'n' or 'N');
        }
    }
}
