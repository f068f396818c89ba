/*
 * Handles taps and lighting for one figure of the creation scene. A press and release close
 * together broadcast ClickCameraMove with the figure's isMen, while UpdateSwitchLightDim events
 * decide whether the figure is lit. A change of that state starts a routine that fades the
 * materials collected in Start between their first colours and a dark grey.
 */
using System.Collections;

namespace Game;

/// <summary>The careers that the figures of the creation scene stand for.</summary>
public enum PlayerCareerType
{
    None = 0,
    Saber = 1,
    Basaker = 2,
    Samurai = 3,
}

/// <summary>On a figure of the creation scene: a tap brings the camera to it, and it dims while another is chosen.</summary>
public class RoleMouse : BaseEventListener, IPointerDown, IPointerUp
{
    /// <summary>Pixels from which on a press is a drag.</summary>
    private const float TapReach = 12;
    private const float ChangeTime = 0.4f;

    private static readonly Color dim = new(0.2f, 0.2f, 0.2f, 1);

    public bool isMen;

    /// <summary>The parts whose colour changes.</summary>
    public Transform obj1;
    public Transform obj2;
    public Transform obj3;
    public Transform obj4;

    private Material[] parts;
    private Color[] litColors;
    private Vector2 mousePos;
    private Routine? change;

    public bool Islight { get; private set; } = true;

    public void OnPointerDown(PointerEvent e) => mousePos = e.Position;

    public void OnPointerUp(PointerEvent e)
    {
        // From (100, 100) to (106, 108) is 10 pixels, a tap; 12 or more is a drag. Taps are also
        // ignored while the creation animation runs.
        if (Vector2.Distance(e.Position, mousePos) < TapReach && !LoginManager.Instance.IsCreatAnimationing)
        {
            EventDispatcher.Broadcast(CreateRotate.ClickCameraMove, isMen);
        }
    }

    protected override void Start()
    {
        // Unassigned parts are left out, so parts and litColors share their indexes without gaps.
        parts = new[] { obj1, obj2, obj3, obj4 }.Where(part => part).Select(part => part.GetComponent<Renderer>()!.Material!).ToArray();
        litColors = Array.ConvertAll(parts, part => part.Color);
        Listen<PlayerCareerType>(CreateRotate.UpdateSwitchLightDim, UpdateSwitchLightDim);
    }

    private void UpdateSwitchLightDim(PlayerCareerType type)
    {
        // Saber lights the figures with isMen and dims the others, Basaker does the reverse, and
        // None lights both. Other careers keep the present state, so no fade starts.
        var isLight = type switch
        {
            PlayerCareerType.Basaker => !isMen,
            PlayerCareerType.Saber => isMen,
            PlayerCareerType.None => true,
            _ => Islight,
        };
        if (isLight != Islight)
        {
            Islight = isLight;
            // Two fades at once would both write the same colours, so the running one is stopped
            // first.
            StopRoutine(change);
            change = StartRoutine(ChangeColor(isLight));
        }
    }

    private IEnumerator ChangeColor(bool isLight)
    {
        // Starts from the colours of this moment, so a fade that cuts off another goes on without
        // a jump.
        var from = Array.ConvertAll(parts, part => part.Color);
        for (var time = 0f; time < ChangeTime;)
        {
            time += FrameClock.DeltaTime;
            for (var i = 0; i < parts.Length; i++)
            {
                var target = isLight ? litColors[i] : dim;
                // At 0.1 of 0.4 seconds the colour is a quarter of the way. The last step sets the
                // target itself, however far the frame overshoots.
                parts[i].Color = time < ChangeTime ? Color.Lerp(from[i], target, time / ChangeTime) : target;
            }
            yield return null;
        }
    }
}
