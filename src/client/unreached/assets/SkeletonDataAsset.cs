using System.Collections;

namespace Game;

/// <summary>A 2D effect whose file is read when it is first wanted, over eight frames, so that none of them is long.</summary>
public class SkeletonDataAsset : EngineObject
{
    public TextAsset? SkeletonFile { get; set; }

    public SkeletalEffect? SkeletonData { get; private set; }

    /// <summary>A routine that has started the reading with its first step. Without a result the callback is not called.</summary>
    public IEnumerator GetSkeletonDataAsync(bool quiet, Action<SkeletalEffect>? finishCallback)
    {
        if (!SkeletonFile)
        {
            SkeletonData = null;
            Complain(quiet, "Skeleton JSON file not set for SkeletonData asset: " + Name);
            yield break;
        }
        if (SkeletonData)
        {
            finishCallback?.Invoke(SkeletonData);
            yield break;
        }
        var reader = new BinaryReader(new MemoryStream(SkeletonFile.Bytes));
        XTaskManager.instance.StartTask(ReadSkeletonDataAsync(reader, quiet, data =>
        {
            if (this)
            {
                SkeletonData = data;
                finishCallback?.Invoke(data);
            }
        }), null);
    }

    private IEnumerator ReadSkeletonDataAsync(BinaryReader reader, bool quiet, Action<SkeletalEffect> finishCallback)
    {
        for (var steps = SkeletalEffect.ReadSteps(reader, finishCallback); TryStep(steps, quiet);)
        {
            yield return null;
        }
    }

    private bool TryStep(IEnumerator steps, bool quiet)
    {
        try
        {
            return steps.MoveNext();
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            Complain(quiet, $"Error reading skeleton JSON file for SkeletonData asset: {Name}\n{e.Message}\n{e.StackTrace}");
            return false;
        }
    }

    private static void Complain(bool quiet, string text)
    {
        if (!quiet)
        {
            Log.Error(text);
        }
    }
}
