/*
 * Counts seconds down with two digit images and hides itself when they run out. Init must come
 * first, since it finds the images and keeps the index that the broadcasts carry. SetCutDown then
 * sets the time and shows the object, and Update takes off the frame time. For pet skills
 * PetTipsFX hears of start and end.
 */
namespace Game;

/// <summary>Seconds on a button, in digits.</summary>
public class PetFightCutDown : BaseUIBehaviour
{
    /// <summary>There are two digits.</summary>
    private const int Most = 99;

    private Image tens;
    private Image ones;

    private int index;

    /// <summary>Seconds.</summary>
    private float time;
    /// <summary>
    /// No count from 0 to 99 equals -1, so the first Show draws even a 0.
    /// </summary>
    private int shown = -1;
    private bool isPetSkill;

    public void Init(int theIndex)
    {
        index = theIndex;
        tens = Transform.Find("NumImage10")!.GetComponent<Image>()!;
        ones = Transform.Find("NumImage")!.GetComponent<Image>()!;
    }

    /// <param name="t">milliseconds</param>
    /// <param name="ispetSkill">tells when it begins and ends</param>
    public void SetCutDown(float t, bool ispetSkill)
    {
        // Zero leaves a running countdown as it is and broadcasts nothing.
        if (t == 0)
        {
            return;
        }
        time = t / 1000;
        isPetSkill = ispetSkill;
        // Fractions are cut: 12500 ms shows 12, and 120000 ms stands at 99 until less than 99
        // seconds are left.
        Show((int)MathF.Min(time, Most));
        SceneObject.SetActive(true);
        if (isPetSkill)
        {
            EventDispatcher.Broadcast(EventNames.PetCountDownStart, index);
        }
    }

    /// <summary>
    /// Sends no end event; that comes only when the time runs out in Update.
    /// </summary>
    public void Hidden() => SceneObject.SetActive(false);

    protected override void Update()
    {
        time -= FrameClock.DeltaTime;
        if (time > 0)
        {
            Show((int)MathF.Min(time, Most));
            return;
        }
        Hidden();
        if (isPetSkill)
        {
            EventDispatcher.Broadcast(EventNames.PetCountDownEnd, index);
        }
    }

    private void Show(int seconds)
    {
        if (seconds == shown)
        {
            return;
        }
        shown = seconds;
        // Below 10 the tens are hidden, so 7 is not drawn as 07; 42 uses new_cd_4 and new_cd_2.
        tens.SceneObject.SetActive(seconds > 9);
        ResourceManager.SetIconSprite(tens, $"new_cd_{seconds / 10}");
        ResourceManager.SetIconSprite(ones, $"new_cd_{seconds % 10}");
    }
}
