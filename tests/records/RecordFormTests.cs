/*
 * Pins down the bytes that RecordCodec writes and accepts, with expected bodies spelled as hex.
 * Encode and Bytes turn records and hex into byte arrays, so that a test can compare both
 * directions. The cases cover required and default values, unknown fields, lists, merging, broken
 * input and the log text of two records.
 */
using GameData;
using Package;

namespace Records.Tests;

public class RecordFormTests
{
    /// <summary>
    /// Each row sets a record against its whole body. A required field is written even at zero:
    /// MopUpDungeonReq with times 1 gives 08 00 for dungeonId, while times is left out because 1 is
    /// its default. MailInfo's timeoutSec starts at -1, so 0 has to be written, as A001 00. A
    /// negative int takes ten bytes, and a zero within a list is kept.
    /// </summary>
    public static TheoryData<Record, string> WireForms => new()
    {
        { new SceneStartRes(), "" },
        { new WorldLvInfoNty { worldLv = 0 }, "" },
        { new MopUpDungeonReq { times = 1 }, "08 00" },
        { new MopUpDungeonReq { dungeonId = -1, times = 2 }, "08 FFFFFFFFFFFFFFFFFF01 10 02" },
        { new ResRefineBody { curExp = -1 }, "08 01 10 00" },
        { new MailInfo { id = 5 }, "08 00 10 05 18 00" },
        { new MailInfo { timeoutSec = 0 }, "08 00 10 00 18 00 A001 00" },
        { new InstantlyAckReq(), "" },
        { new ZuoBiao { id = 1, coordinate = { 1, 0 } }, "08 01 10 01 10 00" },
        { new ChineseData { content = "中" }, "10 00 1A 03 E4B8AD" },
        { new Pos { x = 1 }, "0D 0000803F 15 00000000" },
    };

    /// <summary>
    /// ToHexString writes capitals and the comparison heeds case, so the rows need capital hex
    /// digits; their spaces only separate fields.
    /// </summary>
    [Theory]
    [MemberData(nameof(WireForms))]
    public void RequiredFieldsAreWrittenAndDefaultsLeftOut(Record record, string expected) =>
        Assert.Equal(expected.Replace(" ", ""), Convert.ToHexString(Encode(record)));

    [Fact]
    public void WhatIsNotInTheBytesKeepsItsInitialValue()
    {
        // An empty body sets nothing, so what is read here comes from the record's own initial
        // values.
        var server = RecordCodec.Decode<SceneServerInfo>(default);
        Assert.Equal(("server", "", null), (server.serverName, server.host2, server.host));
        Assert.Equal(-1, RecordCodec.Decode<MailInfo>(default).timeoutSec);
        Assert.Empty(RecordCodec.Decode<MailInfo>(default).receivers);
    }

    [Fact]
    public void UnknownFieldsAreKeptAndWrittenBehindOurs()
    {
        // 52 is field 10 with a length, which this record lacks; its two bytes come before
        // dungeonId here and behind it when written again.
        var record = RecordCodec.Decode<MopUpDungeonReq>(Bytes("52 02 4142 08 07"));

        Assert.Equal(7, record.dungeonId);
        Assert.Equal(Bytes("08 07 52 02 4142"), Encode(record));
        Assert.Null(new MopUpDungeonReq().GetExtensionObject(false));
    }

