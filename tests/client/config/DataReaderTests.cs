using GameData;
using ProtoBuf;

namespace Game.Tests;

public sealed class DataReaderTests : IDisposable
{
    private readonly LogRecorder log = new();
    private readonly Dictionary<string, byte[]> files = [];
    private readonly List<string> held = [];

    public DataReaderTests()
    {
        TableFiles.Load = name =>
        {
            held.Add(name);
            return files.TryGetValue(name, out var bytes) ? new TextAsset(bytes) : null;
        };
        TableFiles.Unload = name => held.Remove(name);
    }

    public void Dispose()
    {
        TableFiles.Load = static _ => null;
        TableFiles.Unload = static _ => { };
        log.Dispose();
    }

    [Fact]
    public void RowsAreFoundByTheirFirstColumn()
    {
        files["Data/cc_ByNumber"] = Tables.FileOf(new ByNumber { key = 7, text = "first" }, new ByNumber { key = 7, text = "second" }, new ByNumber { key = uint.MaxValue });
        files["Data/cc_ByText"] = Tables.FileOf(new ByText { key = "" }, new ByText { key = "a", number = 1 });
        files["Data/cc_ByList"] = Tables.FileOf(new ByList { key = { 1, 2 } });

        Assert.Equal("first", DataReader<ByNumber>.Get(7).text);
        Assert.Equal(["first", "second", ""], DataReader<ByNumber>.DataList.Select(row => row.text));
        Assert.Equal(1, DataReader<ByText>.Get("a").number);
        Assert.False(DataReader<ByText>.Contains(""));
        Assert.Equal(2, DataReader<ByText>.DataList.Count);
        Assert.False(DataReader<ByList>.Contains(1));
        Assert.Equal([1, 2], DataReader<ByList>.DataList.Single().key);
        Assert.Empty(held);
        Assert.Empty(log.Errors);

        Assert.Null(DataReader<ByText>.Get(5));
        Assert.Null(DataReader<ByText>.Get("b"));
        Assert.Equal([$"此表  {typeof(ByText).FullName} 没有包含为  key  5  对应的数据"], log.Errors);
    }

    [Fact]
    public void ATableThatCannotBeLoadedIsTriedAgain()
    {
        Assert.Null(DataReader<Late>.DataList);
        Assert.False(DataReader<Late>.Contains(1));
        Assert.Equal(["加载 Late 失败", "加载 Late 失败"], log.Errors);

        files["Data/cc_Late"] = [10, 200, 1];
        Assert.Null(DataReader<Late>.DataList);
        Assert.StartsWith("表格数据解析错误 Late: ", log.Errors[^1]);

        files["Data/cc_Late"] = [];
        Assert.Empty(DataReader<Late>.DataList);
    }

    [Fact]
    public void AnEditionHasItsOwnFileAndTheRowsOfTheBaseTable()
    {
        files["Data/cc_ShiJieBOSSXinXi_Cross"] = Tables.FileOf(new ShiJieBOSSXinXi_Cross { Id = 3 });

        ShiJieBOSSXinXi row = DataReaderConverter<ShiJieBOSSXinXi, ShiJieBOSSXinXi_Cross>.Get(3);

        Assert.Equal(3, row.Id);
        Assert.Null(DataReaderConverter<ShiJieBOSSXinXi, ShiJieBOSSXinXi_Cross>.Get(4));
        Assert.Contains("GameData.ShiJieBOSSXinXi ", log.Errors.Single());
    }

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
