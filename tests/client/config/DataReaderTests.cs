/*
 * Checks how table rows are loaded, indexed by their first column and reported when something is
 * missing. A test adds encoded tables to the bundle fixture, starts the content and then asks the
 * static readers, which load a table when it is first needed. The small row types at the end each
 * stand for one kind of key column. Complaints gather in the fixture's error list, so the order of
 * lookups and checks on that list matters.
 */
using GameData;
using ProtoBuf;

namespace Game.Tests;

public sealed class DataReaderTests : IDisposable
{
    private readonly BundleFixture content = new();

    public void Dispose() => content.Dispose();

    [Fact]
    public void RowsAreFoundByTheirFirstColumn()
    {
        // Two rows share key 7: the lookup returns the first, while the list keeps both. The
        // largest uint shows that a key beyond the int range loads without a complaint.
        AddTable(new ByNumber { key = 7, text = "first" }, new ByNumber { key = 7, text = "second" }, new ByNumber { key = uint.MaxValue });
        AddTable(new ByText { key = "" }, new ByText { key = "a", number = 1 });
        AddTable(new ByList { key = { 1, 2 } });
        content.Start();

        Assert.Equal("first", DataReader<ByNumber>.Get(7).text);
        Assert.Equal(["first", "second", ""], DataReader<ByNumber>.DataList.Select(row => row.text));
        Assert.Equal(1, DataReader<ByText>.Get("a").number);
        Assert.False(DataReader<ByText>.Contains(""));
        Assert.Equal(2, DataReader<ByText>.DataList.Count);
        // A list cannot serve as a key, so no lookup finds the row, though it stays in DataList.
        Assert.False(DataReader<ByList>.Contains(1));
        Assert.Equal([1, 2], DataReader<ByList>.DataList.Single().key);
        Complaints.None(content.Errors);

        // A number asked of a table with text keys is reported, but a text key that is merely
        // absent gives null silently. That is why two failed lookups leave one error.
        Assert.Null(DataReader<ByText>.Get(5));
        Assert.Null(DataReader<ByText>.Get("b"));
        Assert.Equal([$"此表  {typeof(ByText).FullName} 没有包含为  key  5  对应的数据"], content.Errors);
    }

    [Fact]
    public void ATableThatCannotBeLoadedIsEmptyUntilOtherContentComes()
    {
        content.Start();
        Assert.Empty(DataReader<Late>.DataList);
        Assert.False(DataReader<Late>.Contains(1));
        Assert.Single(content.Errors, error => error == "加载 Late 失败");
        AssetBundleLoader.Instance.Restart();
        // The restart makes the reader try the file again, which brings the second error. Before
        // it, two accesses had caused only one.
        Assert.False(DataReader<Late>.Contains(1));
        Assert.Equal(2, content.Errors.Count(error => error == "加载 Late 失败"));

        DataReader<Late>.InitData([10, 200, 1]);
        Assert.StartsWith("表格数据解析错误 Late: ", content.Errors[^1]);
        Assert.Empty(DataReader<Late>.DataList);

        DataReader<Late>.InitData([]);
        Assert.Empty(DataReader<Late>.DataList);
    }

    [Fact]
    public void AnEditionHasItsOwnFileAndTheRowsOfTheBaseTable()
    {
        AddTable(new ShiJieBOSSXinXi_Cross { Id = 3 });
        content.Start();

        // The rows come from the file named after the second type but are handed out as the first,
        // which is also the type that the complaint about key 4 names.
        ShiJieBOSSXinXi row = DataReaderConverter<ShiJieBOSSXinXi, ShiJieBOSSXinXi_Cross>.Get(3);

        Assert.Equal(3, row.Id);
        Assert.Null(DataReaderConverter<ShiJieBOSSXinXi, ShiJieBOSSXinXi_Cross>.Get(4));
        Assert.Contains("GameData.ShiJieBOSSXinXi ", content.Errors.Single());
    }

    [Fact]
    public void AColumnCanBeReadByItsName()
    {
        // The @ only lets C# use a keyword as an identifier. The column's name is plain "float",
        // as the lookup below spells it.
        var row = new ActionFuse { action = "idle", @float = 0.2f };

        Assert.True(Columns<ActionFuse, float>.TryGet(row, "float", out var time));
        Assert.Equal(0.2f, time);
        Assert.False(Columns<ActionFuse, float>.TryGet(row, "action", out _));
    }

    private void AddTable<T>(params T[] rows) => content.AddText("Data/cc_" + typeof(T).Name, Tables.FileOf(rows));

    [ProtoContract]
    public class ByNumber
    {
        [ProtoMember(2, IsRequired = true)] public uint key { get; set; }
        [ProtoMember(3)] public string text { get; set; } = "";
    }

    [ProtoContract]
    public class ByText
    {
        [ProtoMember(2, IsRequired = true)] public string key { get; set; }
        [ProtoMember(3)] public int number { get; set; }
    }

    [ProtoContract]
    public class ByList
    {
        [ProtoMember(2)] public List<int> key { get; } = [];
    }

    [ProtoContract]
    public class Late
    {
        [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    }
}