    [Fact]
    public void UnknownFieldsCostNoMoreThanTheirSize()
    {
        // 200,000 unknown fields of two bytes make 400,000 bytes. Copying all earlier ones for
        // each new field would allocate about 40 GB, far over the limit of 100 MB.
        byte[] fields = [.. Enumerable.Repeat(Bytes("50 01"), 200_000).SelectMany(static field => field)];
        var before = GC.GetAllocatedBytesForCurrentThread();
        var record = RecordCodec.Decode<MopUpDungeonReq>(fields);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000_000);
        // The first two bytes are the required dungeonId, 08 00, which the input didn't have.
        Assert.Equal(fields, Encode(record)[2..]);
    }

    [Fact]
    public void ListsComePackedOrNotAndWhatComesTwiceIsReplacedOrMerged()
    {
        // The same list comes first with a tag before each number, then as one packed block of two
        // bytes. A byte array that comes twice isn't joined: the later one stands.
        Assert.Equal([2, 3], RecordCodec.Decode<ZuoBiao>(Bytes("10 02 10 03")).coordinate);
        Assert.Equal([2, 3], RecordCodec.Decode<ZuoBiao>(Bytes("12 02 0203")).coordinate);
        Assert.Equal([2], RecordCodec.Decode<InstantlyAckReq>(Bytes("0A 01 01 0A 01 02")).argBuf);

        // Field 2 comes twice, with only x in the first part and only y in the second. The parts
        // merge into (1, 2), while the plain number objId takes its last value.
        var move = RecordCodec.Decode<MapMoveInfo>(Bytes("08 01 12 05 0D 0000803F 08 02 12 05 15 00000040"));
        Assert.Equal((2, 1, 2), (move.objId, move.toPos.x, move.toPos.y));
    }

    [Theory]
    [InlineData("a number that the enumeration lacks", typeof(FightingChangedNty), "18 09")]
    [InlineData("the same in a list", typeof(MemberInfo), "30 63")]
    [InlineData("a text where a number belongs", typeof(FightingChangedNty), "0A 01 01")]
    [InlineData("a number cut short", typeof(FightingChangedNty), "08 80")]
    [InlineData("a text longer than the body", typeof(ChineseData), "1A 05 4142")]
    [InlineData("a part that ends within a text of 2 GB", typeof(ChineseData_ARRAY), "0A 01 1A FFFFFFFF07 41")]
    [InlineData("an unknown field of 2 GB", typeof(ChineseData), "AA01 FFFFFFFF07 01")]
    [InlineData("a record of negative length", typeof(RoleAttrChangedNty), "12 FFFFFFFFFFFFFFFFFF01")]
    [InlineData("an end without a beginning", typeof(ChineseData), "0C")]
    public void BadBytesAreRefused(string _, Type type, string body)
    {
        // The same bytes are decoded before and after Compile, because compiling a type mustn't
        // change what it refuses or the kind of exception.
        Assert.Throws<InvalidDataException>(() => RecordCodec.Decode(type, Bytes(body)));
        RecordCodec.Compile(type);
        Assert.Throws<InvalidDataException>(() => RecordCodec.Decode(type, Bytes(body)));
    }

    [Fact]
    public void WhatAPeerSendsHasItsRequiredParts()
    {
        var talk = new TalkMsg { content = new ArticleContent() };
        RecordCodec.DecodeWhole(typeof(ChatNotify), Encode(new ChatNotify { msgs = { talk } })); // the world speaks without a sender
        // The second message lacks its content. DecodeWhole must name the record and the field,
        // while plain Decode below takes the same bytes and passes by not throwing.
        var incomplete = Encode(new ChatNotify { msgs = { talk, new TalkMsg() } });
        Assert.Contains("TalkMsg without content", Assert.Throws<InvalidDataException>(() => RecordCodec.DecodeWhole(typeof(ChatNotify), incomplete)).Message);
        RecordCodec.Decode<ChatNotify>(incomplete);
    }

    [Fact]
    public void NestingWithoutEndIsRefused()
    {
        // 5B opens a group of field 11, so this is eight million groups, each within the last and
        // none closed. A reader that recursed without a limit would overflow the stack, which ends
        // the process instead of throwing.
        var groups = new byte[8_000_000];
        Array.Fill(groups, (byte)0x5B);
        Assert.Throws<InvalidDataException>(() => RecordCodec.Decode<ChineseData>(groups));
    }

    [Fact]
    public void PositionsAndDamageReportsHaveATextForTheLog()
    {
        // The text shows x and z times 100, so 1.5 becomes 150 and -2.25 becomes -225; the height
        // 7 is dropped.
        var position = Pos.FromScenePos(new System.Numerics.Vector3(1.5f, 7, -2.25f));
        Assert.Equal("(150, -225) ", position.ToString());

        var report = new ClientDrvBattleBuffDmgReportReq
        {
            fromId = 1,
            toId = 2,
            buffId = 3,
            realId = 4,
            toBuffInfos = { new ClientDrvBuffInfo { buffId = 5, casterId = 6, skillId = 7 } },
            vertifyInfo = new BattleVertifyInfo { randIndex = { 3, 7 }, casterHp = 500, testStr = "13_a" },
        };
        // Members left unset are printed too: an empty list as a pair of braces, calcTargetVp as
        // False and targetHp as 0.
        Assert.Equal(
            "ClientDrvBattleBuffDmgReportReq: \n{\n\tfromId: 1\n\ttoId: 2\n\tbuffId: 3\n\trealId: 4\n"
            + "\tfromBuffInfos: \n\t{\n\t}\n\ttoBuffInfos: \n\t{\n\t\t[buffID: 5 casterID: 6 skillID: 7] \n\t}\n"
            + "\tcalcTargetVp: False\n\tvertifyInfo: [randIndex:(3,7) casterHp: 500 targetHp: 0 testStr: 13_a]\n}\n",
            report.ToString());
    }

    private static byte[] Encode(Record record)
    {
        var output = new MemoryStream();
        RecordCodec.Encode(output, record);
        return output.ToArray();
    }

    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
}
