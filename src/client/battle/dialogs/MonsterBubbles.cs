using GameData;

namespace Game;

/// <summary>
/// The words over monsters, one at a time for each. Who gets something new to say ends what it is saying; the new words come
/// after those that wait already.
/// </summary>
public class MonsterBubbles
{
    private readonly Dictionary<long, Speaker> speakers = [];

    /// <param name="Delay">milliseconds before it is shown</param>
    /// <param name="Time">milliseconds that it stays</param>
    public readonly record struct Line(string Text, int Delay, int Time);

    public void Add(EntityMonster monster, Line line)
    {
        if (monster.Actor is not { FixTransform: var root })
        {
            return;
        }
        if (!speakers.TryGetValue(monster.ID, out var speaker))
        {
            speakers[monster.ID] = speaker = new Speaker(monster.ID, root, DataReader<AvatarModel>.Get(monster.FixModelID)?.height_HP ?? 0);
        }
        speaker.Add(line);
    }

    public void Clear()
    {
        foreach (var speaker in speakers.Values)
        {
            speaker.Stop();
        }
        speakers.Clear();
    }

    private sealed class Speaker(long id, Transform root, float height)
    {
        private readonly Queue<Line> waiting = new();

        /// <summary>Runs while it speaks, or is about to.</summary>
        private uint timer;

        public void Add(Line line)
        {
            waiting.Enqueue(line);
            Next();
        }

        public void Stop()
        {
            TimerHeap.DelTimer(timer);
            BubbleDialogueManager.Instance.RemoveBubbleDialogue(id);
        }

        private void Next()
        {
            Stop();
            if (waiting.TryDequeue(out var line))
            {
                timer = TimerHeap.AddTimer((uint)line.Delay, 0, () => Say(line));
            }
        }

        private void Say(Line line)
        {
            if (root)
            {
                BubbleDialogueManager.Instance.BubbleDialogue(root, height, id, line.Text);
                timer = TimerHeap.AddTimer((uint)line.Time, 0, Next);
            }
        }
    }
}
