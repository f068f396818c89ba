namespace Game;

/// <summary>One number, or a word, on its way up from where it began. It doesn't follow whoever it is about.</summary>
public class WaveBloodUnit : BaseUIBehaviour
{
    /// <summary>Digits stand closer than their pictures are wide, which have a rim.</summary>
    private const float Spacing = 0.84f;

    private readonly List<Image> listImageText = [];
    private Image m_spImage;
    private WaveBloodTrack track;
    private Vector3 start;
    private float time;
    private int shownDigits;

    /// <summary>Whom it is about.</summary>
    public long uuid { get; private set; }

    public void Begin(long uuid, Vector3 start, WaveBloodTrack track)
    {
        (this.uuid, this.start, this.track, time) = (uuid, start, track, FrameClock.UnscaledTime);
        Transform.LocalPosition = start;
    }

    /// <param name="resource">the look of its digits</param>
    /// <param name="cellSize">width and height of a digit</param>
    public void SetNum(int num, int resource, List<int> cellSize)
    {
        var text = num.ToString();
        var size = cellSize is [var width, var height, ..] ? new Vector2(width, height) : m_spImage.RectTransform.SizeDelta;
        m_spImage.SceneObject.SetActive(false);
        shownDigits = Math.Min(text.Length, listImageText.Count);
        for (var i = 0; i < listImageText.Count; i++)
        {
            var digit = listImageText[i];
            digit.SceneObject.SetActive(i < shownDigits);
            if (i < shownDigits)
            {
                ResourceManager.SetIconSprite(digit, GetNumPrefix(resource) + text[i]);
                digit.RectTransform.SizeDelta = size;
                digit.RectTransform.AnchoredPosition = new Vector2((i - (shownDigits - 1) * 0.5f) * size.X * Spacing, 0);
            }
        }
    }

    /// <summary>A word in place of a number.</summary>
    public void SetImage(string sprite)
    {
        shownDigits = 0;
        listImageText.ForEach(static digit => digit.SceneObject.SetActive(false));
        m_spImage.SceneObject.SetActive(true);
        ResourceManager.SetIconSprite(m_spImage, sprite);
        m_spImage.SetNativeSize();
    }

    /// <returns>false once it is over</returns>
    public bool Step()
    {
        var passed = FrameClock.UnscaledTime - time;
        if (passed > track.Duration)
        {
            return false;
        }
        Transform.LocalPosition = start + new Vector3(track.offsetX.Evaluate(passed), track.offsetY.Evaluate(passed), 0);
        Transform.LocalScale = new Vector3(track.scale.Evaluate(passed));
        var color = Color.White with { A = track.alpha.Evaluate(passed) };
        m_spImage.Color = color;
        for (var i = 0; i < shownDigits; i++)
        {
            listImageText[i].Color = color;
        }
        return true;
    }

    protected override void InitUI()
    {
        m_spImage = FindComponent<Image>("Image");
        foreach (var digit in FindTransform("Texts"))
        {
            listImageText.Add(digit.GetComponent<Image>()!);
        }
    }

    private static string GetNumPrefix(int resource) => resource switch
    {
        1 => "fight_normalfont_",
        2 => "fight_critfont_",
        3 => "fight_bloodfont_",
        4 => "fight_hurtfont_",
        5 => "fight_pet_",
        _ => "zd_",
    };
}
