namespace Records.Tests;

public sealed class TableFileTests
{
    [Fact]
    public void RecipesRepeatLinesAndWriteLists()
    {
        var mistakes = new List<string>();
        var tables = TableFile.Read("Attrs.txt", ["id | values", "for part=1..2", "let first = part*10", "{first} | [lv=1..3 {lv}:{first*lv}]"], (_, text) => mistakes.Add(text));
        Complaints.None(mistakes);
        Assert.Equal(["id | values", "10 | 1:10,2:20,3:30", "20 | 1:20,2:40,3:60"], tables["Attrs"].Select(line => line.Text));
    }
}
