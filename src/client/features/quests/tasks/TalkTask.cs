namespace Game;

/// <summary>Somebody has something to say. Targets: who, then the lines.</summary>
public class TalkTask : TriggerTask
{
    public TalkTask(Package.Task task) : base(task) => TargetNpc = Targets is [var npc, ..] ? npc : 0;

    protected override void StartExecute(bool isFastNav)
    {
        if (TargetNpc == 0)
        {
            LogMistake("任务对话");
        }
        else if (Manager.HasNpcId(TargetNpc))
        {
            Talk(TargetNpc);
        }
        else
        {
            GoTo(TargetNpc, isFastNav);
        }
    }

    /// <summary>Also when the player has come by himself.</summary>
    protected override void EnterNPC(int npcId) => Talk(npcId);

    private void Talk(int npcId)
    {
        if (Targets is [_, _, ..])
        {
            Talk(npcId, Targets[1..], SendFinish);
        }
        else
        {
            LogMistake("任务对话");
        }
    }
}
