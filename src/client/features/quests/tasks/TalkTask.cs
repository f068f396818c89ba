namespace Game;

/// <summary>Somebody has something to say. Targets: who, then the lines.</summary>
public class TalkTask(Package.Task task) : TriggerTask(task)
{
    protected override void StartExecute(bool isFastNav)
    {
        if (Targets is not [var npc, ..])
        {
            LogMistake("任务对话");
            return;
        }
        TargetNpc = npc;
        if (Manager.HasNpcId(npc))
        {
            Talk(npc);
            return;
        }
        IsTrigger = true;
        GoTo(npc, isFastNav);
    }

    protected override void EnterNPC(int npcId)
    {
        if (IsTrigger)
        {
            IsTrigger = false;
            Talk(npcId);
        }
    }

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
