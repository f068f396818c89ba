/*
 * Compares RecordCodec with protoc over the record types of two namespaces. Each type gives one
 * random record, which goes to protoc as text and through RecordCodec as bytes, and both ways must
 * end in the same message "All". Another test makes sure that no tag stands twice in a type, which
 * the schema relies on.
 */
using System.Text;

namespace Records.Tests;

public class EveryRecordTests
{
    [Fact]
    public void GivesEachFieldATagOfItsOwn() =>
        Assert.All(AllRecords.Of("Package").Concat(AllRecords.Of("GameData")), type =>
        {
            var tags = RecordField.Of(type).ConvertAll(field => field.Tag);
            Assert.Equal(tags.Distinct(), tags);
        });

    [Protoc.Theory]
    [InlineData("Package")]
    [InlineData("GameData")]
    public void HasTheBytesThatAnotherImplementationGivesIt(string space)
    {
        var types = AllRecords.Of(space);
        var text = new StringBuilder();
        var ours = new BinaryWriter(new MemoryStream());
        var ends = new List<long>();
        for (var i = 0; i < types.Count; i++)
        {
            var record = AllRecords.Random(types[i], new Random(2));
            ProtocScript.Write(text, "r" + i, record);
            var bytes = Encode(record);
            Assert.Equal(bytes, Encode(RecordCodec.Decode(types[i], bytes)));
            // Key of a length-delimited field of "All": tag i + 1 and wire type 2, so the first
            // record has 1 << 3 | 2 = 10.
            ours.Write7BitEncodedInt((i + 1) << 3 | 2);
            ours.Write7BitEncodedInt(bytes.Length);
            ours.Write(bytes);
            ends.Add(ours.BaseStream.Position);
        }

        var expected = Protoc.Encode(ProtocScript.Schema(types), text.ToString()).AsSpan();
        var actual = ((MemoryStream)ours.BaseStream).ToArray();
        var same = expected.CommonPrefixLength(actual);
        // The first record that ends after the common bytes holds the difference: with ends at 10
        // and 25 and 12 equal bytes, it is the second.
        Assert.True(same == actual.Length && same == expected.Length, "differs first: " + types.ElementAtOrDefault(ends.FindIndex(end => end > same)));
    }

    private static byte[] Encode(object record)
    {
        var output = new MemoryStream();
        RecordCodec.Encode(output, record);
        return output.ToArray();
    }
}
