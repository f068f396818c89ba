/*
 * Carries out the cues that Update takes from the rows of a story scene. Play looks a cue up and
 * hands it to the method for its track. Talk, subtitles and comics set isPause, which stops the
 * clock until GoOn clears it, while a pause cue waits for a tap. Runs and camera glides take two
 * cues of their row, a start and an end, and MoveCamera then follows the glide on each frame that
 * isn't held.
 */
using GameData;

namespace Game;

/// <summary>What the cues do.</summary>
public partial class TimelineHierarchy
{
    private const int Goes = 1;

    private readonly Dictionary<int, TimelineNpc> npcs = [];

    /// <summary>
    /// Stays set after the glide has ended, which keeps the camera on its goal until another one
    /// begins.
    /// </summary>
    private CameraMove? move;

    private sealed record CameraMove(Vector3 From, Vector3 To, Vector3 LookFrom, Vector3 LookTo, float Begin, float Seconds);

    /// <summary>
    /// A list with fewer than three numbers gives the zero vector; numbers after the third are
    /// ignored.
    /// </summary>
    private static Vector3 ToVector(List<float> list) => list is [var x, var y, var z, ..] ? new Vector3(x, y, z) : Vector3.Zero;

    /// <summary>0 is along the x axis, 90 to the south.</summary>
    private static Vector3 ToWay(int degree)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degree));
        return new Vector3(cos, 0, -sin);
    }

    private void Play(FrameRow row, int id)
    {
        // Comes before the lookup because a pause needs no cue: its cell just has to be above 0.
        if (row.Track == TimelineTrack.Pause)
        {
            isManualContinue = true;
            return;
        }
        if (DataReader<ShiJianCanShuBiao>.Get(id) is not { } cue)
        {
            Log.Error("GameData.ShiJianCanShuBiao no exist, id = " + id);
            return;
        }
        switch (row.Track)
        {
            case TimelineTrack.Camera:
                BeginMove(cue, row);
                break;
            case TimelineTrack.Npc:
                Act(cue, row);
                break;
            case TimelineTrack.Dialogue:
                Talk(cue.diolague);
                break;
            case TimelineTrack.Subtitle:
                ShowWords(cue.word);
                break;
            case TimelineTrack.Comic:
                ShowComic(cue);
                break;
            case TimelineTrack.Sound:
                SoundManager.PlayUI(cue.voice, false);
                break;
            case TimelineTrack.Effect:
                FXManager.Instance.PlayFXOfDisplay(cue.fx, null, ToVector(cue.position), Rotations.Look(ToWay(cue.towardAngle)));
                break;
            case TimelineTrack.Delete when cue.function == Goes:
                TimelineGlobal.Cast.Dismiss(cue.modelId);
                // Forgotten here as well, so that a later cue for this model creates the actor
                // again instead of moving the dismissed one.
                npcs.Remove(cue.modelId);
                break;
        }
    }

    private void GoOn()
    {
        isPause = false;
        GuideManager.Instance.out_system_lock = true;
    }

    private void Talk(List<int> lines)
    {
        MainTaskManager.Instance.OpenTalkUI(lines, GoOn, false, 0);
        // Asked after the opening: if the window isn't there, the clock must not wait for it.
        isPause = UIManagerControl.Instance.IsOpen("TalkUI");
    }

    private void ShowWords(List<int> words)
    {
        if (words.Count > 0 && SubtitlesUI.OpenView() is { } view)
        {
            isPause = true;
            view.Init([.. words.Select(static word => Words.Of(word))], GoOn);
        }
    }

    /// <summary>Nobody comes on who would run nowhere.</summary>
    private void Act(ShiJianCanShuBiao cue, FrameRow row)
    {
        var isMove = TimelineNpc.IsMove(cue.action);
        // Uses up the end cue even if its data turns out to be missing. A run in second 3 with the
        // next filled cell in second 7 gets that cue and 4 seconds, and second 7 then starts
        // nothing new.
        var (end, seconds) = isMove ? row.TakeEnd(currFrameIndex) : default;
        var goal = end == 0 ? null : DataReader<ShiJianCanShuBiao>.Get(end);
        if (isMove && goal == null)
        {
            return;
        }
        if (!npcs.TryGetValue(cue.modelId, out var npc))
        {
            if (TimelineNpc.Create(cue.modelId) is not { } created)
            {
                return;
            }
            npcs.Add(cue.modelId, npc = created);
        }
        // Has to come before Run, which works out the speed from the distance between where the
        // actor stands and the goal.
        npc.Place(ToVector(cue.position), ToWay(cue.towardAngle));
        if (goal == null)
        {
            npc.Act(cue.action);
        }
        else
        {
            npc.Run(cue.action, ToVector(goal.position), seconds);
        }
    }

    /// <summary>It glides to the next cue of its row.</summary>
    private void BeginMove(ShiJianCanShuBiao cue, FrameRow row)
    {
        // Cues work in pairs. With cells filled at 0, 4, 6 and 10 the camera glides from 0 to 4,
        // rests, jumps to the place of 6 and glides on to 10. A cue without a partner leaves the
        // current move as it is.
        if (row.TakeEnd(currFrameIndex) is (not 0 and var end, var seconds) && DataReader<ShiJianCanShuBiao>.Get(end) is { } goal)
        {
            move = new CameraMove(ToVector(cue.position), ToVector(goal.position), ToVector(cue.towardPoint), ToVector(goal.towardPoint), currTime, seconds);
        }
    }

    private void MoveCamera()
    {
        if (move == null)
        {
            return;
        }
        // The end lies at least one second after the start, so this never divides by zero. One
        // second into a glide of 4 the share is 0.25.
        var share = Math.Clamp((currTime - move.Begin) / move.Seconds, 0, 1);
        var place = Vector3.Lerp(move.From, move.To, share);
        Camera.Position = place;
        Camera.Rotation = Rotations.Look(Vector3.Lerp(move.LookFrom, move.LookTo, share) - place);
    }
}
