using GameData;

namespace Game;

public enum RankUpChangeStageState
{
    /// <summary>The role hasn't come that far.</summary>
    None = 0,
    Done = 1,
    Doing = 2,
}

/// <summary>A stage on the way to a rank: first its research, then its tasks.</summary>
public class RankUpChangeUIStageUnit : BaseUIBehaviour
{
    private const int ResearchTitle = 621591;
    private const int TimeText = 621592;
    private const int TimeLeftText = 621593;
    private const int HoursText = 621594;
    private const int MinutesText = 621595;
    private const int SecondsText = 621596;
    private const int NotYetText = 621426;
    private const int LevelText = 621427;
    private const int SecondsOfMinute = 60;
    private const int SecondsOfHour = 3600;

    private const string DoingSign = "zz_biaoqian_01";
    private const string DoneSign = "zz_biaoqian_02";

    private ListPool tasks = null!;
    private RankUpChangeStageState state;

    /// <summary>Seconds of the server's time; 0 when no research runs.</summary>
    private int endTime;

    /// <summary>Seconds.</summary>
    private int timeSpan;

    private static RankUpChangeManager Manager => RankUpChangeManager.Instance;

    public void SetData(StageInfo stage, RankUpChangeStageState stageState)
    {
        state = stageState;
        timeSpan = stage.researchTime * SecondsOfMinute;
        var isResearched = state == RankUpChangeStageState.Done || (state == RankUpChangeStageState.Doing && Manager.CurResearchEndTime == 0);
        endTime = state == RankUpChangeStageState.Doing ? Math.Max(0, Manager.CurResearchEndTime) : 0;
        ShowAreas(isResearched, !isResearched, false);
        SetText("RankUpChangeUIStageUnitTitleText", Words.Of(isResearched ? stage.title : ResearchTitle));
        ShowPart("RankUpChangeUIStageUnitTaskSign", isResearched);
        ResourceManager.SetCodeSprite(FindComponent<Image>("RankUpChangeUIStageUnitTaskSign"), state == RankUpChangeStageState.Done ? DoneSign : DoingSign);
        ShowPart("RankUpChangeUIStageUnitResearchBtn", endTime == 0);
        ShowPart("RankUpChangeUIStageUnitResearchBar", endTime > 0);
        ImageColorMgr.SetImageColor(FindComponent<Image>("RankUpChangeUIStageUnitResearchBtn"), state == RankUpChangeStageState.None);
        SetText("RankUpChangeUIStageUnitResearchText", Words.Of(TimeText, GetResearchTime(timeSpan)));
        UpdateProgress();
        tasks.Create(stage.taskid.Count, index => tasks.GetItemComponent<RankUpChangeUIStageTask>(index).Show(
            Words.Of(stage.description.ElementAtOrDefault(index)), state == RankUpChangeStageState.Done || Manager.IsTaskFinished(stage.taskid[index])));
    }

    /// <param name="rank">its place among the ranks, from 1</param>
    public void ShowLocked(int level, int rank)
    {
        endTime = 0;
        ShowAreas(false, false, true);
        SetText("RankUpChangeUIStageUnitTitleText", "");
        ShowPart("RankUpChangeUIStageUnitTaskSign", false);
        SetText("RankUpChangeUIStageUnitLevelLimit", Words.Of(LevelText, level, rank));
    }

    /// <summary>The two greatest units of it.</summary>
    public static string GetResearchTime(int time)
    {
        var (hours, minutes, seconds) = (time / SecondsOfHour, time % SecondsOfHour / SecondsOfMinute, time % SecondsOfMinute);
        return (hours, minutes, seconds) switch
        {
            ( > 0, > 0, _) => Words.Of(HoursText, hours) + Words.Of(MinutesText, $"{minutes:D2}"),
            ( > 0, _, _) => Words.Of(HoursText, hours),
            (_, > 0, > 0) => Words.Of(MinutesText, minutes) + Words.Of(SecondsText, $"{seconds:D2}"),
            (_, > 0, _) => Words.Of(MinutesText, minutes),
            _ => Words.Of(SecondsText, seconds),
        };
    }

    protected override void InitUI()
    {
        base.InitUI();
        tasks = FindComponent<ListPool>("RankUpChangeUIStageUnitTask");
        OnSingle("RankUpChangeUIStageUnitResearchBtn", OnClickResearch);
    }

    protected override void AddListeners() => Listen(TimeManagerEvent.UnscaleSecondPast, UpdateProgress);

    private void ShowAreas(bool hasTasks, bool hasResearch, bool isLocked)
    {
        ShowPart("RankUpChangeUIStageUnitTask", hasTasks);
        ShowPart("RankUpChangeUIStageUnitResearch", hasResearch);
        ShowPart("RankUpChangeUIStageUnitLevelLimit", isLocked);
    }

    /// <summary>The server says when it is over.</summary>
    private void UpdateProgress()
    {
        if (endTime > 0)
        {
            var left = Math.Max(0, endTime - TimeManager.Instance.PreciseServerSecond);
            SetText("RankUpChangeUIStageUnitResearchText", Words.Of(TimeLeftText, GetResearchTime(left)));
            FindComponent<Image>("RankUpChangeUIStageUnitResearchBarFG").FillAmount = timeSpan > 0 ? 1 - (float)left / timeSpan : 1;
        }
    }

    private void OnClickResearch()
    {
        if (state == RankUpChangeStageState.Doing)
        {
            Manager.ResearchReq();
        }
        else
        {
            Toast.Show(NotYetText);
        }
    }
}

/// <summary>A task of a stage.</summary>
public class RankUpChangeUIStageTask : BaseUIBehaviour
{
    public void Show(string text, bool isDone)
    {
        SetText("Text", text);
        ShowPart("Tick", isDone);
    }
}
