using GameData;

namespace Game;

/// <summary>When those speak who come with the waves of a fight. Their rows name texts and times by occasion.</summary>
public partial class BubbleDialogueManager
{
    /// <summary>The occasion of the first wave is one above it.</summary>
    private const int BeforeWaves = 20;

    /// <summary>Lets all speak who are there.</summary>
    /// <param name="bubbleType">a <see cref="BubbleType"/></param>
    /// <param name="arg">the wave that is over, counted from 1</param>
    public void BubbleDialogueTrigger(int bubbleType, int arg)
    {
        foreach (var (uuid, row) in LocalInstanceHandler.Instance.GetCurrentNPCList())
        {
            switch (bubbleType)
            {
                case BubbleType.MonsterRefreshTime when row.refreshBatch.Contains(arg + 1):
                    BubbleDialogueByuuid(uuid, row, BeforeWaves + arg + 1);
                    break;
                case BubbleType.TargetMonsterBorn or BubbleType.TargetMonsterSkill:
                    BubbleDialogueByuuid(uuid, row, bubbleType);
                    break;
            }
        }
    }

    public void BubbleDialogueTriggerNPCBorn(MonsterRefresh dataMR, long uuid) => BubbleDialogueByuuid(uuid, dataMR, BubbleType.NPCBorn);

    private void BubbleDialogueByuuid(long uuid, MonsterRefresh dataMR, int bubbleType2Key)
    {
        var contents = ReadNumbers(dataMR.dialogueNpc.Find(pair => pair.key == bubbleType2Key)?.value);
        var times = ReadNumbers(dataMR.dialogueLastTime.Find(pair => pair.key == bubbleType2Key)?.value);
        if (contents.Count > 0
            && times.Count > 0
            && EntityWorld.Instance.GetEntityByID(uuid) is { IsEntityMonsterType: true, Actor: { } actor } monster
            && DataReader<AvatarModel>.Get(monster.FixModelID) is { } model
            && AddBubbleDialogue(actor.FixTransform, model.height_HP, uuid))
        {
            SetContentsBySequence(uuid, contents, times, 0);
        }
    }

    private static List<int> ReadNumbers(string? text) =>
        string.IsNullOrEmpty(text) ? [] : [.. text.Split(',').Select(int.Parse)];
}

/// <summary>Occasions on which somebody speaks in a fight.</summary>
public static class BubbleType
{
    public const int NPCBorn = 1;
    public const int MonsterRefreshTime = 2;

    /// <summary>An elite or a boss has come.</summary>
    public const int TargetMonsterBorn = 3;

    /// <summary>One of them uses a skill.</summary>
    public const int TargetMonsterSkill = 4;
}
