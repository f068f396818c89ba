/*
 * Carries out the events that a CameraPath reports during a cut-scene flight, and then ends or
 * continues the plot. Awake subscribes to the path; each event name is resolved to table rows, and
 * Do sends a row to its handler by eventType. Talk and subtitle handlers pause the path and hand
 * path.Play over as the callback that resumes it. When the path finishes, GoOn starts the next one
 * or ends the plot, while OnDestroy covers a flight that is torn down early. The two share isOver,
 * so that a finished flight isn't also reported as broken off.
 */
using GameData;

namespace Game;

/// <summary>Lets happen what a flight of the camera calls for. Dialogues and subtitles hold it until the player has read them.</summary>
public class CameraPathListener : Behaviour
{
    private const int OpensEyes = -1;
    private const int AnimeDepth = 3001;

    private readonly CameraPathGlobal Plot = CameraPathGlobal.instance!;
    private CameraPath path = null!;
    private bool isOver;

    protected override void Awake()
    {
        path = GetComponent<CameraPath>()!;
        path.EventReached += name =>
        {
            foreach (var row in CameraPathGlobal.ReadEvent(name))
            {
                Do(row);
            }
        };
        path.Finished += GoOn;
    }

    protected override void OnDestroy()
    {
        if (!isOver)
        {
            UIManagerControl.Instance.HideUI("SubtitlesUI"); // its words belong to the scene that went
            Plot.PlotEnd(false);
        }
    }

    private void GoOn()
    {
        // Set before Destroy, because OnDestroy reads it and would otherwise report PlotEnd(false)
        // for a flight that came to its end.
        isOver = true;
        Destroy(SceneObject);
        // The plot goes on only if a next path is named and Fly accepts it; a refused path ends
        // the plot like a missing one.
        if (path.NextPath.Length == 0 || !Plot.Fly(path.NextPath, false))
        {
            Plot.PlotEnd(true);
        }
    }

    private void Do(JuQingShiJian row)
    {
        switch (row.eventType)
        {
            case 2:
                DoNpc(row);
                break;
            case 3:
                DoDiolague(row);
                break;
            case 4:
                DoSubtile(row);
                break;
            case 5:
                DoPlay(row);
                break;
            case 6:
                DoSound(row);
                break;
            case 7:
                FXManager.Instance.PlayFXOfDisplay(row.fx, null, ToVector(row.position), Rotations.FromEuler(0, row.towardAngle, 0));
                break;
            case 8 when row.function == 1:
                Plot.Cast.Dismiss(row.modelId, row.nameId);
                break;
            // Rows of type 8 with another function end here and do nothing, instead of being
            // logged as an unknown type.
            case 8:
                break;
            default:
                Log.Error("[ERROR] eventType=" + row.eventType);
                break;
        }
    }

    private void DoNpc(JuQingShiJian row)
    {
        if (Plot.Cast.Get(row.modelId, row.nameId) is { } npc)
        {
            // The new object needs no owner: its constructor starts the first action. The starting
            // turn is 0, so towardAngle only takes effect when a run begins.
            _ = new CameraPathNpc(npc, row.action, ToVector(row.position), ToVector(row.positionTo), 0, row.towardAngle, row.moveTime);
        }
    }

    private void DoDiolague(JuQingShiJian row)
    {
        path.Pause();
        MainTaskManager.Instance.OpenTalkUI(row.diolague, path.Play, false, 0);
        // If the window didn't open, nobody would call path.Play and the flight would stay paused,
        // so it is resumed here.
        if (!UIManagerControl.Instance.IsOpen("TalkUI"))
        {
            path.Play();
        }
    }

    private void DoSubtile(JuQingShiJian row)
    {
        if (row.word.Count > 0 && SubtitlesUI.OpenView() is { } view)
        {
            path.Pause();
            view.Init(row.word.ConvertAll(static word => Words.Of(word)), path.Play);
        }
    }

    private static void DoPlay(JuQingShiJian row)
    {
        if (row.anime == OpensEyes)
        {
            CamerasMgr.OpenEye();
            return;
        }
        GuideManager.Instance.guide_lock = true;
        // The lock is taken before the call and released by the callback. A result of 0 counts as
        // not played, so the lock is released at once.
        if (FXManager.Instance.PlayFXOfUI(row.anime, UINodesManager.MiddleUIRoot!, 0, AnimeDepth, static () => GuideManager.Instance.guide_lock = false) == 0)
        {
            GuideManager.Instance.guide_lock = false;
        }
    }

    /// <summary>The ways are far from where the player hears.</summary>
    private void DoSound(JuQingShiJian row)
    {
        if (GetComponent<AudioPlayer>() is { } player && SoundManager.Instance is { } sounds)
        {
            Transform.Position = sounds.Transform.Position;
            sounds.PlayPlayer(player, row.voice);
        }
    }

    /// <summary>
    /// A list with fewer than three numbers gives zero, and numbers after the third are ignored:
    /// [1, 2, 3, 4] becomes (1, 2, 3).
    /// </summary>
    private static Vector3 ToVector(List<float> list) => list is [var x, var y, var z, ..] ? new Vector3(x, y, z) : Vector3.Zero;
}
