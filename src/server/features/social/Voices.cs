using System.Globalization;
using System.Security.Cryptography;

namespace Practice;

/// <summary>Keeps the latest voice messages, for those who want to hear them. Only who has got a message knows its number.</summary>
public sealed class Voices : IFeature
{
    private const int MostKept = 100;
    private const int MostBytes = 500_000;
    private const int LongestVoice = 60; // seconds

    private readonly Dictionary<long, byte[]> kept = [];
    private readonly Queue<long> oldest = [];

    public void Register(Answers on) => on.Request<GetVideoReq, GetVideoRes>((_, ask) => new GetVideoRes
    {
        videoUId = ask.videoUId,
        videoData = kept.GetValueOrDefault(ask.videoUId) ?? throw new Refusal(Status.NOT_FOUND),
    });

    /// <summary>What stands in the message in place of the voice.</summary>
    internal DetailInfo Keep(DetailInfo voice)
    {
        if (voice.audio is not { Length: > 0 and <= MostBytes }
            || !int.TryParse(voice.label, CultureInfo.InvariantCulture, out int seconds) || seconds is < 1 or > LongestVoice)
        {
            throw new Refusal(Status.INVALID_PARAMS);
        }

        if (oldest.Count == MostKept)
        {
            kept.Remove(oldest.Dequeue());
        }
        long id = BitConverter.ToInt64(RandomNumberGenerator.GetBytes(sizeof(long))) & long.MaxValue;
        kept.Add(id, voice.audio);
        oldest.Enqueue(id);
        return new DetailInfo { type = DetailType.DT.Audio, id = id, label = seconds.ToString(CultureInfo.InvariantCulture) };
    }
}
