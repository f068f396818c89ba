using GameData;
using Package;

namespace Game;

/// <summary>Something to do before a career can be tried.</summary>
public class ChangeCareerTask : BaseUIBehaviour
{
    // Kinds that count
    private const int Stage = 1;
    private const int Use = 2;
    private const int Gem = 3;
    private const int UseToo = 4;

    private const int LostBeforeText = 530607;

    private static readonly Color Done = new(1, 0.77f, 0.32f, 1);
    private static readonly Color Open = new(0.95f, 0.92f, 0.86f, 1);

    public void Show(CareerTask task)
    {
        if (GameTables.Instance.Row<ZhuanZhiRenWu>(task.taskId) is not { } row)
        {
            return;
        }
        var isDone = task.status == CareerTask.TaskStatus.Finish;
        SetText("TaskName", ChangeCareerManager.GetTaskName(row) + GetProgress(row, task.count));
        FindComponent<Text>("TaskName").Color = isDone ? Done : Open;
        ResourceManager.SetSprite(FindComponent<Image>("TaskStar"), ResourceManager.GetIconSprite(isDone ? "fb_star_1" : "fb_star_2"));
        ShowPart("ButtonLink", !isDone);
        On("ButtonLink", () => GoTo(row));
    }

    /// <summary>The stage may lie behind others, of which a role that has followed the story hasn't won the first one.</summary>
    private static void GoTo(ZhuanZhiRenWu row)
    {
        var dungeons = DungeonManager.Instance;
        if (row is not { missionType: Stage, missionData: [var stage, ..] } || dungeons.GetFirstToWin(stage) is var first && (first == stage || dungeons.CheckLock(first).ISLock))
        {
            SourceReferenceUI.GoTo(row.uiJump);
            return;
        }
        Toast.Show(LostBeforeText, Words.Of(DataReader<ZhuXianPeiZhi>.Get(first)!.name));
        InstanceManagerUI.OpenInstanceUI(first);
    }

    /// <summary>Behind the name, for what takes more than once. The last number says how often.</summary>
    private static string GetProgress(ZhuanZhiRenWu row, int count) =>
        row.missionType is Stage or Use or Gem or UseToo && row.missionData.Count >= (row.missionType == Gem ? 3 : 2)
            ? string.Format(row.message1, count, row.missionData[^1])
            : "";
}
