/*
 * Writes mono samples as the bytes of a WAV file, in 16 bits or in 4. Plain converts each sample
 * by itself, while Packed cuts them into blocks of fixed size that can each be decoded from their
 * own header. PackBlock and PackSample pass on the last decoded value and the step index by
 * reference, and both must change just as a decoder's would. Wrap puts the header before either
 * kind of data.
 */
namespace ContentBuilder;

/// <summary>WAV files: plain samples, or packed to a quarter of them (IMA ADPCM) where a file would get large.</summary>
public static class WaveFile
{
    /// <summary>
    /// Four of the 512 bytes are the block's header, which holds the first sample; the other 508
    /// hold two each: 1017. Recording.Loop rounds to this number.
    /// </summary>
    public const int SamplesPerBlock = (BlockSize - 4) * 2 + 1;

    private const int BlockSize = 512;

    /// <summary>
    /// By the lower three bits of a code: small changes move one step size down, large ones up to
    /// eight up.
    /// </summary>
    private static readonly int[] StepShifts = [-1, -1, -1, -1, 2, 4, 6, 8];
    private static readonly int[] Steps =
    [
        7, 8, 9, 10, 11, 12, 13, 14, 16, 17, 19, 21, 23, 25, 28, 31, 34, 37,
        41, 45, 50, 55, 60, 66, 73, 80, 88, 97, 107, 118, 130, 143, 157, 173, 190, 209,
        230, 253, 279, 307, 337, 371, 408, 449, 494, 544, 598, 658, 724, 796, 876, 963, 1060, 1166,
        1282, 1411, 1552, 1707, 1878, 2066, 2272, 2499, 2749, 3024, 3327, 3660, 4026, 4428, 4871, 5358, 5894, 6484,
        7132, 7845, 8630, 9493, 10442, 11487, 12635, 13899, 15289, 16818, 18500, 20350, 22385, 24623, 27086, 29794, 32767,
    ];

    public static byte[] Plain(ReadOnlySpan<float> samples)
    {
        var data = new MemoryStream();
        var writer = new BinaryWriter(data);
        foreach (var sample in samples)
        {
            writer.Write(ToShort(sample));
        }
        // Format 1 is plain PCM. It needs no extra bytes, so Wrap leaves out the "fact" chunk.
        return Wrap(data.ToArray(), 1, 2, Recording.Rate * 2, 16, [], samples.Length);
    }

    public static byte[] Packed(ReadOnlySpan<float> samples)
    {
        var data = new MemoryStream();
        var writer = new BinaryWriter(data);
        // Runs on from block to block, so that a new block starts with a step that suits the
        // sound.
        var index = 0;
        for (var start = 0; start < samples.Length; start += SamplesPerBlock)
        {
            PackBlock(writer, samples[start..Math.Min(start + SamplesPerBlock, samples.Length)], ref index);
        }
        // Low bytes first: two more bytes follow, then the samples in a block, 1017 as 0xf9 0x03.
        var extra = new byte[] { 2, 0, SamplesPerBlock & 0xff, SamplesPerBlock >> 8 };
        return Wrap(data.ToArray(), 0x11, BlockSize, Recording.Rate * BlockSize / SamplesPerBlock, 4, extra, samples.Length);
    }

    /// <summary>Each sample is a step up or down from the last; the steps grow and shrink with the sound.</summary>
    private static void PackBlock(BinaryWriter writer, ReadOnlySpan<float> samples, ref int index)
    {
        // There is at least one sample, as Packed starts no block at the end of the samples.
        int last = ToShort(samples[0]);
        writer.Write((short)last);
        writer.Write((byte)index);
        writer.Write((byte)0);
        var pair = 0;
        // Goes on to the full count even if the samples end sooner, asking for the last value
        // again: each block must have its 512 bytes.
        for (var i = 1; i < SamplesPerBlock; i++)
        {
            var code = PackSample(i < samples.Length ? ToShort(samples[i]) : last, ref last, ref index);
            // The earlier sample goes into the lower four bits. The 1016 codes are an even number,
            // so none is left over.
            if (i % 2 == 1)
            {
                pair = code;
            }
            else
            {
                writer.Write((byte)(pair | code << 4));
            }
        }
    }

    /// <summary>
    /// Bit 8 is the sign, the others stand for a whole, a half and a quarter step. With step 16 and
    /// a difference of 20 the code is 4 + 1, the change 2 + 16 + 4 = 22, and the index rises by 4.
    /// </summary>
    private static int PackSample(int sample, ref int last, ref int index)
    {
        var step = Steps[index];
        var difference = sample - last;
        var code = difference < 0 ? 8 : 0;
        difference = Math.Abs(difference);
        // An eighth of a step is always added, as the decoder does, which puts the result in the
        // middle of what the code covers.
        var change = step >> 3;
        for (var bit = 4; bit > 0; bit >>= 1, step >>= 1)
        {
            if (difference >= step)
            {
                code |= bit;
                difference -= step;
                change += step;
            }
        }
        // Keeps what the decoder will have, not the true sample, so that the next difference makes
        // up for the error instead of adding to it.
        last = Math.Clamp(last + ((code & 8) != 0 ? -change : change), short.MinValue, short.MaxValue);
        index = Math.Clamp(index + StepShifts[code & 7], 0, Steps.Length - 1);
        return code;
    }

    private static byte[] Wrap(byte[] data, short format, short blockAlign, int bytesPerSecond, short bits, byte[] extra, int sampleCount)
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        var factSize = extra.Length > 0 ? 12 : 0;
        writer.Write("RIFF"u8);
        // All that follows this number: 20 bytes are "WAVE", the names and sizes of "fmt " and
        // "data"; 16 are the fixed format fields.
        writer.Write(20 + 16 + extra.Length + factSize + data.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16 + extra.Length);
        writer.Write(format);
        writer.Write((short)1);
        writer.Write(Recording.Rate);
        writer.Write(bytesPerSecond);
        writer.Write(blockAlign);
        writer.Write(bits);
        writer.Write(extra);
        if (factSize > 0)
        {
            writer.Write("fact"u8);
            writer.Write(4);
            writer.Write(sampleCount);
        }
        writer.Write("data"u8);
        writer.Write(data.Length);
        writer.Write(data);
        return file.ToArray();
    }

    /// <summary>
    /// Without the clamp a sample beyond 1 would not fit a short. -1 becomes -32767.
    /// </summary>
    private static short ToShort(float sample) => (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
}
