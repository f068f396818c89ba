using System.Reflection;
using GameData;

namespace Game;

/// <summary>
/// Plays a section of a story scene. Its rows have a cell for each second; a cell that isn't empty names what happens then.
/// Words and pictures hold the clock until the player has seen them.
/// </summary>
public partial class TimelineHierarchy : Behaviour
{
    private const int MostFrames = 121;

    /// <summary>What holds the clock comes first: the rest of its second waits, too.</summary>
    private static readonly TimelineTrack[] order =
    [
        TimelineTrack.Pause, TimelineTrack.Comic, TimelineTrack.Subtitle, TimelineTrack.Dialogue,
        TimelineTrack.Camera, TimelineTrack.Npc, TimelineTrack.Sound, TimelineTrack.Effect, TimelineTrack.Delete,
    ];

    private static readonly PropertyInfo[] cells =
        [.. Enumerable.Range(0, MostFrames).Select(static second => typeof(ShiJianShiJianBiao).GetProperty("time" + second)!)];

    private readonly List<FrameRow> rows = [];
    private int frameLength;
    private float currTime;
    private int currFrameIndex;

    /// <summary>Something is shown that the player has to see first.</summary>
    private bool isPause;

    /// <summary>It goes on at the next tap.</summary>
    private bool isManualContinue;

    private bool isOpening;
    private bool isOver;
    private Action callback;
    private (Vector3 Position, Quaternion Rotation) fightCamera;

    private bool IsWaiting => isPause || isManualContinue;

    private static Transform Camera => CamerasMgr.CameraMain.Transform;

    /// <summary>What happens in each second; 0 for nothing.</summary>
    public static int[] CellsOf(ShiJianShiJianBiao row, int length) => [.. cells.Take(length).Select(cell => (int)cell.GetValue(row)!)];

    /// <param name="length">seconds</param>
    public void Begin(List<ShiJianShiJianBiao> events, int length, bool isOpening, Action callback)
    {
        (frameLength, this.isOpening, this.callback) = (length, isOpening, callback);
        rows.AddRange(events
            .Select(row => new FrameRow((TimelineTrack)row.eventType, CellsOf(row, length)))
            .OrderBy(static row => Array.IndexOf(order, row.Track)));
        InstanceManager.IsPauseTimeEscape = true;
        SceneCast.ShowGame(false);
        if (isOpening)
        {
            fightCamera = (Camera.Position, Camera.Rotation);
        }
        else
        {
            FXManager.Instance.DeleteFXs();
            Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.Timeline);
        }
        CameraGlobal.cameraType = CameraType.Timeline;
        GuideManager.Instance.out_system_lock = true;
    }

    protected override void Update()
    {
        WatchPage();
        CheckContinue();
        if (IsWaiting)
        {
            return;
        }
        currTime += FrameClock.DeltaTime;
        currFrameIndex = (int)currTime;
        if (currFrameIndex >= frameLength)
        {
            End();
            return;
        }
        foreach (var row in rows)
        {
            if (row.Take(currFrameIndex) is > 0 and var cue)
            {
                Play(row, cue);
            }
            if (IsWaiting)
            {
                return;
            }
        }
        MoveCamera();
    }

    private void CheckContinue()
    {
        if (!Input.GetMouseButtonDown(0))
        {
            return;
        }
        isManualContinue = false;
        TurnPage();
    }

    /// <summary>The scene went first: nobody goes on from here, but what comes next is to be seen.</summary>
    protected override void OnDestroy()
    {
        ClearPage();
        if (!isOver)
        {
            UIManagerControl.Instance.HideUI("SubtitlesUI");
            TimelineGlobal.Cast.Clear();
            GiveBack();
        }
    }

    /// <summary>Whoever waits for it may show views again.</summary>
    private void End()
    {
        isOver = true;
        GiveBack();
        if (!isOpening)
        {
            UIManagerControl.Instance.HideAll();
        }
        TimelineGlobal.Stop();
        callback();
    }

    private void GiveBack()
    {
        InstanceManager.IsPauseTimeEscape = false;
        GuideManager.Instance.out_system_lock = false;
        SceneCast.ShowGame(true);
        if (isOpening)
        {
            (Camera.Position, Camera.Rotation) = fightCamera;
            CameraGlobal.cameraType = CameraType.Follow;
        }
        else
        {
            CameraGlobal.cameraType = CameraType.None;
        }
    }

    private sealed class FrameRow(TimelineTrack track, int[] frames)
    {
        private int next;

        public TimelineTrack Track => track;

        /// <summary>What happens now, once; 0 for nothing.</summary>
        public int Take(int frame)
        {
            if (frame < next)
            {
                return 0;
            }
            next = frame + 1;
            return frames[frame];
        }

        /// <summary>The cue after this second is where a move ends, not something new.</summary>
        public (int Cue, int Seconds) TakeEnd(int frame)
        {
            var end = Array.FindIndex(frames, frame + 1, static cue => cue != 0);
            if (end < 0)
            {
                return default;
            }
            next = end + 1;
            return (frames[end], end - frame);
        }
    }
}
