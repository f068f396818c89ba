namespace Game;

/// <summary>Animals are to be won over. Not each of them can be, but the last one always.</summary>
public class TameTask(Package.Task task) : CollectTask(task)
{
    private const int FailedText = 310041;

    /// <summary>The one that got away is at the next place.</summary>
    protected override IEnumerable<GameData.CaiJiPeiZhi> Left => base.Left.Take(1);

    protected override void OnFinishCollect()
    {
        var animal = CurGoods;
        TakeGoods();
        var luck = Random.Shared.Next(1, 100);
        Log.Info($"<驯服几率:{luck}%>");
        if (IsLast || luck < animal?.probability)
        {
            Complete();
            return;
        }
        GoOnWithNext();
        Execute(false, false);
        Toast.Show(FailedText);
    }
}
