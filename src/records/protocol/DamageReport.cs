using System.Text;

namespace Package;

/// <summary>The text of a damage report in the log: an item a line, the buffs one by one.</summary>
internal static class DamageReport
{
    public static string TextOf(string report, params (string Name, object Value)[] items)
    {
        var text = new StringBuilder($"{report}: \n{{\n");
        foreach (var (name, value) in items)
        {
            if (value is List<ClientDrvBuffInfo> buffs)
            {
                text.Append($"\t{name}: \n\t{{\n");
                buffs.ForEach(buff => text.Append($"\t\t{buff}\n"));
                text.Append("\t}\n");
            }
            else
            {
                text.Append($"\t{name}: {value}\n");
            }
        }
        return text.Append("}\n").ToString();
    }
}
