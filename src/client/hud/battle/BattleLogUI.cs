using Package;

namespace Game;

/// <summary>Who has beaten whom in the hall of fights, the latest first.</summary>
public class BattleLogUI : UIBase<BattleLogUI>
{
    private const int BeatText = 505010;
    private const int StreakText = 505011;
    private const int NoStreakText = 505013;
    private const int StreakUnitText = 505004;
    private const int EndedText = 505021;
    private const int EndedOfText = 505022;

    private ListPool list;
    private SceneObject NoLog;

    public void RefreshUI()
    {
        var records = GangFightManager.Instance.FightRecord;
        NoLog.SetActive(records.Count == 0);
        list.Create(records.Count, index => list.Items[index]!.GetComponentInChildren<Text>()!.Content = GetLine(records[^(index + 1)]));
    }

    protected override void InitUI()
    {
        base.InitUI();
        list = FindComponent<ListPool>("ListViewLog");
        NoLog = FindTransform("NoLog").SceneObject;
    }

    protected override void AddListeners() => Listen(EventNames.OnGetFightRecordList, RefreshUI);

    protected override void UpdateDataUI() => RefreshUI();

    /// <summary>Who ends a longer row of victories than his own has done something that is told otherwise.</summary>
    private static string GetLine(FightRecord record)
    {
        var ((winner, wins), (loser, losses)) = ((record.fromName, record.fromWinCount), (record.toName, record.toWinCount));
        if (record.fromId != record.winnerId)
        {
            (winner, wins, loser, losses) = (loser, losses, winner, wins);
        }
        var time = $"<color=#A75A42>({record.time})</color>";
        var streak = wins == 0 ? Words.Of(NoStreakText) : Words.Of(StreakText).Replace("xx", $" {wins} ");
        return wins < losses
            ? $"{time}{Who(winner)}{Dark(Words.Of(EndedText))}{Who(loser)}{Dark($"{Words.Of(EndedOfText)} {losses} {Words.Of(StreakUnitText)}，{streak}")}"
            : $"{time}{Who(winner)}{Dark(Words.Of(BeatText))}{Who(loser)}{Dark(streak)}";
    }

    private static string Who(string name) => $"<color=#b600a7>[{name.Plain()}]</color>";

    private static string Dark(string words) => $"<color=#4A3C31>{words}</color>";
}
