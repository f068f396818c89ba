using GameData;

namespace Game;

/// <summary>What people say when the role has nothing to do for them.</summary>
public partial class MainTaskManager
{
    private const uint SpeakingTime = 4000;

    /// <summary>Who hands out the tasks of the board; 0 where there is no board.</summary>
    public int ZeroTaskNpcId { get; private set; }

    /// <summary>The one whose talk covers the town; below 1 when none does.</summary>
    public int ShowTalkUINpc { get; private set; }

    /// <summary>The one who stands before the role says something.</summary>
    public void NormalTalkUI()
    {
        if (GameTables.Instance.Row<NPC>(NpcId) is not { word.Count: > 0 } row
            || NPCManager.Instance.NPCLogicList.Find(npc => npc.SceneObject.Name == $"{row.id}") is not { } actor)
        {
            return;
        }
        var height = GameTables.Instance.Row<AvatarModel>(row.model)?.height_HP ?? 0;
        BubbleDialogueManager.Instance.BubbleDialogue(
            actor.Transform, height, row.id, GameDataUtils.GetChineseContent(row.word[Random.Shared.Next(row.word.Count)]));
        TimerHeap.AddTimer(SpeakingTime, 0, () => BubbleDialogueManager.Instance.RemoveBubbleDialogue(row.id));
    }
}
