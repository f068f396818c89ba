namespace Game;

/// <summary>How much gold came, and how often as much as usual. It grows, rises and fades.</summary>
public class GetGoldPopup : BaseUIBehaviour
{
    private const int TimesText = 530288;
    private const int GoldText = 530289;
    private const float Height = 220;
    private const float FadeDelay = 1.5f;

    public bool Unused { get; private set; }

    public void Show(int gold, int times)
    {
        Unused = false;
        ShowPart("Times", times > 1);
        SetText("topTips", Words.Of(TimesText, times));
        SetText("botTips", Words.Of(GoldText) + gold * times);
        SceneObject.SetActive(true);
        Transform.SetAsLastSibling();
        ((RectTransform)Transform).AnchoredPosition = Vector2.Zero;
        Transform.LocalScale = new Vector3(0.1f);
        GetComponent<CanvasGroup>()!.Alpha = 1;
        StartRoutine(Rise());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Unused = true;
    }

    private System.Collections.IEnumerator Rise()
    {
        yield return Auto.ScaleTo(Transform, new Vector3(1.2f), 0.2f, Ease.Linear);
        yield return Auto.ScaleTo(Transform, Vector3.One, 0.2f, Ease.Linear);
        StartRoutine(Auto.MoveToAnchoredPosition((RectTransform)Transform, new Vector2(0, Height), 1, EaseType.Linear));
        yield return Auto.Wait(FadeDelay);
        var group = GetComponent<CanvasGroup>()!;
        for (; group.Alpha > 0; group.Alpha -= FrameClock.DeltaTime)
        {
            yield return null;
        }
        SceneObject.SetActive(false);
    }
}
