/*
 * Checks that a binary patch turns an old file into a new one, and that a damaged patch leaves
 * everything as it was. Each test gets its own temporary folder, in which the constructor writes
 * the old file and a new file with known text. Apply writes the patch beside them and runs it, so
 * three files are there afterwards.
 */
namespace Game.Tests;

public sealed class BinaryPatchTests : IDisposable
{
    /// <summary>Keeps 3000 bytes with one changed, adds 32 new ones, leaves out 2000 and keeps 5000.</summary>
    private static readonly byte[] Patch = Convert.FromBase64String(
        "QlNESUZGNDBAAAAAAAAAAC8AAAAAAAAAYB8AAAAAAABCWmg5MUFZJlNZVP+ZWgAAEPBKeJhIAECAQEAAQEAAIAAxTAABCNDR6R+qKdJZd2YsUV7t"
        + "w+LuSKcKEgqf8ytAQlpoOTFBWSZTWTyhxTQAAABCAMEAQAAACiAAMM0AijHxVsBALhdyRThQkDyhxTRCWmg5MUFZJlNZACE4aQAADBGAQAAi45yA"
        + "IAAhqeppoZP1QgGgCLBPiL8pxoodbB7zKhP4u5IpwoSAAQnDSA==");

    private readonly string folder = Directory.CreateTempSubdirectory("patch").FullName;

    public BinaryPatchTests()
    {
        File.WriteAllBytes(Old, Enumerable.Range(0, 10_000).Select(i => (byte)(i % 200)).ToArray());
        // The target exists beforehand, so a good patch has to replace it, and a bad one can be
        // seen to have left it alone.
        File.WriteAllText(New, "what was there");
    }

    private string Old => Path.Combine(folder, "old");

    private string New => Path.Combine(folder, "new");

    public void Dispose() => Directory.Delete(folder, true);

    [Fact]
    public void TurnsTheOldFileIntoTheNewOne()
    {
        Apply(Patch);
        // 3000 kept, 32 added and 5000 kept make 8032; the 2000 left out complete the 10000 of the
        // old file.
        Assert.Equal(8032, new FileInfo(New).Length);
    }

    /// <summary>
    /// Three patches are cut short at different places and five have a single byte changed, so
    /// reading fails at different stages.
    /// </summary>
    public static TheoryData<byte[]> Damaged =>
    [
        Patch[..20],
        Patch[..100],
        Patch[..^20],
        Changed(0, (byte)'X'),
        Changed(15, 0x80),
        Changed(25, 0x01),
        Changed(60, 0xff),
        Changed(190, 0xff),
    ];

    [Theory]
    [MemberData(nameof(Damaged))]
    public void DamagedPatchChangesNothing(byte[] patch)
    {
        // The type of the exception depends on where the damage is met, so any will do.
        Assert.ThrowsAny<Exception>(() => Apply(patch));
        Assert.Equal("what was there", File.ReadAllText(New));
        // Old, new and patch: a half-written result must not stay behind in the folder.
        Assert.Equal(3, Directory.GetFiles(folder).Length);
    }

    private static byte[] Changed(int position, byte value)
    {
        // Works on a copy, because Patch is static and shared by all cases.
        var patch = Patch.ToArray();
        patch[position] = value;
        return patch;
    }

    private void Apply(byte[] patch)
    {
        var path = Path.Combine(folder, "patch");
        File.WriteAllBytes(path, patch);
        BinaryPatch.Apply(Old, path, New, "947200c1eb95dc1d25c99135ac34115b");
    }
}
